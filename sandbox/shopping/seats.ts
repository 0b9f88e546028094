import type {SeatPosition, SeatProperties} from '../../src/shopping/wire/seats';
import {vary} from '../schedule';
import type {World} from '../world';

type SeatType = 'FirstRow' | 'Upfront' | 'ExtraLegSpace' | 'StandardUpfront' | 'Standard' | 'Unavailable';

export type CabinSeat = {
  /** As on the boarding pass: "12A". */
  reference: string;
  type: SeatType;
  /** In euros. */
  price: number;
  position: SeatPosition;
  properties: SeatProperties;
};

const ROWS = 28;
/** The aisle lies where two letters are four apart. */
const COLUMNS = {A: 2, B: 4, C: 6, D: 10, E: 12, F: 14};
const WING = {first: 10, last: 16};
const EXITS = [12, 13];
/** The galley at the back takes the place of these. */
const MISSING = ['28D', '28E', '28F'];
const FOR_THE_CREW = ['28C'];

/** From the front to the back: up to which row, what kind of seat, at which price. */
const ZONES: readonly {upTo: number; type: SeatType; price: number}[] = [
  {upTo: 1, type: 'FirstRow', price: 30},
  {upTo: 5, type: 'Upfront', price: 18},
  {upTo: 8, type: 'StandardUpfront', price: 12},
  {upTo: 11, type: 'Standard', price: 8},
  {upTo: 13, type: 'ExtraLegSpace', price: 24},
  {upTo: 20, type: 'Standard', price: 8},
  {upTo: ROWS, type: 'Standard', price: 0},
];

const createSeat = (row: number, letter: string, x: number): CabinSeat => {
  const reference = `${row}${letter}`;
  const {type, price} = ZONES.find(({upTo}) => row <= upTo) ?? {type: 'Standard', price: 0};
  const isEmergencyExit = EXITS.includes(row);
  return {
    reference,
    type: FOR_THE_CREW.includes(reference) ? 'Unavailable' : type,
    price,
    // A door over the wing has room for two lines before it.
    position: {x, y: row < (EXITS[0] ?? 0) ? row : row + 2},
    properties: {
      isWindowSeat: 'AF'.includes(letter),
      isMiddleSeat: 'BE'.includes(letter),
      isAisleSeat: 'CD'.includes(letter),
      isWingSeat: row >= WING.first && row <= WING.last,
      isEmergencyExit,
      isFirstRow: row === 1,
      hasExtraLegRoom: isEmergencyExit || row === 1,
      unaccompaniedMinorAllowed: !isEmergencyExit,
      childAllowed: !isEmergencyExit,
      infantAllowed: !isEmergencyExit,
    },
  };
};

/** All aircraft of the airline are alike: three seats, the aisle, three seats. */
export const cabin: readonly CabinSeat[] = Array.from({length: ROWS}, (_, index) =>
  Object.entries(COLUMNS).map(([letter, x]) => createSeat(index + 1, letter, x)),
)
  .flat()
  .filter(({reference}) => !MISSING.includes(reference));

const byReference = new Map(cabin.map(seat => [seat.reference, seat]));

export const findSeat = (reference = '') => byReference.get(reference);

const SHARE_TAKEN = 0.35;

/** The seats that can't be had any more: sold in a booking, or to travellers whom nobody knows. */
export const getTakenSeats = ({bookings}: World, flightId: string) => {
  const sold = bookings
    .flatMap(({flights}) => flights)
    .filter(flight => flight.flightId === flightId)
    .flatMap(({places}) => places.flatMap(({seat}) => seat ?? []));
  // The same on each day, so that whoever tries something finds the seat where it was.
  const [flightNumber] = flightId.split('-');
  const strangers = cabin.filter(
    ({reference, type}) => type === 'Unavailable' || vary(`${reference}, ${flightNumber}`) < SHARE_TAKEN,
  );
  return new Set([...sold, ...strangers.map(({reference}) => reference)]);
};
