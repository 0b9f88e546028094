/*
 * Shows the bookings of an account and lets a customer add one. Requests pass a check of their
 * token first; then bookings are found in the world, described for the app and put into an
 * envelope with the time of the world's clock. Adding a booking changes its list of accounts in
 * the world, which later requests read.
 */
import type {
  AddBookingRequest,
  CustomerBookingJson,
  FlightJson,
} from '../../src/trips/shared/customerProfileApi';
import {type BookedFlight, type Booking, findBooking, isOpenTo} from '../bookings';
import {type Answer, json, notFound, type Reply, type Route} from '../route';
import {isFreeChangeOffered} from '../shopping/flightChange';
import {bearerOf, isValid, type Token} from '../tokens';
import {now, type World} from '../world';

/**
 * The date of a flight is cut from the text of its departure, so it is the local day there:
 * "2030-02-03T00:30:00+01:00" gives 2030-02-03, though in UTC it is still the second.
 */
const describeFlight = (world: World, booking: Booking, flight: BookedFlight): FlightJson => ({
  carrierCode: flight.carrierCode,
  flightNumber: flight.flightNumber,
  flightId: flight.flightId,
  departureAirportCode: flight.departureAirportCode,
  arrivalAirportCode: flight.arrivalAirportCode,
  flightDate: flight.scheduledTimeDeparture.slice(0, 10),
  scheduledTimeDeparture: flight.scheduledTimeDeparture,
  flightActiveUntil: flight.flightActiveUntil,
  isEligibleForFlyAhead: isFreeChangeOffered(world, booking, flight),
});

const describeBooking = (world: World, booking: Booking): CustomerBookingJson => ({
  bookingReference: booking.reference,
  displayBookingReference: booking.reference,
  flights: booking.flights.map(flight => describeFlight(world, booking, flight)),
});

/**
 * The same fields as the app's request, but each of them read as text.
 */
type AddBookingText = {[Field in keyof AddBookingRequest]: string};

/** Only a person has a number as a customer. */
export const envelope = (world: World, {kind, holder}: Token, data: unknown): Reply => ({
  json: {
    ...(kind === 'login' && {customerId: holder}),
    timeGenerated: new Date(now(world)).toISOString(),
    data,
  },
});

/**
 * Wraps an answer so that it runs only for a valid token of one of the given kinds, which it gets
 * as its first argument. Any other request ends in 403 before the answer is called.
 */
export const forHolder =
  (kinds: ('login' | 'booking')[], answer: (token: Token, ...asked: Parameters<Answer>) => Reply): Answer =>
  (ask, world) => {
    const token = bearerOf(ask.headers);
    return isValid(token, ...kinds)
      ? answer(token, ask, world)
      : {status: 403, json: {message: 'This token opens no account'}};
  };

const BOOKINGS = '/backend/customer-profile/v3/my/bookings';

/** The account of a customer; who has the token of a booking sees just that one. */
export const customerProfileRoutes: Route[] = [
  [
    'GET',
    BOOKINGS,
    forHolder(['login', 'booking'], (token, _, world) =>
      envelope(
        world,
        token,
        world.bookings
          .filter(booking => isOpenTo(booking, token))
          .map(booking => describeBooking(world, booking)),
      ),
    ),
  ],
  [
    'GET',
    `${BOOKINGS}/:reference`,
    forHolder(['login'], (token, {params}, world) => {
      // A booking that does not exist and one that is not open to the token give the same reply.
      const booking = world.bookings.find(
        booking => booking.reference === params.reference && isOpenTo(booking, token),
      );
      return booking ? envelope(world, token, describeBooking(world, booking)) : notFound;
    }),
  ],
  [
    'POST',
    BOOKINGS,
    forHolder(['login'], (token, ask, world) => {
      // Fields that were not sent become null, the value that the search gets for them.
      const {bookingReference = null, lastName = null, flightDate = null} = json<AddBookingText>(ask);
      const booking = findBooking(world, {bookingReference, lastName, flightDate});
      if (!booking) return notFound;
      // Adding a booking that is already open to the token leaves its accounts as they are, and
      // the reply is the same.
      if (!isOpenTo(booking, token)) booking.accounts.push(token.holder);
      return envelope(world, token, describeBooking(world, booking));
    }),
  ],
];
