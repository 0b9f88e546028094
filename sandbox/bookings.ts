import type {FareCode} from './fares';
import {type Flight, getFlights, vary} from './schedule';
import type {World} from './world';

export type Passenger = {
  type: 'Adult' | 'Child';
  firstName: string;
  lastName: string;
  /** Only of whom booked. */
  email?: string;
  /** On the lap of this adult. */
  infant?: {firstName: string; lastName: string};
};

export type Booking = {
  reference: string;
  /** The id of the person in whose account it stands; a guest has none. */
  owner?: string;
  flights: Flight[];
  fare: FareCode;
  passengers: Passenger[];
  /** In euros, and paid. */
  total: number;
};

const DAY = 86_400_000;
const dayIn = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
const firstFlight = (from: string, to: string, days: number) => getFlights(from, to, dayIn(days)).slice(0, 1);

export const createBookings = (): Booking[] => [
  {
    reference: 'RT7M4K',
    owner: 'sanne.devries',
    flights: [...firstFlight('AMS', 'BCN', 23), ...firstFlight('BCN', 'AMS', 30)],
    fare: 'Velko',
    passengers: [
      {
        type: 'Adult',
        firstName: 'Noor',
        lastName: 'de Vries',
        infant: {firstName: 'Pim', lastName: 'de Vries'},
      },
      {type: 'Child', firstName: 'Lot', lastName: 'de Vries'},
    ],
    total: 412.4,
  },
  {
    reference: 'OW2T9P',
    owner: 'sanne.devries',
    flights: firstFlight('AMS', 'LIS', 1),
    fare: 'Zarik',
    passengers: [
      {type: 'Adult', firstName: 'Bram', lastName: 'Jansen'},
      {type: 'Adult', firstName: 'Mila', lastName: 'Jansen'},
    ],
    total: 389,
  },
];

export const getFlightDates = ({flights}: Booking) =>
  flights.map(({scheduledTimeDeparture}) => scheduledTimeDeparture.slice(0, 10));

type Lookup = {bookingReference: string | null; lastName: string | null; flightDate: string | null};

const isSameName = (name: string, typed: string | null) => name.toLowerCase() === typed?.trim().toLowerCase();

/** What a traveller without an account types in: all three have to fit. */
export const findBooking = ({bookings}: World, {bookingReference, lastName, flightDate}: Lookup) =>
  bookings.find(
    booking =>
      booking.reference === bookingReference &&
      booking.passengers.some(passenger => isSameName(passenger.lastName, lastName)) &&
      getFlightDates(booking).some(date => date === flightDate),
  );

/** Without letters and digits that look alike. */
const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const createReference = (serial: number) =>
  Array.from({length: 6}, (_, place) => SIGNS[Math.floor(vary(`${serial} ${place}`) * SIGNS.length)]).join(
    '',
  );

/** The same order a second time, as an impatient press sends it, is the same booking. */
export const book = ({bookings}: World, order: Omit<Booking, 'reference'>): Booking => {
  const isOrdered = ({reference, ...booking}: Booking) => JSON.stringify(booking) === JSON.stringify(order);
  const booked = bookings.find(isOrdered);
  if (booked) return booked;
  const booking = {reference: createReference(bookings.length), ...order};
  bookings.push(booking);
  return booking;
};
