/*
 * Turns bookings from the customer-profile service into trips of one or two flights and sorts them
 * into upcoming and past. Repeated bookings go first, then the flights of each booking are split
 * into trips, then names of airports are added from the route details, and `sortTrips` does the
 * rest. `sortTrips` can also be called by itself with trips that already exist. A single `now` is
 * handed through all steps, so that they judge by the same moment. The order of flights in a trip
 * has a meaning: the first is the way out, the second the way back.
 */
import {isSameDay} from 'date-fns/isSameDay';
import {EMPTY_STRING} from '../../common/general';
import {findRoute, type RouteDetailsMap} from '../../content/pages/routeDetails';
import type {CustomerBookingJson, FlightJson} from './customerProfileApi';

export type TripFlightDTO = {
  carrierCode: string;
  flightNumber: number;
  flightId: string;
  departureAirportCode: string;
  departureAirportName: string;
  arrivalAirportCode: string;
  arrivalAirportName: string;
  flightDate: string;
  scheduledTimeDeparture: string;
  /**
   * Decides with `now` whether the trip is upcoming; `sortTrips` does not look at the departure
   * for that.
   */
  flightActiveUntil: string;
  flyAheadEligibility: boolean;
};

/** What a traveller calls a trip: there and back, or a flight that nothing leads back from. */
export type TripDTO = {
  bookingReference?: string;
  displayBookingReference?: string;
  flights: TripFlightDTO[];
};

export type MyTripsDTO = {upcomingTrips: TripDTO[]; pastTrips: TripDTO[]};

export const convertFlightApiToDTO = (
  flight: Partial<FlightJson>,
  departureAirportName: string = EMPTY_STRING,
  arrivalAirportName: string = EMPTY_STRING,
  now = Date.now(),
): TripFlightDTO => {
  // Stands in for missing times. It is in UTC, so a missing `flightDate` becomes the UTC day,
  // which around midnight can differ from the day on the device.
  const moment = new Date(now).toISOString();
  return {
    carrierCode: flight.carrierCode ?? EMPTY_STRING,
    flightNumber: flight.flightNumber ?? 0,
    flightId: flight.flightId ?? EMPTY_STRING,
    departureAirportCode: flight.departureAirportCode ?? EMPTY_STRING,
    departureAirportName,
    arrivalAirportCode: flight.arrivalAirportCode ?? EMPTY_STRING,
    arrivalAirportName,
    flightDate: flight.flightDate ?? moment.slice(0, 10),
    scheduledTimeDeparture: flight.scheduledTimeDeparture ?? flight.flightDate ?? moment,
    flightActiveUntil: flight.flightActiveUntil ?? moment,
    flyAheadEligibility: flight.isEligibleForFlyAhead ?? false,
  };
};

const isReturn = (first: FlightJson, second: FlightJson) =>
  first.arrivalAirportCode === second.departureAirportCode &&
  first.departureAirportCode === second.arrivalAirportCode;

/** There and back is one trip. Who changes planes has one for each flight, also for the last. */
const splitIntoTrips = (flights: readonly FlightJson[]): FlightJson[][] => {
  // Only the first two flights are compared. A-B, B-A, A-C gives one trip of two flights and one
  // of a single flight, while A-B, B-C, C-A gives three trips. Without flights there are no trips.
  const [first, second, ...others] = flights;
  const isWhole = first && second && isReturn(first, second);
  return isWhole ? [[first, second], ...others.map(flight => [flight])] : flights.map(flight => [flight]);
};

const isTripUpcoming = (first: string, second: string | undefined, now: number) => {
  // A time equal to `now` is not past yet. One that cannot be read gives NaN, which is never
  // smaller, so it does not count as past either.
  const isPast = (time: string) => Date.parse(time) < now;
  // Compares calendar days in the time zone of the device.
  const isToday = (time: string) => isSameDay(new Date(time), now);
  if (second === undefined) return !isPast(first);
  // As texts: that is how the service orders them.
  if (first < second) return !isPast(second) || isToday(second);
  // Reached when the text of the second is not after that of the first, equal texts included.
  return isToday(first) || !(isPast(first) || isPast(second));
};

/** One that is missing or cannot be read counts as the earliest. */
const toTime = (text = EMPTY_STRING) => Date.parse(text) || 0;

/** The way back counts once the way out has begun. */
const getNextDeparture = ({flights: [first, second]}: TripDTO, now: number) => {
  // With the way out on 10 March and the way back on 17 March, a trip sorts by the 10th until that
  // departure, and by the 17th from then on. A departure of 0 is an unknown one and must not be
  // taken for a way out that has begun.
  const departure = toTime(first?.scheduledTimeDeparture);
  return second && departure > 0 && departure < now ? toTime(second.scheduledTimeDeparture) : departure;
};

/**
 * Past trips go by their way out, even if they have a way back.
 */
const getFirstDeparture = ({flights: [first]}: TripDTO) => toTime(first?.scheduledTimeDeparture);

const withoutRepeated = (bookings: readonly CustomerBookingJson[]) => {
  // The first booking with a reference wins. Null and undefined count as the same key, so just one
  // booking without a reference stays. `add` returns the set, which is truthy and lets the filter
  // keep the booking.
  const known = new Set<string | null | undefined>();
  return bookings.filter(({bookingReference}) => {
    const reference = bookingReference ?? undefined;
    return !known.has(reference) && known.add(reference);
  });
};

/** Those that are still to come with the next one first, the others with the last one first. */
export const sortTrips = (trips: readonly TripDTO[], now = Date.now()): MyTripsDTO => {
  const isUpcoming = ({flights: [first, second]}: TripDTO) =>
    first !== undefined && isTripUpcoming(first.flightActiveUntil, second?.flightActiveUntil, now);
  // Each `filter` makes a new array, so sorting in place leaves the caller's list as it was. A
  // trip without flights lands among the past ones.
  return {
    upcomingTrips: trips
      .filter(isUpcoming)
      .sort((one, other) => getNextDeparture(one, now) - getNextDeparture(other, now)),
    pastTrips: trips
      .filter(trip => !isUpcoming(trip))
      .sort((one, other) => getFirstDeparture(other) - getFirstDeparture(one)),
  };
};

/** Makes trips of bookings. */
export const convertMyTripsApiToDTO = (
  {data}: {data?: readonly CustomerBookingJson[]},
  routeDetails: RouteDetailsMap,
  now = Date.now(),
): MyTripsDTO => {
  // Without a known route the names are undefined, and the default parameters of
  // `convertFlightApiToDTO` take over.
  const convertFlight = (flight: FlightJson) => {
    const route = findRoute(flight, routeDetails);
    return convertFlightApiToDTO(flight, route?.departureAirport.name, route?.arrivalAirport.name, now);
  };
  // One flight without `flightActiveUntil` removes its whole trip. This has to be checked before
  // the conversion, which would fill the gap with the current moment and hide it.
  const trips = withoutRepeated(data ?? []).flatMap(({bookingReference, displayBookingReference, flights}) =>
    splitIntoTrips(flights ?? [])
      .filter(flown => flown.every(({flightActiveUntil}) => flightActiveUntil))
      .map(flown => ({
        bookingReference,
        displayBookingReference: displayBookingReference ?? bookingReference,
        flights: flown.map(convertFlight),
      })),
  );
  return sortTrips(trips, now);
};
