/*
 * Pays for bookings by card and through the bank, including the ways in which a payment is
 * interrupted. Two kinds of booking are used: one that already owes money, reached through
 * startAsOwner, choose and goOn, and one to which a bag is added by chooseBag. isPaid checks the
 * usual end of a payment. Where the app is reloaded or the bank is left, the test decides the
 * payment on the control page, so that the state before the decision can be checked first.
 */
import type {Page} from '@playwright/test';
import type {Sandbox} from '../sandbox/server';
import {expect, test} from './test';
import {
  choosePayment,
  fillInCard,
  findBooking,
  pressTrip,
  startAsMember,
  startWithBooking,
} from './travellers';

const REFERENCE = 'PY8D5F';
const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});
const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();
/**
 * Looks at the first incomplete payment alone. Without one, `newest` is undefined and the answer
 * is false, as it is when the payment has been decided.
 */
const isPending = ({world}: Sandbox) =>
  world.bookings.some(
    ({reference, incompletePayments: [newest]}) =>
      reference === REFERENCE && newest?.paymentStatus === 'Pending',
  );

/** Whose only trip it is finds it without scrolling. */
const startAsOwner = (page: Page, sandbox: Sandbox) => {
  const {world} = sandbox;
  world.bookings = world.bookings.filter(({reference}) => reference === REFERENCE);
  return startAsMember(page, sandbox);
};

/** From the booking that owes money to the ways to pay, and on with one of them. */
const goOn = async (page: Page, method: 'iDEAL' | 'Credit card', declined = 2) => {
  await page.getByRole('dialog').getByRole('button', {name: 'Pay now'}).click();
  // Waits for the list of earlier iDEAL payments and checks its length: two were declined at the
  // start, and a test that has one more declined passes 3.
  await expect(page.getByText(/^iDEAL, .*: declined/)).toHaveCount(declined);
  await press(page, 'Continue');
  await choosePayment(page, method);
};

const choose = async (page: Page, method: 'iDEAL' | 'Credit card') => {
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips'}).click();
  await pressTrip(page, 'Faro');
  await goOn(page, method);
};

/**
 * The caller can replace the button with another way to the booking, as the guest does with a
 * message. What must be seen there stays the same, and no payment may be due any more.
 */
const isPaid = async (page: Page, openBooking = () => press(page, 'Go to your booking')) => {
  await expect(heading(page, 'Payment successful')).toBeVisible();
  await openBooking();
  await expect(heading(page, 'Your booking')).toBeVisible();
  await expect(page.getByText('Seats').first()).toBeVisible();
  await expect(page.getByText('Payment due')).toHaveCount(0);
};

test('a customer whose card is declined pays with another one, and no trace of either is left', async ({
  page,
  sandbox,
}) => {
  // Collected from before the first page load, so that the search for card numbers at the end
  // covers what was logged on the way.
  const logs: string[] = [];
  page.on('console', message => logs.push(message.text()));
  // On a screen this small the form does not need to fit, so the message about the missing code
  // must be brought fully into view.
  await page.setViewportSize({width: 320, height: 568});
  await startAsOwner(page, sandbox);
  const {total} = findBooking(sandbox, REFERENCE);
  await choose(page, 'Credit card');
  const number = page.getByLabel('Card number');
  await fillInCard(page, '4917654321090003', 'Iris Visser');
  await expect(page.getByText('€46.64')).toBeVisible();
  const code = page.getByLabel('Security code (CVC)');
  await code.fill('');
  await press(page, 'Pay');
  await expect(page.getByText('Enter the security code')).toBeInViewport({ratio: 1});
  await code.fill('731');
  await press(page, 'Pay');
  // The first card is declined, and the form is reached again from there.
  await press(page, 'Try again');

  await expect(number).toHaveValue('4917 6543 2109 0003');
  // Copied with a blank before it, and with one wrong digit.
  await number.selectText();
  await page.keyboard.insertText(' 4817 6543 2109 0004');
  // The field has dropped the blank in front and shows 4817 6543 2109 0004. Home and ArrowRight
  // put the caret behind the 4, Delete takes the 8 away and 9 takes its place, which gives 4917.
  // The caret must not jump to the end while the field regroups the digits.
  for (const key of ['Home', 'ArrowRight', 'Delete', '9']) await number.press(key);
  await expect(number).toHaveValue('4917 6543 2109 0004');
  await press(page, 'Pay');
  const bank = page.frameLocator('iframe');
  await expect(bank.getByText('€46.64')).toBeVisible();
  await bank.getByRole('button', {name: 'Yes, confirm'}).click();
  await isPaid(page);
  // The booking's total rises by 0.69 for paying by card. toBeCloseTo allows for the rounding of
  // decimal fractions.
  expect(findBooking(sandbox, REFERENCE).total).toBeCloseTo(total + 0.69);
  // Gathers the places where a page could leave a number behind: its markup, the local storage,
  // the address and the state of the history.
  const left = await page.evaluate(() =>
    JSON.stringify([document.documentElement.outerHTML, {...localStorage}, location.href, history.state]),
  );
  // Both cards begin with 4917 65 and end in 2109 000 and one more digit, so one pattern finds
  // either of them, with or without blanks. The world is searched too, since the sandbox must not
  // keep the numbers.
  expect(left + logs + JSON.stringify(sandbox.world)).not.toMatch(/4917 ?65|2109 ?000/);
});

