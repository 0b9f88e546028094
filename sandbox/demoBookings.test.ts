/*
 * Checks that the demo bookings keep their meaning whatever the moment at which the world is made.
 * Each test sets a false clock, makes a world at that moment and compares the times in it. One
 * goes through all bookings on a fixed day, one looks for contradictions around midnight and clock
 * changes, and one follows the day trip to Paris.
 */
import {type BookedFlight, findBooking, getFlightDates} from './bookings';
import {isCheckInOpen} from './checkIn';
import {createWorld, now, type World} from './world';

// The false clock would otherwise stay for the next test.
afterEach(() => jest.useRealTimers());

/**
 * The clock has to be set before the world is made, since the times of the bookings count from
 * that moment.
 */
const seedAt = (moment: string) => {
  jest.useFakeTimers({now: new Date(moment)});
  return createWorld();
};

/**
 * Tells the state of check-in in one word. The order matters: "late" is what remains when the
 * opening time has passed and the closing time has not, and `isCheckInOpen` still says no. The
 * second flight of SC4J8R is such a case.
 */
const getCheckIn = (world: World, flight: BookedFlight) => {
  if (!flight.checkInOpenTime || !flight.checkInClosedTime) return 'unknown';
  if (isCheckInOpen(world, flight)) return 'open';
  if (now(world) >= Date.parse(flight.checkInClosedTime)) return 'closed';
  return now(world) < Date.parse(flight.checkInOpenTime) ? 'later' : 'late';
};

test('each booking is what it is there for', () => {
  const world = seedAt('2026-06-10T12:00:00+02:00');
  // AMS-BCN 23 later 0/2 means: leaves in 23 days, check-in opens later, none of two travellers
  // checked in.
  const tell = (flight: BookedFlight) => {
    const {departureAirportCode: from, arrivalAirportCode: to, scheduledTimeDeparture, places} = flight;
    // Both are dates without a time and so read as UTC, which makes the difference whole days:
    // from 10 June to 3 July is 23.
    const days = (Date.parse(scheduledTimeDeparture.slice(0, 10)) - Date.parse('2026-06-10')) / 86_400_000;
    const checkedIn = places.filter(({checkInStatus}) => checkInStatus === 'CheckedIn').length;
    return `${from}-${to} ${days} ${getCheckIn(world, flight)} ${checkedIn}/${places.length}`;
  };
  expect(
    Object.fromEntries(world.bookings.map(({reference, flights}) => [reference, flights.map(tell)])),
  ).toEqual({
    RT7M4K: ['AMS-BCN 23 later 0/2', 'BCN-AMS 30 unknown 0/2'],
    OW2T9P: ['AMS-LIS 1 open 1/2'],
    MD5X8Q: ['AMS-NCE -4 closed 2/2', 'NCE-AMS 0 closed 2/2'],
    DR6H2N: ['AMS-ORY 0 closed 0/1', 'ORY-AMS 0 open 0/1'],
    AC3L7V: ['AMS-OPO 0 closed 2/3'],
    PY8D5F: ['AMS-FAO -2 closed 1/1', 'FAO-AMS 3 later 0/1'],
    PP2G6S: ['AMS-LIS -5 closed 1/1', 'LIS-AMS 1 later 0/1'],
    SC4J8R: ['AMS-BCN 0 closed 1/1', 'BCN-OPO 0 late 0/1'],
    CN9K4T: ['AMS-NCE 1 open 0/2'],
    GF3W7B: ['AMS-OPO 1 open 0/3'],
    VB6N3H: ['AMS-VCE 1 open 0/1', 'VCE-AMS 1 open 0/1'],
  });
  // Takes the first and the sixth booking, RT7M4K and PY8D5F. `toEqual` does not look at the order
  // of keys, so these lines also rely on the order of the list.
  const [family, , , , , declined] = world.bookings;
  // Check-in opens two days before departure: 1 July for the flight of 3 July, and below 11 June
  // for that of 13 June.
  expect(family?.flights[0]?.checkInOpenTime?.slice(0, 10)).toBe('2026-07-01');
  expect(declined?.flights[1]?.checkInOpenTime?.slice(0, 10)).toBe('2026-06-11');
});

// These are moments at which the date in Amsterdam, the date in UTC or the offset is about to
// change or has just done so.
test.each([
  {name: 'just before midnight', moment: '2026-12-22T23:59:30+01:00'},
  {name: 'just after midnight', moment: '2026-12-23T00:00:30+01:00'},
  {name: 'in the hours when UTC still has yesterday', moment: '2026-07-01T01:30:00+02:00'},
  {name: 'as the clock goes forward', moment: '2027-03-28T01:45:00+01:00'},
  {name: 'in the hour that comes twice', moment: '2026-10-25T02:30:00+02:00'},
  {name: 'two days before a clock change', moment: '2026-10-23T23:50:00+02:00'},
])('all times agree with each other $name', ({moment}) => {
  const world = seedAt(moment);
  for (const {reference, passengers, flights} of world.bookings) {
    const steps = flights.flatMap(flight => [flight.scheduledTimeDeparture, flight.scheduledTimeArrival]);
    // Compares real moments, offsets included, with a sorted copy: no flight may land before it
    // leaves, or leave before the one ahead of it has landed.
    expect(steps.map(Date.parse)).toEqual(steps.map(Date.parse).toSorted((one, other) => one - other));
    for (const flight of flights) {
      const {checkInOpenTime, checkInClosedTime, scheduledTimeDeparture, flightActiveUntil} = flight;
      const times = [checkInOpenTime, checkInClosedTime, scheduledTimeDeparture, flightActiveUntil];
      // A time that is missing gives an empty list and drops out, so a flight without check-in
      // times is still tested on the rest.
      const moments = times.flatMap(time => (time ? Date.parse(time) : []));
      expect(moments).toEqual(moments.toSorted((one, other) => one - other));
      const flightDate = scheduledTimeDeparture.slice(0, 10);
      // The id has to hold the local date of departure: 2026-12-23 is looked for as 20261223.
      expect(flight.flightId).toContain(flightDate.replaceAll('-', ''));
      expect(flight.places).toHaveLength(passengers.length);
      // The same three things that a guest types in have to lead back to this booking, for each of
      // its flights.
      const lookup = {bookingReference: reference, lastName: passengers[0]?.lastName ?? '', flightDate};
      expect(findBooking(world, lookup)?.reference).toBe(reference);
    }
  }
});

// Both flights must have the date of the start, even when the world is made at 20:30 and little of
// the day is left.
test.each(['09:00', '17:59', '20:30'])('who flies to Paris for a day at %s is back on that day', time => {
  const world = seedAt(`2026-06-10T${time}:00+02:00`);
  const booking = world.bookings.find(({reference}) => reference === 'DR6H2N');
  expect(booking && getFlightDates(booking)).toEqual(['2026-06-10', '2026-06-10']);
});
