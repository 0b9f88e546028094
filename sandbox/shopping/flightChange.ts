import type {BookedFlight, Booking} from '../bookings';
import {isCheckInOpen} from '../checkIn';
import type {Flight} from '../schedule';
import {now, type World} from '../world';
import type {Refusal} from './choices';
import {findOffer, getAvailableCount} from './products';
import {cabin, getTakenSeats} from './seats';
import {getMoney, type Opened} from './sessions';

/** Nobody catches a flight sooner than this, from home or from another one. */
const SHORTEST_TIME = 60 * 60_000;

export const countFreeSeats = (world: World, flightId: string) =>
  cabin.length - getTakenSeats(world, flightId).size;

/** Only while check-in is open, and never to who owes money: a payment of nothing could not settle it. */
export const isFreeChangeOffered = (world: World, booking: Booking, flight: BookedFlight) =>
  flight.isEligibleForFlyAhead &&
  isCheckInOpen(world, flight) &&
  booking.balanceDue === 0 &&
  booking.incompletePayments.length === 0;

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
      !isFreeChangeOffered(world, booking, booked) ||
      countFreeSeats(world, flight.flightId) < booked.places.length,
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
