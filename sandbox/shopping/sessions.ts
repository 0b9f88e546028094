import type {BookedFlight, Booking, Extras} from '../bookings';
import type {Flight} from '../schedule';
import {now, type World} from '../world';
import {
  findOffer,
  getAvailableCount,
  getOfferPrice,
  getPassengerPrice,
  hasProduct,
  isHoldBag,
} from './products';
import {findSeat, getTakenSeats} from './seats';

/** A booking that somebody has opened for changes. */
export type Session = {
  id: string;
  bookingReference: string;
  usedAt: number;
  /** What was chosen and is not paid yet: by the ids of flights, in the order of the passengers. */
  chosen: Record<string, Extras[]>;
  /** The flight to be taken in place of another, from the next payment on. */
  move?: {flightId: string; to: Flight};
};

/** What all questions about a session need. */
export type Opened = {world: World; session: Session; booking: Booking};

const LIFETIME = 60 * 60_000;

export const openSession = (world: World, booking: Booking): Opened => {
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
  const session = world.sessions.find(session => session.id === id);
  const booking = world.bookings.find(({reference}) => reference === session?.bookingReference);
  if (!session || !booking || now(world) - session.usedAt > LIFETIME) return undefined;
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
      products: products.filter(code => !hasProduct(place, code)),
      ...(seat && !place.seat && !taken?.has(seat) && {seat}),
    };
  });
};

/** Bags and lounge access are sold until check-in closes. */
export const isOnSale = (world: World, {checkInClosedTime, scheduledTimeDeparture}: BookedFlight) =>
  now(world) < Date.parse(checkInClosedTime ?? scheduledTimeDeparture);

/** Whether a passenger without it may have a product. A heavier bag takes the place of a lighter one. */
export const isEligible = (world: World, flight: BookedFlight, index: number, code: string) => {
  const place = flight.places[index];
  const heldBag = place?.products.find(isHoldBag);
  return (
    place !== undefined &&
    isOnSale(world, flight) &&
    !hasProduct(place, code) &&
    !(code === 'LOUG' && flight.loungeRestriction) &&
    !(isHoldBag(code) && heldBag && getOfferPrice(code, false) < getOfferPrice(heldBag, false))
  );
};

/** Nothing when it was done; else why not. */
export type Refusal = 'unknown' | 'unavailable' | undefined;

type Choice = {flightId?: string; code: string; passengerNumbers?: number[]};

const all = (count: number) => Array.from({length: count}, (_, index) => index + 1);

/** Without flights or passengers all are meant. */
const getTargets = ({booking}: Opened, flightIds?: string[], passengerNumbers?: number[]) => {
  const flights = booking.flights.filter(({flightId}) => flightIds?.includes(flightId) ?? true);
  const numbers = passengerNumbers ?? all(booking.passengers.length);
  const isKnown =
    flights.length === (flightIds?.length ?? flights.length) &&
    numbers.every(number => booking.passengers[number - 1]);
  return isKnown ? {flights, indexes: numbers.map(number => number - 1)} : undefined;
};

/** Nobody has two hold bags: the new one takes the place of the old. */
export const withProduct = <Held extends Extras>(extras: Held, code: string): Held => ({
  ...extras,
  products: [...extras.products.filter(held => held !== code && !(isHoldBag(held) && isHoldBag(code))), code],
});

/** All of it is chosen, or nothing. */
export const chooseProducts = (opened: Opened, choices: Choice[]): Refusal => {
  const {world, session} = opened;
  const before = session.chosen;
  const choose = ({flightId, code, passengerNumbers}: Choice): Refusal => {
    const targets = getTargets(opened, flightId === undefined ? undefined : [flightId], passengerNumbers);
    if (!targets || !findOffer(code)) return 'unknown';
    for (const flight of targets.flights) {
      const chosen = getChosen(opened, flight);
      for (const index of targets.indexes) {
        const [place, extras] = [flight.places[index], chosen[index]];
        if (!place || !extras) return 'unknown';
        if (hasProduct(place, code)) {
          // Back to the weight that was bought.
          if (isHoldBag(code)) extras.products = extras.products.filter(held => !isHoldBag(held));
        } else if (isEligible(world, flight, index, code)) chosen[index] = withProduct(extras, code);
        else return 'unavailable';
      }
      const wanted = chosen.filter(({products}) => products.includes(code)).length;
      if (wanted > getAvailableCount(world, flight.flightId, code)) return 'unavailable';
      session.chosen = {...session.chosen, [flight.flightId]: chosen};
    }
    return undefined;
  };
  for (const choice of choices) {
    const refusal = choose(choice);
    if (refusal) {
      session.chosen = before;
      return refusal;
    }
  }
  return undefined;
};

export const dropProduct = (
  opened: Opened,
  code: string,
  flightIds?: string[],
  passengerNumbers?: number[],
): Refusal => {
  const targets = getTargets(opened, flightIds, passengerNumbers);
  if (!targets) return 'unknown';
  for (const flight of targets.flights)
    opened.session.chosen[flight.flightId] = getChosen(opened, flight).map((extras, index) =>
      targets.indexes.includes(index)
        ? {...extras, products: extras.products.filter(held => held !== code)}
        : extras,
    );
  return undefined;
};

type SeatChoices = {flightId: string; seats: {passengerNumber: number; seatReference?: string}[]};

/** Who is not named keeps the seat, and so does who has bought one. All of it is chosen, or nothing. */
export const chooseSeats = (opened: Opened, choices: SeatChoices[]): Refusal => {
  const {world, session, booking} = opened;
  const changed: Session['chosen'] = {};
  for (const {flightId, seats} of choices) {
    const flight = booking.flights.find(flight => flight.flightId === flightId);
    if (!flight || seats.some(({passengerNumber}) => !flight.places[passengerNumber - 1])) return 'unknown';
    const wishes = new Map(
      seats.map(({passengerNumber, seatReference}) => [passengerNumber - 1, seatReference]),
    );
    const chosen = getChosen(opened, flight).map(({products, seat}, index) => ({
      products,
      seat: flight.places[index]?.seat ? undefined : wishes.has(index) ? wishes.get(index) : seat,
    }));
    const wanted = chosen.flatMap(({seat}) => seat ?? []);
    const taken = getTakenSeats(world, flightId);
    if (wanted.some(seat => !findSeat(seat))) return 'unknown';
    if (wanted.some(seat => taken.has(seat)) || new Set(wanted).size < wanted.length) return 'unavailable';
    if (wanted.length && !isOnSale(world, flight)) return 'unavailable';
    changed[flightId] = chosen;
  }
  session.chosen = {...session.chosen, ...changed};
  return undefined;
};

const toCents = (amount: number) => Math.round(amount * 100) / 100;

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
