/*
 * Takes the network away at awkward moments and checks that the app recovers without losing or
 * repeating anything. loseAnswer lets one POST reach a site and drops its answer, which is how the
 * payment and the check-in are tested. The other tests hold back requests with holdBack and switch
 * the connection with connect: one opens a tab whose code has not come yet, the other a booking
 * that was seen before. What must hold in the end is read from the screen, and for the payment
 * from the sandbox's transactions too.
 */
import type {Page, Request} from '@playwright/test';
import type {Sandbox} from '../sandbox/server';
import {expect, test} from './test';
import {
  checkIn,
  choosePayment,
  connect,
  goBack,
  holdBack,
  pressTrip,
  siteIn,
  startAsMember,
  startWithBooking,
} from './travellers';

/** The app itself is on the phone. */
const isOfApp = (request: Request, page: Page) =>
  /\/(_expo|assets|fonts)\//.test(request.url()) ||
  (request.isNavigationRequest() && request.frame() === page.mainFrame());

/** What is sent to a site reaches it, and from that moment nothing comes back for a while. */
const loseAnswer = async (page: Page, sandbox: Sandbox, site: string, send: () => Promise<void>) => {
  // Turns true at the first matching POST and stays so; from then on requests that are not the
  // app's own files fail. Before that everything passes untouched.
  let isHeard = false;
  await page.route('**/*', async route => {
    const request = route.request();
    const isSent = request.method() === 'POST' && request.url().includes(site);
    if (isOfApp(request, page) || !(isHeard || isSent)) return route.fallback();
    if (!isHeard) {
      // Set before the fetch is awaited, so that other requests made in the meantime fail already
      // and a second POST is not sent on.
      isHeard = true;
      // The request really reaches the site, but its answer is thrown away and the page gets a
      // network error instead. Redirects are not followed, because the page that would follow them
      // never hears of them.
      await route.fetch({headers: {...request.headers(), 'sec-fetch-dest': 'iframe'}, maxRedirects: 0});
    }
    return route.abort('internetdisconnected');
  });
  await send();
  await connect(page, sandbox, false);
  await expect(page.getByText('This page loads by itself').last()).toBeVisible();
  // The route has to go before the connection returns, as isHeard would otherwise keep failing the
  // requests with which the app recovers.
  await page.unroute('**/*');
  await connect(page, sandbox, true);
};

test('what the bank and the check-in have done counts, though nobody heard their answer', async ({
  page,
  sandbox,
}) => {
  const {world} = sandbox;
  world.bookings = world.bookings.filter(({reference}) => ['PY8D5F', 'CN9K4T'].includes(reference));
  await startAsMember(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await pressTrip(page, 'Faro');
  await page.getByRole('dialog').getByRole('button', {name: 'Pay now'}).click();
  await page.getByRole('button', {name: 'Continue', exact: true}).click();
  await choosePayment(page, 'iDEAL');
  const pay = siteIn(page).getByRole('button', {name: 'Pay', exact: true});
  await loseAnswer(page, sandbox, '/bank/', () => pay.click());
  await page.getByRole('button', {name: 'Go to your booking'}).click();
  const payments = world.transactions.filter(({bookingReference}) => bookingReference === 'PY8D5F');
  // Exactly one transaction, and approved: the bank has done its work once, and the lost answer
  // has not led to a second payment.
  expect(payments.map(({status}) => status)).toEqual(['Approved']);

  await page.goBack();
  await pressTrip(page, 'Nice');
  await page.getByRole('button', {name: 'Check in', exact: true}).click();
  // Milan is ticked here and Sanne goes through checkIn, so the '2 of 2' at the end counts both,
  // though the answer was lost.
  await siteIn(page).getByText('Milan de Vries').click();
  await loseAnswer(page, sandbox, '/check-in/', () => checkIn(page, 'Sanne de Vries'));
  await page.getByRole('button', {name: 'Go to your booking'}).click();
  await expect(page.getByText('2 of 2 checked in')).toBeVisible();
});

test('a tab that does not come with the network says so, however early it is opened', async ({
  page,
  sandbox,
}) => {
  await startAsMember(page, sandbox);
  // Has to be in place before the first page load, or the code of the tab could arrive before
  // anything holds it.
  const letCome = await holdBack(page, /ManageBookingEntry|BookingEntryTab/);
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips', exact: true}).waitFor();
  // Gives the rest of the app up to three seconds to load before the connection goes. A request
  // that is held back can keep the network from becoming idle, so running out of time is no
  // failure here.
  await page.waitForLoadState('networkidle', {timeout: 3000}).catch(() => {});
  await connect(page, sandbox, false);
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await expect(page.locator('#root').getByText('Your connection is lost')).toBeVisible();
  // What was held is let go while the app still counts as offline; the trips then have to appear
  // without another press on the tab.
  letCome();
  await connect(page, sandbox, true);
  await expect(page.getByTestId('trip-card').first()).toBeVisible();
});

test('a booking that was seen before is there where nothing answers, and stays where it is when something does', async ({
  page,
  sandbox,
}) => {
  await startWithBooking(page, sandbox, 'VB6N3H');
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  const trip = page.getByTestId('trip-card');
  const wayBack = page.getByText('Return flight', {exact: true});
  await trip.click();
  await expect(wayBack).toBeVisible();
  await goBack(page);
  const letCome = await holdBack(page, /\/sessions/);
  await trip.click();
  await wayBack.click();
  const booking = page.getByTestId('booking-detail-scroll-view');
  // A position other than the top makes a redrawn or reopened page noticeable: it would start at 0
  // again, and hearAnswer expects 200.
  await booking.evaluate(element => Object.assign(element, {scrollTop: 200}));

  const hearAnswer = async (ask: () => unknown) => {
    // Asked about whatever has been opened.
    const isOpen = page.waitForResponse(/fly-ahead/);
    await ask();
    await isOpen;
    await expect(page.getByText('Venice – Amsterdam')).toBeVisible();
    expect(await booking.evaluate(({scrollTop}) => scrollTop)).toBe(200);
  };
  // Off and on again is what makes the app ask anew, without a reload that would lose the scroll
  // position.
  const comeBack = async () => {
    await connect(page, sandbox, false);
    await connect(page, sandbox, true);
  };
  await hearAnswer(letCome);
  // After hours of rest the airline has forgotten what was open.
  sandbox.world.sessions = [];
  await hearAnswer(comeBack);
  // Any question may be the first to hear so.
  sandbox.world.nextAnswers.push({path: '/fly-ahead/', status: 404, count: 1});
  // The first matching question gets the single 404, and the booking must survive it. The round
  // after that runs with ordinary answers again.
  await hearAnswer(comeBack);
  await hearAnswer(comeBack);

  // The page of the lounges asks for their airports itself.
  await page.context().setOffline(true);
  // The browser is offline by now, so the tab for Venice has to come from what was fetched before.
  await page.getByRole('tab', {name: 'Lounge'}).click();
  await page.getByRole('button', {name: /^Add/}).click();
  await expect(page.getByRole('tab', {name: 'Venice'})).toBeVisible();
});
