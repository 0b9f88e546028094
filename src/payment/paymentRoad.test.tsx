import 'fake-indexeddb/auto';
import {act, fireEvent, screen} from '@testing-library/react';
import {useEffect} from 'react';
import {getPaRes, getRedirectResult} from '../../sandbox/payment/bank';
import {settingsFor} from '../../sandbox/settings';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import {getLocaleOfTag} from '../common/localeTags';
import {MANAGE_BOOKING_PATHS} from '../common/routeNames';
import type {ManageBookingParamList, PaymentWebViewParams} from '../core/navigation/RootParamList';
import {setLocale} from '../core/store/localizationSlice';
import type {AppDispatch} from '../core/store/RootState';
import {createCipher} from '../platform/browser/cipher';
import {crashReports} from '../platform/crashReports';
import {createStackNavigator} from '../platform/navigators';
import {createSessionFromApi} from '../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP} from '../trips/myTripsSlice';
import {DropdownFieldSelector} from '../ui/controls/fields/DropdownFieldSelector';
import {SheetContext, useShownSheets} from '../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import CreditCardPaymentScreen from './CreditCardPaymentScreen';
import PaymentMethodsScreen from './PaymentMethodsScreen';
import PaymentResult from './PaymentResult';
import PaymentStatusScreen from './PaymentStatusScreen';
import {payFreeSessionApi} from './paymentSlice';

const DEBT = 45.5;
const Stack = createStackNavigator<ManageBookingParamList>();
const Nothing = () => null;
const {BOOKING_DETAIL, PAYMENT, CREDIT_CARD_PAYMENT, PAYMENT_STATUS, PAYMENT_RESULT} = MANAGE_BOOKING_PATHS;

/** The sheet of a field, without the window around it. */
const Options = () => {
  const sheet = useShownSheets()[BottomSheetType.DROPDOWN_FIELD_SELECTOR];
  return (
    sheet && (
      <SheetContext value={sheet}>
        <DropdownFieldSelector />
      </SheetContext>
    )
  );
};

const Booking = () => (
  <>
    <Options />
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name={BOOKING_DETAIL} component={Nothing} />
      <Stack.Screen name={PAYMENT} component={PaymentMethodsScreen} />
      <Stack.Screen name={CREDIT_CARD_PAYMENT} component={CreditCardPaymentScreen} />
      <Stack.Screen name={PAYMENT_STATUS} component={PaymentStatusScreen} />
      <Stack.Screen name={PAYMENT_RESULT} component={PaymentResult} />
    </Stack.Navigator>
  </>
);

let app: ReturnType<typeof playSandbox>;

let isBankSilent = false;

/** Pays at once, and says so twice. A silent one only leads back. */
const Bank = ({route: {params}}: {route: {params: PaymentWebViewParams}}) => {
  useEffect(() => {
    const payment = app.world.transactions.at(-1);
    if (!payment) return;
    if (isBankSilent) return params.onUrlChange(payment.returnUrl);
    const address = `${payment.returnUrl}?redirectResult=${getRedirectResult(payment, 'yes')}`;
    for (const _ of [1, 2]) {
      if (params.selectedPaymentType === 'card') params.setPaRes(getPaRes(payment, 'yes'));
      params.onUrlChange(address);
    }
  }, [params]);
  return null;
};

/** What happens to the first answer of a call: the airline has done its work in any case. */
type Fate = 'comes' | 'is late' | 'is lost';
const LATE = 4000;

const playNetwork = (fates: [path: RegExp, fate: Fate][]) => {
  const send = globalThis.fetch;
  const open = [...fates];
  globalThis.fetch = async (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    const index = open.findIndex(([path]) => path.test(url));
    const [fate] = index < 0 ? [] : open.splice(index, 1).map(([, fate]) => fate);
    const answer = await send(input, init);
    if (fate === 'is late') await new Promise(resolve => setTimeout(resolve, LATE));
    if (fate === 'is lost') throw new TypeError('Network gone');
    return answer;
  };
};

