/*
 * Answers the pages of a small website in Dutch, English or French, written as Hono html
 * fragments. A page is a title in several languages plus a Write function; show joins the two into
 * an Answer that reads the language from the request once, so title and content agree. Most
 * content comes from say, also for the routes made from the pages table, while the list of places
 * and the flight status are worked out on request.
 */
import {html} from 'hono/html';
import {airports} from '../network';
import type {Answer, Ask, Route} from '../route';
import {departures} from '../site/departures';
import {linksPage, sendOn} from '../site/linksPage';
import {languageOf, type Markup, sitePage} from '../site/page';
import {pages, resale, type Way} from '../site/pages';
import {type Texts, textIn} from '../texts';
import {now, type World} from '../world';

export const testPageRoutes: Route[] = [
  ['GET', '/sandbox/links', linksPage],
  ['GET', '/sandbox/links/:target', sendOn],
];

const HOME: Texts = {nl: 'Welkom aan boord', en: 'Welcome on board', fr: 'Bienvenue à bord'};
const GREETING: Texts = {
  nl: 'Hier begint de website van Korbelund.',
  en: 'This is where Korbelund’s website begins.',
  fr: 'Ici commence le site de Korbelund.',
};
const DESTINATIONS: Texts = {
  nl: 'Hier vliegen we naartoe',
  en: 'Where we fly',
  fr: 'Nos destinations',
};
const MISSING: Texts = {
  nl: 'We kunnen deze pagina niet vinden',
  en: 'We can’t find this page',
  fr: 'Cette page est introuvable',
};

const FLIGHT_STATUS: Texts = {nl: 'Vluchtstatus', en: 'Flight status', fr: 'Statut des vols'};

type Write = (language: string, ask: Ask, world: World) => Markup;

const show =
  (title: Texts, write: Write): Answer =>
  (ask, world) => {
    const language = languageOf(ask);
    return sitePage({language, title: textIn(title, language), content: write(language, ask, world)});
  };

/**
 * An href that begins with a scheme, such as mailto:, stays as it is. Any other gets the language
 * in front, so in English 'flight-status' becomes '/en/flight-status'; it must not begin with a
 * slash itself.
 */
const say =
  (text: Texts, ways: Way[] = []): Write =>
  language =>
    html`<p>${textIn(text, language)}</p>${ways.map(
      way =>
        html`<a class="button" href="${/^\w+:/.test(way.href) ? '' : `/${language}/`}${way.href}">${textIn(way.text, language)}</a>`,
    )}`;

const listPlaces: Write = language => {
  // Names are translated before they are sorted, because the order depends on the language. The
  // sort works on the new array from map, so the shared airports keep their order.
  const places = airports.map(({name}) => textIn(name, language)).sort(Intl.Collator(language).compare);
  return html`<ul>${places.map(place => html`<li>${place}</li>`)}</ul>`;
};

/**
 * The status stands after the spread, so that 404 wins over a status in what show returns.
 */
export const missingPage: Answer = (ask, world) => ({
  ...show(MISSING, (_, {url}) => html`<p>${url.pathname}</p>`)(ask, world),
  status: 404,
});

/** The airline's web site. At the top of a window the app answers its addresses, as on a phone. */
export const siteRoutes: Route[] = [
  ['GET', '/', show(HOME, say(GREETING))],
  ['GET', '/:language{(nl|en|fr)(-..)?}', show(HOME, say(GREETING))],
  ['GET', '/:page{(.+/)?(destinations|aeroports)(/.*)?}', show(DESTINATIONS, listPlaces)],
  [
    'GET',
    '/:language/flight-status',
    show(FLIGHT_STATUS, (language, _, world) => departures(language, now(world))),
  ],
  ['GET', '/resale/:language', show(resale.title, say(resale.text, resale.ways))],
  ...Object.entries(pages).map(
    ([path, {title, text, ways}]): Route => ['GET', `/:language${path}`, show(title, say(text, ways))],
  ),
];
