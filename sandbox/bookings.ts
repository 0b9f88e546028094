import type {World} from './world';

export type Booking = {
  reference: string;
  lastName: string;
  /** The day of each flight, as "yyyy-MM-dd". */
  flightDates: string[];
};

const DAY = 86_400_000;
const dayIn = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

export const createBookings = (): Booking[] => [
  {reference: 'RT7M4K', lastName: 'de Vries', flightDates: [dayIn(23), dayIn(30)]},
  {reference: 'OW2T9P', lastName: 'Jansen', flightDates: [dayIn(1)]},
];

type Lookup = {bookingReference: string | null; lastName: string | null; flightDate: string | null};

/** What a traveller without an account types in: all three have to fit. */
export const findBooking = ({bookings}: World, {bookingReference, lastName, flightDate}: Lookup) =>
  bookings.find(
    booking =>
      booking.reference === bookingReference &&
      booking.lastName.toLowerCase() === lastName?.trim().toLowerCase() &&
      booking.flightDates.some(date => date === flightDate),
  );
