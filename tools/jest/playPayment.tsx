import {act, fireEvent, screen} from '@testing-library/react';
import {useEffect} from 'react';
import {getPaRes, getRedirectResult} from '../../sandbox/payment/bank';
import {getLocaleOfTag} from '../../src/common/localeTags';
import {MANAGE_BOOKING_PATHS} from '../../src/common/routeNames';
import type {ManageBookingParamList, PaymentWebViewParams} from '../../src/core/navigation/RootParamList';
import {setLocale} from '../../src/core/store/localizationSlice';
import type {AppDispatch} from '../../src/core/store/RootState';
import CreditCardPaymentScreen from '../../src/payment/CreditCardPaymentScreen';
import PaymentMethodsScreen from '../../src/payment/PaymentMethodsScreen';
import PaymentResult from '../../src/payment/PaymentResult';
import PaymentStatusScreen from '../../src/payment/PaymentStatusScreen';
import {createStackNavigator} from '../../src/platform/navigators';
import {createSessionFromApi} from '../../src/shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP} from '../../src/trips/myTripsSlice';
import {LoaderProvider} from '../../src/ui/components/loading/LoaderProvider';
import {DropdownFieldSelector} from '../../src/ui/controls/fields/DropdownFieldSelector';
import {SheetContext, useShownSheets} from '../../src/ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../src/ui/controls/windows/SheetPayloads';
import {drawScreens} from './drawScreens';
import {playSandbox} from './playSandbox';

const REFERENCE = 'PY8D5F';
/**
 * Compared with the balance after each failed attempt. A payment of it that is approved once adds
 * 45.95 to what getTaken returns, and a second one would make that 91.9.
 */
export const DEBT = 45.95;
export const CARD = '4917654321098765';

const Stack = createStackNavigator<ManageBookingParamList>();
const Nothing = () => null;
const {BOOKING_DETAIL, PAYMENT, CREDIT_CARD_PAYMENT, PAYMENT_STATUS, PAYMENT_RESULT} = MANAGE_BOOKING_PATHS;

/** The sheet of a field, without the window around it. */
const Options = () => {
  // Without an open dropdown nothing is drawn here. pick first presses the field and only then
  // looks for the item in this sheet.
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
  <LoaderProvider>
    <Options />
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name={BOOKING_DETAIL} component={Nothing} />
      <Stack.Screen name={PAYMENT} component={PaymentMethodsScreen} />
      <Stack.Screen name={CREDIT_CARD_PAYMENT} component={CreditCardPaymentScreen} />
      <Stack.Screen name={PAYMENT_STATUS} component={PaymentStatusScreen} />
      <Stack.Screen name={PAYMENT_RESULT} component={PaymentResult} />
    </Stack.Navigator>
  </LoaderProvider>
);

