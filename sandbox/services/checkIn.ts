/*
 * Lists the flights that the holder of a token can see for check-in. Bookings are narrowed to
 * those open to the token, then their flights to those that are listed, and what remains is put
 * into the form the app expects. Time comes from the world's clock, not straight from the system.
 */
import type {CheckInFlight} from '../../src/checkin/checkInApi';
import {type BookedFlight, type Booking, isOpenTo} from '../bookings';
import {isCheckInOpen} from '../checkIn';
import type {Route} from '../route';
import {bearerOf} from '../tokens';
import {now, type World} from '../world';

/**
 * Places and passengers are matched by index, so both lists have to keep the same order: the place
 * at index 0 becomes passenger 1 and takes the first name in the booking. A place without a
 * passenger stays in the list, with its names undefined.
 */
const describeFlight = (
  world: World,
  {reference, passengers}: Booking,
  flight: BookedFlight,
): CheckInFlight => ({
  flightId: flight.flightId,
  bookingReference: reference,
  displayBookingReference: reference,
  departureAirportCode: flight.departureAirportCode,
  arrivalAirportCode: flight.arrivalAirportCode,
  scheduledTimeDeparture: flight.scheduledTimeDeparture,
  scheduledTimeArrival: flight.scheduledTimeArrival,
  flightActiveUntil: flight.flightActiveUntil,
  carrierCode: flight.carrierCode,
  flightNumber: flight.flightNumber,
  checkInOpenTime: flight.checkInOpenTime,
  checkInClosedTime: flight.checkInClosedTime,
  isCheckInOpen: isCheckInOpen(world, flight),
  passengers: flight.places.map(({checkInStatus, boardingpassAvailability}, index) => ({
    passengerNumber: index + 1,
    checkInStatus,
    boardingpassAvailability,
    firstName: passengers[index]?.firstName,
    lastName: passengers[index]?.lastName,
  })),
});

/** What is over is not for check-in any more, and what has no times yet is not there. */
const isListed = (world: World, {flightActiveUntil, checkInOpenTime}: BookedFlight) =>
  checkInOpenTime !== undefined && Date.parse(flightActiveUntil) > now(world);

/**
 * A booking without listed flights adds nothing to the flat list.
 */
export const checkInRoutes: Route[] = [
  [
    'GET',
    '/backend/check-in/v1/my/flights',
    ({headers}, world) => ({
      json: {
        data: world.bookings
          .filter(booking => isOpenTo(booking, bearerOf(headers)))
          .flatMap(booking =>
            booking.flights
              .filter(flight => isListed(world, flight))
              .map(flight => describeFlight(world, booking, flight)),
          ),
      },
    }),
  ],
];
