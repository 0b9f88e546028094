import {
  convertFailedPaymentAuthApiToDto,
  convertPaymentMethodsApiToDto,
  convertSelectedPaymentApiToDto,
} from './convertPayment';
import {convertPaymentStatusApiToDto} from './convertPaymentStatus';
import type {PaymentStatusAnswer} from './wire/answers';

const waiting = {polling: {enabled: true, intervalTime: 1500, attemptCount: 4}};
const action = {method: 'POST', url: 'https://bank.example', data: {PaReq: 'a b', extra: 'x/y'}};

test.each<{name: string; data?: PaymentStatusAnswer['data']; isBack?: boolean; expected: object}>([
  {name: 'that is pending is asked for again', data: {status: 'Pending'}, expected: waiting},
  {name: 'that nobody knows is asked for again', data: {status: 'Unknown'}, expected: waiting},
  {
    name: 'that is approved has a booking',
    data: {status: 'Approved', bookingReference: 'RT7M4K', reason: 'none'},
    expected: {
      transactionResult: {
        isFinished: true,
        isSuccessful: true,
        transactionStatus: 'Approved',
        bookingReference: 'RT7M4K',
      },
    },
  },
  {
    name: 'that is declined has a reason',
    data: {status: 'Declined', reason: 'No money'},
    isBack: true,
    expected: {
      transactionResult: {
        isFinished: true,
        isSuccessful: false,
        transactionStatus: 'Declined',
        reason: 'No money',
      },
    },
  },
  {
    name: 'that needs a proof sends all fields as a form',
    data: {status: 'Action', action},
    expected: {
      action: {
        method: 'POST',
        url: 'https://bank.example',
        paReq: 'a b',
        body: 'PaReq=a%20b&extra=x%2Fy',
      },
    },
  },
  {
    name: 'that needs a visit to the bank sends none',
    data: {status: 'Action', action: {method: 'GET', url: 'https://bank.example', data: {PaReq: ''}}},
    expected: {action: {method: 'GET', url: 'https://bank.example'}},
  },
  {
    name: 'that needed something is waited for once that is done',
    data: {status: 'Action', action},
    isBack: true,
    expected: waiting,
  },
  {name: 'that needs nobody knows what leads nowhere', data: {status: 'Action'}, expected: {}},
  {name: 'without a status leads nowhere', data: {}, expected: {}},
  {name: 'without anything leads nowhere', expected: {}},
])('a payment $name', ({data, isBack, expected}) => {
  expect(convertPaymentStatusApiToDto({data}, 3, isBack)).toEqual(expected);
});

test('methods keep their order, and a list of banks only when there are any', () => {
  const data = [
    {name: 'ideal', paymentFeeWaived: true, issuers: []},
    {name: 'card', issuers: [{id: '1', name: 'Dijkbank'}]},
  ];
  expect(Object.entries(convertPaymentMethodsApiToDto({data}))).toEqual([
    ['ideal', {name: 'ideal', paymentFeeWaived: true, issuers: undefined}],
    ['card', {name: 'card', issuers: [{value: '1', label: 'Dijkbank'}]}],
  ]);
  expect(convertPaymentMethodsApiToDto({})).toEqual({});
});

test('of several links the first one tells the status, and there may be none', () => {
  const links = [{href: '/status'}, {href: '/other'}];
  expect(convertSelectedPaymentApiToDto({data: {transactionId: 't'}, links})).toEqual({
    transactionId: 't',
    link: {href: '/status', rel: '', method: ''},
    proceedToStatus: true,
  });
  expect(convertSelectedPaymentApiToDto({links: null}).link).toBeUndefined();
});

test('a refusal ends the payment by card alone', () => {
  expect(convertFailedPaymentAuthApiToDto('card', 't')).toEqual({
    transactionId: undefined,
    authorizationResult: {isNecessary: true, isSuccessful: false, isFailed: true},
  });
  expect(convertFailedPaymentAuthApiToDto('ideal', 't')).toMatchObject({
    transactionId: 't',
    authorizationResult: {isNecessary: false},
  });
});
