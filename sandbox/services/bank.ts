import {getRedirectResult} from '../payment/bank';
import {decideLater, type Transaction} from '../payment/transactions';
import {type Answer, type Ask, form, notFound, type Reply, type Route} from '../route';
import {bankAppPage, challengePage, frictionlessPage, idealPage} from '../site/bankPages';
import type {World} from '../world';

const withTransaction =
  (answer: (transaction: Transaction, ask: Ask, world: World) => Reply): Answer =>
  (ask, world) => {
    const transaction = world.transactions.find(({id}) => id === ask.params.transaction);
    return transaction ? answer(transaction, ask, world) : notFound;
  };

/** The airline hears of it from the app at once, and else a little later from the bank. */
const TELLS_AFTER = 4000;

const CHOICES: Readonly<Record<string, {decision: 'Approved' | 'Declined'; word?: string}>> = {
  pay: {decision: 'Approved', word: 'yes'},
  cancel: {decision: 'Declined', word: 'no'},
  fail: {decision: 'Declined', word: 'no'},
  silent: {decision: 'Approved'},
};

const leadBack = ({returnUrl}: Transaction, result: string): Reply => ({
  status: 303,
  headers: {location: returnUrl + result},
});

/** Nobody is asked again for what has been paid, as after a gap in the network. */
const ask = withTransaction(transaction => {
  const isPaid = transaction.status === 'Approved' || transaction.decision.status === 'Approved';
  return isPaid
    ? leadBack(transaction, `?redirectResult=${getRedirectResult(transaction, 'yes')}`)
    : idealPage(transaction);
});

const choose = withTransaction((transaction, sent, world) => {
  const choice = CHOICES[form(sent).get('choice') ?? ''];
  if (!choice) return bankAppPage(transaction);
  const {decision, word} = choice;
  if (transaction.status === 'Action') decideLater(world, transaction, decision, TELLS_AFTER);
  const result = word ? `?redirectResult=${getRedirectResult(transaction, word)}` : '';
  return leadBack(transaction, result);
});

/** Where travellers pay, or prove that a card is theirs. */
export const bankRoutes: Route[] = [
  ['GET', '/bank/ideal/:transaction', ask],
  ['POST', '/bank/ideal/:transaction', choose],
  ['POST', '/bank/card/:transaction', withTransaction(challengePage)],
  ['POST', '/bank/frictionless/:transaction', withTransaction(frictionlessPage)],
];
