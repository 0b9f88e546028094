import type {BookedFlight, Booking} from '../bookings';
import {isCheckInOpen} from '../checkIn';
import type {Flight} from '../schedule';
import type {World} from '../world';
import type {Refusal} from './choices';
import {getMoney, type Opened} from './sessions';

/** Only while check-in is open, and never to who owes money: a payment of nothing could not settle it. */
export const isFreeChangeOffered = (world: World, booking: Booking, flight: BookedFlight) =>
  flight.isEligibleForFlyAhead &&
  isCheckInOpen(world, flight) &&
  booking.balanceDue === 0 &&
  booking.incompletePayments.length === 0;

/** The booking keeps its flight until the payment of nothing has gone through. Asking twice is no mistake. */
export const askForFlight = (opened: Opened, flightId: string, to: Flight): Refusal => {
  const {world, session, booking} = opened;
  if (booking.flights.some(flight => flight.flightId === to.flightId)) return undefined;
  const flight = booking.flights.find(flight => flight.flightId === flightId);
  if (!flight) return 'unknown';
  if (!isFreeChangeOffered(world, booking, flight) || getMoney(opened).balanceDue > 0) return 'unavailable';
  session.move = {flightId, to};
  return undefined;
};
