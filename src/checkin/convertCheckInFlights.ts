/*
 * Turns the airline's flights into the shape that the check-in screens use, and divides them into
 * three sorted lists. A first conversion fills gaps, adds airport names and stamps each flight
 * with the moment it was told; later calls take those converted flights and move them on to the
 * present without asking the airline. Both paths end in the same sorting step, so a flight is
 * judged by the same rules either way.
 */
import {getRemainingCheckInDays, sortDates} from '../common/dates';
import {EMPTY_STRING} from '../common/general';
import type {RouteDetailsMap} from '../content/pages/routeDetails';
import type {CheckInFlight, CheckInPassenger} from './checkInApi';
import {moveOn} from './shared/moveOn';

export type CheckInFlightDTO = Pick<
  CheckInFlight,
  | 'bookingReference'
  | 'isCheckInOpen'
  | 'scheduledTimeDeparture'
  | 'scheduledTimeArrival'
  | 'carrierCode'
  | 'flightNumber'
  | 'flightId'
> & {
  displayBookingReference: string;
  departureStationCode: string;
  arrivalStationCode: string;
  departureAirportName: string;
  arrivalAirportName: string;
  /**
   * Filled for every flight, even when the airline gives no such time, so the sorting needs no
   * case for a missing one.
   */
  flightActiveUntil: string;
  checkInOpenTime: string;
  checkInClosedTime: string;
  /** Days until the check-in opens; -1 when that day is over. */
  checkInOpenDate: number;
  passengers: CheckInPassenger[];
  imageUrl?: string;
  /** When the airline told all this, in milliseconds. */
  toldAt: number;
};

export type CheckInFlightsDTO = {
  openData: CheckInFlightDTO[];
  upcomingData: CheckInFlightDTO[];
  /** Closed for check-in, and not over yet. */
  flightActiveData: CheckInFlightDTO[];
};

const toMoment = (now: number) => new Date(now).toISOString();

type Stations = {departureStationCode: string; arrivalStationCode: string};

/** Nothing for a route that these details do not tell of. */
export const getRouteNames = (
  {departureStationCode, arrivalStationCode}: Stations,
  routeDetails: RouteDetailsMap,
) => {
  // The key has a direction: AMS_LIS does not answer for a flight from LIS to AMS.
  const route = routeDetails[`${departureStationCode}_${arrivalStationCode}`];
  return (
    route && {
      departureAirportName: route.departureAirport.name,
      arrivalAirportName: route.arrivalAirport.name,
      imageUrl: route.imageUrl,
    }
  );
};

/**
 * Gives a list of one or none, so that flatMap can drop a flight in the same pass.
 */
const convertFlight = (
  flight: CheckInFlight,
  routeDetails: RouteDetailsMap,
  now: number,
): CheckInFlightDTO[] => {
  const {departureAirportCode, arrivalAirportCode, checkInOpenTime, checkInClosedTime, ...others} = flight;
  // Without both times the flight cannot be placed in a list, not even when the airline says that
  // its check-in is open.
  if (!checkInOpenTime || !checkInClosedTime) return [];
  const stations = {departureStationCode: departureAirportCode, arrivalStationCode: arrivalAirportCode};
  // The order of the spreads counts. Blank names come before the route's, so they remain when the
  // route is unknown, and the filled fields come after the airline's own, so that a missing value
  // cannot overwrite them.
  return [
    {
      ...others,
      ...stations,
      displayBookingReference: flight.displayBookingReference ?? flight.bookingReference,
      departureAirportName: EMPTY_STRING,
      arrivalAirportName: EMPTY_STRING,
      imageUrl: undefined,
      ...getRouteNames(stations, routeDetails),
      flightActiveUntil: flight.flightActiveUntil ?? toMoment(now),
      // One that lacks something takes none of the others away.
      scheduledTimeDeparture: flight.scheduledTimeDeparture ?? EMPTY_STRING,
      scheduledTimeArrival: flight.scheduledTimeArrival ?? EMPTY_STRING,
      carrierCode: flight.carrierCode ?? EMPTY_STRING,
      flightNumber: flight.flightNumber ?? EMPTY_STRING,
      passengers: flight.passengers ?? [],
      checkInOpenTime,
      checkInClosedTime,
      checkInOpenDate: getRemainingCheckInDays(checkInOpenTime),
      toldAt: now,
    },
  ];
};

/** Sorts the flights by what can be done with them now. */
const sortFlights = (flights: readonly CheckInFlightDTO[], now: number): CheckInFlightsDTO => {
  // Strictly before now. A time that cannot be parsed gives NaN and so never counts as past.
  const isPast = (time: string) => Date.parse(time) < now;
  const getList = ({isCheckInOpen, flightActiveUntil, checkInClosedTime}: CheckInFlightDTO) => {
    // The airline's word goes before the timetable, as it may hold a check-in open beyond its
    // closing time.
    if (isCheckInOpen) return 'openData';
    // At 12:00Z a flight that closed at 11:59Z and ends at 12:01Z is active. If it also ended at
    // 11:59Z, or had not closed yet, it would be upcoming.
    return isPast(flightActiveUntil) || !isPast(checkInClosedTime) ? 'upcomingData' : 'flightActiveData';
  };
  const lists: CheckInFlightsDTO = {openData: [], upcomingData: [], flightActiveData: []};
  for (const flight of flights) lists[getList(flight)].push(flight);
  // The lists are sorted in place. The active ones go by when they are over, not by departure.
  sortDates(lists.openData, 'scheduledTimeDeparture');
  sortDates(lists.upcomingData, 'scheduledTimeDeparture');
  sortDates(lists.flightActiveData, 'flightActiveUntil');
  return lists;
};

export const convertCheckInApiToDto = (
  flights: readonly CheckInFlight[],
  routeDetails: RouteDetailsMap,
  now = Date.now(),
) =>
  sortFlights(
    flights.flatMap(flight => convertFlight(flight, routeDetails, now)),
    now,
  );

/** The flights as they stand now. */
export const moveFlightsOn = (flights: readonly CheckInFlightDTO[], now = Date.now()) =>
  sortFlights(
    flights.flatMap(flight => {
      // The timetable is applied from the moment the airline spoke up to now. A flight for which
      // nothing comes back is dropped.
      const moved = moveOn(flight, flight.toldAt, now);
      // The days are counted anew, since midnight may have passed since the conversion.
      return moved ? {...moved, checkInOpenDate: getRemainingCheckInDays(flight.checkInOpenTime)} : [];
    }),
    now,
  );
