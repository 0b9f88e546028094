/*
 * Runs `readReference` on typed and pasted texts, one row for each case.
 */
import {readReference} from './readReference';

// The first twelve characters of the row with signs are AB-CD-EF-GH-, which leaves eight letters.
test.each([
  ['small letters', 'ow2t9p', 'OW2T9P'],
  ['blanks around and inside', '  \u00a0 RT7 M4K\n', 'RT7M4K'],
  ['a line of an e-mail', 'Booking reference: RT7M4K ', 'RT7M4K'],
  ['signs between, of which only the first twelve count', 'AB-CD-EF-GH-IJ', 'ABCDEFGH'],
  ['nothing but signs', ' -/- ', ''],
])('%s', (_, typed, reference) => {
  expect(readReference(typed)).toBe(reference);
});
