import type {UnknownAction} from '@reduxjs/toolkit';
import {
  loadDeviceOnboardingData,
  setKontentAISyncDate,
  setOptionalUpdate,
  setStoredSession,
  setTripWillBeStored,
} from '../store/featureActions';
import {loadLocale} from '../store/localizationSlice';
import {SLICE_NAME} from '../store/sliceNames';
import {PERSISTED_NAMES, type PersistedState, readPersisted} from './persistedValues';
import {Storage, type StorageAccess} from './Storage';

const auth = (name: string, payload: unknown) => ({type: `${SLICE_NAME.AUTH}/${name}`, payload});

/** A text that is no number gives a time that never lies in the future, so the token counts as expired. */
const toTime = (text?: string) => {
  if (!text) return undefined;
  return /^\d+(\.\d+)?$/.test(text) ? Number(text) : Number.NaN;
};

const toLogIn = (stored: PersistedState) =>
  auth('loadTokensForPrivateData', {
    data: {
      access: {token: stored.accessToken, expiresAt: toTime(stored.accessTokenExpiresAt)},
      refresh: {token: stored.refreshToken, expiresAt: toTime(stored.refreshTokenExpiresAt)},
    },
    isGuestUser: stored.isGuestUser,
  });

/** In the order in which the slices get them; what is not stored has no action, or an empty one. */
const toActions = (stored: PersistedState): (UnknownAction | undefined | false | '' | 0)[] => [
  toLogIn(stored),
  stored.accessTokenWithDeviceId &&
    stored.accessTokenWithDeviceIdExpiresAt &&
    auth('loadTokensForPublicData', {
      token: stored.accessTokenWithDeviceId,
      expiresAt: toTime(stored.accessTokenWithDeviceIdExpiresAt),
    }),
  stored.pushNotificationToken && auth('setPushNotificationToken', stored.pushNotificationToken),
  loadLocale({
    countryCode: stored.countryCode,
    languageCode: stored.languageCode,
    languageTag: stored.languageTag,
    isRTL: stored.isRTL,
  }),
  stored.onboardingStatus && auth('setOnboardingStatus', true),
  stored.notification !== undefined && auth('setNotificationPermission', stored.notification),
  stored.requestedNotificationBefore !== undefined &&
    auth('setWasRequestedNotificationBefore', stored.requestedNotificationBefore),
  stored.blockedLocationBefore !== undefined &&
    auth('setWasBlockedLocationBefore', stored.blockedLocationBefore),
  stored.location && auth('setLocationPermission', stored.location),
  auth('setCookiesPermission', {
    preferences: stored.preferences ?? true,
    statistics: stored.statistics ?? false,
    marketing: stored.marketing ?? false,
  }),
  stored.cookies && auth('setIsCookiePreferenceSet', true),
  loadDeviceOnboardingData({data: {appDeviceId: stored.appDeviceId, krId: stored.krId}}),
  stored.optionalUpdateData && setOptionalUpdate(stored.optionalUpdateData),
  stored.session && setStoredSession({sessionId: stored.session, isFromDevice: true}),
  stored.att && auth('setATTPermission', stored.att),
  stored.bookingReference &&
    stored.lastName &&
    stored.flightDate &&
    setTripWillBeStored({
      bookingReference: stored.bookingReference,
      lastName: stored.lastName,
      flightDate: stored.flightDate,
    }),
  stored.isLocaleSent && auth('setIsLocalSentStatus', true),
  stored.airportsLastSyncDate && setKontentAISyncDate(stored.airportsLastSyncDate),
];

type Store = {dispatch: (action: UnknownAction) => unknown};

const readAll = (storage: StorageAccess): PersistedState =>
  Object.fromEntries(PERSISTED_NAMES.map(name => [name, readPersisted(storage, name)]));

/** Brings back what the last run has left, before any screen is there to see the state without it. */
export const loadStatesFromMMKV = (store: Store, storage: StorageAccess = Storage) => {
  for (const action of toActions(readAll(storage))) if (action) store.dispatch(action);
};

/** The log-in alone, which another window of the browser has renewed. */
export const loadLogInFromMMKV = (store: Store) => store.dispatch(toLogIn(readAll(Storage)));
