/*
 * Checks what is said for dates, codes and series of texts, including missing input.
 */
import {speakInTurn} from './speakInTurn';
import {getAccessibilityDateLabel, getAccessibilityDigitSpacedLabel} from './spokenLabels';

// At 00:30 with an offset of two hours it is still 4 March in UTC, yet the written day is said;
// German falls back to English.
test.each([
  {date: '2024-03-05T00:30:00+02:00', languageCode: 'fr', label: '05 mars'},
  {date: '2024-03-05', languageCode: 'de', label: '05 March'},
  {date: undefined, languageCode: 'nl', label: ''},
])('$date is said as "$label"', ({date, languageCode, label}) => {
  expect(getAccessibilityDateLabel(date, languageCode)).toBe(label);
});

test.each([
  ['AB 123', 'A,B,1,2,3'],
  [undefined, ''],
])('%s is said as "%s"', (code, label) => {
  expect(getAccessibilityDigitSpacedLabel(code)).toBe(label);
});

test.each([
  [['Lounge', undefined, 'From €35'], 'Lounge. From €35'],
  [['Off to Greece!', 'White villages.', ''], 'Off to Greece! White villages.'],
])('%j are said as "%s"', (texts, spoken) => {
  expect(speakInTurn(...texts)).toBe(spoken);
});
