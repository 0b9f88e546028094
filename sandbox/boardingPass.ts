import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {type BookedFlight, type Booking, isOpenTo} from './bookings';
import {findAirport} from './network';
import {toLocalTime, vary} from './schedule';
import type {Token} from './tokens';
import type {World} from './world';

const MINUTE = 60_000;
const BOARDING_BEFORE = 35 * MINUTE;

export type BoardingPass = {
  reference: string;
  firstName: string;
  lastName: string;
  flight: BookedFlight;
  seat: string;
  /** Of all who fly, who checked in how early. */
  sequence: number;
  gate: string;
  boardingTime: string;
  /** What a scanner at the gate reads. */
  code: string;
};

const letters = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toUpperCase();

/** As all airlines write it: each field has its own width. */
const writeCode = (pass: Omit<BoardingPass, 'code'>) => {
  const {reference, firstName, lastName, flight, seat, sequence} = pass;
  const day = flight.scheduledTimeDeparture.slice(0, 10);
  const dayOfYear = differenceInCalendarDays(day, `${day.slice(0, 4)}-01-01`) + 1;
  return [
    'M1',
    `${letters(lastName)}/${letters(firstName)}`.slice(0, 20).padEnd(20),
    'E',
    reference.padEnd(7),
    flight.departureAirportCode,
    flight.arrivalAirportCode,
    flight.carrierCode.padEnd(3),
    String(flight.flightNumber).padStart(4, '0').padEnd(5),
    String(dayOfYear).padStart(3, '0'),
    'Y',
    seat.padStart(4, '0'),
    String(sequence).padStart(4, '0').padEnd(5),
    '1',
    '00',
  ].join('');
};

const createPass = ({reference, passengers}: Booking, flight: BookedFlight, number: number) => {
  const place = flight.places[number - 1];
  const passenger = passengers[number - 1];
  if (!passenger || place?.boardingpassAvailability !== 'Available') return undefined;
  const timeZone = findAirport(flight.departureAirportCode)?.timeZone ?? 'UTC';
  const boarding = Date.parse(flight.scheduledTimeDeparture) - BOARDING_BEFORE;
  const pick = (what: string, count: number) => 1 + Math.floor(vary(`${what} ${flight.flightId}`) * count);
  const pass = {
    reference,
    firstName: passenger.firstName,
    lastName: passenger.lastName,
    flight,
    seat: place.seat ?? '',
    sequence: pick(`${reference} ${number}`, 170),
    gate: `${'BCDE'[pick('pier', 4) - 1]}${pick('gate', 30)}`,
    boardingTime: toLocalTime(boarding, {timeZone}),
  };
  return {...pass, code: writeCode(pass)};
};

/** None for a stranger, and for who has not checked in. */
export const findBoardingPass = (
  {bookings}: World,
  token: Token | undefined,
  {reference, flightId, number}: Readonly<Record<string, string>>,
): BoardingPass | undefined => {
  const booking = bookings.find(booking => booking.reference === reference && isOpenTo(booking, token));
  const flight = booking?.flights.find(flight => flight.flightId === flightId);
  return booking && flight && createPass(booking, flight, Number(number));
};
