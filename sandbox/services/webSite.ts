import {html} from 'hono/html';
import {airports} from '../network';
import type {Route} from '../route';
import {linksPage, sendOn} from '../site/linksPage';
import {languageOf, sitePage} from '../site/page';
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

/** The airline's web site. At the top of a window the app answers its addresses, as on a phone. */
export const siteRoutes: Route[] = [
  [
    'GET',
    '/',
    ({url}) => {
      const language = languageOf(url);
      return sitePage({
        language,
        title: textIn(HOME, language),
        content: html`<p>${textIn(GREETING, language)}</p>`,
      });
    },
  ],
  [
    'GET',
    '/:page{(.+/)?(destinations|aeroports)(/.*)?}',
    ({url}) => {
      const language = languageOf(url);
      const places = airports.map(({name}) => textIn(name, language)).sort(Intl.Collator(language).compare);
      return sitePage({
        language,
        title: textIn(DESTINATIONS, language),
        content: html`<ul>${places.map(place => html`<li>${place}</li>`)}</ul>`,
      });
    },
  ],
  [
    'GET',
    '*',
    ({url}) => {
      const language = languageOf(url);
      return {
        ...sitePage({language, title: textIn(MISSING, language), content: html`<p>${url.pathname}</p>`}),
        status: 404,
      };
    },
  ],
];
