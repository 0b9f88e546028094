import {PassengerKeysEnum, bookingRules as rules, TripOption} from './useBooking';

const {Adult, Child, Infant} = PassengerKeysEnum;

type Counts = [adultCount: number, childCount: number, infantCount: number];
const toCounts = ([adultCount, childCount, infantCount]: Counts) => ({adultCount, childCount, infantCount});

test.each<{name: string; from: Counts; key: PassengerKeysEnum; more: Counts; less: Counts}>([
  {name: 'an adult', from: [2, 1, 0], key: Adult, more: [3, 1, 0], less: [1, 1, 0]},
  {name: 'an adult with an infant', from: [2, 0, 2], key: Adult, more: [3, 0, 2], less: [1, 0, 1]},
  {name: 'an adult without one', from: [2, 0, 1], key: Adult, more: [3, 0, 1], less: [1, 0, 1]},
  {name: 'a child', from: [1, 1, 1], key: Child, more: [1, 2, 1], less: [1, 0, 1]},
  {name: 'an infant with a lap to sit on', from: [2, 0, 1], key: Infant, more: [2, 0, 2], less: [2, 0, 0]},
  {name: 'an infant without', from: [2, 0, 2], key: Infant, more: [2, 0, 2], less: [2, 0, 1]},
])('$name more or less', ({from, key, more, less}) => {
  const step = {passengerKey: key, passengerCounts: toCounts(from)};
  expect(rules.incrementPassengerCount(step)).toEqual(toCounts(more));
  expect(rules.decrementPassengerCount(step)).toEqual(toCounts(less));
});

test.each<[Counts, boolean]>([
  [[24, 0, 24], false],
  [[20, 5, 0], true],
  // As many as a link likes.
  [[30, 0, 0], true],
])('%j fill the seats that can be searched for: %s', (counts, isFull) => {
  expect(rules.checkIfMaxPassengerCountReached(toCounts(counts))).toBe(isFull);
});

test.each([
  ['', '', TripOption.OneWay, true],
  ['2027-03-07', '', TripOption.OneWay, false],
  ['2027-03-07', '', TripOption.RoundTrip, true],
  ['', '2027-03-14', TripOption.RoundTrip, true],
  ['2027-03-07', '2027-03-14', TripOption.RoundTrip, false],
])('the dates "%s" and "%s" are not enough for trip %s: %s', (departure, back, tripType, isMissing) => {
  expect(rules.checkIsDatePickerErrorOccurred(departure, back, tripType)).toBe(isMissing);
});
