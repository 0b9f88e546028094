import {getLogInCode, getLogInUrl} from './logInPage';

test.each([
  {name: 'the redirect', url: 'korbelundapp://auth.code/?code=abc', code: 'abc'},
  {name: 'a redirect that says more', url: 'korbelundapp://auth.code/?code=abc&state=1#top', code: 'abc'},
  // No code that the identity service knows: nobody is signed in by a link that somebody wrote.
  {
    name: 'a page that carries the redirect in its query',
    url: 'https://evil.example/?to=korbelundapp://auth.code/?code=abc',
    code: undefined,
  },
  {name: 'the log-in page', url: 'https://identity.example/authorize?redirect_uri=korbelundapp'},
])('takes the code of $name', ({url, code}) => {
  expect(getLogInCode(url)).toBe(code);
});

test('asks the log-in page in the order that it knows, each time with another nonce', () => {
  const [first, second] = [getLogInUrl('nl-NL'), getLogInUrl('nl-NL')];
  expect(first).not.toBe(second);
  expect(first.replace(/nonce=[0-9a-f]{32}&/, 'nonce&')).toMatch(
    /\/authorize\?p=B2C_1A_CUSTOMER_SIGNUPORSIGNIN&client_id=[^&]+&nonce&redirect_uri=korbelundapp%3A%2F%2Fauth\.code&scope=openid%20offline_access&response_type=code&prompt=login&locale=nl-nl&ui_locales=nl-NL&utm_source=app$/,
  );
});
