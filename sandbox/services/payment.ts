import type {PaymentStatusAnswer} from '../../src/payment/wire/answers';
import {isOpenTo} from '../bookings';
import {getBankAddress, getPaRes, getRedirectResult} from '../payment/bank';
import {FEE_PERCENTAGE, getBrands, getCardStory, getFee} from '../payment/cards';
import {beginTransaction, decideLater, endTransaction, type Transaction} from '../payment/transactions';
import {type Answer, type Ask, json, notFound, type Reply, type Route} from '../route';
import {approvePayment} from '../shopping/payments';
import {getMoney, type Opened, toCents} from '../shopping/sessions';
import {bearerOf} from '../tokens';
import type {World} from '../world';
import {inSession, REFUSALS, refuse} from './inSession';

type Order = {
  shoppingSessionId: string;
  amount: number;
  language: string;
  pointOfSale: string;
  returnUrl: string;
  cardNumber: string;
  brand: string;
};

/** The session stands in the body. */
const paying =
  (pay: (opened: Opened, order: Partial<Order>, ask: Ask) => Reply): Answer =>
  (ask, world) => {
    const order = json<Order>(ask);
    if (!order.shoppingSessionId) return notFound;
    const answer = inSession(opened => pay(opened, order, ask));
    return answer({...ask, params: {...ask.params, id: order.shoppingSessionId}}, world);
  };

/** Ends an order that costs nothing: what was chosen, or another flight, belongs to the booking then. */
const payNothing = paying((opened, {shoppingSessionId}) => {
  if (getMoney(opened).balanceDue > 0) return REFUSALS.unavailable;
  approvePayment(opened);
  return {json: {data: {transactionId: `free-${shoppingSessionId}`}, links: []}};
});

/** Not in the way of a second payment while the first one runs: that is for the app to see to. */
const isDue = (opened: Opened, {amount}: Partial<Order>) => {
  const {balanceDue} = getMoney(opened);
  return balanceDue > 0 && amount === balanceDue;
};

const getStatusPath = ({id}: Transaction) => `/payment/v2/${encodeURIComponent(id)}/status`;

const accept = (transaction: Transaction): Reply => ({
  json: {
    data: {transactionId: transaction.id},
    links: getCardStory(transaction.cardEnding).hasNoLink
      ? []
      : [{href: getStatusPath(transaction), rel: 'status', method: 'GET'}],
  },
});

const payWithIdeal = paying((opened, order) => {
  const {amount = 0, language = 'en', returnUrl = ''} = order;
  if (!isDue(opened, order)) return REFUSALS.unavailable;
  return accept(
    beginTransaction(opened, {
      method: 'ideal',
      paymentType: 'iDEAL',
      amount,
      language,
      returnUrl,
      status: 'Action',
    }),
  );
});

const payWithCard = paying((opened, order) => {
  const {amount = 0, returnUrl = '', cardNumber = '', pointOfSale = '', brand} = order;
  const cardEnding = cardNumber.slice(-4);
  const fee = getFee(cardNumber, amount) ?? 0;
  const {refusal, page, decision = 'Declined', after} = getCardStory(cardEnding);
  if (refusal) return {status: refusal, json: {type: 'Refused', status: refusal}};
  if (!isDue(opened, order)) return REFUSALS.unavailable;
  const transaction = beginTransaction(opened, {
    method: 'card',
    paymentType: TITLES[brand ?? ''] ?? 'Card',
    amount: toCents(amount + fee),
    fee,
    cardEnding,
    language: LANGUAGES[pointOfSale] ?? 'en',
    returnUrl,
    status: page ? 'Action' : 'Pending',
  });
  if (!page) decideLater(opened.world, transaction, decision, after);
  return accept(transaction);
});

/** As travellers read them. */
const TITLES: Readonly<Record<string, string>> = {
  visa: 'Visa',
  mc: 'Mastercard',
  amex: 'American Express',
  bcmc: 'Bancontact',
  cartebancaire: 'Carte Bancaire',
  uatp: 'UATP',
};

