import type {AppDispatch} from '../../core/store/RootState';
import {getRouteDetails} from './getRouteDetails';
import type {RouteAirportCodes, RouteDetailsMap} from './routeDetails';

/** Names and pictures for these flights. Without them the flights are still worth showing. */
export const findRouteDetails = async (
  dispatch: AppDispatch,
  flights: readonly RouteAirportCodes[],
): Promise<RouteDetailsMap> => {
  const routes = flights.map(({departureAirportCode, arrivalAirportCode}) => ({
    departureAirportCode,
    arrivalAirportCode,
  }));
  const outcome = await dispatch(getRouteDetails(routes));
  return getRouteDetails.fulfilled.match(outcome) ? outcome.payload : {};
};
