import type {AppDispatch} from '../../core/store/RootState';
import {getRouteDetails} from './getRouteDetails';
import type {RouteAirportCodes, RouteDetailsMap} from './routeDetails';

/** Names and pictures for these flights, as far as they come. Without them the flights are still worth showing. */
export const findRouteDetails = async (
  dispatch: AppDispatch,
  flights: readonly RouteAirportCodes[],
): Promise<RouteDetailsMap> => {
  const routes = flights.map(({departureAirportCode, arrivalAirportCode}) => ({
    departureAirportCode,
    arrivalAirportCode,
  }));
  await dispatch(getRouteDetails(routes));
  return dispatch((_, getState) => getState().kontentAI.routeDetails.data);
};
