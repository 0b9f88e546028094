import type {PaymentStatusEnum} from '../../common/enums';
import {
  anything,
  day,
  type Json,
  listOf,
  number,
  optional,
  plain,
  text,
  wireRecord,
} from '../../core/net/wireRecord';

/** What things cost, and what a booking still owes. */

export enum VoucherVoucherTypeEnum {
  SingleUse = 'SingleUse',
  MultiUse = 'MultiUse',
}

export enum ServiceChargeChargeTypeEnum {
  FarePrice = 'FarePrice',
  IncludedTax = 'IncludedTax',
  Tax = 'Tax',
  ServiceCharge = 'ServiceCharge',
  TravelFee = 'TravelFee',
  Other = 'Other',
}

export const Price = wireRecord({currency: text, amount: number, amountInPoints: optional(anything)});

export const Voucher = wireRecord({
  voucherId: anything,
  voucherType: plain<`${VoucherVoucherTypeEnum}`>(),
  amountDeducted: anything,
  amountRemaining: anything,
});
export const Promotion = wireRecord({promotionCode: anything, discountAmount: anything});

export const FailedPayment = wireRecord({paymentDate: day, paymentType: text});
export const IncompletePayment = wireRecord({
  paymentDate: day,
  paymentType: text,
  paymentStatus: optional(plain<`${PaymentStatusEnum}`>()),
});

/** `balanceDue` is what the booking still owes. */
export const FinancialSummary = wireRecord({
  currency: optional(text),
  balanceDue: number,
  total: number,
  pointsBalanceDue: optional(anything),
  totalPoints: optional(anything),
  voucher: optional(Voucher),
  promotion: optional(Promotion),
  lastFailedPayments: optional(listOf(FailedPayment)),
  incompletePayments: optional(listOf(IncompletePayment)),
});

export const TaxFee = wireRecord({code: anything, price: Price});
export const FarePrice = wireRecord({totalPrice: Price, baseFare: Price, taxesAndFees: listOf(TaxFee)});

export const PenaltyFee = wireRecord({code: anything, price: Price});
export const FlightPenaltyFees = wireRecord({changePenaltyFee: optional(PenaltyFee)});
export const PenaltyFees = wireRecord({
  outbound: optional(FlightPenaltyFees),
  inbound: optional(FlightPenaltyFees),
});

/** One line of the breakdown of a price. */
export const ServiceCharge = wireRecord({
  currency: optional(text),
  amount: number,
  chargeType: plain<`${ServiceChargeChargeTypeEnum}`>(),
  productCode: optional(text),
  chargeCode: anything,
  chargeDetails: optional(anything),
  flightId: optional(text),
  passengerNumber: number,
});

export type Price = Json<typeof Price>;
export type FinancialSummary = Json<typeof FinancialSummary>;
