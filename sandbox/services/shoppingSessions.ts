import type {UpdateProductsRequest} from '../../src/shopping/wire/products';
import type {SelectSeatsRequest} from '../../src/shopping/wire/seats';
import type {CreateSession} from '../../src/shopping/wire/session';
import {isOpenTo} from '../bookings';
import {type Ask, json, notFound, type Reply, type Route} from '../route';
import {chooseProducts, chooseSeats, dropProduct, type Refusal} from '../shopping/choices';
import {endSession, type Opened, openSession} from '../shopping/sessions';
import {bearerOf} from '../tokens';
import type {World} from '../world';
import {inSession, REFUSALS, refuse} from './inSession';
import {describeSeats} from './seatMapAnswer';
import {describeSession} from './sessionAnswer';

const SESSIONS = '/backend/shopping/v2/sessions';

const tell = (opened: Opened, {url}: Ask) => ({
  json: {data: describeSession(opened, url.searchParams.get('include')?.split(',') ?? [])},
});

const create = (ask: Ask, world: World): Reply => {
  const {bookingReference} = json<CreateSession>(ask);
  const booking = world.bookings.find(({reference}) => reference === bookingReference);
  if (!booking) return notFound;
  if (!isOpenTo(booking, bearerOf(ask.headers))) return refuse(ask);
  return {status: 201, ...tell(openSession(world, booking), ask)};
};

/** Tells the session after a change, or why there was none. */
const changing = (change: (opened: Opened, ask: Ask) => Refusal) =>
  inSession((opened, ask) => {
    const refusal = change(opened, ask);
    return refusal ? REFUSALS[refusal] : tell(opened, ask);
  });

const readAll = ({searchParams}: URL, name: string) =>
  searchParams.has(name) ? searchParams.getAll(name) : undefined;

/** A booking is opened, changed, and paid for later. */
export const shoppingSessionRoutes: Route[] = [
  ['POST', SESSIONS, create],
  ['GET', `${SESSIONS}/:id`, inSession(tell)],
  [
    'DELETE',
    `${SESSIONS}/:id`,
    inSession(opened => {
      endSession(opened);
      return {status: 204};
    }),
  ],
  [
    'POST',
    `${SESSIONS}/:id/products`,
    changing((opened, ask) => chooseProducts(opened, json<UpdateProductsRequest>(ask).products ?? [])),
  ],
  [
    'DELETE',
    `${SESSIONS}/:id/products/:code`,
    changing((opened, {url, params}) =>
      dropProduct(
        opened,
        params.code ?? '',
        readAll(url, 'flightIds'),
        readAll(url, 'passengerNumbers')?.map(Number),
      ),
    ),
  ],
  [
    'GET',
    `${SESSIONS}/:id/flights/:flightId/seats`,
    inSession((opened, {url, params}) => {
      const flight = opened.booking.flights.find(({flightId}) => flightId === params.flightId);
      if (!flight) return REFUSALS.unknown;
      return {json: describeSeats(opened, flight, url.searchParams.get('availableSeatsOnly') === 'true')};
    }),
  ],
  [
    'POST',
    `${SESSIONS}/:id/seats`,
    changing((opened, {body}) => chooseSeats(opened, JSON.parse(body) as SelectSeatsRequest[])),
  ],
];
