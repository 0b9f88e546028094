/*
 * Runs the text helpers on awkward input, such as nested tags, doubled hyphens, a missing first
 * name and stray spaces.
 */
import * as general from './general';

// The last row has a bracket that never closes: everything from it to the end counts as a tag.
test.each([
  ['<p>Bags <b>&amp; seats</b></p>', 'Bags &amp; seats'],
  ['Before<script type="x">alert("<b>")</script> after', 'Before after'],
  ['a < b', 'a '],
])('%s reads "%s"', (html, text) => {
  expect(general.removeTagsFromHTML(html)).toBe(text);
});

test('texts are cleaned as their fields need it', () => {
  expect(general.convertKebabCaseToCamelCase('--arrow-RIGHT--up-')).toBe('arrowRightUp');
  expect(general.normalizeString('Zürich, Wojtyła')).toBe('zurich, wojtyla');
  expect(general.getFullName({firstName: '', lastName: 'Peeters'})).toBe('Peeters');
  expect(general.splitBadgeText('  Best   price now ')).toEqual({firstWord: 'Best', secondWord: 'price'});
  // The first "#" stays because the pattern spares the start of the text.
  expect('#a#b'.replace(general.notAlphanumericWithTurkishCharsAndSpace, '')).toBe('#ab');
  expect(general.isHTMLEmpty('<p> <br/></p>')).toBe(true);
  expect(general.removeHyperlinkFromHTML('See <a href="/x">our <b>site</b></a>.')).toBe(
    'See our <b>site</b>.',
  );
  expect(general.getTestIDsWithPrefix('seat', {title: 'title'})).toEqual({title: 'seat-title'});
});
