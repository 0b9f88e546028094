/*
 * Checks the date helpers, and two validity checks beside them, against a clock that stands still.
 * Many results turn on the offset in use: a text with an offset keeps its own, moments are shown
 * in UTC, and month and calendar helpers go by the phone's clock.
 */
import * as dates from './dates';
import {isOptionalUpdateValid} from './isOptionalUpdateValid';
import {isTokenValid} from './isTokenValid';

// The tests run in Amsterdam (jest.config.js): at +02:00 on this day.
const now = new Date('2024-05-01T08:15:00Z');

// Set again before each test, because some of them move the clock.
beforeEach(() => {
  jest.useFakeTimers({now});
});

// 01:30 at +0200 is 23:30 UTC on the day before, hence 30 April in the second row.
test.each([
  ['its own day, though it is still April in UTC', '2024-05-01T01:30:00+02:00', undefined, '01 May 2024'],
  ['UTC for an offset without a colon', '2024-05-01T01:30:00+0200', undefined, '30 Apr 2024'],
  ['UTC for a moment', new Date('2024-04-30T23:30:00Z'), undefined, '30 Apr 2024'],
  ['a day text as that day', '2024-05-01', undefined, '01 May 2024'],
  ['Dutch names', '2024-03-01T07:45:00+02:00', 'nl', '01 mrt. 2024'],
  ['nothing for what is no date', 'tomorrow', undefined, ''],
  ['an empty text for an empty text', '', undefined, ''],
])('a date shows %s', (_, value, language, text) => {
  expect(dates.convertDateToSpecificFormat(value, undefined, language)).toBe(text);
});

test('an offset is written as it was asked for', () => {
  const value = '2024-05-01T07:45:00+02:00';
  expect(dates.formatDateWithOffset(value, '+00:00')).toBe('2024-05-01T05:45:00Z');
  expect(dates.formatDateWithOffset(value, '-04:00', 'dd MMM yyyy HH:mm')).toBe('01 May 2024 01:45');
  expect(dates.getCurrentTimeWithOffset('+02:00')).toBe('2024-05-01T10:15:00+02:00');
});

// The offset keeps its spelling, with or without a colon. A Date goes by its UTC day, though
// Amsterdam is already in May.
test.each([
  ['2024-05-01T07:45:00+02:00', '2024-05-01T00:00:00.000+02:00'],
  ['2024-05-01T07:45:00+0200', '2024-05-01T00:00:00.000+0200'],
  ['2024-05-01', '2024-05-01T00:00:00.000Z'],
  [new Date('2024-04-30T23:30:00Z'), '2024-04-30T00:00:00.000Z'],
])('the day of %s starts at %s', (value, start) => {
  expect(dates.getStartOfDayString(value)).toBe(start);
});

test('French flight dates have their own order, Dutch ones English names', () => {
  const date = '2024-05-01T07:45:00+02:00';
  expect([undefined, 'fr', 'nl'].map(language => dates.getTextDate(date, language))).toEqual([
    '01 May 2024',
    'Mer. 01 mai',
    '01 May 2024',
  ]);
});

// Two equal days shrink to one unless a range is asked for.
test.each([
  ['2024-05-01T07:45:00+02:00', undefined, false, '01 May'],
  ['2024-05-01T07:45:00+02:00', '2024-05-08T21:10:00+02:00', false, '01 May - 08 May'],
  ['2024-05-01T07:45:00+02:00', '2024-05-01T21:10:00+02:00', false, '01 May'],
  ['2024-05-01T07:45:00+02:00', '2024-05-01T21:10:00+02:00', true, '01 May - 01 May'],
  [undefined, undefined, true, ''],
])('from %s to %s (range: %s) reads %s', (start, end, isRange, text) => {
  expect(dates.getRangeOfDates(start, end, isRange)).toBe(text);
});

test('a time is read off the text, a duration is spoken', () => {
  expect(
    [undefined, '2024-05-01T07:45:00.000-05:00', new Date('2024-05-01T05:45:00Z')].map(dates.getTime),
  ).toEqual(['', '07:45', '05:45']);
  expect([undefined, '02:35', '00:45', '12:00', '00:00'].map(dates.formatTime)).toEqual([
    '',
    '2h 35m',
    '45m',
    '12h 0m',
    '0m',
  ]);
});

