import type {FlightAvailabilityDTO, FlyAheadFareDTO} from '../convertFlyAhead';
import {
  describeFare,
  getInitialSelectedBound,
  getOnlyEligible,
  getSelectableFares,
  getSelectedFare,
} from './freeFlights';

const bound = (isEligible: boolean, inTimeWindow: boolean, fares?: Partial<FlyAheadFareDTO>[]) =>
  ({isEligible, inTimeWindow, fares}) as FlightAvailabilityDTO;
const [open, tooEarly, full] = [bound(true, true), bound(false, false), bound(false, true)];

type Ways = {
  name: string;
  outbound?: FlightAvailabilityDTO;
  inbound?: FlightAvailabilityDTO;
  /** Which one is changed without asking. */
  forwarded?: string;
  /** Which one is chosen, where somebody is asked. */
  chosen?: string;
};

test.each<Ways>([
  {name: 'one way, whatever its state', outbound: tooEarly, inbound: undefined, forwarded: 'outbound'},
  {name: 'a return that is too early to change', outbound: open, inbound: tooEarly, forwarded: 'outbound'},
  {name: 'a way out that has been flown', outbound: tooEarly, inbound: open, forwarded: 'inbound'},
  {name: 'a choice of two', outbound: open, inbound: open, forwarded: undefined},
  {name: 'two in time, one of which can change', outbound: full, inbound: open, chosen: 'inbound'},
  {name: 'nothing that can change', outbound: full, inbound: tooEarly, forwarded: undefined},
])('$name', ({outbound, inbound, forwarded, chosen = forwarded}) => {
  const ways = {outbound, inbound};
  const pick = (way?: string) => way && ways[way as keyof typeof ways];
  expect(getInitialSelectedBound(ways)).toBe(pick(forwarded));
  if (inbound) expect(getOnlyEligible(ways)).toBe(pick(chosen));
});

test.each([
  {name: 'one flight is booked', marks: [false, true, false], booked: 1, others: 2},
  {name: 'none is', marks: [false, false], booked: -1, others: 2},
  {name: 'two are', marks: [true, true, false], booked: -1, others: 1},
])('of a list in which $name', ({marks, booked, others}) => {
  const way = bound(
    true,
    true,
    marks.map(isSelected => ({isSelected})),
  );
  expect(getSelectedFare(way)).toBe(way.fares?.[booked]);
  expect(getSelectableFares(way)).toHaveLength(others);
});

const fare = {
  carrierCode: 'KB',
  flightNumber: 5047,
  duration: '01:05',
  scheduledTimeDeparture: '2026-06-11T06:50:00+02:00',
  scheduledTimeArrival: '2026-06-11T06:55:00+01:00',
  isAvailable: true,
  unavailableReason: '',
  price: {baseFare: {amount: 0, currencyCode: 'EUR'}, taxFeeTotal: {amount: 0, currencyCode: 'EUR'}},
} as FlyAheadFareDTO;
const REASONS = {TooCloseToDeparture: 'Leaves too soon', Unavailable: ''};

test.each([
  {name: 'that can be taken', reason: undefined, says: ['€0', '', '']},
  {name: 'with a reason that has a text', reason: 'TooCloseToDeparture', says: ['', 'Leaves too soon', '']},
  {name: 'with a reason whose text is empty', reason: 'Unavailable', says: ['', '', 'Not available']},
  {name: 'with an unheard-of reason', reason: 'toString', says: ['', '', 'Not available']},
  {name: 'that is booked', reason: 'TooCloseToDeparture', isSelected: true, says: ['€0', '', '']},
])('a flight $name says $says', ({reason, isSelected = false, says}) => {
  const described = describeFare(
    {...fare, isSelected, isAvailable: reason === undefined, unavailableReason: reason ?? ''},
    REASONS,
    'Not available',
  );
  const {priceLabel, unavailabilityReasonLabel, notAvailableLabel, ...times} = described;
  expect([priceLabel, unavailabilityReasonLabel, notAvailableLabel]).toEqual(says);
  expect(times).toEqual({
    departureTime: '06:50',
    arrivalTime: '06:55',
    duration: '1h 5m',
    flightNumber: 'KB5047',
  });
});
