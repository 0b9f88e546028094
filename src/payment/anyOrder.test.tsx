import 'fake-indexeddb/auto';
import {act} from '@testing-library/react';
import type {ComponentProps} from 'react';
import {findSession, getMoney} from '../../sandbox/shopping/sessions';
import {createWorld} from '../../sandbox/world';
import {comeBack} from '../../tools/jest/appVisits';
import {
  canRead,
  chooseMethod,
  findInFront,
  isHeld,
  openPayment,
  type Payment,
  pass,
  playTime,
  press,
} from '../../tools/jest/playPayment';
import {MANAGE_BOOKING_PATHS} from '../common/routeNames';
import {
  createSessionFromApi,
  updateCabinLuggageProductToApi,
  updateSeatAssignmentsFromApi,
} from '../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP} from '../trips/myTripsSlice';
import type {CreditCardInfo} from './card/CreditCardInfo';

const {PAYMENT, CREDIT_CARD_PAYMENT, PAYMENT_STATUS, PAYMENT_RESULT} = MANAGE_BOOKING_PATHS;

/** A card that is filled in already: the form has tests of its own. */
let mockCardNumber: string;
jest.mock('./card/CreditCardInfo', () => ({
  CreditCardInfo: ({buttonArea}: ComponentProps<typeof CreditCardInfo>) => {
    const card = {cardBrand: 'visa', cardHolderName: 'Iris Visser', expiryMonth: '09', expiryYear: '2031'};
    return buttonArea(onValid => () => onValid({...card, cardNumber: mockCardNumber}));
  },
}));
/** Accepted at once, later, with a question or without one, not at all, and with a bank that says nothing. */
const CARDS = ['8765', '0002', '0004', '0005', '0007', '0012'].map(ending => `491765432109${ending}`);

/** The same throws in each run. */
const createDice = (seed: number) => {
  let state = seed;
  return <Side,>(sides: readonly Side[]) => {
    state = (state * 48_271) % 2_147_483_647;
    return sides[state % sides.length] as Side;
  };
};

/** Notes what each payment asks for, and what is due when it is sent. Also loses the network. */
const watchPayments = ({world, booking}: Payment) => {
  const payments: {thing: string; method: string; asked: number; due: number}[] = [];
  const watch = {payments, thing: '', callsUnderWay: 0, isOfflineUntil: 0};
  const send = globalThis.fetch;
  type Body = {shoppingSessionId: string; amount: number};
  const note = (method: string, {shoppingSessionId, amount: asked}: Body) => {
    const opened = findSession(world, shoppingSessionId);
    const isPending = booking.incompletePayments.some(({paymentStatus}) => paymentStatus === 'Pending');
    const due = opened && !isPending ? getMoney(opened).balanceDue : 0;
    payments.push({thing: watch.thing, method, asked, due});
  };
  globalThis.fetch = async (input, init) => {
    const request = new Request(input instanceof Request ? input : new URL(input, 'http://sandbox'), init);
    const [, method] = /payment\/v2\/(ideal|card)$/.exec(request.url) ?? [];
    if (method) note(method, await request.clone().json());
    watch.callsUnderWay++;
    try {
      if (Date.now() < watch.isOfflineUntil) throw new TypeError('Network gone');
      return await send(request);
    } finally {
      watch.callsUnderWay--;
    }
  };
  return watch;
};

/** Opens the payment for something new, with all forgotten that came before. */
const buy = async ({world, store, navigation, booking}: Payment, thing: 'debt' | 'bag' | 'seat') => {
  act(() => navigation.reset({routes: [{name: 'main'}]}));
  await pass(100_000);
  const fresh = createWorld().bookings.find(({reference}) => reference === booking.reference);
  Object.assign(booking, fresh, {balanceDue: thing === 'debt' ? 45.5 : 0});
  world.transactions = [];
  const selectedTrip = {...INITIAL_SELECTED_TRIP, bookingReference: booking.reference};
  await store.dispatch(createSessionFromApi({selectedTrip, isSearchWithLoginToken: true}));
  const {sessionId = '', inboundFlight: {flightId = ''} = {}} = store.getState().shopping.session.data;
  if (thing === 'bag') {
    const products = [{flightId, code: 'CLUG', passengerNumbers: [1]}];
    await store.dispatch(updateCabinLuggageProductToApi({sessionId, products}));
  }
  if (thing === 'seat') {
    const flightIdAndSeatAssignments = [{flightId, seats: [{passengerNumber: 1, seatReference: '2A'}]}];
    await store.dispatch(updateSeatAssignmentsFromApi({sessionId, selectedTrip, flightIdAndSeatAssignments}));
  }
  act(() => navigation.navigate('manage-booking', {screen: PAYMENT}));
  await pass(100);
};

// Takes half a minute, and several on a busy machine.
jest.setTimeout(400_000);
playTime();

test('whatever happens in whatever order, only what is due is asked for', async () => {
  const throwDice = createDice(33);
  const payment = await openPayment();
  const {world, navigation, booking, getScreen} = payment;
  const watch = watchPayments(payment);

  const goOn = async () => {
    const button = ['Try again', 'Go to your booking', 'Pay'].find(name => findInFront(name));
    if (isHeld()) await pass(2000);
    else if (button) await press(button);
    else if (canRead('Choose how you’d like to pay')) await chooseMethod(throwDice(['iDEAL', 'Credit card']));
    await pass(throwDice([0, 1000, 5000]));
  };
  const goBack = () => {
    if (!isHeld() && getScreen() !== PAYMENT_RESULT) act(() => navigation.goBack());
  };
  const answerNext = (answer: object) => () => {
    const path = throwDice(['/payment/v2/', 'financialSummary', '/status']);
    world.nextAnswers.push({path, count: 1, ...answer});
  };
  /** Nobody can know what changes after the airline was asked. */
  const betweenCalls = (change: () => void) => () => {
    if (!watch.callsUnderWay && !isHeld()) change();
  };
  const happenings = [
    ...[goOn, goOn, goOn, goOn, goOn, goOn],
    goBack,
    comeBack,
    answerNext({delay: 8000}),
    answerNext({status: 504, isDone: true}),
    answerNext({status: 500}),
    () => {
      watch.isOfflineUntil = Date.now() + throwDice([1000, 20_000]);
    },
    betweenCalls(() => {
      world.sessions = [];
    }),
    betweenCalls(() => {
      booking.balanceDue = throwDice([0, 20, 60]);
    }),
  ];

  for (let order = 0; order < 100; order++) {
    mockCardNumber = throwDice(CARDS);
    world.nextAnswers = [];
    const thing = throwDice(['debt', 'bag', 'seat'] as const);
    await buy(payment, thing);
    watch.thing = thing;
    const pages: (string | undefined)[] = [PAYMENT, CREDIT_CARD_PAYMENT, PAYMENT_STATUS, PAYMENT_RESULT];
    for (let step = 0; step < 8 && pages.includes(getScreen()); step++) {
      await throwDice(happenings)();
      await pass(100);
    }
  }
  expect(watch.payments.filter(({asked, due}) => asked !== due)).toEqual([]);
  expect(watch.payments.length).toBeGreaterThan(50);
  // Each thing in both ways.
  expect(new Set(watch.payments.map(({thing, method}) => thing + method)).size).toBe(6);
});
