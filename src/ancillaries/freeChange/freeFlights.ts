import {
  DAY_MONTH_YEAR_FORMAT,
  DAY_MONTH_YEAR_FORMAT_WITH_TIME,
  convertDateToSpecificFormatWithoutNormalize as formatDate,
  formatTime,
  getTime,
} from '../../common/dates';
import {EMPTY_STRING, SPACE} from '../../common/general';
import {getPriceText} from '../../common/prices';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {
  FlightAvailabilityDTO as Bound,
  FlyAheadFareDTO as Fare,
  FlyAheadAvailabilityDTO,
} from '../convertFlyAhead';

/** The way whose flight is changed without asking. */
export const getInitialSelectedBound = ({outbound, inbound}: FlyAheadAvailabilityDTO) => {
  if (!inbound) return outbound;
  if (outbound?.inTimeWindow && inbound.inTimeWindow) return undefined;
  return getOnlyEligible({outbound, inbound});
};

/** Nothing when both can be changed, or none. */
export const getOnlyEligible = ({outbound, inbound}: FlyAheadAvailabilityDTO) => {
  const [first, ...others] = [outbound, inbound].filter(bound => bound?.isEligible);
  return others.length ? undefined : first;
};

/** Nothing when the service does not say which one is booked. */
export const getSelectedFare = (bound?: Bound) => {
  const [first, ...others] = bound?.fares?.filter(({isSelected}) => isSelected) ?? [];
  return others.length ? undefined : first;
};

export const getSelectableFares = (bound?: Bound) =>
  bound?.fares?.filter(({isSelected}) => !isSelected) ?? [];

type Route = Pick<
  Fare,
  'departureAirportCode' | 'arrivalAirportCode' | 'departureAirportName' | 'arrivalAirportName'
>;

export const getRouteInformation = (route?: Route, template?: string) =>
  route
    ? getKontentAITextWithParameter(template, {
        departure: route.departureAirportName || route.departureAirportCode,
        destination: route.arrivalAirportName || route.arrivalAirportCode,
      })
    : EMPTY_STRING;

export const getCarrierCodeAndFlightNumber = (flight?: Pick<Fare, 'carrierCode' | 'flightNumber'>) =>
  flight ? `${flight.carrierCode}${flight.flightNumber}` : EMPTY_STRING;

/** So that a screen reader says one character after the other. */
export const spell = (text: string) => [...text].join(',');

export const getDepartureDateAndTime = (text?: string, languageCode?: string) =>
  text ? formatDate(text, DAY_MONTH_YEAR_FORMAT_WITH_TIME, languageCode) : EMPTY_STRING;

export const getDepartureDate = ({scheduledTimeDeparture}: Fare, languageCode?: string) =>
  formatDate(scheduledTimeDeparture, DAY_MONTH_YEAR_FORMAT, languageCode);

export const getPassengerCountLabel = ({passengerInfo}: Bound, word: string) =>
  passengerInfo?.count ? `${passengerInfo.count}${SPACE}${word}` : EMPTY_STRING;

type ReasonTexts = Partial<Record<string, string>>;

/**
 * What the card of a flight says. An unavailable one has no price and tells why, or else only that it is not available.
 * Whoever is booked on it already needs no reason.
 */
export const describeFare = (fare: Fare, reasonTexts: ReasonTexts, notAvailable: string) => {
  const {unavailableReason, duration, scheduledTimeDeparture, scheduledTimeArrival} = fare;
  const isAvailable = fare.isAvailable || fare.isSelected;
  const reason =
    !isAvailable && Object.hasOwn(reasonTexts, unavailableReason)
      ? reasonTexts[unavailableReason]
      : undefined;
  const {amount, currencyCode: currency} = fare.price?.taxFeeTotal ?? {};
  return {
    departureTime: getTime(scheduledTimeDeparture),
    arrivalTime: getTime(scheduledTimeArrival),
    duration: formatTime(duration),
    flightNumber: getCarrierCodeAndFlightNumber(fare),
    priceLabel: isAvailable && currency ? getPriceText({amount, currency}) : EMPTY_STRING,
    unavailabilityReasonLabel: reason || EMPTY_STRING,
    notAvailableLabel: isAvailable || reason ? EMPTY_STRING : notAvailable,
  };
};
