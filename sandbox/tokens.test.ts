/*
 * Checks which kinds of token the backend accepts, and that a sign-in code works a single time.
 * Each test creates its own world, so changed lifetimes, logged requests and used codes do not
 * carry over.
 */
import {createApp} from './server';
import {issueCode} from './services/identity';
import {issueToken, readToken, type TokenKind} from './tokens';
import {createWorld} from './world';

const versions = 'http://sandbox/backend/device-information/v1/versions';

test('the backend answers those who bring a token for it that still counts', async () => {
  const world = createWorld();
  const {request} = createApp(world);
  // Issues a new token for each call, so a changed lifetime takes effect from the next call on.
  const ask = async (kind: TokenKind) => {
    const authorization = `Bearer ${issueToken(world, kind, 'somebody')}`;
    return (await request(versions, {headers: {authorization}})).status;
  };
  expect((await request(versions)).status).toBe(401);
  expect([await ask('login'), await ask('booking'), await ask('device')]).toEqual([200, 200, 200]);
  // With a lifetime of 0 a token expires at the moment of issue, and `isValid` asks for a later
  // one. The refresh and code tokens have not expired; they are refused for their kind.
  world.tokenLifetimes.device = 0;
  expect([await ask('refresh'), await ask('code'), await ask('device')]).toEqual([401, 401, 401]);
  // Refused calls are logged with their kind too. The first entry is the call without a token.
  expect(world.requests.map(({tokenKind}) => tokenKind)).toEqual([
    undefined,
    'login',
    'booking',
    'device',
    'refresh',
    'code',
    'device',
  ]);
});

test('a code is traded once, for tokens of the person who signed in', async () => {
  const world = createWorld();
  const {request} = createApp(world);
  const query = new URLSearchParams({
    p: 'B2C_1A_CUSTOMER_SIGNUPORSIGNIN',
    grant_type: 'authorization_code',
    redirect_uri: 'korbelundapp://auth.code',
    code: issueCode(world, 'camille.moreau'),
    scope: 'offline_access',
  });
  const trade = () => request(`http://sandbox/identity/token?${query}`, {method: 'POST'});
  const {access_token, refresh_token} = await (await trade()).json();
  expect([readToken(access_token), readToken(refresh_token)]).toMatchObject([
    {kind: 'login', holder: 'camille.moreau'},
    {kind: 'refresh', holder: 'camille.moreau'},
  ]);
  // Sends the very same code again, well within its lifetime, so the refusal comes from its having
  // been used.
  expect((await trade()).status).toBe(400);
});