test('a guest pays in the app of the bank, comes back, and presses a message about the booking', async ({
  page,
  sandbox,
}) => {
  await startWithBooking(page, sandbox, REFERENCE);
  await choose(page, 'iDEAL');
  const bank = page.frameLocator('iframe');
  await bank.getByRole('button', {name: 'Pay with the bank’s app'}).click();
  await bank.getByRole('button', {name: 'Pay and go back to Korbelund'}).click();
  const data = {
    action_type: 'app',
    action_detail: 'manage-booking/booking-detail',
    action_parameters: `{booking_pnr: '${REFERENCE}'}`,
  };
  // The message takes the place of the button on the success page and must lead to the same paid
  // booking.
  await isPaid(page, () =>
    page.evaluate(data => new BroadcastChannel('sandbox').postMessage({push: {way: 'opened', data}}), data),
  );
});

const openTrip = async (page: Page) => {
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await pressTrip(page, 'Barcelona');
};

const chooseBag = async (page: Page) => {
  await openTrip(page);
  await page.getByRole('tab', {name: 'Luggage'}).click();
  await page.getByRole('button', {name: 'Add, Hand luggage'}).click();
  await page.getByRole('checkbox', {name: /^Noor/}).first().click();
  await press(page, 'Go to payment');
};

test('what is chosen in one window of a browser can be paid while another one opens the booking', async ({
  page,
  context,
  sandbox,
}) => {
  await startWithBooking(page, sandbox, 'RT7M4K');
  await page.goto('/');
  await chooseBag(page);
  const other = await context.newPage();
  await other.goto('/');
  await openTrip(other);
  await expect(other.getByRole('heading', {name: 'Your booking'})).toBeVisible();
  // Waits until both windows have a session of their own. Paying earlier would not show whether
  // the second session disturbs the first.
  await expect.poll(() => sandbox.world.sessions.length).toBe(2);
  await choosePayment(page, 'iDEAL');
  await page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true}).click();
  await isPaid(page);
});

test('what is paid while the phone has closed the app is bought, and no failure is told', async ({
  page,
  sandbox,
}) => {
  const {world} = sandbox;
  await startWithBooking(page, sandbox, 'RT7M4K');
  await page.goto('/');
  await chooseBag(page);
  await choosePayment(page, 'iDEAL');
  // The bank's page has to be there before the reload, so that a payment is under way when the app
  // is closed.
  await expect(page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true})).toBeVisible();

  await page.reload();
  await expect(page.getByRole('tab', {name: 'Home', selected: true})).toBeVisible();
  const control = await page.context().newPage();
  await control.goto('/sandbox');
  // Stands for the return from the bank to an app that has started afresh and no longer holds the
  // payment in its page. It leads to My trips, where the booking tells that the payment is in
  // progress.
  await control.getByLabel('Link').fill('korbelundapp://payment-result?redirectResult=demo');
  await control.getByRole('button', {name: 'In the running app'}).click();
  await expect(page.getByRole('tab', {name: 'My trips', selected: true})).toBeVisible();
  await openTrip(page);
  await expect(page.getByText('Payment in progress')).toBeVisible();

  await control.getByRole('button', {name: 'Approve RT7M4K'}).click();
  const [flight] = world.bookings.find(({reference}) => reference === 'RT7M4K')?.flights ?? [];
  // The bag is added after the approval, so the flight is read again until it is there. The exact
  // list also shows that it was bought once.
  await expect.poll(() => flight?.places[0]?.products).toEqual(['CLUG']);
});

test('who leaves the bank is asked for money again as soon as it has decided, and not before', async ({
  page,
  sandbox,
}) => {
  await startAsOwner(page, sandbox);
  await choose(page, 'iDEAL');
  await expect(page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true})).toBeVisible();
  await page.getByTestId('app-bar').last().getByRole('button').first().click();
  await expect(page.getByText('Payment in progress')).toBeVisible();
  // Leaving the bank decides nothing: the payment must still be pending at this moment, so it is
  // read once and not polled.
  expect(isPending(sandbox)).toBe(true);

  const control = await page.context().newPage();
  await control.goto('/sandbox');
  await control.getByRole('button', {name: `Decline ${REFERENCE}`}).click();
  await expect.poll(() => isPending(sandbox)).toBe(false);
  await control.close();
  // The dialog that asks for money comes by itself once the payment is declined. The list now
  // counts three, the two from before and this one.
  await goOn(page, 'iDEAL', 3);
  await expect(page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true})).toBeVisible();
});