// The first payment waits until all pages have been translated for the test.
jest.setTimeout(30_000);

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers({doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate']}));
afterEach(() => jest.useRealTimers());

const start = async () => {
  isBankSilent = false;
  app = playSandbox();
  const dispatch = ((action: never) => app.store.dispatch(action)) as AppDispatch;
  await app.signIn();
  dispatch(setLocale(getLocaleOfTag('en-EU')));
  const selectedTrip = {...INITIAL_SELECTED_TRIP, bookingReference: 'PY8D5F'};
  await dispatch(createSessionFromApi({selectedTrip, isSearchWithLoginToken: true}));
  const screens = drawScreens(app.store, {'manage-booking': Booking, 'payment-web-view': Bank});
  act(() => screens.navigation.navigate('manage-booking', {screen: PAYMENT}));
  await pass(100);
  return screens;
};

const CARD = {number: '4917654321098765', name: 'Iris Visser', code: '731'};

/** Does what the page asks for, and whatever can be pressed is pressed twice. */
const press = async (element: HTMLElement) => {
  fireEvent.click(element);
  fireEvent.click(element);
  await pass(100);
};
const pick = async (field: string, value: string) => {
  await press(screen.getByLabelText(new RegExp(`^${field}`)));
  fireEvent.click(screen.getByTestId(`dropdown-field-item-${value}`));
  await pass(1000);
};
const type = (field: string, value: string) =>
  fireEvent.change(screen.getByLabelText(field), {target: {value}});

const fillCard = async (number: string) => {
  type('Card number', number);
  await pass(100);
  type('Name on the card', CARD.name);
  type('Security code (CVC)', CARD.code);
  await pick('Expiry year', '2031');
  await pick('Expiry month', '09');
};

const getDebt = () => app.world.bookings.find(({reference}) => reference === 'PY8D5F')?.balanceDue;
/** Without the fee of the card. */
const getTaken = () =>
  app.world.transactions
    .filter(({bookingReference, status}) => bookingReference === 'PY8D5F' && status === 'Approved')
    .reduce((sum, {amount, fee = 0}) => sum + Math.round((amount - fee) * 100) / 100, 0);

const chooseMethod = async (method: 'iDEAL' | 'Credit card') => {
  await press(screen.getByLabelText(new RegExp(`^${method}`)));
  const conditions = screen.getByRole('checkbox');
  if (conditions.getAttribute('aria-checked') === 'false') fireEvent.click(conditions);
  await press(screen.getByLabelText('Continue'));
};

/** Tries to pay until the app says that it is done, and tells what the app has said meanwhile. */
const payAsTraveller = async (
  getScreen: () => string | undefined,
  method: 'iDEAL' | 'Credit card',
  cardNumber = CARD.number,
) => {
  const said: string[] = [];
  for (let step = 0; step < 40; step++) {
    const again = screen.queryByRole('button', {name: 'Try again'});
    const name = getScreen();
    if (name === PAYMENT_RESULT || name === BOOKING_DETAIL) return [...said, name];
    if (again) {
      if (screen.queryByText('Payment unsuccessful')) {
        said.push('failed');
        expect(getDebt()).toBe(DEBT);
      }
      await press(again);
    } else if (name === PAYMENT && screen.queryByText('Choose how you’d like to pay')) {
      await chooseMethod(method);
    } else if (name === CREDIT_CARD_PAYMENT && screen.queryByLabelText('Card number')) {
      await fillCard(cardNumber);
      await press(screen.getByLabelText('Pay'));
    }
    await pass(1000);
  }
  throw new Error(`Still at ${getScreen()}`);
};

const FATES: readonly Fate[] = ['comes', 'is late', 'is lost'];
const payments = FATES.flatMap(pay =>
  FATES.flatMap(authorization => FATES.map(status => ({pay, authorization, status}))),
);

test.each(
  payments.flatMap((fates, index) => ({
    ...fates,
    method: index % 2 ? ('iDEAL' as const) : ('Credit card' as const),
  })),
)(
  '$method: paid once when the first answer to the payment $pay, to the proof $authorization, to the question $status',
  async ({pay, authorization, status, method}) => {
    const {getScreen} = await start();
    playNetwork([
      [/payment\/v2\/(ideal|card)$/, pay],
      [/authorization$/, authorization],
      [/status$/, status],
    ]);
    const said = await payAsTraveller(getScreen, method);
    await pass(60_000);
    expect(getTaken() + (getDebt() ?? 0)).toBe(DEBT);
    if (said.includes(PAYMENT_RESULT)) expect(getDebt()).toBe(0);
  },
);

test('who goes back while the bank decides leaves the session to it, and comes to the booking', async () => {
  const {getScreen, navigation} = await start();
  const [session] = app.world.sessions;
  isBankSilent = true;
  await chooseMethod('iDEAL');
  await pass(1000);
  expect(getScreen()).toBe(PAYMENT_STATUS);
  act(() => navigation.goBack());
  await pass(1000);
  expect(getScreen()).toBe(BOOKING_DETAIL);
  expect(app.store.getState().shopping.session.data).toEqual({});
  expect(app.world.sessions).toEqual([session]);
});

test('who comes back from a bank to an app that was closed meanwhile finds the trips, and no failure', async () => {
  const {getScreen, navigation} = await start();
  const params = {redirectResult: 'pay:yes'};
  act(() => navigation.reset({routes: [{name: 'main'}]}));
  act(() => navigation.navigate('manage-booking', {screen: PAYMENT_STATUS, params}));
  await pass(10_000);
  expect(getScreen()).toBe('manage-booking-entry');
  expect(screen.queryByText('Payment unsuccessful')).toBeNull();
});

test('a payment that somebody has turned away from does not stand in the way of the next one', async () => {
  const {navigation} = await start();
  app.world.nextAnswers.push({path: '/payment/v2/ideal', delay: LATE, count: 1});
  await chooseMethod('iDEAL');
  act(() => navigation.goBack());
  for (const booking of app.world.bookings) booking.balanceDue = 0;
  const next = app.store.dispatch(payFreeSessionApi());
  await pass(2 * LATE);
  expect((await next).meta.requestStatus).toBe('fulfilled');
});

test('nobody pays the fee of a card before the page has shown it', async () => {
  const {getScreen} = await start();
  await chooseMethod('Credit card');
  playNetwork([[/\/card\/details$/, 'is late']]);
  await fillCard(CARD.number);
  await press(screen.getByLabelText('Pay'));
  await pass(LATE);
  expect(app.sent.filter(({url}) => url.endsWith('/payment/v2/card'))).toEqual([]);
  expect(screen.getByText(/46\.18/)).toBeTruthy();
  await press(screen.getByLabelText('Pay'));
  await pass(1000);
  expect([getScreen(), getTaken()]).toEqual([PAYMENT_RESULT, DEBT]);
});

test('who is called away before the fee of a card is known pays nothing', async () => {
  const {navigation} = await start();
  await chooseMethod('Credit card');
  app.world.nextAnswers.push({path: '/card/details', status: 500, delay: LATE, count: 1});
  await fillCard(CARD.number);
  await press(screen.getByLabelText('Pay'));
  act(() => navigation.navigate('main', {screen: 'home'}));
  await pass(3 * LATE);
  expect(app.sent.filter(({url}) => url.endsWith('/payment/v2/card'))).toEqual([]);
});

test('however long the network is away, the bank hears that the card is the traveller’s', async () => {
  const {getScreen} = await start();
  const send = globalThis.fetch;
  let goneAt = Number.POSITIVE_INFINITY;
  globalThis.fetch = (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    if (url.endsWith('/authorization')) goneAt = Math.min(goneAt, Date.now());
    const isGone = Date.now() >= goneAt && Date.now() < goneAt + 20_000;
    return isGone ? Promise.reject(new TypeError('Network gone')) : send(input, init);
  };
  expect(await payAsTraveller(getScreen, 'Credit card', '4917654321090004')).toEqual([PAYMENT_RESULT]);
  expect([getTaken(), getDebt()]).toEqual([DEBT, 0]);
});

test('nothing that the app does, keeps or reports holds a digit of the card', async () => {
  const {getScreen} = await start();
  const seen = app.recordActions();
  reportEventsTo((...event) => seen.push(event));
  const logs = (['log', 'info', 'warn', 'error', 'debug'] as const).map(level => jest.spyOn(console, level));
  const crashes = jest.spyOn(crashReports, 'report');

  app.world.nextAnswers.push({path: '/payment/v2/card', except: '/card/', status: 500, count: 1});
  expect(await payAsTraveller(getScreen, 'Credit card')).toEqual([PAYMENT_RESULT]);
  const sent = app.sent.map(({method, url}) => `${method} ${url}`);
  expect(sent.filter(call => call.endsWith('/payment/v2/card'))).toHaveLength(2);
  const cipher = createCipher(new TextEncoder().encode(settingsFor('http://sandbox').MMKV_ENCRYPTION_KEY));
  const stored = Object.values({...localStorage}).map(value => cipher.open(value));
  const all = [seen, stored, sent, app.world, [...logs, crashes].map(({mock}) => mock.calls), location.href];
  const text = JSON.stringify(all);
  expect(text).toContain('payment/payWithCardApi/pending');
  for (const digits of ['491765', '4321098', '098765', '4917 6', '203109'])
    expect(text).not.toContain(digits);
  expect(text).not.toMatch(/"(731|09|2031)"/);
  expect(document.body.innerHTML).not.toContain('4917');
  reportEventsTo(() => {});
});
