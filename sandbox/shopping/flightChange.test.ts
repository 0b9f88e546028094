/*
 * Checks which reason findObstacle gives against another flight, and when isFreeChangeOffered says
 * yes. openDay places both flights of one booking at fixed distances from the present, so the
 * hours in each case can be added up by hand. The tests then alter that world directly, its
 * flights, stock, bookings or clock, to bring about one obstacle at a time.
 */
import {createBookedFlight} from '../bookings';
import {createExtraFlight} from '../schedule';
import {createWorld} from '../world';
import {findObstacle, isFreeChangeOffered} from './flightChange';
import {cabin} from './seats';

const HOUR = 3_600_000;

/** The first flight leaves in five hours, and the second five hours after it has landed. */
const openDay = () => {
  const world = createWorld();
  const booking = world.bookings.find(({reference}) => reference === 'VB6N3H');
  const [out, back] = booking?.flights ?? [];
  if (!booking || !out || !back) throw new Error('No day in Venice');
  // The flights are changed in place, because findObstacle looks up the booked flight with
  // indexOf. A copy would not be found, and the flights before and after it would be wrong.
  Object.assign(out, createExtraFlight('AMS', 'VCE', Date.now() + 5 * HOUR));
  Object.assign(back, createExtraFlight('VCE', 'AMS', Date.parse(out.scheduledTimeArrival) + 5 * HOUR));
  return {world, booking, out, back};
};

// The way out leaves at +5 hours, so -4.5 makes it half an hour from now. Moved by 4.5 it lands
// half an hour before the way back, and by 6 an hour after that has left. The last case is also
// too close to the way out, but InboundBeforeOutbound stands earlier in the list and is the one
// named.
test.each([
  {name: 'in half an hour', isOut: true, hours: -4.5, obstacle: 'TooCloseToDeparture'},
  {name: 'an hour earlier', isOut: true, hours: -1, obstacle: undefined},
  {name: 'just before the way back', isOut: true, hours: 4.5, obstacle: 'TooCloseToInbound'},
  {name: 'after the way back', isOut: true, hours: 6, obstacle: 'OutboundAfterInbound'},
  {name: 'just after the way out', isOut: false, hours: -4.5, obstacle: 'TooCloseToOutbound'},
  {name: 'before the way out', isOut: false, hours: -6, obstacle: 'InboundBeforeOutbound'},
])('a flight $name: $obstacle', ({isOut, hours, obstacle}) => {
  const {world, booking, out, back} = openDay();
  const booked = isOut ? out : back;
  const {departureAirportCode: from, arrivalAirportCode: to, scheduledTimeDeparture} = booked;
  const other = createExtraFlight(from, to, Date.parse(scheduledTimeDeparture) + hours * HOUR);
  expect(findObstacle(world, booking, booked, other)).toBe(obstacle);
});

test('a flight without room for all or for what they have bought, and any other once check-in has closed', () => {
  const {world, booking, out} = openDay();
  // Only the id differs, so the times are those of the booked flight and can't be the obstacle.
  const other = {...out, flightId: 'another'};
  world.stock[other.flightId] = {LOUG: 0};
  expect(findObstacle(world, booking, out, other)).toBeUndefined();
  out.places[0]?.products.push('LOUG');
  expect(findObstacle(world, booking, out, other)).toBe('SSRUnavailable');

  // The lounge has to go first: SSRUnavailable is looked at before Unavailable and would hide it.
  out.places[0]?.products.pop();
  const {checkInClosedTime} = out;
  out.checkInClosedTime = new Date().toISOString();
  expect(findObstacle(world, booking, out, other)).toBe('Unavailable');

  out.checkInClosedTime = checkInClosedTime;
  const [place] = out.places;
  // One place is copied onto every seat of the cabin, which leaves no seat free on the other
  // flight.
  const places = cabin.flatMap(({reference: seat}) => (place ? {...place, seat} : []));
  world.bookings.push({...booking, flights: [{...out, ...other, places}]});
  expect(findObstacle(world, booking, out, other)).toBe('Unavailable');
});

test('a change is offered as long as another flight is to leave that day', () => {
  const {world, booking, out} = openDay();
  const tomorrow = new Date(Date.now() + 24 * HOUR).toISOString().slice(0, 10);
  // The extra flight that getFlightsOfDay adds three hours later falls on the next day here, so
  // only the timetable can offer another one.
  const late = createExtraFlight('AMS', 'VCE', Date.parse(`${tomorrow}T21:30:00Z`));
  const booked = createBookedFlight(late, out.places, {isEligibleForFlyAhead: true});
  const isOfferedAt = (time: string) => {
    world.clockOffset = Date.parse(`${tomorrow}T${time}Z`) - Date.now();
    return isFreeChangeOffered(world, booking, booked);
  };
  expect([isOfferedAt('02:00'), isOfferedAt('20:30')]).toEqual([true, false]);
});
