/*
 * Checks which address comes out of an Android intent, depending on whether it names a web page,
 * an app, both or neither.
 */
import {getAndroidIntentUrl} from './openOutside';

const fallback = `S.browser_fallback_url=${encodeURIComponent('https://bank.example/pay?a=1&b=2')}`;

// "%E0" alone is not valid UTF-8, so decoding fails and the scheme is used instead.
test.each([
  ['an app', 'intent://pay/123#Intent;scheme=bankapp;package=x;end', 'bankapp://pay/123'],
  [
    'an app and a page',
    `intent://pay#Intent;scheme=bankapp;${fallback};end`,
    'https://bank.example/pay?a=1&b=2',
  ],
  ['an empty page', 'intent://pay#Intent;S.browser_fallback_url=;scheme=bankapp;end', 'bankapp://pay'],
  ['a broken page', 'intent://pay#Intent;S.browser_fallback_url=%E0;scheme=bankapp;end', 'bankapp://pay'],
  ['neither', 'intent://pay#Intent;package=x;end', 'intent://pay#Intent;package=x;end'],
])('an Android intent that names %s', (_, url, opened) => {
  expect(getAndroidIntentUrl(url)).toBe(opened);
});
