import {html} from 'hono/html';
import {type Texts, textIn} from '../texts';
import {sitePage} from './page';

const TEXTS = {
  title: {nl: 'Inloggen', en: 'Log in', fr: 'Se connecter'},
  intro: {
    nl: 'Met je Korbelund-account heb je al je reizen bij de hand.',
    en: 'With your Korbelund account, all your trips are in one place.',
    fr: 'Avec votre compte Korbelund, tous vos voyages sont à portée de main.',
  },
  email: {nl: 'E-mailadres', en: 'E-mail address', fr: 'Adresse e-mail'},
  password: {nl: 'Wachtwoord', en: 'Password', fr: 'Mot de passe'},
  submit: {nl: 'Inloggen', en: 'Log in', fr: 'Se connecter'},
  cancel: {nl: 'Annuleren', en: 'Cancel', fr: 'Annuler'},
  wrong: {
    nl: 'E-mailadres en wachtwoord horen niet bij elkaar. Probeer het nog eens.',
    en: 'This e-mail address and password don’t match. Please try again.',
    fr: 'L’adresse e-mail et le mot de passe ne correspondent pas. Veuillez réessayer.',
  },
  strange: {
    nl: 'Deze inlogpagina is niet op de juiste manier geopend.',
    en: 'This log-in page wasn’t opened correctly.',
    fr: 'Cette page de connexion n’a pas été ouverte correctement.',
  },
} satisfies Record<string, Texts>;

const textsIn = (language: string) => (name: keyof typeof TEXTS) => textIn(TEXTS[name], language);

/** Comes back with the address that was refused, never with a password. */
export const logInPage = (language: string, refused?: string) => {
  const text = textsIn(language);
  const isRefused = refused !== undefined;
  return sitePage({
    language,
    title: text('title'),
    content: html`<p>${text('intro')}</p>
<form method="post">
${isRefused && html`<p role="alert" id="wrong">${text('wrong')}</p>`}
<label for="email">${text('email')}</label>
<input id="email" name="email" type="email" inputmode="email" autocomplete="username" autocapitalize="none" required value="${refused ?? ''}" aria-invalid="${String(isRefused)}" ${isRefused && 'aria-describedby=wrong'}>
<label for="password">${text('password')}</label>
<input id="password" name="password" type="password" autocomplete="current-password" required aria-invalid="${String(isRefused)}" ${isRefused && 'aria-describedby=wrong'}>
<button>${text('submit')}</button>
<button class="plain" name="cancel" value="yes" formnovalidate>${text('cancel')}</button>
</form>`,
  });
};

/** For a request that does not come from the app: it must not lead anywhere. */
export const strangeRequestPage = (language: string) => {
  const text = textsIn(language);
  return {
    ...sitePage({language, title: text('title'), content: html`<p>${text('strange')}</p>`}),
    status: 400,
  };
};
