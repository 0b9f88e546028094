import type {Page, Request} from '@playwright/test';
import type {Sandbox} from '../sandbox/server';
import {expect, test} from './test';
import {checkIn, choosePayment, pressTrip, siteIn, startAsMember, startWithBooking} from './travellers';

/** The app itself is on the phone. */
const isOfApp = (request: Request, page: Page) =>
  /\/(_expo|assets|fonts)\//.test(request.url()) ||
  (request.isNavigationRequest() && request.frame() === page.mainFrame());

/** From now on nothing comes back to the phone. What is sent to `heardAt` still reaches the airline, once. */
const loseNetwork = async (page: Page, {world}: Sandbox, heardAt?: string) => {
  let isHeard = false;
  await page.route('**/*', async route => {
    const request = route.request();
    if (isOfApp(request, page)) return route.fallback();
    if (heardAt && !isHeard && request.method() === 'POST' && request.url().includes(heardAt)) {
      isHeard = true;
      await route.fetch({headers: {...request.headers(), 'sec-fetch-dest': 'iframe'}, maxRedirects: 0});
    }
    return route.abort('internetdisconnected');
  });
  const play = async (isConnected: boolean) => {
    world.device.isConnected = isConnected;
    await page.evaluate(data => new BroadcastChannel('sandbox').postMessage(data), {device: world.device});
  };
  if (!heardAt) await play(false);
  return {
    tellPhone: () => play(false),
    findAgain: async () => {
      await page.unroute('**/*');
      await play(true);
    },
  };
};

const openTrip = async (page: Page, destination: string) => {
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await pressTrip(page, destination);
};

test('at a gate without a network the pass that was seen is there again', async ({page, sandbox}) => {
  await startWithBooking(page, sandbox, 'MD5X8Q');
  await openTrip(page, 'Amsterdam');
  const pass = siteIn(page).first().getByText('MD5X8Q').first();
  const press = () => page.getByRole('button', {name: 'View boarding pass'}).click();
  await press();
  await expect(pass).toBeVisible();
  await loseNetwork(page, sandbox);
  await page.goBack();
  await press();
  await expect(pass).toBeVisible();
});

test('what the bank and the check-in have done counts, though nobody heard their answer', async ({
  page,
  sandbox,
}) => {
  const {world} = sandbox;
  const connectionLost = page.locator('#root').getByText('Your connection is lost');
  world.bookings = world.bookings.filter(({reference}) => ['PY8D5F', 'CN9K4T'].includes(reference));
  const [debt, nice] = world.bookings;
  await startAsMember(page, sandbox);
  await openTrip(page, 'Faro');
  await page.getByRole('dialog').getByRole('button', {name: 'Pay now'}).click();
  await page.getByRole('button', {name: 'Continue', exact: true}).click();
  await choosePayment(page, 'iDEAL');
  const pay = siteIn(page).getByRole('button', {name: 'Pay', exact: true});
  await pay.waitFor();
  const bank = await loseNetwork(page, sandbox, '/bank/');
  await pay.click();
  await bank.tellPhone();
  await expect(connectionLost).toBeVisible();
  await bank.findAgain();
  await page.getByRole('button', {name: 'Go to your booking'}).click();
  expect(debt?.balanceDue).toBe(0);
  expect(world.transactions.filter(({bookingReference}) => bookingReference === 'PY8D5F')).toHaveLength(1);

  await page.goBack();
  await pressTrip(page, 'Nice');
  await page.getByRole('button', {name: 'Check in', exact: true}).click();
  await siteIn(page).getByText('Milan de Vries').click();
  const site = await loseNetwork(page, sandbox, '/check-in/');
  await checkIn(page, 'Sanne de Vries');
  await site.tellPhone();
  await expect(connectionLost).toBeVisible();
  await site.findAgain();
  await page.getByRole('button', {name: 'Go to your booking'}).click();
  await expect(page.getByText('2 of 2 checked in')).toBeVisible();
  expect(nice?.flights[0]?.places.every(({checkInStatus}) => checkInStatus === 'CheckedIn')).toBe(true);
});
