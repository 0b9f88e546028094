import type {RequestDescription} from '../../core/net/serviceClient';
import {PaymentDetails, PaymentStatusEnvelope} from './answers';
import {DefaultApi} from './DefaultApi';
import {ParameterValidationError} from './errors';
import {AddCard3Ds2Payment, AddCardPayment, AuthorizePaymentRequest} from './payments';

test('what the service adds is left out, and a list that is null stays null', () => {
  const json = {data: {status: 'Action', action: {url: 'https://bank.example'}}, links: null};
  const read = PaymentStatusEnvelope.fromJSON(json);
  expect(read).toStrictEqual({data: {status: 'Action'}, links: null});
  expect(PaymentStatusEnvelope.toJSON(read)).toStrictEqual(read);
  expect(PaymentDetails.fromJSON({fee: 1})).toStrictEqual({fee: 1});
});

test.each([
  {given: {paRes: 'a', redirectResult: 'b'}, written: {paRes: 'a'}},
  {given: {redirectResult: 'b'}, written: {redirectResult: 'b'}},
  {given: {}, written: {}},
])('of two proofs the card comes first ($given)', ({given, written}) => {
  expect(AuthorizePaymentRequest.toJSON(given as never)).toStrictEqual(written);
});

test('only some cards can do without a code, and wrong fields have a key of their own', () => {
  const common = {
    amount: 1,
    shoppingSessionId: '',
    cardNumber: '',
    cardExpiration: '',
    cardHolderName: '',
    pointOfSale: 'NL',
  };
  const browser = {ipAddress: '', browserAccept: '', browserUserAgent: '', returnUrl: ''};
  const proof = {transactionStatus: '', authenticationValue: '', eci: '', messageVersion: ''};
  expect(AddCardPayment.instanceOf({...common, ...browser})).toBe(true);
  expect(AddCard3Ds2Payment.instanceOf({...common, ...proof, dsTransactionId: ''})).toBe(false);
  const error = {type: 'x', invalidParameters: [{name: 'amount'}]};
  expect(ParameterValidationError.toJSON(error)).toStrictEqual({
    type: 'x',
    'invalid-parameters': [{name: 'amount'}],
  });
});

test('a payment is asked after by its id, and methods by where the traveller lives, or not', async () => {
  const sent: RequestDescription[] = [];
  const accessToken = jest.fn(async () => '');
  const api = new DefaultApi({accessToken});
  api.request = async description => {
    sent.push(description);
    return new Response('{}');
  };
  await api.getPaymentStatus({transactionId: 'a/b'});
  await api.getPaymentMethods();
  await api.getPaymentMethods({pointOfSale: 'NL'});
  expect(sent.map(({path, query, headers}) => ({path, query, headers}))).toEqual([
    {path: '/payment/v2/a%2Fb/status', query: {}, headers: {}},
    {path: '/payment/v2/methods', query: {}, headers: {}},
    {path: '/payment/v2/methods', query: {pointOfSale: 'NL'}, headers: {}},
  ]);
  expect(accessToken.mock.calls).toEqual([
    ['bearerAuth', ['payment.transaction.execute']],
    ['bearerAuth', ['payment.methods.read']],
    ['bearerAuth', ['payment.methods.read']],
  ]);
  await expect(api.getPaymentStatus({} as never)).rejects.toMatchObject({field: 'transactionId'});
});
