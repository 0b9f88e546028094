import type {Traveller} from '../traveller';

/** In the airline's web shop. */
export const book = async ({site, press}: Traveller) => {
  await site.tick('Velko');
  await site.press('Continue');
  await site.fill('First name', 'Sanne');
  await site.fill('Last name', 'de Vries');
  await site.fill('E-mail address', 'sanne.devries@example.com');
  await site.press('Book and pay');
  await press('Go to My trips');
};
