import type {AnalyticsEvents} from '../../analytics/analyticsEvents.types';
import {convertISODateToSpecificFormat, DEFAULT_ANALYTICS_DATE_FORMAT, getTime} from '../../common/dates';
import {EMPTY_STRING} from '../../common/general';
import type {FlightOfferLegDTO} from '../nextBestAction/convertRecommendations';

type Reported =
  Parameters<AnalyticsEvents['recommenderBlockEvent']> extends [unknown, ...infer Rest] ? Rest : never;

const describe = ({
  departureAirportCode = EMPTY_STRING,
  arrivalAirportCode = EMPTY_STRING,
  departureDate,
}: FlightOfferLegDTO) => ({
  arrival: arrivalAirportCode.toUpperCase(),
  departure: departureAirportCode.toUpperCase(),
  date: departureDate
    ? convertISODateToSpecificFormat(departureDate, undefined, DEFAULT_ANALYTICS_DATE_FORMAT)
    : EMPTY_STRING,
  // The moment in UTC, unlike the date.
  time: departureDate ? getTime(new Date(departureDate)) : EMPTY_STRING,
});

/** What reports tell of a recommended trip. */
export const createRecommenderEventParams = (
  outboundFlight: FlightOfferLegDTO,
  price: number,
  inboundFlight?: FlightOfferLegDTO,
): Reported => {
  const outbound = describe(outboundFlight);
  const inbound = inboundFlight && describe(inboundFlight);
  return [
    price,
    outbound.arrival,
    outbound.departure,
    outbound.date,
    inbound?.arrival ?? null,
    inbound?.departure ?? null,
    inbound?.date ?? null,
    outbound.time,
    inbound?.time ?? null,
  ];
};
