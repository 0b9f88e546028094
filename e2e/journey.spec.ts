import type {Page} from '@playwright/test';
import {addDays} from 'date-fns/addDays';
import type {Booking} from '../sandbox/bookings';
import type {World} from '../sandbox/world';
import {expect, test} from './test';
import {
  changeFlight,
  checkIn,
  choosePayment,
  fillInCard,
  goBack,
  logIn,
  lookUp,
  nameDay,
  pressTrip,
  siteIn,
  walkWelcome,
} from './travellers';

const NAME = 'Sanne de Vries';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const press = (page: Page, name: string | RegExp) => button(page, name).first().click();
const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});

const chooseAirport = async (page: Page, field: string, name: string) => {
  await press(page, field);
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill(name);
  await sheet.getByRole('button', {name}).first().click();
  await expect(sheet).toHaveCount(0);
};

/** One way to Ibiza, tomorrow: check-in is open, and there is another flight on the same day. */
const search = async (page: Page) => {
  await tab(page, 'Search').click();
  await chooseAirport(page, 'From, Departure airport', 'Amsterdam');
  await chooseAirport(page, 'To, Destination', 'Ibiza');
  await page.getByRole('radio', {name: 'One way'}).click();
  await press(page, /^Depart, /);
  await page.getByRole('button', {name: nameDay(addDays(new Date(), 1).toISOString())}).click();
  await press(page, /^Confirm/);
  await press(page, 'Search flights');
};

const book = async (page: Page, {bookings}: World) => {
  const shop = siteIn(page);
  await shop.getByText('Velko').click();
  await shop.getByRole('button', {name: 'Continue'}).click();
  await shop.getByLabel('First name').fill('Sanne');
  await shop.getByLabel('Last name').fill('de Vries');
  await shop.getByLabel('E-mail address').fill('sanne.devries@example.com');
  await shop.getByRole('button', {name: 'Book and pay'}).click();
  await press(page, 'Go to My trips');
  const booking = bookings.at(-1);
  if (!booking) throw new Error('Nothing was booked');
  return booking;
};

/** From the page of the booking, and back to it. */
const EXTRAS = {
  seat: async (page: Page) => {
    await press(page, 'Choose, Seats');
    await press(page, /Up front, €18/);
    await press(page, `Choose ${NAME}`);
    await press(page, 'Go to payment');
  },
  bag: async (page: Page) => {
    await tab(page, 'Luggage').click();
    await press(page, /^Add/);
    await page.getByRole('checkbox', {name: NAME}).click();
    await press(page, 'Go to payment');
  },
  lounge: async (page: Page) => {
    await tab(page, 'Lounge').click();
    await press(page, /^Add/);
    await press(page, 'Continue');
    await page.getByRole('checkbox', {name: NAME}).click();
    await press(page, 'Continue');
  },
};

const pay = async (page: Page, method: Parameters<typeof choosePayment>[1]) => {
  await choosePayment(page, method);
  if (method === 'Credit card') {
    await fillInCard(page, '4917654321090004', NAME);
    await press(page, 'Pay');
  }
  await siteIn(page)
    .getByRole('button', {name: /^(Pay|Yes, confirm)$/})
    .click();
  await press(page, 'Go to your booking');
};

/** From the page of the booking, or from the one that tells of another flight. */
const checkInAndShowPass = async (page: Page, flightNumber: number) => {
  await press(page, 'Check in');
  await press(page, 'Continue to check-in');
  await checkIn(page, NAME);
  await press(page, 'Go to your booking');
  await press(page, 'View boarding pass');
  await expect(siteIn(page).getByText(`KB ${flightNumber}`)).toBeVisible();
  await goBack(page);
};

/** The airline writes about the flight, and the traveller taps what the phone shows. */
const tapMessage = (page: Page, {reference, flights}: Booking) =>
  page.evaluate(data => new BroadcastChannel('sandbox').postMessage({push: {way: 'opened', data}}), {
    action_type: 'app',
    action_detail: 'manage-booking/booking-detail',
    action_parameters: `{booking_pnr: '${reference}', flight_id: '${flights[0]?.flightId}',}`,
  });

for (const {who, enter, find, leave} of [
  {
    who: 'a customer',
    enter: async (page: Page) => {
      await press(page, 'Log in or register');
      await logIn(page);
    },
    find: async () => {},
    leave: (page: Page) => press(page, 'Log out'),
  },
  {
    who: 'a guest',
    enter: (page: Page) => press(page, 'Continue as a guest'),
    // The form is open by then.
    find: async (page: Page, {bookings: [...bookings]}: World) => {
      const booking = bookings.at(-1);
      if (booking) await lookUp(page, booking);
    },
    // Whoever logs in does not keep what was looked up as a guest.
    leave: async (page: Page) => {
      await press(page, 'Log in or register');
      await logIn(page, 'bram.jansen@example.com');
      await press(page, 'Log out');
    },
  },
])
  test(`${who} books a flight, adds to it, pays, checks in, takes another flight, and leaves no trace`, async ({
    page,
    sandbox: {world},
  }) => {
    test.setTimeout(150_000);
    await page.goto('/');
    await walkWelcome(page);
    await enter(page);
    await search(page);
    const booking = await book(page, world);
    const [flight] = booking.flights;
    if (!flight) throw new Error('No flight was booked');
    // The shop sells that with the lounge only.
    flight.isEligibleForFlyAhead = true;
    await find(page, world);
    await pressTrip(page, 'Ibiza');

    const {total} = booking;
    await EXTRAS.seat(page);
    await pay(page, 'iDEAL');
    await EXTRAS.bag(page);
    await pay(page, 'Credit card');
    await EXTRAS.lounge(page);
    await pay(page, 'iDEAL');
    expect(booking.flights[0]?.places).toMatchObject([
      {products: ['CLUG', 'LOUG'], seat: expect.stringMatching(/^[2-5][A-F]$/)},
    ]);

    await checkInAndShowPass(page, flight.flightNumber);
    await changeFlight(page);
    await expect(page.getByText('Your flight has been changed')).toBeVisible();
    const taken = booking.flights[0]?.flightNumber ?? 0;
    expect(taken).not.toBe(flight.flightNumber);
    await checkInAndShowPass(page, taken);

    await goBack(page);
    await expect(tab(page, 'My trips')).toBeVisible();
    await tapMessage(page, booking);
    await expect(page.getByText(`Booking reference: ${booking.reference}`)).toBeVisible();
    await expect(page.getByText('1 of 1 checked in')).toBeVisible();
    await goBack(page);
    await tab(page, 'More').click();
    await leave(page);
    await tab(page, 'My trips').click();
    await expect(page.getByText('All your trips in one place')).toBeVisible();
    await expect(page.getByText('Ibiza')).toHaveCount(0);

    expect(world.bookings.at(-1)).toBe(booking);
    expect(booking).toMatchObject({
      total: total + 18 + 25.38 + 35,
      balanceDue: 0,
      incompletePayments: [],
      flights: [{flightNumber: taken, places: [{products: ['CLUG', 'LOUG'], checkInStatus: 'CheckedIn'}]}],
    });
    const payments = world.transactions.filter(
      ({bookingReference}) => bookingReference === booking.reference,
    );
    expect(payments.map(({amount, status}) => [amount, status])).toEqual([
      [18, 'Approved'],
      [25.38, 'Approved'],
      [35, 'Approved'],
    ]);
  });