/** In which everything happens as fast as the test wants. */
export const playTime = () => {
  // These three stay real because Node's own streams and promises lean on them: faked, the body of
  // a request could stand still while the test waits for it.
  beforeEach(() => jest.useFakeTimers({doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate']}));
  afterEach(() => jest.useRealTimers());
};
/**
 * The async variant lets promise callbacks run between the timers, so a timer set after an answer
 * has come still fires within the same stretch. act applies the React updates that follow.
 */
export const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// To find out how a screen reader calls each element takes longer than all else that a payment does.
const isMeant = (element: Element, name: string | RegExp) => {
  // A string has to be the whole label, while a pattern may match a part: /^Expiry year/ also
  // finds a field whose label goes on with the chosen value. An element with an empty label
  // matches no name that has letters.
  const label = element.getAttribute('aria-label') ?? '';
  return typeof name === 'string' ? label === name : name.test(label);
};
/** Covered pages are still there. */
const isInFront = (element: Element) => !element.closest('[inert]');
export const canRead = (text: string | RegExp) => screen.queryAllByText(text).some(isInFront);
export const findInFront = (name: string | RegExp) =>
  [...document.querySelectorAll('[aria-label]')].find(
    element => isMeant(element, name) && isInFront(element),
  );

/** By the spinner over all screens. */
export const isHeld = () => document.querySelector('[data-testid=loader-modal]') !== null;

/** Does what the page asks for, and whatever can be pressed is pressed twice. */
export const press = async (name: string | RegExp) => {
  const element = findInFront(name);
  if (!element) throw new Error(`Nothing to press: ${name}`);
  fireEvent.click(element);
  // Goes to the element found before, without a new look, even if the first click has already led
  // elsewhere. A screen must therefore take the two as one press.
  fireEvent.click(element);
  await pass(100);
};
const pick = async (field: string, value: string) => {
  await press(new RegExp(`^${field}`));
  fireEvent.click(screen.getByTestId(`dropdown-field-item-${value}`));
  await pass(1000);
};
const type = (field: string, value: string) => {
  // A field that is not in front is passed over silently; the payment then fails to go on, rather
  // than this step.
  const input = findInFront(field);
  if (input) fireEvent.change(input, {target: {value}});
};

export const fillCard = async (number = CARD) => {
  type('Card number', number);
  await pass(100);
  type('Name on the card', 'Iris Visser');
  type('Security code (CVC)', '731');
  await pick('Expiry year', '2031');
  await pick('Expiry month', '09');
};

export type Method = 'iDEAL' | 'Credit card';

export const chooseMethod = async (method: Method) => {
  await press(new RegExp(`^${method}`));
  // Only a box without a tick is looked for, so choosing a method again leaves an earlier tick
  // alone. It is clicked directly, because press would click twice and could take the tick away
  // again.
  const conditions = document.querySelector('[role=checkbox][aria-checked=false]');
  if (conditions) fireEvent.click(conditions);
  await press('Continue');
};

/**
 * The navigator gives Bank nothing but its route, so the behaviour of the bank reaches it through
 * this variable. Each openPayment replaces it, which means that one payment can be open at a time.
 */
let visitBank: (params: PaymentWebViewParams) => void;
const Bank = ({route: {params}}: {route: {params: PaymentWebViewParams}}) => {
  useEffect(() => visitBank(params), [params]);
  return null;
};

/** One that keeps its page says only there that the card is the traveller's. */
type BankAnswer = 'pays' | 'keeps its page' | 'waits' | 'says nothing' | 'forges';

/** A customer at the ways to pay for a booking that owes money. The bank pays at once, and says so twice. */
export const openPayment = async (bankAnswer: BankAnswer = 'pays') => {
  const app = playSandbox();
  const {world} = app;
  visitBank = params => {
    const payment = world.transactions.at(-1);
    // A bank that waits leaves its page open without calling back, as does one that finds no
    // transaction.
    if (!payment || bankAnswer === 'waits') return;
    if (bankAnswer === 'says nothing') return params.onUrlChange(payment.returnUrl);
    // Of the answers that get this far only 'pays' carries a real result. For 'keeps its page' the
    // junk is never sent, and a forging bank still hands over a valid PaRes when the payment is by
    // card.
    const result = bankAnswer === 'pays' ? getRedirectResult(payment, 'yes') : 'junk';
    for (const _ of [1, 2]) {
      // Comes before the change of address, so that the app has the proof of the card when it
      // learns that the traveller returns.
      if (params.selectedPaymentType === 'card') params.setPaRes(getPaRes(payment, 'yes'));
      if (bankAnswer !== 'keeps its page')
        params.onUrlChange(`${payment.returnUrl}?redirectResult=${result}`);
    }
  };
  const dispatch = ((action: never) => app.store.dispatch(action)) as AppDispatch;
  await app.signIn();
  dispatch(setLocale(getLocaleOfTag('en-EU')));
  const selectedTrip = {...INITIAL_SELECTED_TRIP, bookingReference: REFERENCE};
  // Needs the sign-in above, and is awaited so that the booking is in the store before the payment
  // screen is drawn.
  await dispatch(createSessionFromApi({selectedTrip, isSearchWithLoginToken: true}));
  const screens = drawScreens(app.store, {'manage-booking': Booking, 'payment-web-view': Bank});
  act(() => screens.navigation.navigate('manage-booking', {screen: PAYMENT}));
  await pass(100);

  // This is the object in the sandbox's own list and no copy, so a test that reads its balance
  // later sees what has been changed on it.
  const booking = world.bookings.find(({reference}) => reference === REFERENCE);
  if (!booking) throw new Error(`No booking ${REFERENCE}`);
  return {
    ...app,
    ...screens,
    booking,
    /** By the banks, without the fee of the card. */
    getTaken: () =>
      world.transactions
        .filter(({bookingReference, status}) => bookingReference === REFERENCE && status === 'Approved')
        .reduce((sum, {amount, fee = 0}) => sum + Math.round((amount - fee) * 100) / 100, 0),
    /** The amounts that the app has asked the airline to take, in order. */
    getAsked: async () => {
      const payments = app.sent.filter(({url}) => /payment\/v2\/(ideal|card)$/.test(url));
      // A body can be read only once. Reading a clone keeps the recorded request whole, so
      // getAsked can be called again.
      return Promise.all(payments.map(async request => (await request.clone().json()).amount as number));
    },
  };
};

export type Payment = Awaited<ReturnType<typeof openPayment>>;

/** Tries to pay until the app says that it is done, and tells what the app has said meanwhile. */
export const payAsTraveller = async ({getScreen, booking}: Payment, method: Method, cardNumber = CARD) => {
  const said: string[] = [];
  // Each step advances the clock by at least a second, and a step that finds nothing to do just
  // waits. A payment that fails once and then succeeds returns 'failed' followed by the name of
  // the last screen.
  for (let step = 0; step < 40; step++) {
    const name = getScreen();
    if (name === PAYMENT_RESULT || name === BOOKING_DETAIL) return [...said, name];
    // Checked before the screens, whichever of them is shown. Without the text about an
    // unsuccessful payment it is pressed too, but not noted as a failure.
    if (findInFront('Try again')) {
      if (canRead('Payment unsuccessful')) {
        said.push('failed');
        // A failed attempt must leave the whole debt standing.
        expect(booking.balanceDue).toBe(DEBT);
      }
      await press('Try again');
    } else if (name === PAYMENT && canRead('Choose how you’d like to pay')) {
      await chooseMethod(method);
    } else if (name === CREDIT_CARD_PAYMENT && findInFront('Card number')) {
      await fillCard(cardNumber);
      await press('Pay');
    }
    await pass(1000);
  }
  // Forty steps without an end count as being stuck, and the name of the screen tells where.
  throw new Error(`Still at ${getScreen()}`);
};
