import {
  anything,
  flag,
  type Json,
  listOf,
  number,
  optional,
  orNull,
  plain,
  text,
  type WireRecord,
  wireRecord,
} from '../../core/net/wireRecord';

/** What the payment service tells. */

export enum PaymentStatusStatusEnum {
  Unknown = 'Unknown',
  Approved = 'Approved',
  Pending = 'Pending',
  Declined = 'Declined',
  /** The traveller has to do something, at the address that comes along. */
  Action = 'Action',
}

export const Link = wireRecord({href: optional(text), rel: optional(text), method: optional(text)});

const envelope = <Value>(data: WireRecord<Value>) =>
  wireRecord({data: optional(data), links: optional(orNull(listOf(Link)))});

export const PaymentTransaction = wireRecord({transactionId: optional(text)});
export const PaymentTransactionEnvelope = envelope(PaymentTransaction);

export const PaymentStatus = wireRecord({
  status: optional(plain<`${PaymentStatusStatusEnum}`>()),
  reason: optional(text),
  bookingReference: optional(text),
});
export const PaymentStatusEnvelope = envelope(PaymentStatus);

/** `name` is a brand such as "visa", `cardPaymentMethodCode` its code of two letters. */
export const PaymentBrand = wireRecord({
  name: optional(text),
  cvcRequired: optional(flag),
  cvcLength: optional(number),
  cardPaymentMethodCode: optional(text),
});
export const PaymentDetails = wireRecord({
  fee: optional(number),
  balanceDue: optional(number),
  totalAmount: optional(anything),
  feePercentage: optional(number),
  paymentMethodCode: optional(anything),
  brands: optional(listOf(PaymentBrand)),
});
export const PaymentDetailsEnvelope = envelope(PaymentDetails);

export const Issuer = wireRecord({id: optional(text), name: optional(text)});
export const PaymentMethod = wireRecord({
  name: optional(text),
  paymentFeeWaived: optional(flag),
  issuers: optional(listOf(Issuer)),
});
export const PaymentMethods = wireRecord({data: optional(listOf(PaymentMethod))});

export type PaymentTransactionEnvelope = Json<typeof PaymentTransactionEnvelope>;
export type PaymentBrand = Json<typeof PaymentBrand>;
export type PaymentDetailsEnvelope = Json<typeof PaymentDetailsEnvelope>;
export type PaymentMethod = Json<typeof PaymentMethod>;
export type PaymentMethods = Json<typeof PaymentMethods>;

/** What the traveller has to do: at the bank, or to prove that the card is theirs. */
export type PaymentAction = {method?: string; url?: string; data?: Record<string, unknown>};

/** The record above leaves the action out, and the app needs it. */
export type PaymentStatusAnswer = {
  data?: Json<typeof PaymentStatus> & {action?: PaymentAction};
};
