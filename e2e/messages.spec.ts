/*
 * Sends push messages to the app and checks where each one leads. Most go through openControl,
 * which works the sandbox's control page in a second page of the same browser; the rest are posted
 * straight on the 'sandbox' channel. The way a message arrives matters as much as its subject: a
 * tap leads to its screen even from unfinished work, while one that arrives in the background
 * moves the app from Home but not from a task. Starting the app by a message is tried with slow
 * settings, in maintenance and without a network.
 */
import type {BrowserContext} from '@playwright/test';
import {expect, test} from './test';
import {connect, goBack, siteIn, startAsGuest, startAsMember, startWithBooking} from './travellers';

/** Sends one of the messages that the control page knows, in one of its ways. */
const openControl = async (context: BrowserContext) => {
  // The page stays open, and the function that is returned keeps using it, so several messages can
  // be sent one after another. It returns after the click, before the app has reacted.
  const control = await context.newPage();
  await control.goto('/sandbox');
  return async (message: string, way: string) => {
    await control.getByLabel('Message').selectOption(message);
    await control.getByRole('button', {name: way}).click();
  };
};

/**
 * These four are the names of buttons on the control page, so they have to match its wording to
 * the letter.
 */
const IN_FRONT = 'Arrives with the app in front';
const IN_BACKGROUND = 'Arrives in the background';
const TAP = 'Tap its notification';
const START = 'Tap it with the app closed';

test('a message leads to what it is about, and one in front leads nowhere', async ({
  page,
  context,
  sandbox,
}) => {
  await startAsMember(page, sandbox);
  await page.goto('/');
  const home = page.getByRole('tab', {name: 'Home', selected: true});
  const trips = page.getByRole('tab', {name: 'My trips', selected: true});
  const booking = page.getByText('Booking reference: RT7M4K');
  await expect(home).toBeVisible();
  const send = await openControl(context);

  // Neither of these may lead away from Home: the first is not tapped, and the second names no
  // page.
  await send('The holiday', IN_FRONT);
  await send('Something that is no page', TAP);
  await expect(home).toBeVisible();
  // Nothing is being done on Home, so here even a message that nobody tapped opens My trips.
  await send('My trips', IN_BACKGROUND);
  await expect(trips).toBeVisible();
  await send('The holiday', TAP);
  await expect(booking).toBeVisible();
  await send('A page of the site', TAP);
  // Frame 1 is the page of the site within the app; its address is asked for repeatedly, as the
  // frame needs time to load.
  await expect.poll(() => page.frames().at(1)?.url()).toContain('/destinations/portugal/faro');
  await goBack(page);
  await expect(home).toBeVisible();

  // My Trips is shown until it is known whether the bag can still be had.
  sandbox.world.nextAnswers.push({path: '/sessions', method: 'POST', delay: 500, count: 1});
  // The single delayed answer of 500 ms keeps My trips on the screen long enough to be seen.
  await send('A hold bag for the holiday', TAP);
  await expect(trips).toBeVisible();
  // Over the tabs the booking has opened, and over it the page that sells the bag.
  await expect.poll(() => page.evaluate(() => history.state.step)).toBe(3);
  await goBack(page);
  await expect(booking).toBeVisible();
  // With nothing left to sell, the way ends at the booking itself. For a booking of somebody else
  // it ends at My trips, and no dialog is shown.
  await send('A hold bag that everybody has', TAP);
  await expect(page.getByText('Booking reference: CN9K4T')).toBeVisible();
  await send('A hold bag in somebody else’s booking', TAP);
  await expect(trips).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a message that starts the app waits for the start, and does not pass maintenance', async ({
  page,
  context,
  sandbox: {world},
}) => {
  await startAsGuest(page);
  await page.goto('/');
  const send = await openControl(context);
  const start = async (message: string) => {
    // The wait for the new page starts together with the click; started after it, it could miss
    // the page.
    const [started] = await Promise.all([context.waitForEvent('page'), send(message, START)]);
    return started;
  };
  // The settings take three seconds, so the message is there well before the app can show a screen
  // and has to be kept until then.
  world.nextAnswers.push({path: '/services/remote-config', delay: 3000, count: 1});
  const started = await start('My trips');
  await expect(started.getByRole('tab', {name: 'My trips', selected: true})).toBeVisible();
  // A message counts for one start: after a reload the app opens on Home and does not follow it
  // again.
  await started.reload();
  await expect(started.getByRole('tab', {name: 'Home', selected: true})).toBeVisible();

  world.remoteConfig.maintenance_mode = true;
  const closed = await start('My trips');
  await expect(closed.getByText('We’ll be right back')).toBeVisible();
  // The message must not bring up the tabs behind the maintenance screen, so their absence is
  // checked as well as the text.
  await expect(closed.getByRole('tab')).toHaveCount(0);
});

