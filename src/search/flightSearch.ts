import {convertFormattedStringToDateObject, DEFAULT_BBL_DATE_FORMAT} from '../common/dates';
import type {PassengerCounts} from '../common/passengerCounts';
import type {BookingEntryParams} from '../core/navigation/RootParamList';
import {toDayText} from '../ui/components/calendar/listedMonths';
import {type AirportDTO, type AirportMap, findAirport, getAirportList} from './convertAirports';
import {bookingRules, TripOption, type WebBasedBookingParams} from './useBooking';

/** What the search tab holds. Days are "yyyy-MM-dd", or empty. */
export type FlightSearch = {
  tripType: TripOption;
  departure?: AirportDTO;
  destination?: AirportDTO;
  departureDate: string;
  returnDate: string;
  passengerCounts: PassengerCounts;
  /** Told by the search button, until both airports are there. */
  isDestinationError: boolean;
  /** Told by the search button, until the dates of the trip are there. */
  isDateError: boolean;
};

export const EMPTY_SEARCH: FlightSearch = {
  tripType: TripOption.RoundTrip,
  departureDate: '',
  returnDate: '',
  passengerCounts: {adultCount: 1, childCount: 0, infantCount: 0},
  isDestinationError: false,
  isDateError: false,
};

export const getSearchErrors = ({
  departure,
  destination,
  departureDate,
  returnDate,
  tripType,
}: FlightSearch) => ({
  isDestinationError: bookingRules.checkIsDestinationPickerErrorOccurred(departure, destination),
  isDateError: bookingRules.checkIsDatePickerErrorOccurred(departureDate, returnDate, tripType),
});

/** One way has no return date, and what was mended is an error no more. */
export const changeSearch = (search: FlightSearch, changes: Partial<FlightSearch>): FlightSearch => {
  const changed = {...search, ...changes};
  const errors = getSearchErrors(changed);
  return {
    ...changed,
    returnDate: changed.tripType === TripOption.OneWay ? '' : changed.returnDate,
    isDestinationError: changed.isDestinationError && errors.isDestinationError,
    isDateError: changed.isDateError && errors.isDateError,
  };
};

/** A new list of airports may lack what was chosen from the last one. */
export const withoutLostAirports = (search: FlightSearch, airports: AirportMap): FlightSearch => {
  const {departure, destination} = search;
  const keep = (airport: AirportDTO | undefined, list: AirportDTO[] = []) =>
    list.length === 0 || list.some(({code}) => code === airport?.code) ? airport : undefined;
  return {
    ...search,
    departure: keep(departure, getAirportList(airports)),
    destination: keep(destination, airports[departure?.code ?? '']?.routes),
  };
};

/** Nobody can search for a day that is over. */
export const withoutPassedDays = (search: FlightSearch, now = new Date()): FlightSearch =>
  search.departureDate && search.departureDate < toDayText(now)
    ? {...search, departureDate: '', returnDate: ''}
    : search;

export const toBookingParams = ({
  departure,
  destination,
  departureDate,
  returnDate,
  tripType,
  passengerCounts,
}: FlightSearch): WebBasedBookingParams => ({
  departurePortCode: departure?.code ?? '',
  arrivalPortCode: destination?.code ?? '',
  departureDate,
  returnDate,
  isRoundTrip: tripType === TripOption.RoundTrip,
  passengerCounts,
});

/** As it is kept for the next time, its days as midnights in UTC. */
export const toRecentSearch = (search: FlightSearch) => {
  const {departurePortCode, arrivalPortCode, departureDate, returnDate, passengerCounts} =
    toBookingParams(search);
  return {
    departureAirportCode: departurePortCode,
    arrivalAirportCode: arrivalPortCode,
    outboundFlightDate: new Date(departureDate),
    inboundFlightDate: returnDate ? new Date(returnDate) : undefined,
    ...passengerCounts,
    adultAndChildCount: passengerCounts.adultCount + passengerCounts.childCount,
  };
};

/** Empty unless the parts make a day that exists. */
const toDay = (year: string, month: string, day: string) => {
  const text = [year.padStart(4, '0'), month.padStart(2, '0'), day.padStart(2, '0')].join('-');
  const date = convertFormattedStringToDateObject(text, DEFAULT_BBL_DATE_FORMAT);
  return Number.isNaN(date.getTime()) ? '' : text;
};

/**
 * The search of a link; nothing while its airports are unknown. Anybody can write a link, so a part that makes
 * no sense is left for the traveller to fill in.
 */
export const readLinkedSearch = (
  {ds, as, od, om, oy, id, im, iy, ap = ''}: BookingEntryParams,
  airports: AirportMap,
): FlightSearch | undefined => {
  const [departure, destination] = [findAirport(airports, ds), findAirport(airports, as)];
  if (!departure || !destination || !od || !om || !oy) return undefined;
  const isRoundTrip = Boolean(id && im && iy);
  const departureDate = toDay(oy, om, od);
  const returnDate = id && im && iy ? toDay(iy, im, id) : '';
  const adultCount = Math.max(1, Number.parseInt(ap, 10) || 1);
  return {
    ...EMPTY_SEARCH,
    tripType: isRoundTrip ? TripOption.RoundTrip : TripOption.OneWay,
    departure,
    destination,
    departureDate,
    returnDate: returnDate < departureDate ? '' : returnDate,
    passengerCounts: {...EMPTY_SEARCH.passengerCounts, adultCount},
  };
};
