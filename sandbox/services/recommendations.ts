import type {
  FlightRecommendationsRequest,
  FlightRecommendationsResponse,
  FlightSearchRequest,
  OfferedFlight,
} from '../../src/home/nextBestAction/nextBestActionApi';
import {getHomeBase} from '../network';
import {json, type Route} from '../route';
import {getFlights} from '../schedule';
import {addDays} from '../site/shop/order';
import {bearerOf} from '../tokens';
import {now} from '../world';
import {describeNextFlight, findNextFlight, recommendExtras} from './nextFlight';

const RECOMMENDATIONS = '/backend/next-best-action/v2/recommendations';

/** For who has not searched for anything yet. */
const FAVOURITES = ['BCN', 'LIS', 'NCE', 'FAO'];
const DAYS_AHEAD = 24;
const DAYS_AWAY = 4;

const findFlight = (
  moment: number,
  search?: FlightSearchRequest['outboundFlight'],
): OfferedFlight | undefined => {
  if (!search) return undefined;
  const {departureAirportCode, arrivalAirportCode, departureDate} = search;
  const flights = getFlights(departureAirportCode, arrivalAirportCode, departureDate).filter(
    ({scheduledTimeDeparture}) => Date.parse(scheduledTimeDeparture) > moment,
  );
  const [flight] = flights.sort((one, other) => one.price - other.price);
  return (
    flight && {
      departureAirportCode: flight.departureAirportCode,
      arrivalAirportCode: flight.arrivalAirportCode,
      departureDateTime: flight.scheduledTimeDeparture,
      communicationFare: flight.price,
    }
  );
};

const suggest = (from: string, to: string, day: string): FlightSearchRequest => ({
  outboundFlight: {departureAirportCode: from, arrivalAirportCode: to, departureDate: day},
  inboundFlight: {
    departureAirportCode: to,
    arrivalAirportCode: from,
    departureDate: addDays(day, DAYS_AWAY),
  },
});

/** What somebody looked for last comes first, at the price of today. */
export const recommendationRoutes: Route[] = [
  [
    'POST',
    RECOMMENDATIONS,
    (ask, world) => {
      const {countryCode, flightSearches = [], maxOffers} = json<FlightRecommendationsRequest>(ask);
      const today = new Date(now(world)).toISOString().slice(0, 10);
      const from = getHomeBase(countryCode);
      const searches = [
        ...flightSearches.filter(({outboundFlight}) => outboundFlight.departureDate >= today).reverse(),
        ...FAVOURITES.map(to => suggest(from, to, addDays(today, DAYS_AHEAD))),
      ];
      const offers = searches.flatMap(search => {
        const outboundFlight = findFlight(now(world), search.outboundFlight);
        const inboundFlight = findFlight(now(world), search.inboundFlight);
        return outboundFlight ? [{flightOffer: {outboundFlight, inboundFlight}}] : [];
      });
      const placeOf = ({flightOffer}: (typeof offers)[number]) =>
        flightOffer.outboundFlight.arrivalAirportCode;
      // The same place on other days is no other idea.
      const ideas = offers.filter(
        (offer, index) => offers.findIndex(other => placeOf(other) === placeOf(offer)) === index,
      );
      const next = findNextFlight(world, bearerOf(ask.headers));
      const answer: FlightRecommendationsResponse = {
        data: [
          {
            upcomingFlight: next && describeNextFlight(world, next),
            placementId: 'Destinations',
            offerType: 'flight_recommendations_SDI',
            offers: ideas.slice(0, maxOffers),
          },
          ...(next ? [recommendExtras(world, next)] : []),
        ],
      };
      return {json: answer};
    },
  ],
  ['POST', `${RECOMMENDATIONS}/feedback`, () => ({json: {}})],
];
