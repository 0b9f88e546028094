import type {Page} from '@playwright/test';
import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import {type Booking, getFlightDates} from '../sandbox/bookings';
import type {Sandbox} from '../sandbox/server';
import {settingsFor} from '../sandbox/settings';
import {issueToken, type TokenKind} from '../sandbox/tokens';
import {getLocaleOfTag} from '../src/common/localeTags';
import {
  getStorageKey,
  type PersistedName,
  type PersistedState,
} from '../src/core/persistence/persistedValues';
import {createCipher} from '../src/platform/browser/cipher';

const {MMKV_ID, MMKV_ENCRYPTION_KEY} = settingsFor('http://sandbox');
const cipher = createCipher(new TextEncoder().encode(MMKV_ENCRYPTION_KEY));

/** The app starts as if it had left these values the last time. */
const startWith = async (page: Page, languageTag: string, state: PersistedState) => {
  await page.request.post('/services/permissions', {data: {trackingPermission: 'granted'}});
  const stored: PersistedState = {
    ...getLocaleOfTag(languageTag),
    onboardingStatus: true,
    cookies: true,
    att: 'authorized',
    ...state,
  };
  const entries = Object.entries(stored).map(([name, value]) => [
    `${MMKV_ID}/${getStorageKey(name as PersistedName)}`,
    cipher.seal(value),
  ]);
  await page.addInitScript(entries => {
    // Only the first time: what the app has stored since is its own.
    if (localStorage.length === 0)
      for (const [key = '', value = ''] of entries) localStorage.setItem(key, value);
  }, entries);
};

/** Past onboarding, as somebody who has yet to say who they are. */
export const startAtDoor = (page: Page, languageTag = 'en-EU') => startWith(page, languageTag, {});

/** Answers whatever a first start asks, up to its last page. */
export const walkWelcome = async (page: Page) => {
  await page.getByTestId('cookie-permission-accept-all').click();
  for (const id of ['welcome', 'location', 'push-notification'])
    await page.getByTestId(`onboarding-primary-button-${id}`).click();
};

/** Past onboarding and sign-in, as somebody who has no account. */
export const startAsGuest = (page: Page, languageTag = 'en-EU') =>
  startWith(page, languageTag, {isGuestUser: true});

export const findBooking = ({world}: Pick<Sandbox, 'world'>, reference: string) => {
  const booking = world.bookings.find(booking => booking.reference === reference);
  if (!booking) throw new Error(`No booking ${reference}`);
  return booking;
};

/** As a guest who looked up a booking the last time. */
export const startWithBooking = (page: Page, sandbox: Sandbox, reference: string, languageTag = 'en-EU') => {
  const booking = findBooking(sandbox, reference);
  return startWith(page, languageTag, {
    isGuestUser: true,
    bookingReference: reference,
    lastName: booking.passengers[0]?.lastName,
    flightDate: getFlightDates(booking).at(-1),
  });
};

/** Past onboarding and sign-in, as one of the people of the sandbox. */
export const startAsMember = (
  page: Page,
  {world}: Sandbox,
  languageTag = 'en-EU',
  personId = 'sanne.devries',
) => {
  const issue = (kind: TokenKind) => issueToken(world, kind, personId);
  const expiresAt = (kind: TokenKind) => String(Date.now() + world.tokenLifetimes[kind] * 1000);
  return startWith(page, languageTag, {
    isGuestUser: false,
    accessToken: issue('login'),
    accessTokenExpiresAt: expiresAt('login'),
    refreshToken: issue('refresh'),
    refreshTokenExpiresAt: expiresAt('refresh'),
  });
};

/** The phone loses its network, or finds it again, while the app is open. */
export const connect = async (page: Page, {world: {device}}: Sandbox, isConnected: boolean) => {
  Object.assign(device, {isConnected});
  await page.evaluate(device => new BroadcastChannel('sandbox').postMessage({device}), device);
};

/** Keeps requests waiting until the function that it gives is called. */
export const holdBack = async (page: Page, url: RegExp, options?: {times: number}) => {
  let letGo = () => {};
  const isDue = new Promise<void>(resolve => {
    letGo = resolve;
  });
  await page.route(url, route => isDue.then(() => route.fallback()), options);
  return letGo;
};

/** Opens a trip from the list, which draws only what is near. Home may name the same place, out of sight. */
export const pressTrip = async (page: Page, destination: string) => {
  const trip = page.getByText(destination, {exact: true}).filter({visible: true}).first();
  const cards = page.getByTestId('trip-card').filter({visible: true});
  await cards.first().waitFor();
  while (!(await trip.isVisible())) await cards.last().scrollIntoViewIfNeeded();
  await trip.click();
};

/** As the browser's button does, which does not wait for a page to load: "back" can lead out of this one. */
export const goBack = (page: Page) => page.evaluate(() => void setTimeout(() => history.back()));

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

/** The airline's pages in the app: log-in, shop, bank, check-in. */
export const siteIn = (page: Page) => page.frameLocator('iframe');

/** Of everybody in the sandbox. */
export const PASSWORD = 'demo-password';

/** On the airline's log-in page. */
export const logIn = async (page: Page, email = 'sanne.devries@example.com', password = PASSWORD) => {
  const site = siteIn(page);
  await site.getByLabel('E-mail address').fill(email);
  await site.getByLabel('Password').fill(password);
  await site.getByRole('button', {name: 'Log in'}).click();
};

/** As calendars in English name it: with the day of the week, or the 2nd would also be the 12th and the 22nd. */
export const nameDay = (moment: string) => format(parseISO(moment.slice(0, 10)), 'EEEE d MMMM yyyy');

/** In the form that finds a booking. */
export const lookUp = async (page: Page, {reference, passengers, flights}: Booking) => {
  await page.getByRole('textbox', {name: 'Booking reference'}).fill(reference);
  await page.getByRole('textbox', {name: 'Last name'}).fill(passengers[0]?.lastName ?? '');
  await page.getByRole('button', {name: 'Departure date'}).click();
  await page.getByRole('button', {name: nameDay(flights[0]?.scheduledTimeDeparture ?? '')}).click();
  await button(page, 'Continue').click();
};

/** On the page with the ways to pay, and on to what comes after it. */
export const choosePayment = async (page: Page, method: 'iDEAL' | 'Credit card') => {
  await page.getByRole('radio', {name: method}).click();
  await page.getByRole('checkbox', {name: /conditions/}).click();
  await button(page, 'Continue').click();
};

export const fillInCard = async (page: Page, number: string, name: string) => {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('Name on the card').fill(name);
  await button(page, /^Expiry year/).click();
  await button(page, '2031').click();
  await button(page, /^Expiry month/).click();
  await button(page, '09').click();
  await page.getByLabel('Security code (CVC)').fill('731');
};

/** On the airline's check-in page, for one of the passengers. */
export const checkIn = async (page: Page, name: string) => {
  const site = siteIn(page);
  await site.getByText(name).click();
  await site.getByText('None of us').click();
  await site.getByRole('button', {name: 'Check in'}).click();
};

/** To the flights of the day, of which the first that is free is taken. */
export const changeFlight = async (page: Page) => {
  await button(page, 'Choose another flight').click();
  await page.getByText('Choose a new flight').filter({visible: true}).waitFor();
  await page.getByRole('radio', {disabled: false}).first().click();
  await button(page, 'Continue').click();
  await page.getByRole('dialog').getByRole('button', {name: 'Change flight'}).click();
};
