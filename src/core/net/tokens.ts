import {EMPTY_STRING} from '../../common/general';
import {isTokenValid} from '../../common/isTokenValid';
import type {StoredTrip} from '../store/featureActions';
import type {RootState} from '../store/RootState';
import {TOKEN_TYPE} from './tokenTypes';

/** `expiresAt` is in milliseconds since the epoch. */
export type TokenData = {token?: string; expiresAt?: number};
export type LoginTokens = {access: TokenData; refresh: TokenData};
/** The booking that a booking-bound token is for. */
export type AccessTokenWithBookingReferenceRequest = StoredTrip;

export const INITIAL_STATE_AUTH_SLICE_TOKEN_DATA: TokenData = {token: undefined, expiresAt: undefined};
export const INITIAL_STATE_ACCESS_TOKEN_WITH_BOOKING_REFERENCE_REQUEST: AccessTokenWithBookingReferenceRequest =
  {bookingReference: EMPTY_STRING, lastName: EMPTY_STRING, flightDate: EMPTY_STRING};

export const isUsable = ({token, expiresAt}: TokenData) =>
  Boolean(token) && expiresAt !== undefined && isTokenValid(expiresAt);

/** The token that a call of this kind would carry now. */
export const getHeldToken = ({auth: {tokens}}: RootState, kind: TOKEN_TYPE) => {
  if (kind === TOKEN_TYPE.ACCESS) return tokens.private.withLogin.data.access.token;
  return tokens.public[kind === TOKEN_TYPE.BBL ? 'withBookingReference' : 'withDeviceId'].data.token;
};

/** Tokens of a sign-in and of a device count as expired a little early, so that none runs out on its way. */
const MARGIN = 10_000;

const toTokenData = (token?: string, seconds = 0, margin = 0): TokenData =>
  token ? {token, expiresAt: Date.now() + seconds * 1000 - margin} : INITIAL_STATE_AUTH_SLICE_TOKEN_DATA;

/** What the services answer. Only a sign-in brings a refresh token. */
export type TokensApi = {
  access_token?: string;
  expires_in?: number;
  refresh_token?: string;
  refresh_token_expires_in?: number;
};

export const convertAuthApiToDTO = (answer: TokensApi): LoginTokens => ({
  access: toTokenData(answer.access_token, answer.expires_in, MARGIN),
  refresh: toTokenData(answer.refresh_token, answer.refresh_token_expires_in, MARGIN),
});

export const convertAccessTokenWithDeviceIdToDTO = (answer: TokensApi) =>
  toTokenData(answer.access_token, answer.expires_in, MARGIN);

export const convertAccessTokenWithBookingReferenceToDTO = (answer: TokensApi) =>
  toTokenData(answer.access_token, answer.expires_in);
