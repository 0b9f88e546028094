/*
 * Checks the pure functions behind the search tab: reading a link, applying changes after a failed
 * search, and dropping airports that a new list lacks. All three work on a small map of airports,
 * and the tables give the input next to the part of the result that matters.
 */
import type {BookingEntryParams} from '../core/navigation/RootParamList';
import type {AirportMap} from './convertAirports';
import {
  changeSearch,
  EMPTY_SEARCH,
  type FlightSearch,
  readLinkedSearch,
  withoutLostAirports,
} from './flightSearch';
import {TripOption} from './useBooking';

/**
 * The name equals the code. LIS is left out of the map below, so it serves as the airport that is
 * not served.
 */
const [ams, fao, lis] = ['AMS', 'FAO', 'LIS'].map(code => ({code, name: code}));
const airports: AirportMap = {
  AMS: {...ams, routes: [fao ?? {}]},
  FAO: {...fao},
  // Asked for after the list had failed to load.
  EIN: {routes: [fao ?? {}]},
};

/**
 * Day and month lack their leading zeros on purpose: "7" and "3" must come out as "2025-03-07".
 */
const link = {ds: 'AMS', as: 'FAO', od: '7', om: '3', oy: '2025'};
const back = {id: '14', im: '03', iy: '2025'};
const oneWay = {tripType: TripOption.OneWay, departureDate: '2025-03-07', returnDate: ''};
const adults = (adultCount: number) => ({passengerCounts: {adultCount, childCount: 0, infantCount: 0}});

// A row without `found` expects the whole link to be refused, as for unknown airports or a missing
// year. Other nonsense costs only its own part: "2&cp=5" is parsed up to the 2, "-3" is raised to
// 1, and a return on the 6th is emptied because it sorts before the 7th. "constructor" does find
// something on a plain object, but its `code` does not match.
test.each<{name: string; params: BookingEntryParams; found?: Partial<FlightSearch>}>([
  {name: 'one way', params: link, found: {...oneWay, ...adults(1)}},
  {
    name: 'there and back',
    params: {...link, ...back, ap: '30'},
    found: {tripType: TripOption.RoundTrip, returnDate: '2025-03-14', ...adults(30)},
  },
  {name: 'with more than a number of adults', params: {...link, ap: '2&cp=5'}, found: adults(2)},
  ...['0', '-3', 'x', ''].map(ap => ({name: `for "${ap}" adults`, params: {...link, ap}, found: adults(1)})),
  {name: 'with more than a day', params: {...link, od: '7&ap=9'}, found: {...oneWay, departureDate: ''}},
  {name: 'on a day that no month has', params: {...link, od: '31', om: '2'}, found: {departureDate: ''}},
  {
    name: 'back on no day',
    params: {...link, ...back, im: '13'},
    found: {tripType: TripOption.RoundTrip, departureDate: '2025-03-07', returnDate: ''},
  },
  {name: 'back before it goes out', params: {...link, ...back, id: '6'}, found: {returnDate: ''}},
  {name: 'to a place that is not served', params: {...link, as: 'XXX'}},
  {name: 'from a name that every record has', params: {...link, ds: 'constructor'}},
  {name: 'from an airport without a record', params: {...link, ds: 'EIN'}},
  {name: 'without a year', params: {...link, oy: undefined}},
])('a link $name', ({params, found}) => {
  const search = readLinkedSearch(params, airports);
  if (found) expect(search).toMatchObject({departure: {code: 'AMS'}, destination: {code: 'FAO'}, ...found});
  else expect(search).toBeUndefined();
});

/**
 * Starts with both errors told and nothing filled in, so each row shows which of them a change
 * takes away.
 */
const failed = {...EMPTY_SEARCH, isDestinationError: true, isDateError: true};

// Choosing only the departure keeps the airport error. In the last row the return date is emptied
// for one way, and the date error stays since there is still no departure date.
test.each<[string, Partial<FlightSearch>, Partial<FlightSearch>]>([
  ['the first of two airports', {departure: ams}, {isDestinationError: true}],
  ['both airports', {departure: ams, destination: fao}, {isDestinationError: false, isDateError: true}],
  ['one way with a date', {tripType: TripOption.OneWay, departureDate: '2027-03-07'}, {isDateError: false}],
  [
    'one way with a date for the way back',
    {tripType: TripOption.OneWay, returnDate: '2027-03-07'},
    {returnDate: '', isDateError: true},
  ],
])('a search that failed, after %s', (_, changes, expected) => {
  expect(changeSearch(failed, changes)).toMatchObject(expected);
});

// `changeSearch` can clear an error but not raise one, although the destination is missing here.
test('nothing is told missing before a search was tried', () => {
  expect(changeSearch(EMPTY_SEARCH, {departure: ams})).toMatchObject({isDestinationError: false});
});

// An empty list counts as unknown and removes nothing. So FAO, which has no routes in the map,
// keeps LIS as its destination, while AMS, which has a route to FAO alone, loses it. When LIS
// itself is dropped as the departure, its routes are unknown too, and FAO stays.
test.each([
  ['stay as long as the list has them', ams, fao, airports, ['AMS', 'FAO']],
  ['stay while there is no list', ams, fao, {}, ['AMS', 'FAO']],
  ['stay while the destinations are unknown', fao, lis, airports, ['FAO', 'LIS']],
  ['go when they are not served any more', lis, fao, airports, [undefined, 'FAO']],
  ['go when they cannot be reached from there', ams, lis, airports, ['AMS', undefined]],
])('chosen airports %s', (_, departure, destination, airports, kept) => {
  const search = withoutLostAirports({...EMPTY_SEARCH, departure, destination}, airports);
  expect([search.departure?.code, search.destination?.code]).toEqual(kept);
});
