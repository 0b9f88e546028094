import type {Traveller} from '../traveller';

const UNDRAWABLE = /not valid as a React child/;

/** An answer that a screen cannot draw costs that screen, and the airline hears of it. */
export const breakScreen = async ({world, press, see, back, getFault, getOutside}: Traveller) => {
  const [person] = world.people;
  const phoneNumber = person?.phoneNumber;
  Object.assign(person ?? {}, {phoneNumber: {country: 31}});
  await press('More');
  await press('Sanne de Vries');
  await see('This page didn’t load');
  await getFault(UNDRAWABLE);
  await getOutside(UNDRAWABLE);
  await back();
  Object.assign(person ?? {}, {phoneNumber});
};

/** What stands under "More", up to the log-out. */
export const seeMore = async ({glance, press, see, back, site}: Traveller) => {
  await press('More');
  await glance('Sanne de Vries');
  await press('Sanne de Vries');
  await press('Edit your details');
  await site.press('Save');
  await press('Back');
  await back();
  await press('Frequently asked questions');
  await site.read();
  await back();
  await press('Give feedback');
  await site.fill('Your feedback', 'Boarding was a breeze');
  await site.press('Send');
  // What the script of the page does when the traveller is done with it.
  await site.post('closed');
  await glance('Country and language');
  await press('Country and language');
  await press('France, Français');
  await press('Plus');
  await press('Pays et langue');
  await press('Others, English');
  await press('Search');
  await press('From, Departure airport');
  await see('Near you');
  await press('Close');
  await press('More');
  await press('Log out');
};
