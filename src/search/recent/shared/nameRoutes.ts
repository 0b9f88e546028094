import {findRoute, type RouteAirportCodes, type RouteDetailsMap} from '../../../content/pages/routeDetails';

/** What the CMS adds to a flight, as far as it knows the route. */
export type RouteNames = {departureAirportName?: string; arrivalAirportName?: string; imageUrl?: string};

type OnRoute = RouteAirportCodes & RouteNames;

/** Each route once, in the order in which they come up. */
export const getUniqueRoutes = (flights: readonly RouteAirportCodes[]): RouteAirportCodes[] => {
  const routes = flights.map(({departureAirportCode, arrivalAirportCode}) => ({
    departureAirportCode,
    arrivalAirportCode,
  }));
  return [...new Map(routes.map(route => [JSON.stringify(route), route])).values()];
};

/** Changes the flight itself. */
export const mapAirportNameFromAirportCode = (routes: RouteDetailsMap, flight: OnRoute) => {
  const route = findRoute(flight, routes);
  if (!route) return;
  flight.departureAirportName = route.departureAirport?.name;
  flight.arrivalAirportName = route.arrivalAirport?.name;
};

/** Changes the flight itself. */
export const mapImageUrlFromAirportCode = (routes: RouteDetailsMap, flight: OnRoute) => {
  const route = findRoute(flight, routes);
  if (route) flight.imageUrl = route.imageUrl;
};
