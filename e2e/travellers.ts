import type {Page} from '@playwright/test';
import {getFlightDates} from '../sandbox/bookings';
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

/** As a guest who looked up a booking the last time. */
export const startWithBooking = (page: Page, {world}: Sandbox, reference: string, languageTag = 'en-EU') => {
  const booking = world.bookings.find(booking => booking.reference === reference);
  if (!booking) throw new Error(`No booking ${reference}`);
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

/** Opens a trip from the list. Home may name the same place, out of sight. */
export const pressTrip = (page: Page, destination: string) =>
  page.getByText(destination, {exact: true}).filter({visible: true}).first().click();
