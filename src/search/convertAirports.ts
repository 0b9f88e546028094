import type {AirportsDTO} from '../content/pages/airports';

export type AirportDTO = {
  /** Absent where only the destinations of an airport are known. */
  code?: string;
  country?: string;
  name?: string;
  officialName?: string;
  /** In the order of the service; absent until they were asked for. */
  routes?: AirportDTO[];
};

/** By code, in the order of the service. */
export type AirportMap = Record<string, AirportDTO>;

/** Without the records that hold nothing but destinations. */
export const getAirportList = (airports: AirportMap) => Object.values(airports).filter(({code}) => code);

/** Of a code that may come from anywhere. */
export const findAirport = (airports: AirportMap, code = '') =>
  airports[code]?.code === code ? airports[code] : undefined;

/** The editors may not know an airport that the service has. */
export const getAirportName = ({name, code}: AirportDTO = {}) => name || code || '';

export type AirportApi = {code: string};
export type RouteApi = {arrivalAirport?: {code?: string}};

/** The service knows the codes, the editors the names. */
export const convertAirportApiToDTO = (
  airports: readonly AirportApi[] = [],
  named: readonly AirportsDTO[],
): AirportMap =>
  Object.fromEntries(
    airports.map(({code}) => {
      const {country, name, officialName} = named.find(airport => airport.code === code) ?? {};
      return [code, {code, country, name, officialName}];
    }),
  );

/** Destinations that are there already stay as they are. */
export const convertRouteApiToDTO = (
  routes: readonly RouteApi[],
  airports: AirportMap,
  departureCode: string,
): AirportMap => {
  const departure = airports[departureCode];
  if (departure?.routes?.length) return {...airports};
  const destinations = routes.map(({arrivalAirport: {code = ''} = {}}) => {
    const {country = '', name = '', officialName = ''} = airports[code] ?? {};
    return {code, country, name, officialName};
  });
  return {...airports, [departureCode]: {...departure, routes: destinations}};
};

export const removeRouteDtoFromAirport = (departureCode: string, airports: AirportMap): AirportMap => {
  const {routes, ...departure} = airports[departureCode] ?? {};
  return departureCode in airports ? {...airports, [departureCode]: departure} : {...airports};
};
