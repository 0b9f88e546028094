/** @jest-environment node */
import {createApp} from '../server';
import {createWorld} from '../world';

/**
 * The first four are what the server insists on before it shows or handles a form; the locale only
 * picks the language of the page.
 */
const LOG_IN = {
  p: 'B2C_1A_CUSTOMER_SIGNUPORSIGNIN',
  client_id: 'sandbox-app',
  redirect_uri: 'korbelundapp://auth.code',
  response_type: 'code',
  ui_locales: 'nl-NL',
};
/**
 * The space and the capitals are on purpose: signing in has to work with an address that was typed
 * carelessly.
 */
const sanne = {email: ' Sanne.deVries@example.com', password: 'demo-password'};

/**
 * The query of a case comes after the defaults and so replaces them. Each call gets a new world,
 * so nothing carries over between cases.
 */
const submit = (fields: Record<string, string>, query: Record<string, string> = {}) =>
  createApp(createWorld()).request(`/identity/authorize?${new URLSearchParams({...LOG_IN, ...query})}`, {
    method: 'POST',
    body: new URLSearchParams(fields),
  });

// The state has to come back encoded: a bare "&" in "a&b" would split it into two parameters.
test.each([
  ['signs in', sanne, {}, /^korbelundapp:\/\/auth\.code\/\?code=[\w.-]+$/],
  [
    'signs in with a state',
    sanne,
    {state: 'a&b'},
    /^korbelundapp:\/\/auth\.code\/\?code=[\w.-]+&state=a%26b$/,
  ],
  ['cancels', {cancel: 'yes'}, {}, /^korbelundapp:\/\/auth\.code\/\?error=access_denied$/],
])('somebody who %s goes back to the app', async (_, fields, query, location) => {
  const {status, headers} = await submit(fields, query);
  expect([status, headers.get('location')]).toEqual([302, expect.stringMatching(location)]);
});

test('who cancels comes to a site that speaks their language', async () => {
  const app = createApp(createWorld());
  const page = await app.request(`/identity/authorize?${new URLSearchParams(LOG_IN)}`);
  // Only the pair before the first semicolon goes back, as a browser would send it, without the
  // attributes.
  const cookie = page.headers.get('set-cookie')?.split(';')[0] ?? '';
  const site = await app.request('/', {headers: {cookie}});
  expect(await site.text()).toContain('Welkom aan boord');
});

test('a wrong password brings the page back with a reason and without the password', async () => {
  const answer = await submit({email: '"><script>', password: 'secret-guess'});
  expect(answer.headers.has('location')).toBe(false);
  const page = await answer.text();
  expect(page).toContain('horen niet bij elkaar');
  // The address is shown again in the form, so its quotes and angle brackets have to be escaped to
  // stay inside the attribute.
  expect(page).toContain('value="&quot;&gt;&lt;script&gt;"');
  expect(page).not.toContain('secret-guess');
});

// The three requests share one app, since an account made by the first has to be there for the
// others.
test('who registers is signed in, and an address has one account', async () => {
  const app = createApp(createWorld());
  const send = (path: string, fields: Record<string, string>) =>
    app.request(`/identity/${path}?${new URLSearchParams(LOG_IN)}`, {
      method: 'POST',
      body: new URLSearchParams(fields),
    });
  const noor = {firstName: 'Noor', lastName: 'de Wit', email: 'Noor@example.com', password: 'hers'};
  expect((await send('register', noor)).headers.get('location')).toContain('?code=');
  // The same address with another password gets the page again with status 200, not a redirect.
  const second = await send('register', {...noor, password: 'somebody else’s'});
  expect([second.status, await second.text()]).toEqual([200, expect.stringContaining('al een account')]);
  // The first password still opens the account, so the second attempt did not overwrite it.
  expect((await send('authorize', noor)).headers.get('location')).toContain('?code=');
});

// Each case spoils one of the four required parameters. The address and password are right, so
// only the query can be the reason for the 400.
test.each<Record<string, string>>([
  {client_id: 'other'},
  {redirect_uri: 'https://evil.example'},
  {p: 'other'},
  {response_type: 'token'},
])('a request with %p leads nowhere', async query => {
  const {status, headers} = await submit(sanne, query);
  expect([status, headers.get('location')]).toEqual([400, null]);
});
