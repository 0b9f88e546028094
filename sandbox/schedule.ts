import {createHash} from 'node:crypto';
import {TZDateMini} from '@date-fns/tz/date/mini';
import {format} from 'date-fns/format';
import {type Airport, findAirport, getFlightMinutes, type Route, routes} from './network';

/** A flight under the names that all services give it. */
export type Flight = {
  flightId: string;
  carrierCode: 'KB' | 'KF';
  flightNumber: number;
  departureAirportCode: string;
  arrivalAirportCode: string;
  /** In the time of the airport, as ISO 8601 with its offset. */
  scheduledTimeDeparture: string;
  scheduledTimeArrival: string;
  /** In minutes. */
  duration: number;
  /** In euros: one seat in the cheapest fare. */
  price: number;
};

/** The same number from 0 to 1 for the same text: the timetable looks natural and never changes. */
export const vary = (text: string) => createHash('sha1').update(text).digest().readUInt32BE() / 2 ** 32;

const MINUTE = 60_000;
const TURNAROUND = 45;

/** When aircraft leave their base, in minutes of its day, and how often. A late one must be back at night. */
const WAVES = [
  {start: 360, share: 1, longest: 600},
  {start: 690, share: 0.45, longest: 600},
  {start: 1020, share: 0.5, longest: 200},
];

const PRICE_OF_WEEKDAY = [1.25, 1, 0.85, 0.8, 1, 1.3, 1.15];
const PRICE_OF_MONTH = [0.85, 0.95, 0.9, 1.1, 1.15, 1.15, 1.4, 1.45, 1.1, 1.05, 0.85, 1];

const getPrice = (flightId: string, day: string, minutes: number) => {
  const date = new Date(day);
  const season = (PRICE_OF_WEEKDAY[date.getUTCDay()] ?? 1) * (PRICE_OF_MONTH[date.getUTCMonth()] ?? 1);
  return Math.round((16 + minutes * 0.28) * season * (0.75 + vary(flightId) / 2));
};

/** A time of day that the clocks of the airport show, also on the day when they change. */
const getMoment = (day: string, minutes: number, {timeZone}: Airport) => {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  return new TZDateMini(year, month - 1, date, 0, minutes, timeZone).getTime();
};

/** With the offset of the airport on that day. */
export const toLocalTime = (moment: number, {timeZone}: Pick<Airport, 'timeZone'>) =>
  format(new TZDateMini(moment, timeZone), "yyyy-MM-dd'T'HH:mm:ssxxx");

type Leg = Pick<Route, 'from' | 'to' | 'minutes'>;
type Times = {carrierCode: Flight['carrierCode']; flightNumber: number; day: string; departure: number};

const writeFlight = ({from, to, minutes}: Leg, {day, departure, ...name}: Times): Flight => {
  const flightId = `${name.carrierCode}${name.flightNumber}-${day.replaceAll('-', '')}-${from.code}${to.code}`;
  return {
    flightId,
    ...name,
    departureAirportCode: from.code,
    arrivalAirportCode: to.code,
    scheduledTimeDeparture: toLocalTime(departure, from),
    scheduledTimeArrival: toLocalTime(departure + minutes * MINUTE, to),
    duration: minutes,
    price: getPrice(flightId, day, minutes),
  };
};

const createFlight = (route: Route, day: string, wave: number, start: number): Flight => {
  const {base, from, minutes} = route;
  return writeFlight(route, {
    carrierCode: base.country.code === 'FR' ? 'KF' : 'KB',
    flightNumber: (5 + wave) * 1000 + routes.indexOf(route) + 1,
    day,
    departure: getMoment(day, start, base) + (from === base ? 0 : minutes + TURNAROUND) * MINUTE,
  });
};

/** A flight outside the timetable: it leaves at the minute of that moment, wherever from and to. */
export const createExtraFlight = (fromCode: string, toCode: string, moment: number): Flight => {
  const [from, to] = [findAirport(fromCode), findAirport(toCode)];
  if (!from || !to) throw new Error(`No airport for a flight ${fromCode}-${toCode}`);
  const departure = Math.floor(moment / MINUTE) * MINUTE;
  return writeFlight(
    {from, to, minutes: getFlightMinutes(from, to)},
    {
      carrierCode: 'KB',
      flightNumber: 8000 + Math.floor(vary(fromCode + toCode) * 1000),
      day: toLocalTime(departure, from).slice(0, 10),
      departure,
    },
  );
};

/** The flights of a day ("yyyy-MM-dd") in the order of their times: at least one on every route. */
export const getFlights = (from: string, to: string, day: string): Flight[] => {
  const route = routes.find(route => route.from.code === from && route.to.code === to);
  if (!route) return [];
  const {base, minutes} = route;
  const pair = base.code === from ? from + to : to + from;
  return WAVES.flatMap(({start, share, longest}, wave) => {
    const weekday = new Date(day).getUTCDay();
    const isFlown = minutes <= longest && vary(`${pair} ${weekday} ${wave}`) < share;
    const delay = Math.floor(vary(`${pair} ${wave}`) * 18) * 5;
    return isFlown ? [createFlight(route, day, wave, start + delay)] : [];
  });
};
