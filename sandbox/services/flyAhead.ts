/*
 * Offers other flights of the same day for a booked one and moves the booking to the flight that
 * was chosen. The app first asks for the availability, where each fare carries a journey key, and
 * sends one of those keys back to move. Both routes work on the booking of an opened session, with
 * the first flight as outbound and the second as inbound.
 */
import type {
  Fare,
  FlightAvailability,
  FlightInfo,
  MoveFlightsRequest,
} from '../../src/ancillaries/flyAheadApi';
import type {BookedFlight} from '../bookings';
import {isCheckInOpen} from '../checkIn';
import {json, type Reply, type Route} from '../route';
import type {Flight} from '../schedule';
import {
  askForFlight,
  countFreeSeats,
  findObstacle,
  getFlightsOfDay,
  isFreeChangeOffered,
} from '../shopping/flightChange';
import type {Opened} from '../shopping/sessions';
import {inSession, REFUSALS} from './inSession';
import {AIRCRAFT} from './sessionAnswer';

const NOTHING = {amount: 0, currencyCode: 'EUR'};

const describeInfo = (flight: Flight): FlightInfo => ({
  flightId: flight.flightId,
  departureAirportCode: flight.departureAirportCode,
  arrivalAirportCode: flight.arrivalAirportCode,
  carrierCode: flight.carrierCode,
  flightNumber: flight.flightNumber,
  scheduledTimeDeparture: flight.scheduledTimeDeparture,
});

/**
 * 165 minutes become "02:45". Hours are not wrapped at a day, so 1500 minutes become "25:00".
 */
const toDuration = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':');

/**
 * The availability hands this key out and a move compares against it, so both have to build it
 * here.
 */
const toJourneyKey = ({flightId}: Flight) => `journey-${flightId}`;

const describeFare = ({world, booking}: Opened, booked: BookedFlight, flight: Flight): Fare => {
  // Whether the flight is available follows from this one reason, so the two fields cannot
  // contradict each other.
  const unavailableReason = findObstacle(world, booking, booked, flight);
  return {
    ...describeInfo(flight),
    scheduledTimeArrival: flight.scheduledTimeArrival,
    journeyKey: toJourneyKey(flight),
    fareKey: `fare-${flight.flightId}`,
    flightDuration: toDuration(flight.duration),
    aircraftType: AIRCRAFT,
    isSelected: flight.flightId === booked.flightId,
    isAvailable: !unavailableReason,
    ...(unavailableReason && {unavailableReason}),
    availabilityCount: countFreeSeats(world, flight.flightId),
    price: {baseFare: NOTHING, taxFeeTotal: NOTHING},
  };
};

/**
 * A missing flight gives undefined. Passenger details and fares are added only if the query names
 * them, and one passenger who has checked in is enough to make the whole flight "CheckedIn".
 */
const describeBound = (
  opened: Opened,
  flight: BookedFlight | undefined,
  include: string[],
): FlightAvailability | undefined =>
  flight && {
    inTimeWindow: isCheckInOpen(opened.world, flight),
    isEligible: isFreeChangeOffered(opened.world, opened.booking, flight),
    flightInfo: describeInfo(flight),
    ...(include.includes('passengerInfo') && {
      passengerInfo: {
        count: flight.places.length,
        hasSeatAssignment: flight.places.some(({seat}) => seat),
        liftStatus: flight.places.some(({checkInStatus}) => checkInStatus === 'CheckedIn')
          ? 'CheckedIn'
          : 'BeforeCheckIn',
      },
    }),
    ...(include.includes('fares') && {
      fares: getFlightsOfDay(opened.world, flight).map(other => describeFare(opened, flight, other)),
    }),
  };

const move = (opened: Opened, {outbound, inbound}: MoveFlightsRequest): Reply => {
  // If a request names both directions, outbound wins and inbound is ignored.
  const [booked, keys] = outbound
    ? [opened.booking.flights[0], outbound]
    : [opened.booking.flights[1], inbound];
  // The key is looked up again among the flights of the day, so a key from another day finds
  // nothing.
  const wanted =
    booked && getFlightsOfDay(opened.world, booked).find(flight => toJourneyKey(flight) === keys?.journeyKey);
  // A booking without that flight and a key without a match both count as "unknown". No refusal
  // from the change itself means 204.
  const refusal = booked && wanted ? askForFlight(opened, booked.flightId, wanted) : 'unknown';
  return refusal ? REFUSALS[refusal] : {status: 204};
};

const SESSION = '/backend/fly-ahead/v1/sessions/:id';

/** Takes another flight of the day, without paying. */
export const flyAheadRoutes: Route[] = [
  [
    'GET',
    `${SESSION}/availability`,
    inSession((opened, {url}) => {
      const include = url.searchParams.get('include')?.split(',') ?? [];
      // Flights after the second are left out, and without a second one inbound is undefined and
      // drops out of the JSON.
      const [outbound, inbound] = opened.booking.flights.map(flight =>
        describeBound(opened, flight, include),
      );
      return {json: {data: {outbound, inbound}}};
    }),
  ],
  ['POST', `${SESSION}/move`, inSession((opened, ask) => move(opened, json<MoveFlightsRequest>(ask)))],
];
