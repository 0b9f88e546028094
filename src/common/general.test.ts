import * as general from './general';

test.each([
  [{amount: 12.5, currency: 'EUR'}, '€12.5'],
  [{amount: 12, currency: 'EUR'}, '€12'],
  [{amount: 12.345, currency: 'EUR'}, '€12.35'],
  [{currency: 'EUR'}, '€0'],
  [{amount: null, currency: 'EUR'}, ''],
  [{amount: 12}, ''],
  [{amount: 12, currency: 'GBP'}, 'GBP12'],
  [undefined, ''],
])('%j costs %s', (price, text) => {
  expect(general.getPriceText(price)).toBe(text);
});

test('halves round up, below zero too', () => {
  expect(general.getNumberWithTwoDecimals(-0.125)).toBe(-0.12);
});

test.each([
  ['app://payment-result?redirectResult=abc', 'abc'],
  ['app://payment-result?redirectResultX=1', undefined],
  ['app://payment-result?redirectResult=a,b', 'a'],
  ['app://payment-result?redirectResult', undefined],
])('%s carries %s', (url, value) => {
  expect(general.getSearchParamFromURL(url, 'redirectResult')).toBe(value);
});

test.each([
  ['<p>Bags <b>&amp; seats</b></p>', 'Bags &amp; seats'],
  ['Before<script type="x">alert("<b>")</script> after', 'Before after'],
  ['a < b', 'a '],
])('%s reads "%s"', (html, text) => {
  expect(general.removeTagsFromHTML(html)).toBe(text);
});

test('texts are cleaned as their fields need it', () => {
  expect(general.convertKebabCaseToCamelCase('--arrow-RIGHT--up-')).toBe('arrowRightUp');
  expect(general.normalizeString('Zürich')).toBe('zurich');
  expect(general.splitBadgeText('  Best   price now ')).toEqual({firstWord: 'Best', secondWord: 'price'});
  expect('#a#b'.replace(general.notAlphanumericWithTurkishCharsAndSpace, '')).toBe('#ab');
  expect(general.isHTMLEmpty('<p> <br/></p>')).toBe(true);
  expect(general.removeHyperlinkFromHTML('See <a href="/x">our <b>site</b></a>.')).toBe(
    'See our <b>site</b>.',
  );
  expect(general.generatePostDataString({PaRes: 'a b&c', MD: "it's"})).toBe("PaRes=a%20b%26c&MD=it's");
  expect(general.getTestIDsWithPrefix('seat', {title: 'title'})).toEqual({title: 'seat-title'});
});
