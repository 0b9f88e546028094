import type {Placement, UpcomingFlight} from '../../src/home/nextBestAction/nextBestActionApi';
import {type BookedFlight, type Booking, isOpenTo} from '../bookings';
import {isCheckInOpen} from '../checkIn';
import {isOnSale} from '../shopping/choices';
import {isFreeChangeOffered} from '../shopping/flightChange';
import type {Token} from '../tokens';
import {now, type World} from '../world';

type Next = {booking: Booking; flight: BookedFlight};

/** The first to leave, of the booking that a tester chose or of all. */
export const findNextFlight = (world: World, token?: Token): Next | undefined =>
  world.bookings
    .filter(booking => isOpenTo(booking, token))
    .filter(({reference}) => !world.bookingOnHome || reference === world.bookingOnHome)
    .flatMap(booking => booking.flights.map(flight => ({booking, flight})))
    .filter(({flight}) => Date.parse(flight.scheduledTimeDeparture) > now(world))
    .sort(
      (one, other) =>
        Date.parse(one.flight.scheduledTimeDeparture) - Date.parse(other.flight.scheduledTimeDeparture),
    )[0];

/** While a bank is dealing with a payment nothing else is sold to the booking. */
const getPaymentStatus = ({balanceDue, incompletePayments}: Booking) => {
  if (incompletePayments[0]?.paymentStatus === 'Pending') return 'Pending';
  return balanceDue > 0 ? 'Unpaid' : 'Paid';
};

export const describeNextFlight = (world: World, {booking, flight}: Next): UpcomingFlight => ({
  departureAirportCode: flight.departureAirportCode,
  arrivalAirportCode: flight.arrivalAirportCode,
  flightId: flight.flightId,
  carrierCode: flight.carrierCode,
  flightNumber: Number(flight.flightNumber),
  scheduledTimeDeparture: flight.scheduledTimeDeparture,
  scheduledTimeArrival: flight.scheduledTimeArrival,
  flightActiveUntil: flight.flightActiveUntil,
  checkInOpenTime: flight.checkInOpenTime,
  checkInClosedTime: flight.checkInClosedTime,
  isCheckInOpen: isCheckInOpen(world, flight),
  bookingReference: booking.reference,
  displayBookingReference: booking.reference,
  paymentStatus: getPaymentStatus(booking),
  isEligibleForFlyAhead: isFreeChangeOffered(world, booking, flight),
  passengers: flight.places.map(({checkInStatus, boardingpassAvailability}, index) => ({
    passengerNumber: index + 1,
    checkInStatus,
    boardingpassAvailability,
    firstName: booking.passengers[index]?.firstName,
    lastName: booking.passengers[index]?.lastName,
  })),
});

/** By the names of their items in the CMS, each with what somebody has who needs it no more. */
const EXTRAS: [name: string, isHad: (place: BookedFlight['places'][number]) => boolean][] = [
  ['seat', ({seat}) => seat !== undefined],
  ['hold_luggage', ({products}) => products.some(code => code.startsWith('5B'))],
  ['cabin_luggage', ({products}) => products.some(code => /^(CLUG|FHL)/.test(code))],
  ['sports_equipment', () => false],
  ['fast_track', () => false],
];

/** Sports gear has to be booked this long before. */
const SPORTS_NOTICE = 48 * 3600_000;

/** Whether an extra can still be had. At the airport itself there is always a faster way. */
const isOffered = (world: World, {booking, flight}: Next, name: string) => {
  if (name === 'fast_track') return true;
  if (name === 'sports_equipment')
    return Date.parse(flight.scheduledTimeDeparture) - now(world) > SPORTS_NOTICE;
  return isOnSale(world, flight) && getPaymentStatus(booking) === 'Paid';
};

/** What goes well with a flight, is not bought yet and can still be had. */
export const recommendExtras = (world: World, next: Next): Placement => ({
  placementId: 'Ancillaries',
  offerType: 'ancillary_recommendations',
  offers: EXTRAS.filter(
    ([name, isHad]) => !next.flight.places.every(isHad) && isOffered(world, next, name),
  ).map(([name], index) => ({
    ancillaryOffer: {name, treatment: name, metaData: {name, rank: index + 1, subjectId: name}},
    contentItem: {contentItemId: `recommendation_${name}`},
  })),
});
