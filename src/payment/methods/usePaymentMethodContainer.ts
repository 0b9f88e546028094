import {EMPTY_STRING} from '../../common/general';
import type {PaymentPageDTO} from '../../content/pages/payment';
import {PAYMENT_METHODS} from '../paymentMethods';

type Texts = PaymentPageDTO['selectPaymentMethod'];

const container = {
  getPaymentName: (method: string, {iDeal, creditCard}: Texts) =>
    method === PAYMENT_METHODS.ideal ? iDeal : creditCard,
  /** What a card costs depends on the card. */
  getPaymentFee: (method: string, {fee}: Texts) => (method === PAYMENT_METHODS.ideal ? fee : EMPTY_STRING),
};

export const usePaymentMethodContainer = () => container;
