/*
 * Checks the date rules and texts at a moment when the local day and the UTC day differ. The hook
 * is called as a plain function, which works because it uses no React state or effects.
 */
import {useDateSelector} from './useDateSelector';

// Half past midnight in Amsterdam, and still the day before by UTC.
beforeEach(() => jest.useFakeTimers({now: new Date('2025-05-10T22:30:00Z')}));

const yesterday = '2025-05-10';
/**
 * 22:30 UTC is 00:30 the next day at two hours ahead. This holds only in time zones at least an
 * hour and a half ahead of UTC.
 */
const today = '2025-05-11';
const later = '2025-06-01';

// One way, the return day is ignored and the departure is held against today. Both ways, only the
// order of the two counts, so a departure yesterday passes.
test.each([
  {departure: '', returnDay: '', isRoundTrip: false, isInvalid: true},
  {departure: yesterday, returnDay: '', isRoundTrip: false, isInvalid: true},
  {departure: today, returnDay: '', isRoundTrip: false, isInvalid: false},
  {departure: today, returnDay: yesterday, isRoundTrip: false, isInvalid: false},
  {departure: '', returnDay: later, isRoundTrip: true, isInvalid: true},
  {departure: today, returnDay: '', isRoundTrip: true, isInvalid: true},
  {departure: later, returnDay: today, isRoundTrip: true, isInvalid: true},
  {departure: later, returnDay: later, isRoundTrip: true, isInvalid: false},
  {departure: yesterday, returnDay: later, isRoundTrip: true, isInvalid: false},
])(
  '$departure to $returnDay, both ways: $isRoundTrip, is invalid: $isInvalid',
  ({departure, returnDay, isRoundTrip, isInvalid}) => {
    expect(useDateSelector().isDatesInvalid(departure, returnDay, isRoundTrip)).toBe(isInvalid);
  },
);

test('days are told in the language of the user', () => {
  const {currentDay, formatDateAsDMY, getLocaleFromLanguageCode} = useDateSelector();
  expect(currentDay).toBe(today);
  expect(formatDateAsDMY('2025-08-01', 'fr')).toBe('1 août 2025');
  expect(formatDateAsDMY('', 'fr')).toBe('');
  expect(['fr', 'nl', 'en', 'de', undefined].map(getLocaleFromLanguageCode)).toEqual([
    'fr',
    'nl',
    'en',
    'en',
    'en',
  ]);
});
