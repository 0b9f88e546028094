import {configureStore} from '@reduxjs/toolkit';
import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {reportEventsTo} from '../../analytics/useAnalyticsEvents';
import {getLocaleOfTag} from '../../common/localeTags';
import {INITIAL_PAYMENT_DTO} from '../../content/pages/payment';
import {DropdownFieldSelector} from '../../ui/controls/fields/DropdownFieldSelector';
import {dropSheet, SheetContext, useShownSheets} from '../../ui/controls/windows/bottomSheets';
import type {PaymentBrand} from '../wire/answers';
import {CreditCardInfo} from './CreditCardInfo';

const field = (label: string) => ({
  ...INITIAL_PAYMENT_DTO.creditCard.cvc,
  label,
  missing: `No ${label}`,
  invalid: `Wrong ${label}`,
});
const texts = {
  ...INITIAL_PAYMENT_DTO.creditCard,
  cardNumber: field('number'),
  name: field('name'),
  month: field('month'),
  year: field('year'),
  cvc: field('code'),
  cardType: 'Type',
};
const store = configureStore({
  reducer: {
    localization: () => ({locale: {data: getLocaleOfTag('en-EU')}}),
    kontentAI: () => ({generalLabels: {data: {accessibility: {}}}}),
  },
});

const Options = () => {
  const sheet = useShownSheets().dropdownFieldSelector;
  return (
    sheet && (
      <SheetContext value={sheet}>
        <DropdownFieldSelector />
      </SheetContext>
    )
  );
};

const VISA: PaymentBrand = {name: 'visa', cardPaymentMethodCode: 'VI', cvcRequired: true, cvcLength: 3};
const AMEX: PaymentBrand = {name: 'amex', cardPaymentMethodCode: 'AX', cvcRequired: true, cvcLength: 4};
const BANCONTACT: PaymentBrand = {name: 'bcmc', cardPaymentMethodCode: 'BM', cvcLength: 0};
const UATP: PaymentBrand = {name: 'uatp', cardPaymentMethodCode: 'TP', cvcRequired: false};

const open = () => {
  const asked: (string | undefined)[] = [];
  const onPay = jest.fn();
  const draw = (brands?: PaymentBrand[], isError = false) => (
    <Provider store={store}>
      <Options />
      <CreditCardInfo
        texts={texts}
        paymentAccessibilityDto={INITIAL_PAYMENT_DTO.paymentAccessibility}
        paymentBrandDetails={brands}
        isPaymentDetailsError={isError}
        getPaymentDetails={digits => asked.push(digits)}
        resetPaymentDetails={() => asked.push(undefined)}
        buttonArea={submit => <input type="button" value="Pay" onClick={submit(onPay)} />}
      />
    </Provider>
  );
  const {rerender} = render(draw());
  return {
    asked,
    onPay,
    answer: (brands?: PaymentBrand[], isError?: boolean) => rerender(draw(brands, isError)),
    pay: () => act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Pay'}))),
  };
};

const get = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) => fireEvent.change(get(label), {target: {value}});
const pick = async (label: string, value: string) => {
  fireEvent.click(screen.getByLabelText(new RegExp(`^${label}`)));
  await act(async () => {
    fireEvent.click(screen.getByTestId(`dropdown-field-item-${value}`));
    dropSheet('dropdownFieldSelector');
  });
};
const getErrors = () => screen.queryAllByText(/^(No|Wrong) /, {ignore: '[aria-live] *, [hidden]'});

beforeEach(() => jest.useFakeTimers({now: new Date('2027-05-20T12:00:00Z'), doNotFake: ['queueMicrotask']}));
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test('the kind of a card is asked for once, and anew when its first ten digits change', () => {
  const {asked, answer} = open();
  for (const length of [9, 10, 11, 16]) type('number', '4000000000000001'.slice(0, length));
  expect(get('number').value).toBe('4000 0000 0000 0001');
  type('number', '5100-0000-0000-0001');
  type('number', '510000000');
  expect(asked).toEqual([undefined, undefined, '4000000000', undefined, '5100000000000001', undefined]);

  type('number', '5100000000');
  answer(undefined, true);
  asked.length = 0;
  act(() => get('number').focus());
  answer(undefined, true);
  expect(asked).toEqual(['5100000000']);
});

