/*
 * Holds what pages of the shop have in common: styles, the picture of a place and the rows that
 * describe flights. flightRow yields three cells without a box around them, so that the caller
 * decides on the grid: a choice adds the price as a fourth cell, while tripSummary leaves it at
 * three. The styles have a grid for both cases and must change along with the cells. Times are cut
 * out of the schedule's texts and not converted.
 */
import {html} from 'hono/html';
import {getDrawing} from '../../cms/content/network';
import type {Airport} from '../../network';
import type {Flight} from '../../schedule';
import type {Speech} from './texts';

/**
 * Works on top of the styles of sitePage. The picture comes after the heading in the markup, so
 * order: -1 lifts it above, and its extra 32px with margins of -16px undo the padding of main. Its
 * height is 37vw, the 355 / 960 of the picture, up to 144px: about 133px on a screen of 360px.
 * Radio buttons are made invisible but not removed, so they can still have focus, and the label
 * around them shows it. The scroll padding keeps what is scrolled to clear of the sticky bar.
 */
export const shopStyles = html`<style>
  html { scroll-padding: 16px 0 88px; }
  main { display: flex; flex-direction: column; padding-top: 0; padding-bottom: 0; }
  main > h1 { margin-top: 16px; }
  .place { order: -1; width: calc(100% + 32px); height: min(37vw, 144px); margin: 0 -16px; object-fit: cover; }
  [role=alert] { margin: 0 0 20px; }
  fieldset { min-width: 0; margin: 0 0 28px; padding: 0; border: 0; }
  legend { width: 100%; margin-bottom: 12px; padding: 0; font-size: 18px; font-weight: 600; }
  small { display: block; font-size: 14px; font-weight: 400; color: var(--text); }
  .days { display: grid; grid-template-columns: repeat(7, 1fr); gap: 4px; margin: 0 0 12px; }
  .days button { min-width: 0; margin: 0; padding: 6px 0; font-size: 13px; line-height: 1.35; font-weight: 400; color: var(--navy); background: var(--pale); border: 2px solid transparent; border-radius: 8px; }
  .days b { display: block; font-size: 17px; }
  .days [aria-current] { color: #fff; background: var(--green); }
  .choice { position: relative; display: block; margin: 0 0 8px; padding: 12px 14px; font-weight: 400; border: 1px solid #ccc; border-radius: 12px; cursor: pointer; }
  .choice input { position: absolute; opacity: 0; width: 1px; min-height: 1px; }
  .choice:has(:checked) { background: #e6f7ef; border-color: var(--green); box-shadow: inset 0 0 0 1px var(--green); }
  .choice:has(:focus-visible) { outline: 3px solid #0047d9; outline-offset: 2px; }
  .flight { display: grid; grid-template-columns: auto 1fr auto 68px; align-items: center; column-gap: 10px; }
  .flight time { font-size: 20px; font-weight: 600; font-variant-numeric: tabular-nums; }
  .flight sup { font-size: 12px; font-weight: 400; }
  .way { text-align: center; font-size: 13px; line-height: 1.5; white-space: nowrap; color: var(--text); }
  .way i { display: block; height: 2px; background: linear-gradient(90deg, var(--green) 6px, #ccc 6px calc(100% - 6px), var(--green) 0); }
  .amount { text-align: right; font-size: 20px; font-weight: 600; color: var(--deep); }
  .fare { display: flex; justify-content: space-between; gap: 12px; }
  .fare ul { margin: 2px 0 0; padding: 0; list-style: none; font-size: 15px; color: var(--text); }
  .fare li { padding-left: 22px; }
  .fare li::before { content: '✓'; float: left; margin-left: -22px; color: var(--green); }
  .fare .amount { font-size: 16px; white-space: nowrap; }
  .bar { position: sticky; bottom: 0; display: flex; align-items: center; gap: 16px; margin: 0 -16px; padding: 10px 16px; background: #fff; box-shadow: 0 -2px 12px #08053a26; }
  .bar button { flex: 1; margin: 0; }
  .bar button:disabled { opacity: 0.4; }
  .bar output { display: block; font-size: 22px; line-height: 1.1; font-weight: 600; }
  .trip { margin: 0 0 20px; padding: 12px 14px; background: var(--pale); border-radius: 12px; }
  .trip .flight + small { margin-top: 8px; padding-top: 8px; border-top: 1px solid #ddd; }
  .trip .flight { grid-template-columns: auto 1fr auto; }
  .names { display: grid; grid-template-columns: 1fr 1fr; gap: 0 12px; }
  .names label { margin-top: 8px; }
</style>`;

/** The picture that the app shows of the place too. */
export const placePicture = ({code}: Airport) =>
  html`<img class="place" alt="" src="/cms/pictures/${getDrawing(code)}?w=960&h=355&rect=0,215,1600,591">`;

/**
 * Expects whole minutes: 125 gives "2:05", where the padding prevents "2:5", and 45 gives "0:45".
 * Hours don't roll over into days, so 1500 gives "25:00".
 */
const toHours = (minutes: number) => `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

/** Times, airports and duration of a flight; a price may follow in the same row. */
export const flightRow = (flight: Flight) => {
  const {scheduledTimeDeparture: departure, scheduledTimeArrival: arrival} = flight;
  // Compares the dates as they are spelled, without a conversion that could shift them to another
  // time zone. Leaving at 23:10 and landing at 01:05 on the next date gives true.
  const isNextDay = departure.slice(0, 10) !== arrival.slice(0, 10);
  // Characters 11 to 16 of a text such as "2030-05-01T23:10:00" are "23:10"; the datetime
  // attribute keeps the whole text. The empty i element is drawn as the line between the airports.
  // Without a next day, html prints nothing for false.
  return html`<span><time datetime="${departure}">${departure.slice(11, 16)}</time><small>${flight.departureAirportCode}</small></span>
<span class="way">${toHours(flight.duration)}<i></i>${flight.carrierCode} ${flight.flightNumber}</span>
<span><time datetime="${arrival}">${arrival.slice(11, 16)}</time>${isNextDay && html`<sup>+1</sup>`}<small>${flight.arrivalAirportCode}</small></span>`;
};

/**
 * Lists flights in the order given, so pass them in the order of travel. Date and row are siblings
 * on purpose: the style for a small element right after a flight draws the line between two
 * flights, and so skips the first. An empty list leaves an empty box.
 */
export const tripSummary = (flights: readonly Flight[], {shortDate}: Speech) =>
  html`<div class="trip">${flights.map(
    flight => html`<small>${shortDate(flight.scheduledTimeDeparture.slice(0, 10))}</small>
<div class="flight">${flightRow(flight)}</div>`,
  )}</div>`;
