/*
 * Renders a board of upcoming departures from Amsterdam below a notice about a strike. Flights are
 * gathered per route for two days, put in order of time and cut to a fixed number. The strike only
 * changes a label: times stay as scheduled.
 */
import {html} from 'hono/html';
import {findAirport, routes} from '../network';
import {getFlights} from '../schedule';
import {type Texts, textIn} from '../texts';
import type {Markup} from './page';
import {addDays, toDay} from './shop/order';

const SHOWN = 12;

const TEXTS = {
  strike: {
    nl: 'De Franse luchtverkeersleiding staakt. Verandert je vlucht, dan hoor je dat meteen van ons.',
    en: 'French air traffic control is on strike. If your flight changes, we’ll let you know right away.',
    fr: 'Les contrôleurs aériens français sont en grève. Si votre vol change, nous vous prévenons aussitôt.',
  },
  from: {nl: 'Vertrek van Schiphol', en: 'Departures from Schiphol', fr: 'Départs de Schiphol'},
  isOnTime: {nl: 'Op tijd', en: 'On time', fr: 'À l’heure'},
  mayBeLate: {nl: 'Mogelijk later', en: 'May be delayed', fr: 'Retard possible'},
} satisfies Record<string, Texts>;

/** The next flights that leave Amsterdam, and the strike that the news names. */
export const departures = (language: string, now: number): Markup => {
  const today = toDay(now);
  // Tomorrow is included so that the board doesn't run empty late in the evening. The order of
  // steps matters: cutting before the sort would keep the first routes rather than the first
  // flights. Here now is in milliseconds, like the result of Date.parse, and a flight leaving at
  // exactly that moment is already gone.
  const flights = [today, addDays(today, 1)]
    .flatMap(day =>
      routes.filter(({from}) => from.code === 'AMS').flatMap(({to}) => getFlights('AMS', to.code, day)),
    )
    .map(flight => ({...flight, moment: Date.parse(flight.scheduledTimeDeparture)}))
    .filter(({moment}) => moment > now)
    .sort((one, other) => one.moment - other.moment)
    .slice(0, SHOWN);
  // Flights to France are marked as possibly late; an airport that isn't found counts as on time
  // and has no name.
  return html`<p>${textIn(TEXTS.strike, language)}</p>
<h2>${textIn(TEXTS.from, language)}</h2>
<ul class="flights">${flights.map(
    ({scheduledTimeDeparture, arrivalAirportCode, carrierCode, flightNumber}) => {
      const airport = findAirport(arrivalAirportCode);
      const isFrench = airport?.country.code === 'FR';
      return html`<li><b>${scheduledTimeDeparture.slice(11, 16)}</b><span>${airport && textIn(airport.name, language)}<small>${carrierCode} ${flightNumber}</small></span><i ${isFrench && 'class=late'}>${textIn(TEXTS[isFrench ? 'mayBeLate' : 'isOnTime'], language)}</i></li>`;
    },
  )}</ul>`;
};
