/*
 * Runs the token thunks against a sandbox of services and checks the tokens, the errors in the
 * store and the requests that were sent. `beforeEach` starts a sandbox for each test, so
 * lifetimes, planned answers and recorded requests do not leak from one to the next. A test sets
 * up `app.world` before it asks for a token, then compares `paths()` or the state with what it
 * expects.
 */
import type {UnknownAction} from '@reduxjs/toolkit';
import {isValid, readToken} from '../../../sandbox/tokens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {resetTokensForPrivateData} from '../store/authActions';
import {setTripWillBeStored} from '../store/featureActions';
import {tokenProvider} from './httpService';
import {getAccessToken, getToken} from './tokenAccess';
import {
  getAccessTokenByRefreshToken,
  getRefreshTokenByAccessToken,
  manageAccessTokenWithDeviceId,
} from './tokenOperations';
import {TOKEN_TYPE} from './tokenTypes';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const getState = () => app.store.getState();
const getTokens = () => getState().auth.tokens;
const getLogin = () => getTokens().private.withLogin.data;
const paths = () => app.world.requests.map(({path}) => path);
const {DEVICE, BBL} = TOKEN_TYPE;

describe('asked whether it is the real app', () => {
  const exchange = '/backend/token-exchange/v1/token';
  const proof = '/services/app-check';

  test.each([
    {kind: DEVICE, name: 'a device'},
    {kind: BBL, name: 'a booking'},
  ])('it shows a proof, and gets the token of $name', async ({kind}) => {
    app.world.isAttestationRequired = true;
    app.lookUp();
    expect((await getToken(kind)).token).toBeTruthy();
    // The first exchange is answered with the demand, so the same request has to go out a second
    // time, now with the proof.
    expect(paths()).toEqual([exchange, proof, exchange]);
    expect(getState().error.error).toBeUndefined();
  });

  test.each([
    {kind: DEVICE, refused: proof, path: [exchange, proof]},
    {kind: BBL, refused: proof, path: [exchange, proof]},
    {kind: DEVICE, refused: exchange, path: [exchange, proof, exchange]},
    {kind: BBL, refused: exchange, path: [exchange, proof, exchange]},
  ])('it tells the user when $refused refuses, and does not ask again', async ({kind, refused, path}) => {
    const headers = {'www-authenticate': 'Bearer, ATTESTATION REQUIRED'};
    // Without a `count` the refusal holds for both exchanges; with one, the second exchange would
    // bring a token.
    app.world.nextAnswers.push({path: refused, status: 401, headers});
    app.world.isAttestationRequired = true;
    app.lookUp();
    expect((await getToken(kind)).token).toBeUndefined();
    expect(paths()).toEqual(path);
    // The error names `DEVICE` for a booking too, because both thunks report through
    // `reportRefusal`, which passes that kind.
    expect(getState().error.error).toMatchObject({code: 401, tokenType: DEVICE});
    // Only the booking thunk rejects with a status. The device thunk is fulfilled with empty data,
    // so nothing appears here for it.
    expect(getTokens().public.withBookingReference.error).toEqual(kind === BBL ? {status: 401} : undefined);
  });
});

test('a service of tokens that has broken down once refuses nobody, and is asked again', async () => {
  app.world.nextAnswers.push({path: '/token-exchange', status: 503, count: 1});
  // The 503 leaves empty token data in the store, which is not usable, so the condition of the
  // thunk lets the second call through.
  expect((await getToken(DEVICE)).token).toBeUndefined();
  expect(getState().error.error).toBeUndefined();
  expect((await getToken(DEVICE)).token).toBeTruthy();
});

describe('the token of a booking', () => {
  test('is asked for as the traveller typed it, with the reference in capitals', async () => {
    const trip = {bookingReference: 'rt7m4k', lastName: "d'Arc & Zoë", flightDate: '2030-01-02'};
    app.store.dispatch(setTripWillBeStored(trip));
    // No proof was demanded, so the 400 is rejected without a report: it reaches the caller and
    // the error of the booking, but not the general error checked below.
    expect(await getToken(BBL)).toEqual({refusal: 400});
    // The ampersand must become `%26`, or the last name would end there and a new field begin. The
    // apostrophe may stay as it is.
    expect(await app.sent[0]?.text()).toBe(
      "bookingReference=RT7M4K&lastName=d'Arc%20%26%20Zo%C3%AB&flightDate=2030-01-02&grant_type=bbl",
    );
    expect(getTokens().public.withBookingReference.error).toEqual({status: 400});
    expect(getState().error.error).toBeUndefined();
  });

  test('is that of the booking asked for, also while another one is on its way', async () => {
    // Holds back only the first answer, so that the token of the second booking arrives before it.
    app.world.nextAnswers.push({path: '/token-exchange', delay: 30, count: 1});
    app.lookUp('RT7M4K');
    const first = getToken(BBL);
    app.lookUp('OW2T9P');
    const [one, two, three] = await Promise.all([first, getToken(BBL), getToken(BBL)]);
    expect(one).not.toEqual(two);
    expect(three).toEqual(two);
    // The late token of the first booking must not replace this one, although its own caller still
    // receives it.
    expect(getTokens().public.withBookingReference).toMatchObject({
      data: two,
      payload: {bookingReference: 'OW2T9P'},
    });
    // Three calls but two requests: the second and third ask for the same booking and share one.
    expect(paths()).toHaveLength(2);
  });
});

