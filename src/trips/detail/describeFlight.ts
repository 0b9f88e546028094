import {DEFAULT_DURATION_FORMAT, formatTime, getTextDate, getTime} from '../../common/dates';
import type {RouteDetailsMap} from '../../content/pages/routeDetails';
import type {SelectedFlightDTO} from '../../shopping/shoppingSlice';

const findRoute = (
  {departureAirportCode, arrivalAirportCode}: SelectedFlightDTO,
  routeDetails: RouteDetailsMap,
) => routeDetails[`${departureAirportCode}_${arrivalAirportCode}`];

/** The names that travellers know the airports by, else their codes. */
export const getAirportNames = (flight: SelectedFlightDTO | undefined, routeDetails: RouteDetailsMap) => {
  const route = flight && findRoute(flight, routeDetails);
  return {
    departure: route?.departureAirport.name || (flight?.departureAirportCode ?? ''),
    destination: route?.arrivalAirport.name || (flight?.arrivalAirportCode ?? ''),
  };
};

export const getRoutePicture = (flight: SelectedFlightDTO | undefined, routeDetails: RouteDetailsMap) =>
  (flight && findRoute(flight, routeDetails)?.imageUrl) ?? '';

/** When and where a flight goes. */
export const describeFlight = (
  flight: SelectedFlightDTO,
  routeDetails: RouteDetailsMap,
  languageCode?: string,
) => {
  const {scheduledTimeDeparture, scheduledTimeArrival, flightDuration} = flight;
  const {departure, destination} = getAirportNames(flight, routeDetails);
  return {
    date: getTextDate(scheduledTimeDeparture, languageCode),
    flightNumber: `${flight.carrierCode ?? ''}${flight.flightNumber ?? ''}`,
    duration: formatTime(flightDuration ?? DEFAULT_DURATION_FORMAT),
    canRenderFlightDuration: Boolean(flightDuration) && flightDuration !== DEFAULT_DURATION_FORMAT,
    departure: {code: flight.departureAirportCode, time: getTime(scheduledTimeDeparture), airport: departure},
    arrival: {code: flight.arrivalAirportCode, time: getTime(scheduledTimeArrival), airport: destination},
  };
};
