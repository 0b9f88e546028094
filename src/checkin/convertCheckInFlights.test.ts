/*
 * Checks how flights told by the airline are sorted into the open, upcoming and active lists, and
 * how those lists change as time passes. Flights come from one builder, go through the conversion
 * under a frozen clock, and are judged by the list they land in or by single fields. One case then
 * feeds the converted flights back at later moments, and another passes one on to the analytics
 * payload. The expected days and the analytics times hold for a device zone one hour ahead of UTC.
 */
import type {CheckInFlight} from './checkInApi';
import {convertCheckInApiToDto, moveFlightsOn} from './convertCheckInFlights';
import {createCheckInEventPayload} from './shared/checkInEvent';

/**
 * This is 13:00 at +01:00, the offset in which most times below are written.
 */
const NOW = Date.parse('2026-03-10T12:00:00Z');
// The conversion reads the clock itself when it is given no moment, so the clock must stand still
// before each test builds its flights.
beforeEach(() => jest.useFakeTimers({now: NOW}));
afterEach(() => jest.useRealTimers());

/**
 * By default check-in opened two days ago and closes at 17:20, over four hours from now, and
 * isCheckInOpen is left out. Such a flight lands in upcomingData, which is why several tests read
 * that list without changing anything.
 */
const flight = (changes: Partial<CheckInFlight> = {}): CheckInFlight => ({
  flightId: 'F1',
  bookingReference: 'RT7M4K',
  departureAirportCode: 'AMS',
  arrivalAirportCode: 'LIS',
  scheduledTimeDeparture: '2026-03-10T18:00:00+01:00',
  scheduledTimeArrival: '2026-03-10T20:00:00+00:00',
  carrierCode: 'KB',
  flightNumber: 5131,
  checkInOpenTime: '2026-03-08T18:00:00+01:00',
  checkInClosedTime: '2026-03-10T17:20:00+01:00',
  passengers: [],
  ...changes,
});

/**
 * One minute before and one minute after NOW, once the offset is taken off: 11:59Z and 12:01Z.
 */
const past = '2026-03-10T12:59:00+01:00';
const ahead = '2026-03-10T13:01:00+01:00';

// Each row changes just the fields that decide the list. The row without an end time relies on a
// strict comparison: the end falls back to the moment of conversion, which is not yet past at that
// same moment. An undefined list means that the flight is left out altogether.
test.each([
  {
    name: 'said to be open, also after its closing time',
    changes: {isCheckInOpen: true, checkInClosedTime: past},
    list: 'openData',
  },
  {name: 'not open, and not closed yet', changes: {flightActiveUntil: past}, list: 'upcomingData'},
  {
    name: 'closed, and not over',
    changes: {checkInClosedTime: past, flightActiveUntil: ahead},
    list: 'flightActiveData',
  },
  {
    name: 'closed, and over',
    changes: {checkInClosedTime: past, flightActiveUntil: past},
    list: 'upcomingData',
  },
  {
    name: 'closed, without a time when it is over',
    changes: {checkInClosedTime: past},
    list: 'flightActiveData',
  },
  {name: 'without a closing time', changes: {checkInClosedTime: undefined}, list: undefined},
  {
    name: 'without an opening time',
    changes: {checkInOpenTime: undefined, isCheckInOpen: true},
    list: undefined,
  },
])('a flight $name', ({changes, list}) => {
  // Takes the name of the first list that holds something; with a single flight no second one can.
  const lists = Object.entries(convertCheckInApiToDto([flight(changes)], {}));
  expect(lists.find(([, flights]) => flights.length)?.[0]).toBe(list);
});

// Days are counted by the calendar and not by elapsed hours: 23:59 yesterday is only some 13 hours
// ago and gives -1. The first row is 23:30Z on the eleventh, so counting in UTC would give 1
// instead of 2.
test.each([
  {time: '2026-03-12T00:30:00+01:00', days: 2},
  // There it is still the ninth.
  {time: '2026-03-10T23:50:00-13:00', days: 1},
  {time: '2026-03-10T06:00:00+01:00', days: 0},
  {time: '2026-03-09T23:59:00+01:00', days: -1},
  {time: '2026-03-11T00:00:00Z', days: 1},
])('check-in that opens at $time is $days days away', ({time, days}) => {
  const {upcomingData} = convertCheckInApiToDto([flight({checkInOpenTime: time})], {});
  expect(upcomingData[0]?.checkInOpenDate).toBe(days);
});

