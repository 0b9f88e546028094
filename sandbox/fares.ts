import type {Flight} from './schedule';

export type FareCode = 'Tirno' | 'Velko' | 'Zarik';

/** In euros, for each traveller and flight, on top of the price of the flight. */
export const fares: Readonly<Record<FareCode, number>> = {Tirno: 0, Velko: 18, Zarik: 59};

/** In euros: a flight on somebody's lap. */
const INFANT = 25;

export type Party = {adults: number; children: number; infants: number};

export const getFlightAmount = ({price}: Flight, {adults, children, infants}: Party) =>
  price * (adults + children) + INFANT * infants;

export const getFareAmount = (fare: FareCode, flightCount: number, {adults, children}: Party) =>
  fares[fare] * flightCount * (adults + children);