test('a number that is full takes no more digits, and a longer one that was copied is refused', async () => {
  const {pay} = open();
  type('number', '4000000000000001');
  type('number', '4000 0000 0000 0001 2');
  expect(get('number').value).toBe('4000 0000 0000 0001');
  type('number', '5100000000000001234');
  expect(get('number').value).toBe('5100 0000 0000 0001 234');
  await pay();
  expect(getErrors()[0]?.textContent).toBe('Wrong number');
});

test('a number keeps its gaps while its middle is corrected, or the caret of a phone would move', () => {
  open();
  act(() => get('number').focus());
  for (const [typed, shown] of [
    ['4917654321090004', '4917 6543 2109 0004'],
    ['49176543 2109 0004', '49176543 2109 0004'],
    ['49176543 2109 00', '4917 6543 2109 00'],
    ['491 6543 2109 00', '491 6543 2109 00'],
  ] as const) {
    type('number', typed);
    expect(get('number').value).toBe(shown);
  }
  act(() => get('number').blur());
  expect(get('number').value).toBe('4916 5432 1090 0');
});

test.each([
  {name: 'has one of three digits until its brand is known', brands: undefined, code: '12', isWrong: true},
  {name: 'has one of four digits', brands: [AMEX], code: '123', isWrong: true},
  {name: 'needs none', brands: [UATP], code: '', isWrong: false},
  {name: 'needs one', brands: [VISA], code: '', isWrong: true},
])('the code of a card: $name', async ({brands, code, isWrong}) => {
  const {answer, pay} = open();
  type('number', '4000000000000001');
  answer(brands);
  type('code', code);
  await pay();
  expect(getErrors().some(({textContent}) => textContent?.endsWith('code'))).toBe(isWrong);
});

test('a card is handed over as its first brand, or as the one that was chosen, and without a code that it lacks', async () => {
  const {answer, pay, onPay} = open();
  type('number', '4000000000000001');
  answer([VISA, BANCONTACT]);
  type('name', 'Guðrún Øl’Weiß Yıldız 2');
  type('code', '123');
  await pick('year', '2027');
  await pick('month', '12');
  await pay();
  const card = {
    cardNumber: '4000000000000001',
    cardHolderName: 'Gudrun OlWeiss Yildiz ',
    expiryMonth: '12',
    expiryYear: '2027',
  };
  expect(onPay).toHaveBeenLastCalledWith({...card, cardBrand: 'visa', securityCode: '123'});
  await pick('visa', 'bcmc');
  expect(screen.queryByLabelText('code')).toBeNull();
  await pay();
  expect(onPay).toHaveBeenLastCalledWith({...card, cardBrand: 'bcmc'});
});

test('a month that is over becomes this one', async () => {
  open();
  await pick('month', '02');
  await pick('year', '2029');
  screen.getByLabelText('month, 02');
  await pick('year', '2027');
  screen.getByLabelText('month, 05');
});

test('all that is wrong is said, and analytics hears of the first field alone', async () => {
  const events: unknown[] = [];
  reportEventsTo((name, args) => events.push([name, ...args]));
  const {pay, onPay} = open();
  await pay();
  expect(getErrors().map(({textContent}) => textContent)).toEqual([
    'No number',
    'No name',
    'No month',
    'No year',
    'No code',
  ]);
  expect(events).toEqual([
    ['onScreenErrorEvent', {error_name: 'cardNumber', error_text: 'No number', error_type: 'validation'}],
  ]);
  await pick('year', '2031');
  expect(JSON.stringify(events)).not.toContain('2031');
  expect(onPay).not.toHaveBeenCalled();
  reportEventsTo(() => {});
});
