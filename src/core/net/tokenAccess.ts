import {getStore} from '../store/connectedStore';
import {selectError} from '../store/errorSlice';
import {HTTPCodes} from './httpConstants';
import {joinOrStart} from './joinOrStart';
import {
  manageAccessTokenWithBookingReference,
  manageAccessTokenWithDeviceId,
  manageAccessTokenWithLogin,
} from './tokenOperations';
import type {AccessTokenWithBookingReferenceRequest} from './tokens';
import {TOKEN_TYPE} from './tokenTypes';

type Fetches = Map<string, Promise<string | undefined>>;

const getTokens = () => getStore().getState().auth.tokens;

export const getAccessTokenWithLogin = async () => {
  await getStore().dispatch(manageAccessTokenWithLogin());
  return getTokens().private.withLogin.data.access.token;
};

const deviceFetches: Fetches = new Map();

/**
 * None while the user still has to answer for a refused token, not even one that is held. A sign-in that is
 * over says nothing about the device.
 */
export const getAccessTokenWithDeviceId = async () => {
  const {code, tokenType} = selectError(getStore().getState()) ?? {};
  const isRefused =
    tokenType !== TOKEN_TYPE.ACCESS && (code === HTTPCodes.UNAUTHORIZED || code === HTTPCodes.FORBIDDEN);
  if (isRefused && !deviceFetches.size) return undefined;
  return joinOrStart(deviceFetches, 'device', async () => {
    await getStore().dispatch(manageAccessTokenWithDeviceId());
    return getTokens().public.withDeviceId.data.token;
  });
};

/** Without a token, `refusal` is the status that the service gave instead, if it said anything. */
export type BookingToken = {token?: string; refusal?: number};

const bookingFetches = new Map<string, Promise<BookingToken>>();

/** The store holds the token of one booking, so they are fetched one after the other. */
export const askForBookingToken = async (
  request: AccessTokenWithBookingReferenceRequest,
): Promise<BookingToken> => {
  const key = JSON.stringify([request.bookingReference, request.lastName, request.flightDate]);
  while (bookingFetches.size && !bookingFetches.has(key)) await Promise.all(bookingFetches.values());
  return joinOrStart(bookingFetches, key, async () => {
    const outcome = await getStore().dispatch(manageAccessTokenWithBookingReference(request));
    return manageAccessTokenWithBookingReference.fulfilled.match(outcome)
      ? {token: outcome.payload.data.token}
      : {refusal: outcome.payload?.status};
  });
};

export const getAccessTokenWithBookingReference = async (request: AccessTokenWithBookingReferenceRequest) =>
  (await askForBookingToken(request)).token;

/** For the airline's web pages in the app's browser: of the person signed in, else of the guest's booking. */
export const getAccessToken = async () => {
  const tokens = getTokens();
  return tokens.isLoggedIn ? getAccessTokenWithLogin() : tokens.public.withBookingReference.data.token;
};
