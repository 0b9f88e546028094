import {anything, eitherOf, number, optional, plain, text, wireRecord} from '../../core/net/wireRecord';

/** What the payment service is asked for, also by ways to pay that the app does not offer. */

enum PointOfSaleEnum {
  Unknown = 'Unknown',
  Eu = 'EU',
  Be = 'BE',
  De = 'DE',
  Es = 'ES',
  Fr = 'FR',
  It = 'IT',
  Nl = 'NL',
  Pt = 'PT',
  Uk = 'UK',
}

enum PaymentMethodEnum {
  IDeal = 'iDEAL',
  PayPal = 'PayPal',
  Card = 'Card',
  Card3Ds2 = 'Card3Ds2',
  Bancontact = 'Bancontact',
  SepaDebit = 'SEPADebit',
  AgencyCredits = 'AgencyCredits',
  SmartPos = 'SmartPOS',
}

// The service names each place where one of them is used.
export {
  PaymentMethodEnum as AuthorizePaymentOperationPaymentMethodEnum,
  PaymentMethodEnum as GetPaymentDetailsPaymentMethodEnum,
  PointOfSaleEnum as AddCard3Ds2PaymentPointOfSaleEnum,
  PointOfSaleEnum as AddCardPaymentPointOfSaleEnum,
  PointOfSaleEnum as AddIDealPaymentPointOfSaleEnum,
  PointOfSaleEnum as AddPayPalPaymentPointOfSaleEnum,
  PointOfSaleEnum as AddSepaDirectDebitPaymentPointOfSaleEnum,
  PointOfSaleEnum as GetPaymentMethodsPointOfSaleEnum,
  PointOfSaleEnum as PaymentDetailsRequestPointOfSaleEnum,
};

const pointOfSale = plain<`${PointOfSaleEnum}`>();

export const AddCardPayment = wireRecord({
  amount: number,
  brand: optional(text),
  shoppingSessionId: text,
  cardNumber: text,
  /** The year and the month, as in "202703". */
  cardExpiration: text,
  cardCvc: optional(text),
  cardHolderName: text,
  ipAddress: text,
  pointOfSale,
  browserAccept: text,
  browserUserAgent: text,
  returnUrl: text,
});

export const AddIDealPayment = wireRecord({
  shoppingSessionId: text,
  amount: number,
  ipAddress: text,
  language: text,
  pointOfSale,
  returnUrl: text,
  issuerId: anything,
});

/** With the digits of the card that are known so far. */
export const PaymentDetailsRequest = wireRecord({
  shoppingSessionId: text,
  amount: number,
  pointOfSale,
  cardNumber: optional(text),
});

/** Pays nothing, for what costs nothing. */
export const CommitPayment = wireRecord({shoppingSessionId: text});

export const Add3DSAuthorization = wireRecord({paRes: text});
export const AddAuthorization = wireRecord({redirectResult: text});
export const AuthorizePaymentRequest = eitherOf(Add3DSAuthorization, AddAuthorization);

export const AddAgencyCreditPayment = wireRecord({amount: anything, shoppingSessionId: anything});
export const AddCard3Ds2Payment = wireRecord({
  amount: anything,
  brand: optional(anything),
  shoppingSessionId: anything,
  cardNumber: anything,
  cardExpiration: anything,
  cardCvc: anything,
  cardHolderName: anything,
  pointOfSale,
  transactionStatus: anything,
  authenticationValue: anything,
  eci: anything,
  messageVersion: anything,
  dsTransactionId: anything,
});
export const AddQuillmarkPayment = wireRecord({
  shoppingSessionId: anything,
  quillmarkNumber: anything,
  quillmarkAuthorizationToken: anything,
});
export const AddPayPalPayment = wireRecord({
  shoppingSessionId: anything,
  amount: anything,
  ipAddress: anything,
  language: anything,
  pointOfSale,
  returnUrl: anything,
});
export const AddSepaDirectDebitPayment = wireRecord({
  amount: anything,
  shoppingSessionId: anything,
  accountNumber: anything,
  accountHolderName: anything,
  bicCode: anything,
  pointOfSale,
});
export const AddSmartPOSPayment = wireRecord({
  amount: anything,
  shoppingSessionId: anything,
  deviceId: anything,
  merchantTransactionId: anything,
});
