/*
 * Gets the tokens of the app: it renews a sign-in, trades a log-in code, and asks for the token of
 * a device or of a booking. The last two follow one path: a request without a proof, then a second
 * one with it if the first answer demands that. A thunk hands its result on as a fulfilled or
 * rejected action, while failures the user should hear of also go to `handleAuthTokenError`.
 */
import {createAppAsyncThunk} from '../store/createAppAsyncThunk';
import {resetCheckInStoredTrip, resetStoredTrip} from '../store/featureActions';
import type {RootState} from '../store/RootState';
import {SLICE_NAME} from '../store/sliceNames';
import {getAttestationTokenRaw} from './attestation';
import {handleAuthTokenError} from './handleAuthTokenError';
import {isTokenRefused} from './http.types';
import {HTTPCodes} from './httpConstants';
import {joinOrStart} from './joinOrStart';
import {tradeCode, tradeRefreshToken} from './loginTokenRequest';
import type {TokenAnswer} from './requestTokens';
import {
  fetchAccessTokenWithBookingReference,
  fetchAccessTokenWithDeviceId,
  isAttestationRequired,
} from './tokenExchange';
import {
  type AccessTokenWithBookingReferenceRequest,
  convertAccessTokenWithBookingReferenceToDTO,
  convertAccessTokenWithDeviceIdToDTO,
  INITIAL_STATE_AUTH_SLICE_TOKEN_DATA,
  isUsable,
  type LoginTokens,
  type TokenData,
} from './tokens';
import {TOKEN_TYPE} from './tokenTypes';

const getLogin = ({auth}: RootState) => auth.tokens.private.withLogin.data;

/**
 * Renewals by the refresh token they trade: calls with the same token share one request, calls for
 * another login start their own.
 */
const refreshes = new Map<string, Promise<LoginTokens | undefined>>();

/** Without an argument it takes the refresh token of the store. */
export const getAccessTokenByRefreshToken = createAppAsyncThunk<
  LoginTokens,
  string | undefined,
  {rejectValue: {message: string}}
>(`${SLICE_NAME.AUTH}/getAccessTokenByRefreshToken`, async (given, {getState, rejectWithValue}) => {
  // Read before the wait, to find out afterwards whether the login is still the same one.
  const before = getLogin(getState()).refresh.token;
  const refreshToken = given ?? before ?? '';
  // Services that give a new refresh token each time refuse the old one, which would sign the user out.
  const tokens = await joinOrStart(refreshes, refreshToken, () => tradeRefreshToken(refreshToken));
  // The state must be read anew after the wait. If `before` was A and the store now holds B, the
  // caller gets the login of B; if it holds none, the call is refused, without a report of an
  // expired session.
  const held = getLogin(getState());
  const refused = rejectWithValue({message: 'Failed to get access token'});
  // Meanwhile the user has signed out, or in as somebody else: what came late must not undo that.
  if (held.refresh.token !== before) return held.access.token ? held : refused;
  if (tokens) return tokens;
  handleAuthTokenError(HTTPCodes.UNAUTHORIZED, 'Session expired', TOKEN_TYPE.ACCESS);
  return refused;
});

/** Takes the code that the log-in page handed over. */
export const getRefreshTokenByAccessToken = createAppAsyncThunk<
  LoginTokens,
  string,
  {rejectValue: {message: string}}
>(`${SLICE_NAME.AUTH}/getRefreshTokenByAccessToken`, async (code, {dispatch, rejectWithValue}) => {
  const tokens = await tradeCode(code);
  if (!tokens) return rejectWithValue({message: 'Failed to get refresh token'});
  // Tokens of a customer replace the trip that a guest looked up. Without an access token nobody
  // is signed in, so the trips stay.
  if (tokens.access.token) {
    dispatch(resetStoredTrip());
    dispatch(resetCheckInStoredTrip());
  }
  return tokens;
});

/** A service that has only broken down gives a token the next time. */
const reportRefusal = ({status, statusText}: TokenAnswer) =>
  isTokenRefused(status) && handleAuthTokenError(status, statusText, TOKEN_TYPE.DEVICE);

/**
 * A refusal gives empty token data, not a rejection. That data is not usable, so the next dispatch
 * asks again.
 */
const getAccessTokenWithDeviceIdRaw = async (): Promise<TokenData> => {
  let answer = await fetchAccessTokenWithDeviceId();
  if (isAttestationRequired(answer)) {
    const appCheckToken = await getAttestationTokenRaw(true);
    if (!appCheckToken) {
      // `answer` is still the 401 that demanded the proof, so that is what gets reported.
      reportRefusal(answer);
      return INITIAL_STATE_AUTH_SLICE_TOKEN_DATA;
    }
    answer = await fetchAccessTokenWithDeviceId(appCheckToken);
  }
  if (answer.status !== HTTPCodes.SUCCESS) reportRefusal(answer);
  return convertAccessTokenWithDeviceIdToDTO(answer.json());
};

/** Does not even start while the device token that is held can be used. */
export const manageAccessTokenWithDeviceId = createAppAsyncThunk(
  `${SLICE_NAME.AUTH}/manageAccessTokenWithDeviceId`,
  getAccessTokenWithDeviceIdRaw,
  {condition: (_, {getState}) => !isUsable(getState().auth.tokens.public.withDeviceId.data)},
);

/**
 * Returns the booking with its token, so that the two are stored together. Unlike the device thunk
 * it rejects on a refusal, with the status.
 */
export const manageAccessTokenWithBookingReference = createAppAsyncThunk<
  {data: TokenData; payload: AccessTokenWithBookingReferenceRequest},
  AccessTokenWithBookingReferenceRequest,
  {rejectValue: {status: number}}
>(`${SLICE_NAME.AUTH}/manageAccessTokenWithBookingReference`, async (payload, {rejectWithValue}) => {
  let answer = await fetchAccessTokenWithBookingReference(payload);
  // Kept apart because `answer` may be replaced below, while the report at the end depends on the
  // first one.
  const isChallenged = isAttestationRequired(answer);
  if (isChallenged) {
    const appCheckToken = await getAttestationTokenRaw();
    if (appCheckToken) answer = await fetchAccessTokenWithBookingReference(payload, appCheckToken);
  }
  if (answer.status === HTTPCodes.SUCCESS) {
    const data = convertAccessTokenWithBookingReferenceToDTO(answer.json());
    // A successful answer without a token is accepted as empty data, but after a demand for proof
    // it counts as a failure and goes on to the rejection.
    if (data.token || !isChallenged) return {data, payload};
  }
  if (isChallenged) reportRefusal(answer);
  return rejectWithValue({status: answer.status});
});
