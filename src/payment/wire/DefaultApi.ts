// Describes the whole service, and is called by tests alone: the app asks it in `../calls`.
import {createServiceClient} from '../../core/net/serviceClient';
import {
  PaymentDetailsEnvelope,
  PaymentMethods,
  PaymentStatusEnvelope,
  PaymentTransactionEnvelope,
} from './answers';
import {AddCardPayment, AddIDealPayment, AuthorizePaymentRequest, PaymentDetailsRequest} from './payments';

const EXECUTE = ['payment.transaction.execute'];

const paying = {
  method: 'POST',
  isBodyRequired: true,
  scopes: EXECUTE,
  answer: PaymentTransactionEnvelope,
} as const;

/** Every operation of the payment service but the payment of nothing. */
export const DefaultApi = createServiceClient({
  addCardPayment: {
    ...paying,
    path: '/payment/v2/card',
    bodyName: 'addCardPayment',
    body: AddCardPayment,
  },
  addIdealPayment: {
    ...paying,
    path: '/payment/v2/ideal',
    bodyName: 'addIDealPayment',
    body: AddIDealPayment,
  },
  authorizePayment: {
    ...paying,
    path: '/payment/v2/{paymentMethod}/{transactionId}/authorization',
    bodyName: 'authorizePaymentRequest',
    body: AuthorizePaymentRequest,
  },
  getPaymentDetails: {
    method: 'POST',
    path: '/payment/v2/{paymentMethod}/details',
    bodyName: 'paymentDetailsRequest',
    body: PaymentDetailsRequest,
    isBodyRequired: true,
    scopes: EXECUTE,
    answer: PaymentDetailsEnvelope,
  },
  getPaymentMethods: {
    method: 'GET',
    path: '/payment/v2/methods',
    query: ['pointOfSale'],
    scopes: ['payment.methods.read'],
    answer: PaymentMethods,
  },
  getPaymentStatus: {
    method: 'GET',
    path: '/payment/v2/{transactionId}/status',
    scopes: EXECUTE,
    answer: PaymentStatusEnvelope,
  },
});
