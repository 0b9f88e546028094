/*
 * Keeps what a traveller picks, products and seats, in session.chosen by flight id until it is
 * paid for. Each change starts from what getChosen gives for a flight and is checked against the
 * booking, the stock and the seats already taken. The functions that choose or drop answer with a
 * Refusal, or with undefined when it was done. A refused call leaves the choices as they were:
 * chooseProducts puts the old ones back, and chooseSeats writes only at the very end.
 */
import type {BookedFlight, Extras} from '../bookings';
import {now, type World} from '../world';
import {findOffer, getAvailableCount, hasProduct, isHoldBag, isWorthBuying} from './products';
import {findSeat, getTakenSeats} from './seats';
import {getChosen, type Opened, type Session} from './sessions';

/** Bags and lounge access are sold until check-in closes, or everybody has checked in. */
export const isOnSale = (world: World, {checkInClosedTime, scheduledTimeDeparture, places}: BookedFlight) =>
  now(world) < Date.parse(checkInClosedTime ?? scheduledTimeDeparture) &&
  !places.every(({checkInStatus}) => checkInStatus === 'CheckedIn');

/** Whether a passenger may have it. That it is sold out is another matter. */
export const isEligible = (world: World, flight: BookedFlight, index: number, code: string) => {
  // Undefined when the index lies outside the flight's places. The test for that must come before
  // isWorthBuying, which reads the products of the place.
  const place = flight.places[index];
  const isShut = code === 'LOUG' && flight.loungeRestriction !== undefined;
  return place !== undefined && isOnSale(world, flight) && isWorthBuying(place, code) && !isShut;
};

/** Nothing when it was done; else why not. */
export type Refusal = 'unknown' | 'unavailable' | undefined;

type Choice = {flightId?: string; code: string; passengerNumbers?: number[]};

/**
 * Passenger numbers start at 1, so all(3) gives [1, 2, 3]; getTargets turns them into indexes by
 * taking one off.
 */
const all = (count: number) => Array.from({length: count}, (_, index) => index + 1);

/** Without flights or passengers all are meant. */
const getTargets = ({booking}: Opened, flightIds?: string[], passengerNumbers?: number[]) => {
  // Without flightIds the optional call gives undefined and every flight passes. An empty list is
  // something else: it selects no flight, and still counts as known.
  const flights = booking.flights.filter(({flightId}) => flightIds?.includes(flightId) ?? true);
  const numbers = passengerNumbers ?? all(booking.passengers.length);
  // An id that the booking lacks makes the counts differ, and so does an id given twice: two ids
  // then find one flight. Passenger number 0 looks at index -1, finds nobody and is unknown too.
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
  // Keeping the reference is enough to undo everything, because choose replaces session.chosen
  // with a new object and never writes into the old one.
  const before = session.chosen;
  const choose = ({flightId, code, passengerNumbers}: Choice): Refusal => {
    const targets = getTargets(opened, flightId === undefined ? undefined : [flightId], passengerNumbers);
    if (!targets || !findOffer(code)) return 'unknown';
    for (const flight of targets.flights) {
      const chosen = getChosen(opened, flight);
      for (const index of targets.indexes) {
        const [place, extras] = [flight.places[index], chosen[index]];
        if (!place || !extras) return 'unknown';
        // This looks at what was bought, not at what is chosen. Choosing the bought hold bag again
        // removes a chosen heavier one; for any other product already held nothing changes, and
        // that is no refusal.
        if (hasProduct(place, code)) {
          // Back to the weight that was bought.
          if (isHoldBag(code)) extras.products = extras.products.filter(held => !isHoldBag(held));
        } else if (isEligible(world, flight, index, code)) chosen[index] = withProduct(extras, code);
        else return 'unavailable';
      }
      // Counted after all the named passengers have been served, and including earlier choices in
      // this session: with two left and three passengers wanting one, the whole call is refused.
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

/**
 * Takes away only what was chosen in this session; what was bought stays in the places of the
 * flight. Dropping a product that nobody chose is no refusal.
 */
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
  // Collects the new choices of each flight, so that a refusal halfway has nothing to undo.
  const changed: Session['chosen'] = {};
  for (const {flightId, seats} of choices) {
    const flight = booking.flights.find(flight => flight.flightId === flightId);
    if (!flight || seats.some(({passengerNumber}) => !flight.places[passengerNumber - 1])) return 'unknown';
    // A passenger named without a seatReference still gets an entry, with undefined as its value.
    // That is why has is asked before get: it tells giving up a seat from not being named, which
    // keeps the seat.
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
    // A Set drops doubles, so two passengers who both want 12A give a size of 1 against a length
    // of 2.
    if (wanted.some(seat => taken.has(seat)) || new Set(wanted).size < wanted.length) return 'unavailable';
    // Sale matters only when a seat is wanted, so seats can still be given up after it has ended.
    if (wanted.length && !isOnSale(world, flight)) return 'unavailable';
    changed[flightId] = chosen;
  }
  session.chosen = {...session.chosen, ...changed};
  return undefined;
};
