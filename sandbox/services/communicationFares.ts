import {getHomeBase} from '../network';
import type {Route} from '../route';
import {getFlights} from '../schedule';
import {addDays} from '../site/shop/order';

const DAYS = 14;

/** The lowest price to each airport in the two weeks from a day on, for the banners of campaigns. */
export const communicationFareRoutes: Route[] = [
  [
    'GET',
    '/backend/destination-information/v1/communication-fares',
    ({url: {searchParams}}) => {
      const from = getHomeBase(searchParams.get('pointOfSale'));
      const start = searchParams.get('startDate') ?? '';
      const days = Array.from({length: DAYS}, (_, day) => addDays(start, day));
      const codes = new Set(searchParams.get('airportCodes')?.split(','));
      const data = [...codes].flatMap(airportCode => {
        const prices = days.flatMap(day => getFlights(from, airportCode, day)).map(({price}) => price);
        return prices.length > 0 ? [{airportCode, fare: Math.min(...prices)}] : [];
      });
      return {json: {data}};
    },
  ],
];
