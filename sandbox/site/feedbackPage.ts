/*
 * Draws a feedback form and the thanks that follow it, both through one helper that settles the
 * language and hands the texts to the page. The form posts to its own address; what is written
 * there isn't handled here.
 */
import {html} from 'hono/html';
import {type Texts, textIn} from '../texts';
import {type Markup, sitePage, toLanguage} from './page';

const TEXTS = {
  title: {
    nl: 'Wat vind je van de app?',
    en: 'What do you think of the app?',
    fr: 'Que pensez-vous de l’application\u202f?',
  },
  text: {nl: 'Je feedback', en: 'Your feedback', fr: 'Votre avis'},
  send: {nl: 'Versturen', en: 'Send', fr: 'Envoyer'},
  thanks: {nl: 'Bedankt!', en: 'Thank you!', fr: 'Merci\u202f!'},
  use: {
    nl: 'We gebruiken je feedback om de app beter te maken.',
    en: 'We’ll use your feedback to make the app better.',
    fr: 'Votre avis nous aide à améliorer l’application.',
  },
  close: {nl: 'Terug naar de app', en: 'Back to the app', fr: 'Retour à l’application'},
} satisfies Record<string, Texts>;

const page = (
  lang: string,
  title: keyof typeof TEXTS,
  write: (say: (name: keyof typeof TEXTS) => string) => Markup,
) => {
  // Both the texts and the page frame get the converted language, so they can't differ.
  const language = toLanguage(lang);
  const say = (name: keyof typeof TEXTS) => textIn(TEXTS[name], language);
  return sitePage({language, title: say(title), content: write(say)});
};

export const feedbackPage = (lang: string) =>
  page(
    lang,
    'title',
    say => html`<form method="post">
<label for="text">${say('text')}</label>
<textarea id="text" name="text" rows="6" required></textarea>
<button>${say('send')}</button>
</form>`,
  );

/**
 * The button tells the surrounding app to close the page. It needs the object that
 * react-native-webview puts into pages, so it works only inside the app.
 */
export const thanksPage = (lang: string) =>
  page(
    lang,
    'thanks',
    say => html`<p>${say('use')}</p>
<button onclick="ReactNativeWebView.postMessage('closed')">${say('close')}</button>`,
  );
