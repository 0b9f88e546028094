import type {Traveller} from '../traveller';

const NAME = 'Sanne de Vries';

/** From the page of the booking, and back to it. */
export const checkIn = async ({press, see, back, site}: Traveller) => {
  await press('Check in');
  await see('Continue to check-in');
  await back();
  await press('Check in');
  await press('Continue to check-in');
  await site.tick(NAME);
  await site.tick('None of us');
  await site.press('Check in');
  await press('Go to your booking');
};

/** In all the ways that a phone has, and back to the trips. */
export const savePass = async (traveller: Traveller) => {
  const {isAndroid, connect, glance, press, see, seeClock, back, getOutside, loseWebPage} = traveller;
  await glance('View boarding pass');
  await seeClock('dark');
  await press('View boarding pass');
  await seeClock('light');
  await loseWebPage();
  await press('Save or share');
  await press('Download as PDF');
  await press(NAME);
  await press('Save');
  await getOutside(/Sanne de Vries/);
  await press('Save or share');
  connect(false);
  await press(/^Add .*Wallet/);
  await see('We couldn’t add your boarding pass');
  connect(true);
  await press('Try again');
  await getOutside(isAndroid ? /^https:..pay.google.com/ : /download$/);
  if (!isAndroid) await press('OK');
  await see('Save or share');
  await back();
  await seeClock('dark');
  await back();
};