test('a page of the web site gets a token of the booking that still counts', async () => {
  // Booking tokens have no margin, so a lifetime of 0 makes this one expire at the very moment it
  // is converted.
  app.world.tokenLifetimes.booking = 0;
  app.lookUp();
  const {token: early} = await getToken(BBL);
  app.world.tokenLifetimes.booking = 3600;
  const token = await getAccessToken();
  expect(token).not.toBe(early);
  expect(isValid(readToken(token), 'booking')).toBe(true);
  expect(await getAccessToken()).toBe(token);
});

test('a device token that still counts is not asked for, nor does the store hear of it', async () => {
  await app.store.dispatch(manageAccessTokenWithDeviceId());
  // Subscribed after the first dispatch, so the listener would hear just the second. As the
  // condition fails, not even a pending action is dispatched.
  const listener = jest.fn();
  app.store.subscribe(listener);
  await app.store.dispatch(manageAccessTokenWithDeviceId());
  expect(listener).not.toHaveBeenCalled();
  expect(paths()).toHaveLength(1);
});

describe('signing in', () => {
  test('forgets the booking of the guest, and counts the tokens as expired ten seconds early', async () => {
    // With the clock held at 1,000,000 ms, a lifetime of 60 s gives 1,000,000 + 60,000 - 10,000 =
    // 1,050,000.
    const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
    app.world.tokenLifetimes.login = 60;
    app.lookUp();
    await app.signIn();
    now.mockRestore();
    expect(getState().myTrips.tripWillBeStored.bookingReference).toBe('');
    expect(getLogin().access.expiresAt).toBe(1_050_000);
    expect(getTokens()).toMatchObject({isLoggedIn: true});
  });

  // The first two cases must give the same text: a code that is already encoded may not turn into
  // `a%252Bb%252F`. In the third, a bare `&` would add a second `p` to the query.
  test.each([
    {name: 'as it came out of the address', code: 'a%2Bb%2F', sent: 'code=a%2Bb%2F'},
    {name: 'as plain text', code: 'a+b/', sent: 'code=a%2Bb%2F'},
    {name: 'that would add to the question', code: 'a&p=other', sent: 'code=a%26p%3Dother'},
  ])('sends the code once encoded: $name', async ({code, sent}) => {
    await app.store.dispatch(getRefreshTokenByAccessToken(code));
    expect(app.sent[0]?.url).toContain(
      `token?p=B2C_1A_CUSTOMER_SIGNUPORSIGNIN&client_id=sandbox-app&grant_type=authorization_code&redirect_uri=korbelundapp%3A%2F%2Fauth.code&${sent}&scope=https://identity.sandbox/shared-api/customer.bookings.read%20`,
    );
    expect(getTokens().private.withLogin.error).toBe('Failed to get refresh token');
  });
});

describe('renewing a sign-in', () => {
  test('happens once for all who ask, on whatever way', async () => {
    // Ten seconds less the margin of ten leaves nothing, so the access token has already run out
    // when the three calls below are made.
    app.world.tokenLifetimes.login = 10;
    await app.signIn();
    app.world.tokenLifetimes.login = 3600;
    const tokens = await Promise.all([
      getAccessToken(),
      getAccessToken(),
      tokenProvider.refreshAccessToken(),
    ]);
    // A set keeps equal texts once, so this holds only if all three calls got the token that the
    // store has now.
    expect(new Set(tokens)).toEqual(new Set([getLogin().access.token]));
    expect(paths()).toHaveLength(2);
  });

  test.each([
    {name: 'signed out since', next: undefined, status: undefined},
    {name: 'signed in as somebody else since', next: 'bram.jansen', status: undefined},
    {name: 'signed in as somebody else since, when it fails', next: 'bram.jansen', status: 500},
  ])('changes nothing for a user who has $name', async ({next, status}) => {
    await app.signIn();
    // The renewal takes 50 ms and the user signs out after 10, so its answer comes when the login
    // it belongs to is gone.
    app.world.nextAnswers.push({path: '/identity', status, delay: 50, count: 1});
    const refresh = app.store.dispatch(getAccessTokenByRefreshToken());
    await new Promise(resolve => setTimeout(resolve, 10));
    app.store.dispatch(resetTokensForPrivateData());
    if (next) await app.signIn(next);
    const login = getLogin();
    await refresh;
    expect(getLogin()).toEqual(login);
    expect(getTokens().isLoggedIn).toBe(Boolean(next));
  });

  // The actions are made by hand to fix their order: a renewal starts, a log-in starts, the
  // renewal fails, the log-in fails. Only the two of the log-in may change `isLoading`.
  test('keeps nobody waiting, nor does it end the wait of who logs in meanwhile', () => {
    const {pending, rejected} = getAccessTokenByRefreshToken;
    const isWaitingAfter = (action: UnknownAction) => {
      app.store.dispatch(action);
      return getTokens().private.withLogin.isLoading;
    };
    expect(isWaitingAfter(pending('renewal', undefined))).toBe(false);
    expect(isWaitingAfter(getRefreshTokenByAccessToken.pending('log-in', 'code'))).toBe(true);
    expect(isWaitingAfter(rejected(null, 'renewal', undefined))).toBe(true);
    expect(isWaitingAfter(getRefreshTokenByAccessToken.rejected(null, 'log-in', 'code'))).toBe(false);
  });
});
