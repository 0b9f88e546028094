/*
 * Draws the pages of a pretended bank for one transaction, all through show, which puts the amount
 * and the payee above whatever the page itself writes. They hand on the result in different ways.
 * idealPage posts a choice to its own address, and bankAppPage broadcasts a link to other pages of
 * the same origin. The challenge and frictionless pages send no form: a script moves on to the
 * return URL after a short wait, the former having first put the answer into a hidden input.
 */
import {html} from 'hono/html';
import {getPaRes, getRedirectResult} from '../payment/bank';
import type {Transaction} from '../payment/transactions';
import {type Texts, textIn} from '../texts';
import {type Markup, sitePage} from './page';

const TEXTS = {
  bank: {nl: 'Je bank', en: 'Your bank', fr: 'Votre banque'},
  pay: {nl: 'Betalen', en: 'Pay', fr: 'Payer'},
  cancel: {nl: 'Annuleren', en: 'Cancel', fr: 'Annuler'},
  to: {nl: 'Aan Korbelund', en: 'To Korbelund', fr: 'À Korbelund'},
  inApp: {
    nl: 'Betalen met de app van de bank',
    en: 'Pay with the bank’s app',
    fr: 'Payer avec l’application de la banque',
  },
  appTitle: {nl: 'De app van je bank', en: 'Your bank’s app', fr: 'L’application de votre banque'},
  back: {
    nl: 'Betalen en terug naar Korbelund',
    en: 'Pay and go back to Korbelund',
    fr: 'Payer et revenir à Korbelund',
  },
  whose: {nl: 'Is dit jouw betaling?', en: 'Is this your payment?', fr: 'Est-ce votre paiement\u202f?'},
  confirm: {nl: 'Ja, bevestigen', en: 'Yes, confirm', fr: 'Oui, confirmer'},
  refuse: {nl: 'Nee, weigeren', en: 'No, refuse', fr: 'Non, refuser'},
  checking: {
    nl: 'We controleren je kaart',
    en: 'Checking your card',
    fr: 'Vérification de votre carte',
  },
  tests: {nl: 'Wat er mis kan gaan', en: 'What can go wrong', fr: 'Ce qui peut mal tourner'},
  fail: {nl: 'Te weinig saldo', en: 'Not enough money', fr: 'Solde insuffisant'},
  silent: {
    nl: 'Betalen, en terug zonder bericht',
    en: 'Pay, and go back without a word',
    fr: 'Payer, et revenir sans réponse',
  },
  noApp: {
    nl: 'Naar een app die er niet is',
    en: 'Open an app that isn’t there',
    fr: 'Ouvrir une application absente',
  },
} satisfies Record<string, Texts>;

/**
 * Sets colour properties on the root. As show puts this into the content, it reaches the bank's
 * pages and leaves the rest of the site as it is.
 */
const styles = html`<style>
  :root { --green: #3d2a7d; --deep: #3d2a7d; }
  .amount { margin: 0 0 4px; font-size: 36px; font-weight: 600; }
  details { margin-top: 32px; padding-top: 16px; border-top: 1px solid #ddd; }
  summary { cursor: pointer; }
</style>`;

/**
 * The body comes as a function, because the language is known only here, from the transaction. The
 * callback gets a say that is already bound to it.
 */
const show = (
  {language, amount}: Transaction,
  title: keyof typeof TEXTS,
  write: (say: (text: keyof typeof TEXTS) => string) => Markup,
) => {
  const say = (text: keyof typeof TEXTS) => textIn(TEXTS[text], language);
  // The amount is in euros, not cents: 12.5 reads "€12.50" in English and "€ 12,50" in Dutch.
  const price = new Intl.NumberFormat(language, {style: 'currency', currency: 'EUR'}).format(amount);
  return sitePage({
    language,
    title: say(title),
    owner: say('bank'),
    content: html`${styles}<p class="amount">${price}</p><p>${say('to')}</p>${write(say)}`,
  });
};

/**
 * All the buttons submit the same form under the name "choice", and a browser sends only the value
 * of the one pressed: pay, app, cancel, fail or silent. Those values are what the handler of the
 * post has to know. The last entry is a plain link, so it posts nothing and leaves the transaction
 * alone.
 */
export const idealPage = (transaction: Transaction) =>
  show(
    transaction,
    'pay',
    say => html`<form method="post">
<button name="choice" value="pay">${say('pay')}</button>
<button name="choice" value="app" class="plain">${say('inApp')}</button>
<button name="choice" value="cancel" class="quiet">${say('cancel')}</button>
<details><summary>${say('tests')}</summary>
<button name="choice" value="fail" class="plain">${say('fail')}</button>
<button name="choice" value="silent" class="plain">${say('silent')}</button>
<a class="button plain" href="notinstalled://pay">${say('noApp')}</a>
</details></form>`,
  );

/** In a browser this page plays the app of the bank: the phone hands its link to the airline's. */
export const bankAppPage = (transaction: Transaction) => {
  // The result is appended with a question mark, so the return URL must not have a query of its
  // own.
  const link = `${transaction.returnUrl}?redirectResult=${getRedirectResult(transaction, 'yes')}`;
  // The link travels in a data attribute, where the html helper escapes it, and the script reads
  // it back from there. A BroadcastChannel reaches other open pages of the same origin but not the
  // sender, so this page stays as it is after the click.
  return show(
    transaction,
    'appTitle',
    say => html`<button data-link="${link}">${say('back')}</button>
<script>
  document.querySelector('button').onclick = ({target}) =>
    new BroadcastChannel('sandbox').postMessage({link: target.dataset.link});
</script>`,
  );
};

/** The answer is put into the page, where the app finds it, and the page goes on. */
export const challengePage = (transaction: Transaction) =>
  show(
    transaction,
    'whose',
    say => html`<button value="${getPaRes(transaction, 'yes')}">${say('confirm')}</button>
<button value="${getPaRes(transaction, 'no')}" class="plain">${say('refuse')}</button>
<form data-return="${transaction.returnUrl}"></form>
<script>
  const form = document.forms[0];
  const answer = ({target: {value}}) => {
    form.append(Object.assign(document.createElement('input'), {type: 'hidden', name: 'PaRes', value}));
    setTimeout(() => location.assign(form.dataset.return), 100);
  };
  for (const button of document.querySelectorAll('button')) button.onclick = answer;
</script>`,
  );

/** Nobody is asked anything. */
export const frictionlessPage = (transaction: Transaction) =>
  show(
    transaction,
    'checking',
    () => html`<form data-return="${transaction.returnUrl}"></form>
<script>
  addEventListener('load', () => setTimeout(() => location.assign(document.forms[0].dataset.return), 500));
</script>`,
  );
