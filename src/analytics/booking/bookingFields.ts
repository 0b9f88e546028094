/*
 * Holds the conversions that the booking reports share, so that dates, routes, passenger counts
 * and ids look the same in each of them. The records may be half filled, and a missing value
 * mostly ends up as an empty text or a zero. No state is kept, but a transaction id depends on the
 * clock.
 */
import {
  convertISODateToSpecificFormat,
  DEFAULT_ANALYTICS_DATE_FORMAT,
  getCurrentTimestamp,
  getTime,
} from '../../common/dates';
import type {AnalyticsPassengerCounts} from '../analyticsEvents.types';
import type {ReportedFlight, ReportedPassenger, ReportedSession} from './bookingRecords.types';

export type Direction = 'outbound' | 'inbound';

/** One line of an order, as shops report it. */
export type AnalyticsItem = Readonly<Record<string, string | number>>;

/** The lists that a booking's flights stand in, the first flight first. */
export const DIRECTIONS = {outbound: 'outboundFlight', inbound: 'inboundFlight'} as const;

export const ITEM_LIST_NAME = 'my korbelund booking';

/**
 * Only null and undefined become empty: a price of 0 stays "0".
 */
export const asText = (value?: string | number) => value?.toString() ?? '';

/** In the time of the airport, like all dates here. */
export const getAnalyticsDate = (departure = '') =>
  convertISODateToSpecificFormat(departure, undefined, DEFAULT_ANALYTICS_DATE_FORMAT);

export const getAnalyticsTime = getTime;

export const withPrefix = (prefix: string, fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [prefix + name, value]));

const getRoute = ({departureAirportCode, arrivalAirportCode}: ReportedFlight) =>
  `${asText(departureAirportCode)}-${asText(arrivalAirportCode)}`.toLowerCase();

/** Such as "return|ams-bcn|bcn-ams". */
export const getItemFlightDirection = ({outboundFlight, inboundFlight}: ReportedSession) => {
  // Without the way out there is no route at all, even if a way back is known.
  if (!outboundFlight) return '';
  const way = inboundFlight ? 'return' : 'one-way';
  return [way, getRoute(outboundFlight), ...(inboundFlight ? [getRoute(inboundFlight)] : [])].join('|');
};

/**
 * Calls at different moments give different ids for the same booking.
 */
export const getTransactionId = ({bookingReference}: ReportedSession) =>
  bookingReference ? `${bookingReference}_${getCurrentTimestamp()}` : '';

/**
 * Only the passenger's side is lowercased, so `type` must be given in lower case.
 */
const countType = (passengers: readonly ReportedPassenger[], type: string) =>
  passengers.filter(({passengerType}) => passengerType?.toLowerCase() === type).length;

export const mapPassengersToTypeEvents = (
  passengers: readonly ReportedPassenger[] = [],
): AnalyticsPassengerCounts => ({
  nr_adults: countType(passengers, 'adult'),
  nr_children: countType(passengers, 'child'),
  nr_babies: countType(passengers, 'infant'),
});
