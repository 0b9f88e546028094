/*
 * Draws the steps of checking in: the form, its refusal when something wasn't ticked, the
 * confirmation and the page for a booking that can't be opened. Each goes through show, which adds
 * the styles and the title. The form covers all the flights it is given at once, and posts one
 * entry for each traveller ticked on each flight, plus a single confirmation about prohibited
 * items. Nothing is checked in here: the pages only draw what they are passed.
 */
import {html} from 'hono/html';
import type {BookedFlight, Booking} from '../bookings';
import {type Texts, textIn} from '../texts';
import {type Markup, sitePage} from './page';
import {shopStyles, tripSummary} from './shop/parts';
import {speak} from './shop/texts';

/**
 * The heading and the button have entries of their own although they match in Dutch and English:
 * in French one is a noun and the other a verb.
 */
const TEXTS = {
  title: {nl: 'Inchecken', en: 'Check in', fr: 'Enregistrement'},
  who: {nl: 'Wie checkt er in?', en: 'Who’s checking in?', fr: 'Qui s’enregistre\u202f?'},
  isCheckedIn: {nl: 'al ingecheckt', en: 'already checked in', fr: 'déjà enregistré'},
  prohibited: {nl: 'Dit mag niet mee', en: 'What you can’t bring', fr: 'Objets interdits à bord'},
  items: {
    nl: 'Vuurwerk, benzine en gas, bijtende stoffen, wapens. Losse accu’s en powerbanks alleen in je handbagage.',
    en: 'Fireworks, petrol and gas, corrosive substances, weapons. Spare batteries and power banks in hand luggage only.',
    fr: 'Feux d’artifice, essence et gaz, produits corrosifs, armes. Batteries de rechange uniquement en cabine.',
  },
  agreed: {
    nl: 'Niemand van ons heeft dit bij zich',
    en: 'None of us is bringing any of these',
    fr: 'Personne d’entre nous n’en transporte',
  },
  finish: {nl: 'Inchecken', en: 'Check in', fr: 'S’enregistrer'},
  incomplete: {
    nl: 'Kies wie er incheckt en bevestig dat niemand iets bij zich heeft wat niet mee mag.',
    en: 'Choose who’s checking in, and confirm that nobody is bringing anything prohibited.',
    fr: 'Choisissez qui s’enregistre et confirmez que personne ne transporte d’objet interdit.',
  },
  closed: {
    nl: 'Voor deze boeking kun je nu niet inchecken.',
    en: 'Check-in isn’t open for this booking right now.',
    fr: 'L’enregistrement n’est pas ouvert pour cette réservation.',
  },
  // Also for who has rested here for an hour.
  foreign: {
    nl: 'We kunnen deze boeking niet openen. Sluit deze pagina en open hem opnieuw.',
    en: 'We can’t open this booking. Close this page and open it again.',
    fr: 'Impossible d’ouvrir cette réservation. Fermez cette page et rouvrez-la.',
  },
  done: {nl: 'Je bent ingecheckt', en: 'You’re checked in', fr: 'Vous êtes enregistré'},
  passes: {
    nl: 'De boardingpasses staan in de app.',
    en: 'Your boarding passes are in the app.',
    fr: 'Vos cartes d’embarquement sont dans l’application.',
  },
} satisfies Record<string, Texts>;

/** What can be ticked here is several things, not one of them. */
const styles = html`${shopStyles}<style>
  .tick { display: flex; align-items: center; gap: 12px; }
  .tick::before { content: ''; flex: none; width: 22px; height: 22px; border: 2px solid var(--line); border-radius: 6px; font-size: 16px; line-height: 18px; text-align: center; color: #fff; }
  .tick:has(:checked)::before { content: '✓'; background: var(--green); border-color: var(--green); }
</style>`;

/**
 * Takes the language tag as it came and lowers it before looking up texts, as say does, so callers
 * pass the raw tag everywhere.
 */
const show = (tag: string, title: keyof typeof TEXTS, content: Markup) => {
  const language = tag.toLowerCase();
  return sitePage({language, title: textIn(TEXTS[title], language), content: html`${styles}${content}`});
};

const say = (tag: string, text: keyof typeof TEXTS) => textIn(TEXTS[text], tag.toLowerCase());

/**
 * Within this module the name hides the browser's alert. The role makes screen readers announce
 * the text.
 */
const alert = (tag: string, text: keyof typeof TEXTS) => html`<p role="alert">${say(tag, text)}</p>`;

export const checkedInPage = (tag: string) => show(tag, 'done', html`<p>${say(tag, 'passes')}</p>`);

/** Where somebody ticks who is there and what is not. Who has checked in already has nothing to tick. */
export const checkInPage = (
  tag: string,
  {passengers}: Booking,
  flights: readonly BookedFlight[],
  isRefused = false,
) => {
  // Without flights there is nothing to tick, so the page says that check-in is closed and leaves
  // out the form, whatever isRefused says.
  if (!flights.length) return show(tag, 'title', alert(tag, 'closed'));
  // Places carry no names. A place belongs to the passenger with the same index, so both lists
  // must keep the same order and length.
  const people = (flight: BookedFlight) =>
    flight.places.map(({checkInStatus}, index) => {
      const name = `${passengers[index]?.firstName} ${passengers[index]?.lastName}`;
      // The value joins the flight and the passenger's number, counted from 1: the second
      // traveller on flight X posts "X 2". All these boxes share one name, so whoever reads the
      // post must take every value of it, not just the first. Those already checked in get plain
      // text instead of a box and are never posted from here.
      return checkInStatus === 'CheckedIn'
        ? html`<p class="choice">✓ ${name} <small>${say(tag, 'isCheckedIn')}</small></p>`
        : html`<label class="choice tick"><input type="checkbox" name="passenger" value="${flight.flightId} ${index + 1}">${name}</label>`;
    });
  // A box that isn't ticked sends nothing, and none is marked as required, so the post may arrive
  // without travellers or without "agreed". The page for that case is this one with isRefused set;
  // its boxes start out empty again, as no earlier choice is passed in.
  return show(
    tag,
    'title',
    html`${isRefused && alert(tag, 'incomplete')}
<form method="post">
${flights.map(
  flight => html`${tripSummary([flight], speak(tag))}
<fieldset><legend>${say(tag, 'who')}</legend>${people(flight)}</fieldset>`,
)}
<fieldset><legend>${say(tag, 'prohibited')}</legend><p>${say(tag, 'items')}</p>
<label class="choice tick"><input type="checkbox" name="agreed">${say(tag, 'agreed')}</label></fieldset>
<div class="bar"><button>${say(tag, 'finish')}</button></div>
</form>`,
  );
};

export const refusedPage = (tag: string) => ({
  ...show(tag, 'title', alert(tag, 'foreign')),
  status: 403,
});
