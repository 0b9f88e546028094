import 'fake-indexeddb/auto';
import {act} from '@testing-library/react';
import {settingsFor} from '../../sandbox/settings';
import {comeBack} from '../../tools/jest/appVisits';
import {
  canRead,
  chooseMethod,
  DEBT,
  fillCard,
  findInFront,
  openPayment,
  pass,
  payAsTraveller,
  playTime,
  press,
} from '../../tools/jest/playPayment';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import {MANAGE_BOOKING_PATHS} from '../common/routeNames';
import {createCipher} from '../platform/browser/cipher';
import {crashReports} from '../platform/crashReports';

const {PAYMENT_RESULT} = MANAGE_BOOKING_PATHS;
const LATE = 4000;

// The first payment waits until all pages have been translated for the test.
jest.setTimeout(30_000);
playTime();

test('nobody pays the fee of a card before the page has shown it', async () => {
  const {world, getScreen, getTaken, getAsked} = await openPayment();
  await chooseMethod('Credit card');
  world.nextAnswers.push({path: '/card/details', delay: LATE, count: 1});
  await fillCard();
  await press('Pay');
  await pass(LATE);
  expect(await getAsked()).toEqual([]);
  expect(canRead(/46\.64/)).toBe(true);
  expect(canRead(/^The amount has changed/)).toBe(true);
  await press('Pay');
  await pass(1000);
  expect([getScreen(), getTaken()]).toEqual([PAYMENT_RESULT, DEBT]);
});

test('who pays with a card whose fee nobody can tell has read that it may be added', async () => {
  const {world, getScreen, getAsked} = await openPayment();
  await chooseMethod('Credit card');
  world.nextAnswers.push({path: '/card/details', status: 503, delay: LATE});
  await fillCard();
  await press('Pay');
  await pass(LATE);
  expect(await getAsked()).toEqual([]);
  expect(canRead(/^The fee for this card isn’t known/)).toBe(true);
  world.nextAnswers.push({path: '/payment/v2/card', except: '/card/', status: 503, count: 1});
  await press('Pay');
  await pass(2 * LATE);
  await press('Try again');
  await pass(1000);
  expect([getScreen(), await getAsked()]).toEqual([PAYMENT_RESULT, [DEBT, DEBT]]);
});

test('who is called away before the fee of a card is known pays nothing', async () => {
  const {world, navigation, getAsked} = await openPayment();
  await chooseMethod('Credit card');
  world.nextAnswers.push({path: '/card/details', status: 500, delay: LATE, count: 1});
  await fillCard();
  await press('Pay');
  act(() => navigation.navigate('main', {screen: 'home'}));
  await pass(3 * LATE);
  expect(await getAsked()).toEqual([]);
});

test('who comes back to a card after a minute goes on with it, and after hours types in nothing for nothing', async () => {
  const {world} = await openPayment();
  await chooseMethod('Credit card');
  await fillCard();
  const getNumber = () => findInFront('Card number')?.getAttribute('value');
  const typed = getNumber();
  comeBack();
  await pass(LATE);
  expect([typed, canRead('This took too long')]).toEqual([getNumber(), false]);
  world.sessions = [];
  comeBack();
  await pass(LATE);
  expect([getNumber(), canRead('This took too long')]).toEqual([undefined, true]);
});

test('nothing that the app does, keeps or reports holds a digit of the card', async () => {
  const payment = await openPayment();
  const seen = payment.recordActions();
  reportEventsTo((...event) => seen.push(event));
  const logs = (['log', 'info', 'warn', 'error', 'debug'] as const).map(level => jest.spyOn(console, level));
  const crashes = jest.spyOn(crashReports, 'report');

  payment.world.nextAnswers.push({path: '/payment/v2/card', except: '/card/', status: 500, count: 1});
  expect(await payAsTraveller(payment, 'Credit card')).toEqual([PAYMENT_RESULT]);
  const sent = payment.sent.map(({method, url}) => `${method} ${url}`);
  expect(sent.filter(call => call.endsWith('/payment/v2/card'))).toHaveLength(2);
  const cipher = createCipher(new TextEncoder().encode(settingsFor('http://sandbox').MMKV_ENCRYPTION_KEY));
  const stored = Object.values({...localStorage}).map(value => cipher.open(value));
  const all = [
    seen,
    stored,
    sent,
    payment.world,
    [...logs, crashes].map(({mock}) => mock.calls),
    location.href,
  ];
  const text = JSON.stringify(all);
  expect(text).toContain('payment/payWithCardApi/pending');
  for (const digits of ['491765', '4321098', '098765', '4917 6', '203109'])
    expect(text).not.toContain(digits);
  expect(text).not.toMatch(/"(731|09|2031)"/);
  expect(document.body.innerHTML).not.toContain('4917');
  reportEventsTo(() => {});
});
