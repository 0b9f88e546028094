import {getStore} from '../store/connectedStore';
import {selectError} from '../store/errorSlice';
import type {StoredTrip} from '../store/featureActions';
import {isRefused} from './http.types';
import {HTTPCodes} from './httpConstants';
import {joinOrStart} from './joinOrStart';
import {
  getAccessTokenByRefreshToken,
  manageAccessTokenWithBookingReference,
  manageAccessTokenWithDeviceId,
} from './tokenOperations';
import {isUsable} from './tokens';
import {TOKEN_TYPE} from './tokenTypes';

// The one way to a token, for calls and for pages of the web site: what has run out is renewed first.

/** Without a token, `refusal` is the status that the service gave instead, if it said anything. */
export type FoundToken = {token?: string; refusal?: number};

const getTokens = () => getStore().getState().auth.tokens;

/** Gives nothing when the log-in is over, and fails when nobody could say so. */
export const refreshAccessToken = async () => {
  const outcome = await getStore().dispatch(getAccessTokenByRefreshToken());
  if (getAccessTokenByRefreshToken.fulfilled.match(outcome)) return outcome.payload.access.token;
  if (outcome.payload) return undefined;
  throw new Error(outcome.error.message);
};

const getAccessTokenWithLogin = async () => {
  const {access} = getTokens().private.withLogin.data;
  return !access.token || isUsable(access) ? access.token : refreshAccessToken();
};

const deviceFetches = new Map<string, Promise<string | undefined>>();

/**
 * None while the user still has to answer for a refused token, not even one that is held. A sign-in that is
 * over says nothing about the device.
 */
const getAccessTokenWithDeviceId = async () => {
  const error = selectError(getStore().getState());
  const isRefused = error && error.tokenType !== TOKEN_TYPE.ACCESS;
  if (isRefused && !deviceFetches.size) return undefined;
  return joinOrStart(deviceFetches, 'device', async () => {
    await getStore().dispatch(manageAccessTokenWithDeviceId());
    return getTokens().public.withDeviceId.data.token;
  });
};

const toKey = ({bookingReference, lastName, flightDate}: StoredTrip) =>
  JSON.stringify([bookingReference, lastName, flightDate]);

const bookingFetches = new Map<string, Promise<FoundToken>>();

/**
 * The store holds the token of one booking, so they are fetched one after the other. Like a renewal this fails when
 * nobody could say whether there is a token.
 */
const getAccessTokenWithBookingReference = async (booking: StoredTrip): Promise<FoundToken> => {
  const key = toKey(booking);
  while (bookingFetches.size && !bookingFetches.has(key)) await Promise.allSettled(bookingFetches.values());
  const {data, payload} = getTokens().public.withBookingReference;
  if (toKey(payload) === key && isUsable(data)) return {token: data.token};
  return joinOrStart(bookingFetches, key, async () => {
    const outcome = await getStore().dispatch(manageAccessTokenWithBookingReference(booking));
    if (manageAccessTokenWithBookingReference.fulfilled.match(outcome))
      return {token: outcome.payload.data.token};
    if (!isRefused(outcome.payload ?? {})) throw new Error('No token for the booking now');
    return {refusal: outcome.payload?.status};
  });
};

/** That of a booking is for the one that a guest keeps, unless another one is given. */
export const getToken = async (kind: TOKEN_TYPE, booking?: StoredTrip): Promise<FoundToken> => {
  if (kind === TOKEN_TYPE.ACCESS) return {token: await getAccessTokenWithLogin()};
  if (kind === TOKEN_TYPE.DEVICE) return {token: await getAccessTokenWithDeviceId()};
  const key = booking ?? getStore().getState().myTrips.tripWillBeStored;
  if (key.bookingReference && key.lastName && key.flightDate) return getAccessTokenWithBookingReference(key);
  // A key that is not whole belongs to no booking.
  return {refusal: booking && HTTPCodes.WRONG_CREDENTIALS};
};

/**
 * For the airline's web pages in the app's browser: of the person signed in, else of the guest's booking. Fails
 * when nobody could say whether there is one.
 */
export const getAccessToken = async () => {
  const {token} = await getToken(getTokens().isLoggedIn ? TOKEN_TYPE.ACCESS : TOKEN_TYPE.BBL);
  return token;
};