test('a message that starts the app without a network is followed once there is one', async ({
  page,
  context,
  sandbox,
}) => {
  await startAsMember(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', {name: 'Home', selected: true}).waitFor();
  const send = await openControl(context);
  // Set in the world before the app is started, so the new page begins without a connection
  // instead of losing it later.
  Object.assign(sandbox.world.device, {isConnected: false});
  const [started] = await Promise.all([context.waitForEvent('page'), send('The holiday', START)]);
  await started.getByText('Your connection is lost').waitFor();
  await connect(started, sandbox, true);
  await expect(started.getByText('Booking reference: RT7M4K')).toBeVisible();
});

test('a message that nobody has tapped takes nobody from their work', async ({page, context, sandbox}) => {
  await startWithBooking(page, sandbox, 'RT7M4K');
  await page.goto('/');
  const send = await openControl(context);
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await page.getByTestId('trip-card').click();
  const openSeats = page.getByRole('button', {name: 'Choose, Seats'});
  await openSeats.click();
  const seat = page.getByRole('button', {name: /^21A,/});
  await seat.click();
  await page.getByRole('button', {name: 'Choose Noor de Vries'}).click();
  // A seat has been chosen but not yet confirmed. If this message moved the app, the Continue
  // button of the next step would be gone.
  await send('My trips', IN_BACKGROUND);
  await page.getByRole('button', {name: 'Continue'}).click();
  await expect(page.getByText('Barcelona – Amsterdam')).toBeVisible();
  await send('My trips', TAP);
  await expect(page.getByTestId('trip-card')).toBeVisible();

  // With nothing chosen.
  await page.getByTestId('trip-card').click();
  await send('My trips', IN_BACKGROUND);
  // Even without a choice the booking counts as a place to stay: the seats must still open after
  // the message in the background, and a tap then leads away from them.
  await openSeats.click();
  await expect(seat).toBeVisible();
  await send('My trips', TAP);
  const more = page.getByRole('tab', {name: 'More'});
  const form = page.getByRole('dialog', {name: 'Feedback'});
  const openForm = async () => {
    await more.click();
    await page.getByRole('button', {name: 'Give feedback'}).click();
    await form.waitFor();
  };
  await openForm();
  // The message arrives while the form is open, and closing the form must leave More selected. The
  // app may not catch up on the message afterwards.
  await send('My trips', IN_BACKGROUND);
  await form.getByRole('button', {name: 'Close'}).click();
  await expect(more).toHaveAttribute('aria-selected', 'true');
  await openForm();
  await send('My trips', TAP);
  await expect(form).toHaveCount(0);
  await page.getByRole('tab', {name: 'Home', exact: true}).click();
  // The same message does open the trips from Home, which shows that it was the open work that
  // held it back before.
  await send('My trips', IN_BACKGROUND);
  await expect(page.getByTestId('trip-card')).toBeVisible();

  await page.getByRole('tab', {name: 'Search', exact: true}).click();
  // Opens a page of the sandbox in the app's frame, to check that walking through a site is left
  // alone too: its link must still lead to page 2 after the message.
  await page.evaluate(
    link => new BroadcastChannel('sandbox').postMessage({link}),
    `korbelundapp://booking?paymentUrl=${encodeURIComponent(`${sandbox.url}/sandbox/links`)}`,
  );
  const site = siteIn(page);
  await expect(site.getByRole('heading', {name: 'Links'})).toBeVisible();
  await send('My trips', IN_BACKGROUND);
  await site.getByRole('link', {name: 'Another page'}).click();
  await expect(site.getByRole('heading', {name: 'Links, page 2'})).toBeVisible();
});

test('a message about a booking that is gone, or somebody else’s, says so', async ({page, sandbox}) => {
  await startAsMember(page, sandbox);
  await page.goto('/');
  await expect(page.getByRole('tab', {name: 'Home', selected: true})).toBeVisible();
  for (const reference of ['XXXXXX', 'DR6H2N']) {
    // The parameters are a string with a bare key and single quotes, such as {booking_pnr:
    // 'XXXXXX'}. JSON.parse would not accept that, so the app has to read this looser form.
    const data = {
      action_type: 'app',
      action_detail: 'manage-booking/booking-detail',
      action_parameters: `{booking_pnr: '${reference}'}`,
    };
    await page.evaluate(
      data => new BroadcastChannel('sandbox').postMessage({push: {way: 'opened', data}}),
      data,
    );
    await expect(page.getByText(`Booking reference: ${reference}`)).toBeVisible();
    await expect(page.getByText('Booking not found').first()).toBeVisible();
    // Trying again cannot bring the booking back, so the button for it must not be offered.
    await expect(page.getByRole('button', {name: 'Try again'})).toBeHidden();
  }
});
