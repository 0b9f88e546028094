import type {Traveller} from '../traveller';

const choose = async ({press}: Traveller, method: string) => {
  await press(method);
  await press(/conditions/);
  await press('Continue');
};

export const payWithIdeal = async (traveller: Traveller) => {
  await choose(traveller, 'iDEAL');
  await traveller.site.read();
  await traveller.loseWebPage();
  await traveller.site.press('Pay');
  await traveller.press('Go to your booking');
};

export const payByCard = async (traveller: Traveller) => {
  const {press, see, fill, site} = traveller;
  await choose(traveller, 'Credit card');
  await fill('Card number', '4917654321090004');
  await fill('Name on the card', 'Sanne de Vries');
  await press('Expiry year');
  await press('2031');
  await press('Expiry month');
  await press('09');
  await fill('Security code (CVC)', '731');
  // Who is quicker has to look at the new amount first.
  await see(/^Fee for this card/);
  await press('Pay');
  // What the script of the bank's page does when the traveller says that it is their card.
  const page = await site.read();
  await site.post(JSON.stringify(page.querySelector('button')?.value));
  await site.follow(page.forms[0]?.dataset.return ?? '');
  await press('Go to your booking');
};