test('without a network flights go on by their timetable, from what the airline said last', () => {
  const times = {
    checkInOpenTime: '2026-03-11T06:00:00+01:00',
    checkInClosedTime: '2026-03-12T17:00:00+01:00',
    flightActiveUntil: '2026-03-12T22:00:00+01:00',
  };
  // Its closing time is already past, so only the airline's word keeps F2 open.
  const late = {isCheckInOpen: true, checkInClosedTime: past, flightActiveUntil: '2026-03-10T22:00:00+01:00'};
  const lists = convertCheckInApiToDto([flight(times), flight({...late, flightId: 'F2'})], {});
  // Every moment starts again from the same converted lists, not from the result of the moment
  // before. The three strings stand for open, upcoming and active.
  const at = (moment: string) => {
    jest.setSystemTime(new Date(moment));
    const {openData, upcomingData, flightActiveData} = moveFlightsOn(Object.values(lists).flat());
    return [openData, upcomingData, flightActiveData].map(list => list.map(({flightId}) => flightId).join());
  };
  // The airline holds the check-in of the second one open for longer.
  expect(at('2026-03-10T21:59:00+01:00')).toEqual(['F2', 'F1', '']);
  // The clock still stands at 21:59 on the tenth here, set by the line before; F1 opens the next
  // morning, so one day remains.
  expect(moveFlightsOn(lists.upcomingData).upcomingData[0]?.checkInOpenDate).toBe(1);
  // The bounds belong to the later state: at exactly 22:00 F2 is gone, and at exactly 06:00 F1 is
  // open.
  expect(at('2026-03-10T22:00:00+01:00')).toEqual(['', 'F1', '']);
  expect(at('2026-03-11T06:00:00+01:00')).toEqual(['F1', '', '']);
  expect(at('2026-03-12T18:00:00+01:00')).toEqual(['', '', 'F1']);
  expect(at('2026-03-12T22:00:00+01:00')).toEqual(['', '', '']);
});

test('flights come in the order of their departures, under the names of their airports', () => {
  const routes = {
    AMS_LIS: {
      departureAirport: {code: 'AMS', name: 'Amsterdam'},
      arrivalAirport: {code: 'LIS', name: 'Lisbon'},
      imageUrl: '/lisbon.png',
    },
  };
  // Leaves at 17:30Z, one minute before the other at 17:31Z. Its route to OPO is not among the
  // details, so the names stay blank and the image undefined.
  const earlier = flight({
    flightId: 'F2',
    arrivalAirportCode: 'OPO',
    scheduledTimeDeparture: '2026-03-10T17:30:00+00:00',
  });
  const later = flight({scheduledTimeDeparture: '2026-03-10T18:31:00+01:00', displayBookingReference: 'KB1'});
  expect(convertCheckInApiToDto([later, earlier], routes).upcomingData).toMatchObject([
    {
      flightId: 'F2',
      displayBookingReference: 'RT7M4K',
      departureStationCode: 'AMS',
      departureAirportName: '',
      imageUrl: undefined,
    },
    {
      flightId: 'F1',
      displayBookingReference: 'KB1',
      departureAirportName: 'Amsterdam',
      arrivalAirportName: 'Lisbon',
      imageUrl: '/lisbon.png',
    },
  ]);
});

test('a flight that the airline tells little of takes none of the others away', () => {
  const [early, late] = ['2026-03-10T15:00:00+01:00', '2026-03-10T18:00:00+01:00'];
  const {flightId, bookingReference, checkInOpenTime, checkInClosedTime} = flight({flightId: 'F2'});
  // Both check-in times have to stay, as a flight without them is dropped before any gap is
  // filled. The cast is needed because the type asks for more fields.
  const little = {flightId, bookingReference, checkInOpenTime, checkInClosedTime} as CheckInFlight;
  const flights = [flight({scheduledTimeDeparture: late}), little, flight({scheduledTimeDeparture: early})];
  const {upcomingData} = convertCheckInApiToDto(flights, {});
  // The flight without a departure sorts before the dated ones.
  expect(upcomingData.map(({scheduledTimeDeparture}) => scheduledTimeDeparture)).toEqual(['', early, late]);
  expect(upcomingData[0]).toMatchObject({carrierCode: '', flightNumber: '', passengers: []});
});

test('analytics hears of a flight by the clock of the phone', () => {
  // At +01:00 this is 00:30 on the eleventh, so both the date and the time in the payload differ
  // from what the text says.
  const late = flight({scheduledTimeDeparture: '2026-03-10T23:30:00+00:00'});
  const [converted] = convertCheckInApiToDto([late], {}).upcomingData;
  expect(converted && createCheckInEventPayload(converted)).toEqual({
    arrivalCode: 'LIS',
    departureCode: 'AMS',
    flightDate: '11-03-2026',
    flightLabel: 'KB',
    flightNumber: '5131',
    flighttime: '00:30:00',
  });
});
