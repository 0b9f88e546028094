/*
 * Builds the two forms of signing in, one to log in and one to register, and the plain page for a
 * request that was opened wrongly. formPage takes the settings of a form first and the visit
 * later, so both forms share one template and differ just in their data. When refused values come
 * along, the form is filled in again, except for the password, and shows the message of its
 * refusal. The markup goes through sitePage; the forms add a language cookie to it, the plain page
 * a status of 400.
 */
import {html} from 'hono/html';
import {type Texts, textIn} from '../texts';
import {rememberLanguage, sitePage} from './page';

/**
 * The satisfies check demands the texts but keeps the exact keys. A key of INPUTS needs an entry
 * here under the same name, because input() looks its label up that way.
 */
const TEXTS = {
  strange: {
    nl: 'Deze inlogpagina is niet op de juiste manier geopend.',
    en: 'This log-in page wasn’t opened correctly.',
    fr: 'Cette page de connexion n’a pas été ouverte correctement.',
  },
  cancel: {nl: 'Annuleren', en: 'Cancel', fr: 'Annuler'},
  firstName: {nl: 'Voornaam', en: 'First name', fr: 'Prénom'},
  lastName: {nl: 'Achternaam', en: 'Last name', fr: 'Nom'},
  email: {nl: 'E-mailadres', en: 'E-mail address', fr: 'Adresse e-mail'},
  password: {nl: 'Wachtwoord', en: 'Password', fr: 'Mot de passe'},
} satisfies Record<string, Texts>;

/**
 * A key serves as id, as target of the label and as the name under which the value is posted, so a
 * refused value is found again by that same key.
 */
const INPUTS = {
  firstName: {type: 'text', autocomplete: 'given-name'},
  lastName: {type: 'text', autocomplete: 'family-name'},
  email: {type: 'email', autocomplete: 'username'},
  password: {type: 'password', autocomplete: 'current-password'},
} as const;

type FormPage = {
  title: Texts;
  intro: Texts;
  /** With the fields that can be to blame. */
  refusal: {text: Texts; fields: readonly (keyof typeof INPUTS)[]};
  /**
   * In the order in which they appear on the page.
   */
  fields: readonly (keyof typeof INPUTS)[];
  /** The other way to an account. */
  other: {path: string; name: Texts};
};

const LOG_IN: FormPage = {
  title: {nl: 'Inloggen', en: 'Log in', fr: 'Se connecter'},
  intro: {
    nl: 'Met je Korbelund-account heb je al je reizen bij de hand.',
    en: 'With your Korbelund account, all your trips are in one place.',
    fr: 'Avec votre compte Korbelund, tous vos voyages sont à portée de main.',
  },
  refusal: {
    text: {
      nl: 'E-mailadres en wachtwoord horen niet bij elkaar. Probeer het nog eens.',
      en: 'This e-mail address and password don’t match. Please try again.',
      fr: 'L’adresse e-mail et le mot de passe ne correspondent pas. Veuillez réessayer.',
    },
    fields: ['email', 'password'],
  },
  fields: ['email', 'password'],
  other: {path: 'register', name: {nl: 'Account aanmaken', en: 'Create an account', fr: 'Créer un compte'}},
};

/**
 * Takes texts from LOG_IN while the module loads, so it has to stay below it.
 */
const REGISTER: FormPage = {
  title: LOG_IN.other.name,
  intro: LOG_IN.intro,
  refusal: {
    text: {
      nl: 'Er is al een account met dit e-mailadres.',
      en: 'There’s already an account with this e-mail address.',
      fr: 'Il existe déjà un compte avec cette adresse e-mail.',
    },
    fields: ['email'],
  },
  fields: ['firstName', 'lastName', 'email', 'password'],
  other: {
    path: 'authorize',
    name: {nl: 'Ik heb al een account', en: 'I already have an account', fr: 'J’ai déjà un compte'},
  },
};

/** The query says for whom somebody signs in, and goes along to the other page. */
export type Visit = {language: string; query: string};

/** Comes back with what was refused, never with a password. */
const formPage =
  ({title, intro, refusal, fields, other}: FormPage) =>
  ({language, query}: Visit, refused?: URLSearchParams) => {
    const say = (texts: Texts) => textIn(texts, language);
    const input = (name: keyof typeof INPUTS) => {
      const {type, autocomplete} = INPUTS[name];
      // After a refused registration this holds for email alone; after a refused log-in it holds
      // for email and password, since either may be wrong.
      const isRefused = refused !== undefined && refusal.fields.includes(name);
      const value = type === 'password' ? '' : (refused?.get(name) ?? '');
      // The aria-describedby value has no quotes because html would escape them inside an inserted
      // string. When isRefused is false, html leaves the attribute out.
      return html`<label for="${name}">${say(TEXTS[name])}</label>
<input id="${name}" name="${name}" type="${type}" autocomplete="${autocomplete}" required value="${value}" aria-invalid="${String(isRefused)}" ${isRefused && 'aria-describedby=wrong'}>`;
    };
    // Without an action the form posts to its own address, query included. The unnamed button must
    // stay before the cancel button, as Enter presses the first one in the form. Cancelling skips
    // the required fields through formnovalidate. The query is glued to the path, so it has to
    // bring its own question mark.
    const page = sitePage({
      language,
      title: say(title),
      content: html`<p>${say(intro)}</p>
<form method="post">
${refused && html`<p role="alert" id="wrong">${say(refusal.text)}</p>`}
${fields.map(input)}
<button>${say(title)}</button>
<a class="button plain" href="${other.path}${query}">${say(other.name)}</a>
<button class="quiet" name="cancel" value="yes" formnovalidate>${say(TEXTS.cancel)}</button>
</form>`,
    });
    return {...page, headers: rememberLanguage(language)};
  };

export const logInPage = formPage(LOG_IN);
export const registerPage = formPage(REGISTER);

/** For a request that does not come from the app: it must not lead anywhere. */
export const strangeRequestPage = ({language}: Visit) => ({
  ...sitePage({
    language,
    title: textIn(LOG_IN.title, language),
    content: html`<p>${textIn(TEXTS.strange, language)}</p>`,
  }),
  status: 400,
});
