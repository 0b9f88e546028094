import type {PaymentAction} from '../../src/payment/wire/answers';
import {getCardStory} from './cards';
import type {Transaction} from './transactions';

/** What the bank lets the traveller bring back to the app: "yes" or "no", as only this bank writes it. */
const write = ({id}: Transaction, word: string) => `${id}:${word}`;

/** Stands in an address, and the app hands it over as it stood there. */
export const getRedirectResult = (transaction: Transaction, word: string) =>
  encodeURIComponent(write(transaction, word));

/** With characters that mean something else in addresses and forms. */
export const getPaRes = (transaction: Transaction, word: string) =>
  `+/${Buffer.from(write(transaction, word)).toString('base64')}=`;

const PATHS = {ideal: 'ideal', challenge: 'card', frictionless: 'frictionless'};

/** Where the traveller has to go. For a card that is a form to be sent. */
export const getBankAddress = (transaction: Transaction, origin: string): PaymentAction => {
  const {id, method, cardEnding, returnUrl} = transaction;
  const {page = 'challenge'} = getCardStory(cardEnding);
  const getUrl = (path: string) => `${origin}/bank/${path}/${encodeURIComponent(id)}`;
  if (method === 'ideal') return {method: 'GET', url: getUrl(PATHS.ideal)};
  // Without a question the request is its own answer.
  const PaReq = getPaRes(transaction, page === 'frictionless' ? 'yes' : 'ask');
  return {method: 'POST', url: getUrl(PATHS[page]), data: {PaReq, MD: 'a b&c', TermUrl: returnUrl}};
};
