import type {BookedFlight, Booking, Extras} from '../bookings';
import type {Flight} from '../schedule';
import {now, type World} from '../world';
import {getPassengerPrice, isHoldBag, isWorthBuying} from './products';
import {findSeat, getTakenSeats} from './seats';

/** A booking that somebody has opened for changes. */
export type Session = {
  id: string;
  bookingReference: string;
  usedAt: number;
  /** What was chosen and is not paid yet: by the ids of flights, in the order of the passengers. */
  chosen: Record<string, Extras[]>;
  /** The flight to be taken in place of another, once the payment of nothing has gone through. */
  move?: {flightId: string; to: Flight};
};

/** What all questions about a session need. */
export type Opened = {world: World; session: Session; booking: Booking};

const LIFETIME = 60 * 60_000;

const dropExpired = (world: World) => {
  world.sessions = world.sessions.filter(({usedAt}) => now(world) - usedAt <= LIFETIME);
};

export const openSession = (world: World, booking: Booking): Opened => {
  dropExpired(world);
  world.openedSessions += 1;
  const moment = now(world);
  // An app may still know a session from before the sandbox was started anew.
  const id = `ses-${moment.toString(36)}-${world.openedSessions}`;
  const session: Session = {id, bookingReference: booking.reference, usedAt: moment, chosen: {}};
  world.sessions.push(session);
  return {world, session, booking};
};

/** Nothing once it has ended, or has not been used for an hour. */
export const findSession = (world: World, id?: string): Opened | undefined => {
  dropExpired(world);
  const session = world.sessions.find(session => session.id === id);
  const booking = world.bookings.find(({reference}) => reference === session?.bookingReference);
  if (!session || !booking) return undefined;
  session.usedAt = now(world);
  return {world, session, booking};
};

export const endSession = ({world, session}: Opened) => {
  world.sessions = world.sessions.filter(({id}) => id !== session.id);
};

/** What is open on a flight. What has been bought or taken since, through another session, is not. */
export const getChosen = ({world, session}: Opened, {flightId, places}: BookedFlight): Extras[] => {
  const chosen = session.chosen[flightId];
  const taken = chosen?.some(({seat}) => seat) ? getTakenSeats(world, flightId) : undefined;
  return places.map((place, index) => {
    const {products = [], seat} = chosen?.[index] ?? {};
    return {
      products: products.filter(code => isWorthBuying(place, code)),
      ...(seat && !place.seat && !taken?.has(seat) && {seat}),
    };
  });
};

export const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** A heavier bag costs what it costs more than the one that was bought. */
const getPriceOfChosen = (
  {booking}: Opened,
  flight: BookedFlight,
  index: number,
  {products, seat}: Extras,
) => {
  const isInbound = booking.flights.indexOf(flight) > 0;
  const [place, passenger] = [flight.places[index], booking.passengers[index]];
  if (!place || !passenger) return 0;
  const heldBag = place.products.find(isHoldBag);
  const price = (code: string) =>
    getPassengerPrice(code, isInbound, passenger) -
    (heldBag && isHoldBag(code) ? getPassengerPrice(heldBag, isInbound, passenger) : 0);
  return products.reduce((sum, code) => sum + price(code), findSeat(seat)?.price ?? 0);
};

/** In euros, with all that is open in the session. */
export const getMoney = (opened: Opened) => {
  const {booking} = opened;
  const open = booking.flights
    .flatMap(flight =>
      getChosen(opened, flight).map((extras, index) => getPriceOfChosen(opened, flight, index, extras)),
    )
    .reduce((sum, price) => sum + price, 0);
  return {balanceDue: toCents(booking.balanceDue + open), total: toCents(booking.total + open)};
};