// In the fourth row it is already 00:30 on 2 May at +02:00, so 3 May is one day away. The last row
// spans only 45 hours, yet counts two dates.
test.each([
  {at: now, value: '2024-05-03T08:00:00+02:00', days: 2},
  {at: now, value: '2024-05-01T23:59:00+02:00', days: 0},
  {at: now, value: '2024-04-30T23:00:00+02:00', days: -1},
  {at: '2024-05-01T22:30:00Z', value: '2024-05-03T08:00:00+02:00', days: 1},
  // The clock goes back on 27 October: that day has 25 hours.
  {at: '2024-10-26T10:00:00Z', value: '2024-10-28T08:00:00+01:00', days: 2},
])('$value is $days days away', ({at, value, days}) => {
  jest.setSystemTime(new Date(at));
  expect(dates.getDifferenceInDays(value)).toBe(days);
  expect(dates.getRemainingCheckInDays(value)).toBe(Math.max(days, -1));
});

// A token that expires at this very moment is no longer valid.
test('past, postponed and expired are told apart at the edge', () => {
  expect(dates.isGivenDatePast('2024-05-01T10:00:00+02:00')).toBe(true);
  expect(dates.isGivenDatePast('2024-05-01T10:20:00+02:00')).toBe(false);
  expect(dates.isGivenDatePast('soon')).toBe(false);
  expect(isTokenValid(now.getTime())).toBe(false);
  expect(isTokenValid(now.getTime() + 1)).toBe(true);
  expect(isOptionalUpdateValid(Date.parse('2024-04-20'))).toBe(true);
  expect(isOptionalUpdateValid(Date.parse('2024-04-10'))).toBe(false);
  // Midnight UTC is earlier than now but falls on the same day, which counts as true; 21:59 UTC is
  // 23:59 in Amsterdam on the day before.
  expect(dates.isFirstDateBeforeSecondDate(now, new Date('2024-05-01T00:00:00Z'))).toBe(true);
  expect(dates.isFirstDateBeforeSecondDate(now, new Date('2024-04-30T21:59:00Z'))).toBe(false);
  expect(dates.getValidFutureOrCurrentDate('2024-06-15T00:00:00+02:00')).toBe('2024-06-15');
  expect(dates.getValidFutureOrCurrentDate('2024-04-01T00:00:00+02:00')).toBe('2024-05-01');
});

test('a day that was read is midnight UTC', () => {
  expect(dates.convertFormattedStringToDateObject('24/12/1990', 'dd/MM/yyyy').toISOString()).toBe(
    '1990-12-24T00:00:00.000Z',
  );
  // Wrong separators, a day that does not exist, missing zeros, a trailing space and an empty text
  // all give an invalid date.
  for (const text of ['24-12-1990', '30/02/1990', '1/2/1990', '24/12/1990 ', ''])
    expect(dates.convertFormattedStringToDateObject(text, 'dd/MM/yyyy').getTime()).toBeNaN();
});

// The calendar reaches 17 months ahead. From 31 January that is 31 June, which rolls over to 1
// July.
test.each([
  ['2024-08-31T10:00:00Z', '2026-01-31'],
  ['2024-01-31T10:00:00Z', '2025-07-01'],
])('on %s the calendar ends on %s', (today, last) => {
  jest.setSystemTime(new Date(today));
  expect(dates.getMaxDateForCalendar().toISOString().slice(0, 10)).toBe(last);
});

// With May as zero, February 2025 is 1 - 4 + 12 = 9.
test('months are counted from this one', () => {
  expect(['2024-08-20', '2025-02-10', '2024-05-31', '2024-03-01'].map(dates.calculateMonthIndex)).toEqual([
    3, 9, 0, -2,
  ]);
});

// The current month, May, can still be chosen.
test('past months of this year cannot be chosen for a card', () => {
  const disabled = (year: number) =>
    dates.generateMonthsDropdownOptionsAccordingToYear(year).filter(month => month.disabled);
  expect(disabled(2024).map(month => month.value)).toEqual(['01', '02', '03', '04']);
  expect(disabled(2025)).toEqual([]);
  expect(dates.generateYearsDropdownOptions(2)).toEqual([
    {label: '2024', value: '2024'},
    {label: '2025', value: '2025'},
  ]);
});

test('dates in any offset sort by moment', () => {
  const flights = [
    {at: '2024-05-01T10:00:00+02:00'},
    {at: '2024-05-01T09:00:00Z'},
    {at: '2024-05-01T07:00:00Z'},
  ];
  // In UTC these are 08:00, 09:00 and 07:00. A copy is sorted, since sortDates reorders its
  // argument and indexOf needs the first order.
  expect(dates.sortDates([...flights], 'at', true).map(flight => flights.indexOf(flight))).toEqual([1, 0, 2]);
});
