import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {ALL_LANGUAGE_REGION, DEFAULT_LANGUAGE_CODE} from '../common/localeTags';
import type {PassengerCounts} from '../common/passengerCounts';
import type {AirportDTO} from './convertAirports';

export enum TripOption {
  RoundTrip,
  OneWay,
}

export enum PassengerKeysEnum {
  Adult,
  Child,
  Infant,
}

/** Dates as "yyyy-MM-dd"; one way has an empty return date. */
export type WebBasedBookingParams = {
  departurePortCode: string;
  arrivalPortCode: string;
  departureDate: string;
  returnDate: string;
  isRoundTrip: boolean;
  passengerCounts: PassengerCounts;
};

/** An address of the web shop that holds one of these is that of a booking that was made and paid. */
const CONFIRMATION_PATHS = [
  '/book-a-flight/payments/confirm/',
  '/reservez-un-vol/paiements/confirmer/',
  '/boek-een-vlucht/betalingen/bevestig/',
  '/book-a-flight/flights/confirm/',
  '/reservez-un-vol/vols/confirmer/',
  '/boek-een-vlucht/vluchten/bevestig/',
  ...[
    'en-nl',
    'nl-nl',
    'nl-be',
    'fr-fr',
    'fr-be',
    'en-eu',
    'en-uk',
    'en-fr',
    'es-es',
    'it-it',
    'de-de',
    'pt-pt',
  ].map(locale => `/my-korbelund/${locale}/booking-confirmation`),
];

const LOCALE = '<locale>';
const REDIRECT = 'redirectPath=';

const getDateQuery = (bound: 'o' | 'i', date: string) => {
  const [year, month, day] = date.split('-');
  return `&${bound}d=${day}&${bound}m=${month}&${bound}y=${year}`;
};

const MOST_SEATS = 25;

const COUNTS: Record<PassengerKeysEnum, keyof PassengerCounts> = {
  [PassengerKeysEnum.Adult]: 'adultCount',
  [PassengerKeysEnum.Child]: 'childCount',
  [PassengerKeysEnum.Infant]: 'infantCount',
};

type PassengerStep = {passengerKey: PassengerKeysEnum; passengerCounts: PassengerCounts};

const addTo = ({passengerKey, passengerCounts}: PassengerStep, change: number): PassengerCounts => {
  const key = COUNTS[passengerKey];
  return {...passengerCounts, [key]: passengerCounts[key] + change};
};

/** The rules of a flight search: pure functions. Screens take them from `useBooking`. */
export const bookingRules = {
  /** Each infant needs the lap of an adult. */
  incrementPassengerCount: (step: PassengerStep) =>
    step.passengerKey === PassengerKeysEnum.Infant &&
    step.passengerCounts.infantCount >= step.passengerCounts.adultCount
      ? step.passengerCounts
      : addTo(step, 1),

  /** An adult whose lap is needed takes an infant along. Whoever calls keeps the counts above their least. */
  decrementPassengerCount: (step: PassengerStep) => {
    const passengerCounts = addTo(step, -1);
    const {adultCount, infantCount} = step.passengerCounts;
    return step.passengerKey === PassengerKeysEnum.Adult && infantCount === adultCount
      ? addTo({passengerKey: PassengerKeysEnum.Infant, passengerCounts}, -1)
      : passengerCounts;
  },

  /** More travel as a group, which the airline books by hand. */
  checkIfMaxPassengerCountReached: ({adultCount, childCount}: PassengerCounts) =>
    adultCount + childCount >= MOST_SEATS,

  checkIfInfantAndAdultHasSameCount: ({adultCount, infantCount}: PassengerCounts) =>
    infantCount === adultCount,

  checkIsDestinationPickerErrorOccurred: (departure?: AirportDTO, destination?: AirportDTO) =>
    !departure?.code || !destination?.code,

  checkIsDatePickerErrorOccurred: (departureDate: string, returnDate: string, tripType: TripOption) =>
    !departureDate || (tripType === TripOption.RoundTrip && !returnDate),

  getQueryString: ({
    departurePortCode,
    arrivalPortCode,
    departureDate,
    returnDate,
    isRoundTrip,
    passengerCounts: {adultCount, childCount, infantCount},
  }: WebBasedBookingParams) =>
    [
      `&ds=${departurePortCode}&as=${arrivalPortCode}&r=${isRoundTrip}`,
      getDateQuery('o', departureDate),
      isRoundTrip ? getDateQuery('i', returnDate) : '',
      `&ap=${adultCount}&cp=${childCount}&ip=${infantCount}`,
    ].join(''),

  /** Who is signed in comes to the search by way of the log-in page, which gets it as one encoded path. */
  createFlightSearchURL: (languageTag: string | undefined, query: string, isLoggedIn: boolean) => {
    const {SEARCH_FLIGHTS_URL_LOGGED_IN, SEARCH_FLIGHTS_URL} = EnvironmentKey;
    const template = getEnvironmentValue(isLoggedIn ? SEARCH_FLIGHTS_URL_LOGGED_IN : SEARCH_FLIGHTS_URL);
    const isSold = languageTag && languageTag !== ALL_LANGUAGE_REGION.en_FR;
    const url = `${template}${query}`.replaceAll(LOCALE, isSold ? languageTag : DEFAULT_LANGUAGE_CODE);
    const path = url.indexOf(REDIRECT) + REDIRECT.length;
    return isLoggedIn ? url.slice(0, path) + encodeURIComponent(`/${url.slice(path)}`) : url;
  },

  isPaymentSuccessURLMatched: (url: string) => CONFIRMATION_PATHS.some(path => url.includes(path)),
};

/** Always the same record, so its functions may stand in any list of dependencies. */
export const useBooking = () => bookingRules;
