import {formatKontentAIHTMLContent, getKontentAIIcon, getKontentAITextWithParameter} from './contentTexts';

test.each([
  ['Item {{ order }} of {{count}}', {order: 0, count: 5}, 'Item 0 of 5'],
  ['{{first}}{{second}}', {first: 'a'}, 'a'],
  ['{{price}}', {price: "$& $1 $'"}, "$& $1 $'"],
  ['{{toString}}{{missing}}', {missing: null}, ''],
  ['{a} {{}} a}}', {a: 1}, '{a} {{}} a}}'],
  ['Hello {{name}}', undefined, 'Hello '],
  [undefined, {a: 1}, ''],
])('%s filled with %j is "%s"', (text, parameters, filled) => {
  expect(getKontentAITextWithParameter(text, parameters)).toBe(filled);
});

test.each([
  ['warning-circular', 'warningCircular'],
  ['-Hold-Luggage-B-', 'holdLuggageB'],
  ['no-such-icon', undefined],
  ['', undefined],
  [undefined, undefined],
])('the icon "%s" is %s', (name, icon) => {
  expect(getKontentAIIcon(name)).toBe(icon);
});

test('paragraphs become blocks, and links within the site get its address', () => {
  const html =
    '<p>10 <sup>th</sup></p><pre>{{other}}</pre><p class="a"><a href="/{{locale}}/terms">Terms</a>' +
    '<a href="https://elsewhere.test">Bank</a><a href="//elsewhere.test">Shop</a></p>';
  expect(formatKontentAIHTMLContent(html, 'nl-NL')).toBe(
    '<div>10 <sup>th</sup></div><pre></pre><div class="a"><a href="http://sandbox/nl-NL/terms">Terms</a>' +
      '<a href="https://elsewhere.test">Bank</a><a href="//elsewhere.test">Shop</a></div>',
  );
});
