import {type Airport, airports, getDistance, routes} from '../network';
import type {Route} from '../route';
import {textIn} from '../texts';

const SEARCH = '/backend/route-search/v1';

/** In kilometres: as far as one travels to an airport. */
const NEARBY = 200;

const tell = (found: readonly Airport[]) => ({json: {data: found.map(({code}) => ({code}))}});

const byName = (language: string) => (one: Airport, other: Airport) =>
  textIn(one.name, language).localeCompare(textIn(other.name, language), language);

const getLanguage = ({searchParams}: URL) => searchParams.get('locale') ?? 'en';

/** Between which airports the airline flies. */
export const routeSearchRoutes: Route[] = [
  [
    'GET',
    `${SEARCH}/airports`,
    ({url}) => {
      const {searchParams} = url;
      const [latitude, longitude] = ['latitude', 'longitude'].map(name => Number(searchParams.get(name)));
      if (latitude && longitude) {
        const distanceTo = (airport: Airport) => getDistance({latitude, longitude}, airport);
        return tell(
          airports
            .filter(airport => distanceTo(airport) < NEARBY)
            .sort((one, other) => distanceTo(one) - distanceTo(other)),
        );
      }
      const sorted = airports.toSorted(byName(getLanguage(url)));
      // Where people live comes before where they travel to.
      const isHome = ({country}: Airport) => country.code === searchParams.get('pointOfSale');
      return tell([...sorted.filter(isHome), ...sorted.filter(airport => !isHome(airport))]);
    },
  ],
  [
    'GET',
    `${SEARCH}/routes`,
    ({url}) => {
      const destinations = routes
        .filter(({from}) => from.code === url.searchParams.get('departureAirport'))
        .map(({to}) => to)
        .sort(byName(getLanguage(url)));
      return {json: {data: destinations.map(({code}) => ({arrivalAirport: {code}}))}};
    },
  ],
];
