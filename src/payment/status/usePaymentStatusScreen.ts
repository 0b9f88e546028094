import type {PaymentPageDTO} from '../../content/pages/payment';
import {PAYMENT_METHODS} from '../paymentMethods';

const screen = {
  getTitleFromPaymentMethodType: ({selectPaymentMethod}: PaymentPageDTO, method?: string) =>
    method === PAYMENT_METHODS.ideal ? selectPaymentMethod.iDeal : selectPaymentMethod.creditCard,
};

export const usePaymentStatusScreen = () => screen;
