import {TZDateMini} from '@date-fns/tz/date/mini';
import {subDays} from 'date-fns/subDays';
import type {FareCode} from './fares';
import {airportsWithLounge, findAirport} from './network';
import {type Flight, toLocalTime, vary} from './schedule';
import type {Token} from './tokens';
import type {World} from './world';

export type Passenger = {
  type: 'Adult' | 'Child';
  firstName: string;
  lastName: string;
  /** Only of whom booked. */
  email?: string;
  /** On the lap of this adult. */
  infant?: {firstName: string; lastName: string};
  /** Members of the loyalty programme pay less for the lounge. */
  quillmarkNumber?: number;
  quillmarkTierLevel?: 'Silver';
};

/** What somebody has on a flight: bags and lounge access by their codes, and a seat such as "12A". */
export type Extras = {products: string[]; seat?: string};

/** A passenger on a flight, with what belongs to the booking. */
export type Place = Extras & {
  checkInStatus: 'Allowed' | 'CheckedIn';
  boardingpassAvailability: 'NotAvailable' | 'Available' | 'Restricted';
};

export type BookedFlight = Flight & {
  /** Until when the app shows it as a flight of now. */
  flightActiveUntil: string;
  /** Without its times the flight is not known to check-in yet. */
  checkInOpenTime?: string;
  checkInClosedTime?: string;
  /** Check-in stays shut although its time has come. */
  isCheckInHeld?: boolean;
  /** Another flight of the same day may be taken in its place, without paying. */
  isEligibleForFlyAhead: boolean;
  /** Why nobody gets into a lounge; "NotSold" when there is not even an offer. */
  loungeRestriction?: 'NoLoungeAirport' | 'NotSold';
  /** In the order of the passengers. */
  places: Place[];
};

/** As the payment service names them. */
export type IncompletePayment = {
  paymentDate: string;
  paymentType: string;
  paymentStatus: 'Pending' | 'Declined';
};

/** The one record of a booking: all services answer from it. A passenger's number is the place in the list, from 1. */
export type Booking = {
  reference: string;
  /** The ids of the people who see it in their account. */
  accounts: string[];
  flights: BookedFlight[];
  fare: FareCode;
  passengers: Passenger[];
  /** In euros, what is still to be paid included. */
  total: number;
  balanceDue: number;
  /** The newest first. */
  incompletePayments: IncompletePayment[];
  /** For the control page: what somebody can try with it. */
  story?: {title: string; text: string};
};

const hasLounge = ({departureAirportCode}: Flight) => airportsWithLounge.includes(departureAirportCode);

const MINUTE = 60_000;
const OPENS_BEFORE = 2;
const CLOSES_BEFORE = 40 * MINUTE;
const ACTIVE_AFTER_LANDING = 120 * MINUTE;

/** Check-in opens by the same clock two days before, on whichever side of a clock change that is. */
export const createBookedFlight = (
  flight: Flight,
  places: Place[],
  facts: Partial<BookedFlight> = {},
): BookedFlight => {
  const timeZone = findAirport(flight.departureAirportCode)?.timeZone ?? 'UTC';
  const write = (moment: number) => toLocalTime(moment, {timeZone});
  const departure = Date.parse(flight.scheduledTimeDeparture);
  return {
    ...flight,
    flightActiveUntil: write(Date.parse(flight.scheduledTimeArrival) + ACTIVE_AFTER_LANDING),
    checkInOpenTime: write(subDays(new TZDateMini(departure, timeZone), OPENS_BEFORE).getTime()),
    checkInClosedTime: write(departure - CLOSES_BEFORE),
    isEligibleForFlyAhead: false,
    ...(!hasLounge(flight) && {loungeRestriction: 'NoLoungeAirport'}),
    places,
    ...facts,
  };
};

export const createPlace = (extras: Partial<Extras> = {}, isCheckedIn = false): Place => ({
  products: [],
  ...extras,
  checkInStatus: isCheckedIn ? 'CheckedIn' : 'Allowed',
  boardingpassAvailability: isCheckedIn ? 'Available' : 'NotAvailable',
});

export const getFlightDates = ({flights}: Booking) =>
  flights.map(({scheduledTimeDeparture}) => scheduledTimeDeparture.slice(0, 10));

type Lookup = {bookingReference: string | null; lastName: string | null; flightDate: string | null};

/** As airlines write names: letters alone, so accents, hyphens and blanks do not matter. */
const toLetters = (name: string) => name.normalize('NFD').replace(/\P{L}/gu, '').toLowerCase();

/** What a traveller without an account types in: all three have to fit. */
export const findBooking = ({bookings}: World, {bookingReference, lastName, flightDate}: Lookup) =>
  bookings.find(
    booking =>
      booking.reference === bookingReference &&
      booking.passengers.some(passenger => toLetters(passenger.lastName) === toLetters(lastName ?? '')) &&
      getFlightDates(booking).some(date => date === flightDate),
  );

/** Its owner, or who has the token of just this booking. */
export const isOpenTo = ({reference, accounts}: Booking, token?: Token) =>
  token?.kind === 'login'
    ? accounts.includes(token.holder)
    : token?.kind === 'booking' && token.holder === reference;

/** Without letters and digits that look alike. */
const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const createReference = (serial: number) =>
  Array.from({length: 6}, (_, place) => SIGNS[Math.floor(vary(`${serial} ${place}`) * SIGNS.length)]).join(
    '',
  );

type Order = Pick<Booking, 'accounts' | 'fare' | 'passengers' | 'total'> & {flights: Flight[]};

const identify = ({accounts, fare, passengers, flights}: Order | Booking) =>
  JSON.stringify([accounts, fare, passengers, flights.map(({flightId}) => flightId)]);

/** The same order a second time, as an impatient press sends it, is the same booking. */
export const book = ({bookings}: World, order: Order): Booking => {
  const booked = bookings.find(booking => identify(booking) === identify(order));
  if (booked) return booked;
  const isFlexible = order.fare === 'Zarik';
  const createPlaces = (flight: Flight) =>
    order.passengers.map(() => createPlace({products: isFlexible && hasLounge(flight) ? ['LOUG'] : []}));
  const booking: Booking = {
    ...order,
    reference: createReference(bookings.length),
    flights: order.flights.map(flight =>
      createBookedFlight(flight, createPlaces(flight), {isEligibleForFlyAhead: isFlexible}),
    ),
    balanceDue: 0,
    incompletePayments: [],
  };
  bookings.push(booking);
  return booking;
};
