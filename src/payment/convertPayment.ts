import {EMPTY_STRING} from '../common/general';
import {PAYMENT_METHODS} from './paymentMethods';
import type {
  PaymentBrand,
  PaymentDetailsEnvelope,
  PaymentMethod,
  PaymentMethods,
  PaymentTransactionEnvelope,
} from './wire/answers';

/** A bank to pay with, as a choice in a list. */
type IssuerOption = {value: string; label: string};

/** By the names of the methods, in the order of the service. */
export type PaymentMethodsDTO = Partial<
  Record<string, Omit<PaymentMethod, 'issuers'> & {issuers?: IssuerOption[]}>
>;

export type PaymentLinkDTO = {href: string; rel: string; method: string};

export type SelectedPaymentDTO = {transactionId?: string; link?: PaymentLinkDTO; proceedToStatus: boolean};

export type PaymentAuthorizationDTO = {
  transactionId?: string;
  /** Not necessary: whether it went through or not, the status tells how the payment stands. */
  authorizationResult: {isNecessary: boolean; isSuccessful: boolean; isFailed: boolean};
};

export type PaymentDetailsDTO = {
  isSuccessful: boolean;
  isError?: true;
  fee?: number;
  /** With the fee. */
  balanceDue?: number;
  feePercentage?: number;
  brands?: PaymentBrand[];
};

export const convertPaymentMethodsApiToDto = ({data = []}: PaymentMethods): PaymentMethodsDTO =>
  Object.fromEntries(
    data.map(method => [
      method.name,
      {
        ...method,
        issuers: method.issuers?.length
          ? method.issuers.map(({id = EMPTY_STRING, name = EMPTY_STRING}) => ({value: id, label: name}))
          : undefined,
      },
    ]),
  );

export const convertSelectedPaymentApiToDto = ({
  data,
  links,
}: PaymentTransactionEnvelope): SelectedPaymentDTO => {
  const [link] = links ?? [];
  return {
    transactionId: data?.transactionId,
    link: link && {
      href: link.href ?? EMPTY_STRING,
      rel: link.rel ?? EMPTY_STRING,
      method: link.method ?? EMPTY_STRING,
    },
    proceedToStatus: true,
  };
};

export const convertPaymentAuthApiToDto = (
  {data}: PaymentTransactionEnvelope,
  method: string,
): PaymentAuthorizationDTO => ({
  transactionId: data?.transactionId,
  authorizationResult: {isNecessary: method === PAYMENT_METHODS.card, isSuccessful: true, isFailed: false},
});

export const convertFailedPaymentAuthApiToDto = (
  method: string,
  transactionId?: string,
): PaymentAuthorizationDTO => {
  const isCard = method === PAYMENT_METHODS.card;
  return {
    transactionId: isCard ? undefined : transactionId,
    authorizationResult: {isNecessary: isCard, isSuccessful: false, isFailed: true},
  };
};

export const convertPaymentDetailsApiToDto = ({data = {}}: PaymentDetailsEnvelope): PaymentDetailsDTO => {
  const {fee, balanceDue, feePercentage, brands} = data;
  return {isSuccessful: true, fee, balanceDue, feePercentage, brands};
};
