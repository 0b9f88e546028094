import type {Page} from '@playwright/test';
import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {expect, test} from './test';
import {startAtDoor} from './travellers';

const day = addDays(new Date(), 30);
const search = new URLSearchParams({
  ds: 'AMS',
  as: 'FAO',
  od: format(day, 'd'),
  om: format(day, 'M'),
  oy: format(day, 'y'),
  ap: '1',
});

/** As the control page does it. */
const allowEverything = (page: Page) =>
  page.evaluate(() => {
    const consents = ['preferences', 'statistics', 'marketing'].map(name => ({name, value: true}));
    new BroadcastChannel('sandbox').postMessage({consents});
  });

/** The tokens and codes of the sandbox say themselves what they are. */
const secrets = /bearer|(login|refresh|device|booking|code|attestation)\.[\w-]{20}/i;

test('the collectors hear of a whole booking once they may, and never who made it', async ({
  page,
  sandbox: {world},
}) => {
  const {collected} = world;
  const [person] = world.people;
  const site = page.frameLocator('iframe');
  // What was allowed at the first start has not reached the airline yet.
  world.nextAnswers.push({path: '/device-information/v1/devices', method: 'PATCH', status: 500});
  await startAtDoor(page);
  await page.goto('/');
  await page.getByRole('button', {name: 'Log in or register'}).click();
  await site.getByLabel('E-mail address').fill(person?.email ?? '');
  await site.getByLabel('Password').fill(person?.password ?? '');
  expect(collected).toEqual({snowplow: [], firebase: []});
  world.nextAnswers = [];
  await allowEverything(page);
  await expect.poll(() => collected.firebase.length).toBeGreaterThan(1);
  await site.getByRole('button', {name: 'Log in'}).click();
  await expect(page.getByRole('tab', {name: 'Home', exact: true})).toBeVisible();

  await page.goto(`/en-eu/book-a-flight/flights/search/?${search}`);
  await site.getByRole('button', {name: 'Continue'}).click();
  await allowEverything(page);
  await site.getByLabel('First name').fill('Joost');
  await site.getByLabel('Last name').fill('Winterberg');
  await site.getByRole('button', {name: 'Book and pay'}).click();
  await page.getByRole('button', {name: 'Go to home'}).click();
  await page.getByRole('tab', {name: 'More'}).click();

  const events = () => [...collected.snowplow, ...collected.firebase];
  await expect.poll(() => events().filter(({data}) => data.screen_name === 'menu')).toHaveLength(4);
  expect(events().map(({event}) => event)).toContain('BookingFlightSearch');
  expect(events().filter(({fault}) => fault)).toEqual([]);
  const told = JSON.stringify(events()).toLowerCase();
  expect(told).not.toMatch(secrets);
  const {email = '', firstName = '', lastName = ''} = person ?? {};
  for (const text of [email, firstName, lastName, 'Joost', 'Winterberg'])
    expect(told).not.toContain(text.toLowerCase());

  await page.goto('/sandbox');
  const list = page.locator('section', {hasText: 'What reached Snowplow'});
  const first = list.locator('details').first();
  await expect(first.locator('summary')).toHaveText('1. ScreenView splash-screen');
  await first.locator('summary').click();
  await expect(first).toContainText('"screen_class": "splash-screen"');
});
