/*
 * Renders a boarding pass as a complete HTML document with its own head and styles, without the
 * frame that other pages of the site get from sitePage. The pass supplies ready values, and small
 * helpers turn them into the two airports, two rows of facts and the scanner code. Times are cut
 * out of the strings as they stand; only the date is formatted for the reader's language. The font
 * addresses and sizes are left for the app to fill in.
 */
import {html, raw} from 'hono/html';
import {renderSVG} from 'uqr';
import type {BoardingPass} from '../boardingPass';
import {findAirport} from '../network';
import {type Texts, textIn} from '../texts';

/**
 * Some of these keys are passed to facts as the names of rows. The 15 minutes are fixed text and
 * don't follow from the boarding time of the pass.
 */
const TEXTS = {
  title: {nl: 'Boardingpass', en: 'Boarding pass', fr: 'Carte d’embarquement'},
  boarding: {nl: 'Boarden', en: 'Boarding', fr: 'Embarquement'},
  gate: {nl: 'Gate', en: 'Gate', fr: 'Porte'},
  seat: {nl: 'Stoel', en: 'Seat', fr: 'Siège'},
  date: {nl: 'Datum', en: 'Date', fr: 'Date'},
  flight: {nl: 'Vlucht', en: 'Flight', fr: 'Vol'},
  booking: {nl: 'Boeking', en: 'Booking', fr: 'Réservation'},
  code: {nl: 'Code voor de scanner', en: 'Code for the scanner', fr: 'Code à scanner'},
  closes: {
    nl: 'De gate sluit 15 minuten voor vertrek.',
    en: 'Gate closes 15 minutes before departure.',
    fr: 'La porte ferme 15 minutes avant le départ.',
  },
} satisfies Record<string, Texts>;

/** The app puts size and typefaces into their places. Printed, it goes without them. */
const styles = raw(`<style>
  @font-face { font-family: Pass; src: url({fontNormalUrl}); }
  @font-face { font-family: Pass; font-weight: 600; src: url({fontBoldUrl}); }
  .pass, .pass * { box-sizing: border-box; margin: 0; }
  .pass { width: calc(100% - 32px); max-width: 400px; height: 586px; margin: 0 auto; overflow: hidden; display: flex; flex-direction: column; color: #08053a; background: #fff; border-radius: 24px; font: 15px/1.35 Pass, system-ui, sans-serif; }
  .pass header { display: flex; gap: 8px; white-space: nowrap; justify-content: space-between; align-items: center; height: 56px; padding: 0 20px; color: #fff; background: #007945; }
  .pass header b { font-size: 20px; }
  .pass section { flex: 1; display: flex; flex-direction: column; justify-content: space-between; padding: 14px 20px 16px; }
  .pass b { font-weight: 600; }
  .pass small { display: block; font-size: 13px; color: #555; }
  .pass .way { display: flex; justify-content: space-between; align-items: center; }
  .pass .way b { display: block; font-size: 32px; line-height: 1.1; }
  .pass .way div:last-child { text-align: right; }
  .pass .way i { flex: 1; height: 2px; margin: 0 14px; background: #007945; }
  .pass .who { font-size: 18px; }
  .pass .code { align-self: center; width: 248px; height: 248px; }
  .pass .code svg { display: block; width: 100%; height: 100%; }
  .pass dl { display: grid; grid-template-columns: 1fr 1fr 1fr; }
  .pass dl div { text-align: center; }
  .pass dl div:first-child { text-align: left; }
  .pass dl div:last-child { text-align: right; }
  .pass dt { font-size: 13px; color: #555; }
  .pass dd { font-weight: 600; }
  .pass .now dd { font-size: 24px; line-height: 1.2; }
  /* All of it stands on the smallest phone, with the code as large as on others. */
  @media (max-width: 350px) {
    .pass { height: 522px; }
    .pass header { height: 44px; }
    .pass section { padding: 8px 20px 10px; }
  }
</style>`);

/** A boarding pass as a document of its own, for the app to show and to print. */
export const boardingPassPage = (pass: BoardingPass, locale: string) => {
  // Texts are looked up with the whole tag in lower case, such as "nl-nl"; the lang attribute and
  // the date take just its first two letters.
  const language = locale.toLowerCase();
  const say = (text: keyof typeof TEXTS) => textIn(TEXTS[text], language);
  const {flight} = pass;
  // Characters 11 to 15 of an ISO time are hours and minutes: "2030-05-04T09:35:00" gives "09:35".
  // Nothing is converted between time zones, so the clock time in the string is the one shown. For
  // an airport that isn't found the name stays empty and the code still appears.
  const stop = (code: string, time: string) => {
    const name = findAirport(code)?.name;
    return html`<div><small>${name && textIn(name, language)}</small><b>${code}</b>${time.slice(11, 16)}</div>`;
  };
  // Give it three rows at a time: the grid has three columns, with the first aligned left, the
  // last right and those between centred.
  const facts = (rows: [keyof typeof TEXTS, string][]) =>
    rows.map(([name, value]) => html`<div><dt>${say(name)}</dt><dd>${value}</dd></div>`);
  // A date without a time is parsed as midnight UTC, so it has to be formatted in UTC too; in a
  // zone west of Greenwich the pass would otherwise show the day before. English is pinned to
  // en-GB, which writes "4 May" where plain "en" writes "May 4".
  const day = new Date(flight.scheduledTimeDeparture.slice(0, 10)).toLocaleDateString(
    language.startsWith('en') ? 'en-GB' : language.slice(0, 2),
    {
      day: 'numeric',
      month: 'short',
      timeZone: 'UTC',
    },
  );
  // The styles and the SVG go in through raw, since the html helper would escape their markup and
  // show it as text. Names and other values of the pass are left to that escaping. The font
  // placeholders have braces without a dollar sign, so they survive as literal text until they are
  // replaced.
  return {
    html: html`<!doctype html>
<html lang="${language.slice(0, 2)}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title>${say('title')}</title>
<style>body { margin: 0; }</style>
</head>
<body>
${styles}
<article class="pass">
<header><b>Korbelund</b>${say('title')}</header>
<section>
<p class="who"><b>${pass.firstName} ${pass.lastName}</b></p>
<div class="way">${stop(flight.departureAirportCode, flight.scheduledTimeDeparture)}<i></i>${stop(flight.arrivalAirportCode, flight.scheduledTimeArrival)}</div>
<div class="code" role="img" aria-label="${say('code')}">${raw(renderSVG(pass.code, {border: 2}))}</div>
<dl class="now">${facts([
      ['boarding', pass.boardingTime.slice(11, 16)],
      ['gate', pass.gate],
      ['seat', pass.seat],
    ])}</dl>
<dl>${facts([
      ['date', day],
      ['flight', `${flight.carrierCode} ${flight.flightNumber}`],
      ['booking', pass.reference],
    ])}</dl>
<small>${say('closes')}</small>
</section>
</article>
</body>
</html>`,
  };
};
