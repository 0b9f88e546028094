import {
  convertDateToSpecificFormatWithoutNormalize,
  convertISODateToSpecificFormat,
  DAY_MONTH_FORMAT,
} from '../../../common/dates';
import {EMPTY_STRING} from '../../../common/general';
import {getNumberWithTwoDecimals} from '../../../common/prices';

type Flight = {
  departureAirportCode?: string;
  arrivalAirportCode?: string;
  departureAirportName?: string;
  arrivalAirportName?: string;
};
type Fares = {outboundFlight?: {fare?: number}; inboundFlight?: {fare?: number}};

const rules = {
  /** In euros, there and back. */
  calculateTotalPrice: ({outboundFlight, inboundFlight}: Fares) =>
    getNumberWithTwoDecimals((outboundFlight?.fare ?? 0) + (inboundFlight?.fare ?? 0)),

  /** The day in UTC, which is the day that was searched for. */
  getFlightDateForRecentlySearchedFlight: (date?: Date, languageCode?: string) =>
    convertDateToSpecificFormatWithoutNormalize(date, DAY_MONTH_FORMAT, languageCode) ?? EMPTY_STRING,

  /** The day at the airport. */
  getFlightDateForRecommendedFlight: (text?: string, languageCode?: string) =>
    text ? convertISODateToSpecificFormat(text, languageCode, DAY_MONTH_FORMAT) : EMPTY_STRING,

  getDepartureAirportField: (flight?: Flight) =>
    flight?.departureAirportName || flight?.departureAirportCode || EMPTY_STRING,

  getArrivalAirportField: (flight?: Flight) =>
    flight?.arrivalAirportName || flight?.arrivalAirportCode || EMPTY_STRING,
};

/** What the cards of flights show. Always the same record. */
export const useHomePageNextBestAction = () => rules;
