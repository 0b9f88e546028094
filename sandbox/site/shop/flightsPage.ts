/*
 * Shows the flights and fares of an order as one form, with the total below. The order comes from
 * readOrder, which has already picked a flight where there is one, so the page starts with a valid
 * choice and a price. Pressing a day sends the form back to this page, while the main button sends
 * it on to the travellers. The hidden fields from toQuery carry the search along both ways;
 * flights and fare travel as radio buttons. A script keeps the total up to date in between.
 */
import {html} from 'hono/html';
import {type FareCode, fares, getFareAmount, getFlightAmount} from '../../fares';
import {type Markup, sitePage} from '../page';
import {addDays, getFlightsAfter, getLatest, getTotal, type Leg, type Order, toDay, toQuery} from './order';
import {flightRow, placePicture, shopStyles} from './parts';
import type {Speech} from './texts';

/**
 * Gives 2 × 3 + 1 = 7 buttons, the number of columns that .days has in shopStyles; change them
 * together.
 */
const DAYS_AROUND = 3;
/**
 * Stands for a price that can't be given: a day without flights, or a total while a flight is
 * missing.
 */
const NONE = '–';

/** The day that was asked for and those around it, as far as they lie ahead. */
const dayChoice = (leg: Leg, {now}: Order, {weekday, price, date}: Speech) => {
  // Never starts in the past. For the 10th, with today the 9th, the 7th is moved up to the 9th and
  // the row runs to the 15th; with today the 1st it runs from the 7th to the 13th. Days compare
  // correctly as texts because they are spelled year first.
  const first = getLatest(addDays(leg.day, -DAYS_AROUND), toDay(now));
  const days = Array.from({length: 2 * DAYS_AROUND + 1}, (_, index) => addDays(first, index));
  // The pressed button sends a day such as outboundDay, which readDay prefers to the hidden parts
  // of the old day. The fragment brings the reader back to the same leg. An empty list is caught
  // first, as Math.min() would give Infinity.
  return html`<div class="days">${days.map(day => {
    const prices = getFlightsAfter(now, leg, day).map(flight => flight.price);
    const lowest = prices.length ? price(Math.min(...prices)) : NONE;
    return html`<button name="${leg.name}Day" value="${day}" formaction="flights#${leg.name}" aria-label="${date(day)}, ${lowest}" ${day === leg.day && 'aria-current=date'}>${weekday(day)}<b>${Number(day.slice(8))}</b>${lowest}</button>`;
  })}</div>`;
};

const legChoice = (leg: Leg, order: Order, speech: Speech) => {
  const {name, from, to, day, flights, chosen} = leg;
  const {text, price, date} = speech;
  // The price in view is for one traveller, but data-amount is for the whole party, since addUp
  // sums those. Comparing flights by identity works because readOrder takes the chosen one from
  // this same list.
  return html`<fieldset id="${name}">
<legend>${text(name)} · ${speech.in(from.name)} – ${speech.in(to.name)}<small>${date(day)} · ${text('perTraveller')}</small></legend>
${dayChoice(leg, order, speech)}
${!flights.length && html`<p role="status">${text('noFlights')}</p>`}
${flights.map(
  flight => html`<label class="choice flight">
<input type="radio" name="${name}" value="${flight.flightId}" data-amount="${getFlightAmount(flight, order.party)}" ${flight === chosen && 'checked'}>
${flightRow(flight)}<span class="amount">${price(flight.price)}</span></label>`,
)}</fieldset>`;
};

/**
 * Shows the surcharge for one traveller over all legs: 20 a leg on a return journey reads as 40.
 * The data-amount covers the party as well. A fare of zero is shown as included.
 */
const fareChoice = ({legs, fare, party}: Order, {text, price, perks}: Speech) =>
  html`<fieldset><legend>${text('fare')}<small>${text('later')}</small></legend>
${(Object.keys(fares) as FareCode[]).map(
  code => html`<label class="choice fare">
<input type="radio" name="fare" value="${code}" data-amount="${getFareAmount(code, legs.length, party)}" ${code === fare && 'checked'}>
<span><b>${code}</b><ul>${perks(code).map(perk => html`<li>${perk}</li>`)}</ul></span>
<span class="amount">${fares[code] ? `+ ${price(fares[code] * legs.length)}` : text('included')}</span></label>`,
)}</fieldset>`;

/** Adds up what is chosen, as it is chosen. */
const addUp = (locale: string) => html`<script>
  document.forms[0].addEventListener('change', ({currentTarget: form}) => {
    const total = Array.from(form.querySelectorAll(':checked'), ({dataset}) => Number(dataset.amount)).reduce((sum, amount) => sum + amount, 0);
    form.total.value = new Intl.NumberFormat('${locale}', {style: 'currency', currency: 'EUR', maximumFractionDigits: 0}).format(total);
  });
</script>`;

/** The shop as the app opens it: flights, fare and the price of it all. */
export const flightsPage = (order: Order, speech: Speech, isRefused = false) => {
  const {from, to, legs, party} = order;
  const {text, price, locale} = speech;
  // False when a leg has no flights left. It is also true without any legs, but then the form
  // isn't shown.
  const isComplete = legs.every(({chosen}) => chosen);
  // The script is left out of an incomplete order, or a change would replace the dash with a
  // partial sum. It has to follow the form, which it looks up at once as the first in the
  // document.
  const content: Markup = html`${shopStyles}${placePicture(to)}
<p>${speech.in(from.name)} – ${speech.in(to.name)}<br>${[legs.map(({day}) => speech.shortDate(day)).join(' – '), speech.party(party)].filter(Boolean).join(' · ')}</p>
${isRefused && html`<p role="alert">${text('chooseAgain')}</p>`}
${
  legs.length
    ? html`<form action="travellers">
${legs.map(leg => legChoice(leg, order, speech))}
${fareChoice(order, speech)}
${toQuery(order).map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}">`)}
<div class="bar"><span><small>${text('total')}</small><output name="total">${isComplete ? price(getTotal(order)) : NONE}</output></span>
<button ${!isComplete && 'disabled'}>${text('next')}</button></div>
</form>${isComplete && addUp(locale)}`
    : html`<p role="alert">${text('notConnected')}</p>`
}`;
  return sitePage({language: speech.language, title: text('title'), content});
};
