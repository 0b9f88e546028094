import type {Traveller} from '../traveller';

/** What stands under "More", up to the log-out. */
export const seeMore = async ({glance, press, back, site}: Traveller) => {
  await press('More');
  await glance('Sanne de Vries');
  await press('Sanne de Vries');
  await press('Edit your details');
  await site.press('Save');
  await press('Back');
  await back();
  await press('Frequently asked questions');
  await site.read();
  await press('Back');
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
  await press('The Netherlands, English');
  await press('More');
  await press('Log out');
};
