import type {Middleware, UnknownAction} from '@reduxjs/toolkit';
import type {LocaleData} from '../../common/localeTags';
import type {LoginTokens, TokenData} from '../net/tokens';
import {personLeft} from '../store/authActions';
import {
  markSession,
  resetStoredTrip,
  type SessionStanding,
  type StoredSession,
  type StoredTrip,
  setOptionalUpdate,
  setStoredSession,
  setTripWillBeStored,
} from '../store/featureActions';
import {setLocale} from '../store/localizationSlice';
import {SLICE_NAME} from '../store/sliceNames';
import {getStorageKey, type PersistedName, type PersistedState} from './persistedValues';
import {Storage, type StorageAccess} from './Storage';

type CookiePreferences = {preferences?: boolean; statistics?: boolean; marketing?: boolean};

const {AUTH, DEVICE_INFORMATION, SHOPPING} = SLICE_NAME;

const without = (...names: PersistedName[]): PersistedState =>
  Object.fromEntries(names.map(name => [name, undefined]));

const toLogin = (tokens?: LoginTokens): PersistedState | undefined =>
  tokens && {
    accessToken: tokens.access.token,
    refreshToken: tokens.refresh.token,
    accessTokenExpiresAt: String(tokens.access.expiresAt),
    isGuestUser: false,
    refreshTokenExpiresAt: String(tokens.refresh.expiresAt),
  };

/** What an action changes in the store: a name that comes without a value is deleted. */
const CHANGES: Readonly<Record<string, (payload: never) => PersistedState | undefined>> = {
  [`${AUTH}/getRefreshTokenByAccessToken/fulfilled`]: toLogin,
  [`${AUTH}/getAccessTokenByRefreshToken/fulfilled`]: toLogin,
  [`${AUTH}/manageAccessTokenWithDeviceId/fulfilled`]: (data?: TokenData) =>
    data?.token
      ? {accessTokenWithDeviceId: data.token, accessTokenWithDeviceIdExpiresAt: String(data.expiresAt)}
      : undefined,
  [`${AUTH}/resetTokensForPrivateData`]: () =>
    without('accessToken', 'refreshToken', 'accessTokenExpiresAt', 'isGuestUser', 'refreshTokenExpiresAt'),
  [personLeft.type]: () => without('bookingReference', 'lastName', 'flightDate', 'session'),
  [`${AUTH}/resetTokenForPublicDataWithDeviceId`]: () =>
    without('accessTokenWithDeviceId', 'accessTokenWithDeviceIdExpiresAt'),
  [`${AUTH}/setUserAsGuest`]: () => ({isGuestUser: true}),
  [`${AUTH}/setOnboardingStatus`]: () => ({onboardingStatus: true}),
  [`${AUTH}/setIsLocalSentStatus`]: () => ({isLocaleSent: true}),
  [setOptionalUpdate.type]: (postponedAt: number) => ({optionalUpdateData: postponedAt}),
  [`${AUTH}/setLocationPermission`]: (permission: unknown) => ({location: String(permission)}),
  [`${AUTH}/setNotificationPermission`]: (status: number) => ({notification: status}),
  [`${AUTH}/setPushNotificationToken`]: (token: string) => ({pushNotificationToken: token}),
  [`${AUTH}/setWasRequestedNotificationBefore`]: (flag: boolean) => ({requestedNotificationBefore: flag}),
  [`${AUTH}/setWasBlockedLocationBefore`]: (flag: boolean) => ({blockedLocationBefore: flag}),
  [`${AUTH}/setCookiesPermission`]: ({preferences, statistics, marketing}: CookiePreferences) =>
    [preferences, statistics, marketing].includes(undefined)
      ? undefined
      : {preferences, statistics, marketing},
  [`${AUTH}/setIsCookiePreferenceSet`]: () => ({cookies: true}),
  [setLocale.type]: ({countryCode, languageCode, languageTag, isRTL}: LocaleData) => ({
    countryCode,
    languageCode,
    languageTag,
    isRTL,
  }),
  [`${DEVICE_INFORMATION}/enrollDevice/fulfilled`]: (ids?: {appDeviceId?: string; krId?: string}) =>
    ids && {appDeviceId: ids.appDeviceId, krId: ids.krId},
  [`${AUTH}/setATTPermission`]: (status?: string) => (status ? {att: status} : undefined),
  [setStoredSession.type]: ({sessionId}: StoredSession) => (sessionId ? {session: sessionId} : undefined),
  // The phone may close the app while the traveller pays in that of the bank. What nobody has paid is ended after it.
  [markSession.type]: ({sessionId, standing}: {sessionId: string; standing: SessionStanding}) => {
    if (standing === 'atBank') return without('session');
    return standing === 'changed' ? {session: sessionId} : undefined;
  },
  [`${SHOPPING}/endSessionToApi/fulfilled`]: ({rememberedSince}: {rememberedSince?: string} = {}) => ({
    session: rememberedSince,
  }),
  [setTripWillBeStored.type]: (trip?: StoredTrip) =>
    trip && {
      bookingReference: trip.bookingReference,
      lastName: trip.lastName,
      flightDate: trip.flightDate,
      isGuestUser: true,
    },
  [resetStoredTrip.type]: () => without('bookingReference', 'lastName', 'flightDate'),
};

const write = (storage: StorageAccess, changes: PersistedState) => {
  for (const name of Object.keys(changes) as PersistedName[]) {
    const value = changes[name];
    const key = getStorageKey(name);
    if (typeof value === 'string') storage.setString(key, value);
    else if (typeof value === 'boolean') storage.setBoolean(key, value);
    else if (typeof value === 'number') storage.setNumber(key, value);
    else storage.delete(key);
  }
};

/** Keeps the stored values in step with the state: they are written before the reducers see the action. */
export const mmkvMiddleware =
  (storage: StorageAccess = Storage): Middleware =>
  () =>
  next =>
  action => {
    const {type, payload} = action as UnknownAction;
    const changes = CHANGES[type]?.(payload as never);
    if (changes) write(storage, changes);
    return next(action);
  };