/** The service is told the language for iDEAL alone. */
const LANGUAGES: Readonly<Record<string, string>> = {NL: 'nl', BE: 'nl', FR: 'fr'};

const withTransaction =
  (answer: (transaction: Transaction, ask: Ask, world: World) => Reply): Answer =>
  (ask, world) => {
    const transaction = world.transactions.find(({id}) => id === ask.params.transaction);
    const booking = world.bookings.find(({reference}) => reference === transaction?.bookingReference);
    if (!transaction || !booking) return notFound;
    return isOpenTo(booking, bearerOf(ask.headers)) ? answer(transaction, ask, world) : refuse(ask);
  };

const REASONS: Readonly<Record<Transaction['method'], string>> = {
  ideal: 'The bank received no payment',
  card: 'Refused by the issuer of the card',
};

const tellStatus = withTransaction((transaction, {url}) => {
  const {status, method, bookingReference, cardEnding} = transaction;
  const {isStatusBroken, hasNoReference} = getCardStory(cardEnding);
  if (isStatusBroken) return {status: 500, json: {type: 'InternalServerError'}};
  const data: PaymentStatusAnswer['data'] = {
    status,
    ...(status === 'Approved' && !hasNoReference && {bookingReference}),
    ...(status === 'Declined' && {reason: REASONS[method]}),
    ...(status === 'Action' && {action: getBankAddress(transaction, url.origin)}),
  };
  return {json: {data, links: []}};
});

/** The app hands over what the bank gave the traveller, letter for letter. */
const authorize = withTransaction((transaction, ask, world) => {
  const {paRes, redirectResult} = json<{paRes: string; redirectResult: string}>(ask);
  const given = transaction.method === 'card' ? paRes : redirectResult;
  const write = transaction.method === 'card' ? getPaRes : getRedirectResult;
  const {isAuthorizationRefused} = getCardStory(transaction.cardEnding);
  const isOpen = transaction.status === 'Action';
  if (!isOpen || isAuthorizationRefused || !['yes', 'no'].some(word => write(transaction, word) === given)) {
    if (isOpen && isAuthorizationRefused) endTransaction(world, transaction, 'Declined');
    return REFUSALS.unknown;
  }
  endTransaction(world, transaction, given === write(transaction, 'yes') ? 'Approved' : 'Declined');
  return {json: {data: {transactionId: transaction.id}, links: []}};
});

const describeCard = paying((_, {amount = 0, cardNumber = ''}) => {
  const fee = getFee(cardNumber, amount);
  if (fee === undefined) return {status: 500, json: {type: 'InternalServerError'}};
  const balanceDue = toCents(amount + fee);
  return {
    json: {data: {fee, feePercentage: FEE_PERCENTAGE, balanceDue, brands: getBrands(cardNumber)}, links: []},
  };
});

const ISSUERS = ['Dijkbank', 'Noorderbank', 'Spaarbank Zuid'].map((name, index) => ({
  id: `000${index + 1}`,
  name,
}));
/** Where people have an account with one of these banks. */
const WITH_IDEAL = ['NL', 'BE', 'EU'];

const listMethods: Answer = ({url}) => {
  const hasIdeal = WITH_IDEAL.includes(url.searchParams.get('pointOfSale') ?? '');
  const ideal = {name: 'ideal', paymentFeeWaived: true, issuers: ISSUERS};
  const card = {name: 'card', paymentFeeWaived: false, issuers: []};
  return {json: {data: hasIdeal ? [ideal, card] : [card]}};
};

const PAYMENT = '/backend/payment/v2';

export const paymentRoutes: Route[] = [
  ['GET', `${PAYMENT}/methods`, listMethods],
  ['POST', `${PAYMENT}/`, payNothing],
  ['POST', `${PAYMENT}/ideal`, payWithIdeal],
  ['POST', `${PAYMENT}/card`, payWithCard],
  ['POST', `${PAYMENT}/:method{ideal|card}/details`, describeCard],
  ['POST', `${PAYMENT}/:method{ideal|card}/:transaction/authorization`, authorize],
  ['GET', `${PAYMENT}/:transaction/status`, tellStatus],
];
