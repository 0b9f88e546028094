import type {BookedFlight, Booking} from '../bookings';
import {isCheckInOpen} from '../checkIn';
import {createExtraFlight, type Flight, getFlights} from '../schedule';
import {now, type World} from '../world';
import type {Refusal} from './choices';
import {findOffer, getAvailableCount} from './products';
import {cabin, getTakenSeats} from './seats';
import {getMoney, type Opened} from './sessions';

const HOUR = 3_600_000;

/** Nobody catches a flight sooner than this, from home or from another one. */
const SHORTEST_TIME = HOUR;

export const countFreeSeats = (world: World, flightId: string) =>
  cabin.length - getTakenSeats(world, flightId).size;

/** All that still fly this way on the day of the booked one, which need not be in the timetable. */
export const getFlightsOfDay = (world: World, booked: BookedFlight): Flight[] => {
  const {departureAirportCode: from, arrivalAirportCode: to, scheduledTimeDeparture} = booked;
  const day = scheduledTimeDeparture.slice(0, 10);
  const later = createExtraFlight(from, to, Date.parse(scheduledTimeDeparture) + 3 * HOUR);
  const others = [...getFlights(from, to, day), later].filter(
    ({flightId, scheduledTimeDeparture: time}) =>
      flightId !== booked.flightId && time.startsWith(day) && Date.parse(time) > now(world),
  );
  return [booked, ...others].sort((one, other) =>
    one.scheduledTimeDeparture.localeCompare(other.scheduledTimeDeparture),
  );
};

/** Only while check-in is open, and never to who owes money: a payment of nothing could not settle it. */
const isChangeOpen = (world: World, booking: Booking, flight: BookedFlight) =>
  flight.isEligibleForFlyAhead &&
  isCheckInOpen(world, flight) &&
  booking.balanceDue === 0 &&
  booking.incompletePayments.length === 0;

export const isFreeChangeOffered = (world: World, booking: Booking, flight: BookedFlight) =>
  isChangeOpen(world, booking, flight) && getFlightsOfDay(world, flight).length > 1;

/** Why a flight can't be taken in the place of a booked one, as the service names it. */
export const findObstacle = (world: World, booking: Booking, booked: BookedFlight, flight: Flight) => {
  const {flights} = booking;
  const leaves = Date.parse(flight.scheduledTimeDeparture);
  const index = flights.indexOf(booked);
  const [before, after] = [flights[index - 1], flights[index + 1]];
  const timeBefore = before ? leaves - Date.parse(before.scheduledTimeArrival) : Number.POSITIVE_INFINITY;
  const timeAfter = after
    ? Date.parse(after.scheduledTimeDeparture) - Date.parse(flight.scheduledTimeArrival)
    : Number.POSITIVE_INFINITY;
  const extras = booked.places.flatMap(({products}) => products).filter(findOffer);
  const obstacles = {
    TooCloseToDeparture: leaves - now(world) < SHORTEST_TIME,
    InboundBeforeOutbound: timeBefore < 0,
    TooCloseToOutbound: timeBefore < SHORTEST_TIME,
    OutboundAfterInbound: timeAfter < 0,
    TooCloseToInbound: timeAfter < SHORTEST_TIME,
    SSRUnavailable: extras.some(code => getAvailableCount(world, flight.flightId, code) === 0),
    Unavailable:
      !isChangeOpen(world, booking, booked) || countFreeSeats(world, flight.flightId) < booked.places.length,
  };
  return Object.entries(obstacles).find(([, isInTheWay]) => isInTheWay)?.[0];
};

/** The booking keeps its flight until the payment of nothing has gone through. Asking twice is no mistake. */
export const askForFlight = (opened: Opened, flightId: string, to: Flight): Refusal => {
  const {world, session, booking} = opened;
  if (booking.flights.some(flight => flight.flightId === to.flightId)) return undefined;
  const flight = booking.flights.find(flight => flight.flightId === flightId);
  if (!flight) return 'unknown';
  if (getMoney(opened).balanceDue > 0 || findObstacle(world, booking, flight, to)) return 'unavailable';
  session.move = {flightId, to};
  return undefined;
};
