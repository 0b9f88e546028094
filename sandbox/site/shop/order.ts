import {type FareCode, fares, getFareAmount, getFlightAmount, type Party} from '../../fares';
import {type Airport, findAirport} from '../../network';
import {type Flight, getFlights} from '../../schedule';

/** One direction of the journey, on the day that is looked at. */
export type Leg = {
  name: 'outbound' | 'inbound';
  from: Airport;
  to: Airport;
  day: string;
  /** Those that can still be booked. */
  flights: Flight[];
  chosen?: Flight;
};

export type Order = {
  from: Airport;
  to: Airport;
  /** None between airports that the airline does not connect. */
  legs: Leg[];
  fare: FareCode;
  party: Party;
  now: number;
};

const DAY = 86_400_000;

export const toDay = (moment: number) => new Date(moment).toISOString().slice(0, 10);

export const addDays = (day: string, count: number) => toDay(Date.parse(day) + count * DAY);

/** Of days as texts. */
export const getLatest = (...days: string[]) => days.toSorted().at(-1) ?? '';

/** The flights of a day that leave after a moment. */
export const getFlightsAfter = (moment: number, {from, to}: Pick<Leg, 'from' | 'to'>, day: string) =>
  getFlights(from.code, to.code, day).filter(
    ({scheduledTimeDeparture}) => Date.parse(scheduledTimeDeparture) > moment,
  );

const DAY_PARTS = ['y', 'm', 'd'];

/** As it was chosen here, else as the app spells it, in three parts: "od" for the way out, "id" for the way back. */
const readDay = (query: URLSearchParams, name: Leg['name']) => {
  const spelled = DAY_PARTS.map(part => query.get(name.charAt(0) + part)?.padStart(2, '0')).join('-');
  const day = query.get(`${name}Day`) ?? spelled;
  const moment = Date.parse(`${day}T00:00:00Z`);
  return moment && toDay(moment) === day ? day : '';
};

const readCount = (query: URLSearchParams, name: string, least: number, most: number) =>
  Math.min(Math.max(Math.trunc(Number(query.get(name))) || 0, least), most);

const isFare = (name: string | null): name is FareCode => name !== null && Object.hasOwn(fares, name);

const getCheapest = ([first, ...others]: readonly Flight[]) =>
  others.reduce((best, flight) => (best && best.price <= flight.price ? best : flight), first);

/** What the shop was asked for, with what has been chosen since; nothing for an unknown airport. */
export const readOrder = (query: URLSearchParams, now: number): Order | undefined => {
  const [from, to] = [findAirport(query.get('ds') ?? ''), findAirport(query.get('as') ?? '')];
  if (!from || !to) return undefined;
  const today = toDay(now);

  const createLeg = (leg: Pick<Leg, 'name' | 'from' | 'to'>, earliestDay: string, earliest: number): Leg => {
    // Today's flights may have left when nobody has named a day.
    const day = getLatest(readDay(query, leg.name) || addDays(today, 1), earliestDay);
    const flights = getFlightsAfter(earliest, leg, day);
    const chosen = flights.find(({flightId}) => flightId === query.get(leg.name));
    return {...leg, day, flights, chosen: chosen ?? getCheapest(flights)};
  };

  const outbound = createLeg({name: 'outbound', from, to}, today, now);
  const landing = outbound.chosen ? Date.parse(outbound.chosen.scheduledTimeArrival) : now;
  const legs =
    query.get('r') === 'true'
      ? [outbound, createLeg({name: 'inbound', from: to, to: from}, outbound.day, landing)]
      : [outbound];
  const fare = query.get('fare');
  const adults = readCount(query, 'ap', 1, 30);
  return {
    from,
    to,
    legs: getFlights(from.code, to.code, today).length ? legs : [],
    fare: isFare(fare) ? fare : 'Tirno',
    party: {adults, children: readCount(query, 'cp', 0, 25), infants: readCount(query, 'ip', 0, adults)},
    now,
  };
};

/** The search in the words in which it came, for the next page. */
export const toQuery = ({from, to, legs, party}: Order): [name: string, value: string][] => [
  ['ds', from.code],
  ['as', to.code],
  ['r', String(legs.length > 1)],
  ...legs.flatMap(({name, day}) =>
    day.split('-').map((value, index): [string, string] => [`${name.charAt(0)}${DAY_PARTS[index]}`, value]),
  ),
  ['ap', String(party.adults)],
  ['cp', String(party.children)],
  ['ip', String(party.infants)],
];

/** The flights that somebody chose. Nothing when one of them cannot be had, or not after the other. */
export const getChosenFlights = ({legs}: Order, query: URLSearchParams) => {
  const flights = legs.flatMap(({name, chosen}) =>
    chosen?.flightId === query.get(name) ? (chosen ?? []) : [],
  );
  return flights.length && flights.length === legs.length ? flights : undefined;
};

export const getTotal = ({legs, fare, party}: Order) =>
  legs.reduce(
    (total, {chosen}) => total + (chosen ? getFlightAmount(chosen, party) : 0),
    getFareAmount(fare, legs.length, party),
  );
