import type {Page} from '@playwright/test';
import {book} from '../sandbox/bookings';
import {getFlights} from '../sandbox/schedule';
import {addDays} from '../sandbox/site/shop/order';
import {now, type World} from '../sandbox/world';
import {expect, test} from './test';
import {choosePayment, goBack, startAsMember} from './travellers';

const NAMES = ['Anna', 'Bas', 'Cato', 'Dirk', 'Elin', 'Finn', 'Guus', 'Hanna', 'Ivo'];

/** Nobody has anything yet. The only trip of somebody who has an account. */
const bookForNine = (world: World) => {
  const today = new Date(now(world)).toISOString().slice(0, 10);
  const fly = (from: string, to: string, days: number) => {
    const [flight] = getFlights(from, to, addDays(today, days));
    if (!flight) throw new Error(`No flight ${from}-${to}`);
    return flight;
  };
  world.bookings = [];
  return book(world, {
    accounts: ['sanne.devries'],
    fare: 'Velko',
    flights: [fly('AMS', 'BCN', 40), fly('BCN', 'AMS', 47)],
    passengers: NAMES.map(firstName => ({type: 'Adult', firstName, lastName: 'de Vries'})),
    total: 1800,
  });
};

const openCabinBags = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await page.getByTestId('trip-card').click();
  await page.getByRole('tab', {name: 'Luggage'}).click();
  await page.getByRole('button', {name: /^Add/}).first().click();
  return page.getByRole('checkbox', {name: /de Vries/});
};

test('nine people take a cabin bag both ways, and pay what the page says', async ({page, sandbox}) => {
  const booking = bookForNine(sandbox.world);
  await startAsMember(page, sandbox);
  const bags = await openCabinBags(page);
  await expect(bags).toHaveCount(18);
  for (const bag of await bags.all()) await bag.click();
  // Nine times €25 on the way out, and nine times €19 on the way back.
  await expect(page.getByLabel('Total, €396')).toBeVisible();
  await page.getByRole('button', {name: 'Go to payment'}).click();

  await choosePayment(page, 'iDEAL');
  const bank = page.frameLocator('iframe');
  await expect(bank.getByText('€396.00')).toBeVisible();
  await bank.getByRole('button', {name: 'Pay', exact: true}).click();
  await expect(page.getByRole('heading', {name: 'Payment successful'}).first()).toBeVisible();
  const held = booking.flights.flatMap(({places}) => places.map(({products}) => products));
  expect(held).toEqual(Array(18).fill(['CLUG']));
});

test('whoever goes back decides about what was chosen', async ({page, sandbox}) => {
  bookForNine(sandbox.world);
  await startAsMember(page, sandbox);
  const bags = await openCabinBags(page);
  await bags.first().click();
  await goBack(page);
  await page.getByRole('button', {name: 'Stay here'}).click();
  await expect(bags.first()).toBeChecked();
  // Whoever presses the way on before the question is in sight has gone on, and is not asked there.
  await page.getByRole('button', {name: 'Go to payment'}).evaluate((button: HTMLElement) => {
    addEventListener('popstate', () => setTimeout(() => button.click()), {once: true});
    history.back();
  });
  await expect(page.getByRole('heading', {name: 'Payment', exact: true})).toBeVisible();
  await expect(page.getByRole('button', {name: 'Go back anyway'})).toBeHidden();
  await goBack(page);
  await goBack(page);
  await page.getByRole('button', {name: 'Go back anyway'}).click();
  await expect(page.getByRole('tab', {name: 'Luggage'})).toBeVisible();
  await expect(bags).toHaveCount(0);
});

test('"back" waits while an order is on its way, and the payment is for whom and what the page says', async ({
  page,
  sandbox,
}) => {
  const {nextAnswers} = sandbox.world;
  const booking = bookForNine(sandbox.world);
  await startAsMember(page, sandbox);
  const bags = await openCabinBags(page);
  await bags.first().click();
  nextAnswers.push({path: '/products', method: 'POST', delay: 2000, count: 1});
  await page.getByRole('button', {name: 'Go to payment'}).click();
  for (const _ of [1, 2]) {
    await page.waitForTimeout(500);
    await goBack(page);
  }
  await expect(page.getByLabel('Total, €25')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByRole('radio', {name: 'iDEAL'}).waitFor();
  const hasChanged = page.getByText(/^The amount has changed/).first();
  await expect(hasChanged).toBeHidden();
  await goBack(page);
  await expect(bags.first()).toBeChecked();
  booking.balanceDue = 5;
  await page.getByRole('button', {name: 'Go to payment'}).click();
  await expect(page.getByLabel('Total, €30')).toBeVisible();
  await expect(hasChanged).toBeVisible();
});
