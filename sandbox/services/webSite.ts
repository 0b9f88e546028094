import {html} from 'hono/html';
import {airports} from '../network';
import type {Answer, Ask, Route} from '../route';
import {linksPage, sendOn} from '../site/linksPage';
import {languageOf, type Markup, sitePage} from '../site/page';
import {pages} from '../site/pages';
import {type Texts, textIn} from '../texts';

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

type Write = (language: string, ask: Ask) => Markup;

const show =
  (title: Texts, write: Write): Answer =>
  ask => {
    const language = languageOf(ask);
    return sitePage({language, title: textIn(title, language), content: write(language, ask)});
  };

const say =
  (text: Texts): Write =>
  language =>
    html`<p>${textIn(text, language)}</p>`;

const listPlaces: Write = language => {
  const places = airports.map(({name}) => textIn(name, language)).sort(Intl.Collator(language).compare);
  return html`<ul>${places.map(place => html`<li>${place}</li>`)}</ul>`;
};

const isMissing: Answer = (ask, world) => ({
  ...show(MISSING, (_, {url}) => html`<p>${url.pathname}</p>`)(ask, world),
  status: 404,
});

/** The airline's web site. At the top of a window the app answers its addresses, as on a phone. */
export const siteRoutes: Route[] = [
  ['GET', '/', show(HOME, say(GREETING))],
  ['GET', '/:language{(nl|en|fr)(-..)?}', show(HOME, say(GREETING))],
  ['GET', '/:page{(.+/)?(destinations|aeroports)(/.*)?}', show(DESTINATIONS, listPlaces)],
  ...Object.entries(pages).map(
    ([path, {title, text}]): Route => ['GET', `/:language${path}`, show(title, say(text))],
  ),
  ['GET', '*', isMissing],
];
