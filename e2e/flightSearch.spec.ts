import type {Page} from '@playwright/test';
import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {nl} from 'date-fns/locale/nl';
import {expect, test} from './test';
import {startAsGuest, startAsMember} from './travellers';

const outbound = addDays(new Date(), 30);
const inbound = addDays(outbound, 7);

/** A search as the web site writes it into its links. */
const link = `/en-eu/book-a-flight/flights/search/?${new URLSearchParams({
  ds: 'AMS',
  as: 'FAO',
  od: format(outbound, 'd'),
  om: format(outbound, 'M'),
  oy: format(outbound, 'y'),
  id: format(inbound, 'd'),
  im: format(inbound, 'M'),
  iy: format(inbound, 'y'),
  ap: '2',
})}`;

const shopOf = (page: Page) => page.frameLocator('iframe');
const field = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

/** What opens takes the focus to its title, and leaves it to who has pressed a key since. */
const openBy = async (page: Page, opener: string, title: string) => {
  await field(page, opener).press('Enter');
  await expect(page.getByRole('heading', {name: title})).toBeFocused();
  await page.keyboard.press('Tab');
};

const choose = async (page: Page, searchText: string, airport: string) => {
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill(searchText);
  await sheet.getByRole('button', {name: airport}).press('Enter');
  await expect(sheet).toHaveCount(0);
};

test('a link fills the form and opens the shop, where a booking ends on the success page', async ({
  page,
  sandbox,
}) => {
  await startAsMember(page, sandbox);
  await page.goto(link);
  const shop = shopOf(page);
  await expect(shop.getByRole('main')).toContainText('2 adults');
  await shop.getByRole('button', {name: 'Continue'}).click();
  const second = shop.getByRole('group', {name: 'Adult 2'});
  await second.getByLabel('First name').fill('Joost');
  await second.getByLabel('Last name').fill('de Vries');
  await shop.getByRole('button', {name: 'Book and pay'}).click();

  await expect(page.getByRole('heading', {name: 'Your flight is confirmed'}).first()).toBeVisible();
  expect(sandbox.world.bookings.at(-1)).toMatchObject({accounts: ['sanne.devries'], passengers: [{}, {}]});
  await page.getByRole('button', {name: 'Go to home'}).click();
  await page.getByRole('tab', {name: 'Search'}).click();
  for (const name of ['From, Amsterdam', 'To, Faro', 'Passengers, 2 adults'])
    await expect(field(page, name)).toBeVisible();
  await expect(field(page, `Return, ${format(inbound, 'dd MMM yyyy')}`)).toBeVisible();
});

test('a guest who pays in the app of a bank comes back, and looks up the booking by its reference', async ({
  page,
  sandbox: {url},
}) => {
  await startAsGuest(page);
  await page.goto(link);
  await expect(shopOf(page).getByRole('main')).toContainText('2 adults');
  const confirmation = encodeURIComponent(`${url}/my-korbelund/en-eu/booking-confirmation?reference=RT7M4K`);
  await page.evaluate(data => new BroadcastChannel('sandbox').postMessage(data), {
    link: `korbelundapp://booking?paymentUrl=${confirmation}`,
  });
  await page.getByRole('button', {name: 'Go to My trips'}).click();
  await expect(page.getByRole('textbox', {name: 'Booking reference'})).toHaveValue('RT7M4K');
});

test('a guest searches with keys alone, and the shop gets what was chosen', async ({page}) => {
  await startAsGuest(page, 'nl-NL');
  await page.goto('/');
  await page.getByRole('tab', {name: 'Zoeken'}).press('Space');
  const search = field(page, 'Vluchten zoeken');
  await search.press('Enter');
  const form = page.locator('#root');
  await expect(form.getByText('Kies een vertrekluchthaven en een bestemming')).toBeVisible();
  await expect(form.getByText('Kies een datum voor je heenreis en je terugreis')).toBeVisible();

  await page.getByRole('radio', {name: 'Retour'}).press('ArrowRight');
  await expect(page.getByRole('radio', {name: 'Enkele reis', checked: true})).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('radio', {name: 'Retour', checked: true})).toBeFocused();

  await openBy(page, 'Van, Vertrekluchthaven', 'Waar vertrek je?');
  await choose(page, 'zur', 'Zürich, ZRH, Zwitserland');
  await openBy(page, 'Naar, Bestemming', 'Waar wil je heen?');
  await choose(page, 'ams', 'Amsterdam, AMS, Nederland');
  await field(page, 'Vertrek en bestemming omwisselen').press('Enter');

  await openBy(page, 'Reizigers, 1 volwassene', 'Wie gaan er mee?');
  const passengers = page.getByRole('dialog');
  await passengers.getByRole('button', {name: 'Kinderen: meer'}).press('Enter');
  await passengers.getByRole('button', {name: 'Klaar'}).press('Enter');
  await expect(field(page, 'Reizigers, 1 volwassene, 1 kind')).toBeFocused();

  await openBy(page, 'Heen, Kies een datum', 'Wanneer ga je op reis?');
  await page.keyboard.press('Escape');
  await expect(field(page, 'Heen, Kies een datum')).toBeFocused();
  await openBy(page, 'Heen, Kies een datum', 'Wanneer ga je op reis?');
  for (const date of [outbound, inbound])
    await field(page, format(date, 'EEEE d MMMM yyyy', {locale: nl})).press('Enter');
  await field(page, 'Datums bevestigen').press('Enter');
  await expect(form.getByText('Kies een')).toHaveCount(0);

  await search.press('Enter');
  await expect(shopOf(page).getByRole('main')).toContainText('Amsterdam – Zürich');
  const dates = `${format(outbound, "'&od='dd'&om='MM'&oy='yyyy")}${format(inbound, "'&id='dd'&im='MM'&iy='yyyy")}`;
  expect(page.frames()[1]?.url()).toMatch(
    new RegExp(`/nl-NL/shop/flights\\?source=app&ds=AMS&as=ZRH&r=true${dates}&ap=1&cp=1&ip=0$`),
  );
});
