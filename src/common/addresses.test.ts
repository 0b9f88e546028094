/*
 * Pins down how a parameter is read from an address and how form values are encoded.
 */
import {generatePostDataString, getSearchParamFromURL} from './addresses';

// A name must fill a whole piece between separators, so "redirectResultX" is not found.
test.each([
  ['app://payment-result?redirectResult=abc', 'abc'],
  ['app://payment-result?redirectResultX=1', undefined],
  ['app://payment-result?redirectResult=a,b', 'a'],
  ['app://payment-result?redirectResult', undefined],
])('%s carries %s', (url, value) => {
  expect(getSearchParamFromURL(url, 'redirectResult')).toBe(value);
});

test('a form is sent with what its values really hold', () => {
  expect(generatePostDataString({PaRes: 'a b&c', MD: "it's"})).toBe("PaRes=a%20b%26c&MD=it's");
});
