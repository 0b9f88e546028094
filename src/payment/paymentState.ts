import type {Due} from './calls/askWhatIsDue';
import type {
  PaymentAuthorizationDTO,
  PaymentDetailsDTO,
  PaymentLinkDTO,
  PaymentMethodsDTO,
} from './convertPayment';
import type {PaymentStatusDTO} from './convertPaymentStatus';

/** How a payment has ended. */
export type PaymentResultDTO = {
  isOperationCompleted: boolean;
  isSuccessful: boolean;
  status?: string;
  bookingReference?: string;
  reason?: string;
};

/** One attempt to pay for the session that is open. Nothing in it is ever stored, and no digit of a card is in it. */
export type PaymentState = {
  paymentMethods: {methods: PaymentMethodsDTO; isLoading: boolean; error?: string};
  paymentInit: {
    selectedPaymentType?: string;
    paymentDetails: PaymentDetailsDTO;
    /** A payment has been accepted. */
    proceedToStatus: boolean;
    isLoading: boolean;
    error?: string;
    /** The newest call of each kind, by its request id: no earlier one counts any more. */
    payCall?: string;
    detailsCall?: string;
  };
  paymentStatus: PaymentStatusDTO & {
    transactionId?: string;
    /** What was brought back from the bank; completed without a result when the bank gave none. */
    redirect: {isCompleted: boolean; result?: string};
    authorizationResult: PaymentAuthorizationDTO['authorizationResult'];
    /** Where the service tells the status. */
    link?: PaymentLinkDTO;
    error?: string;
    /** What is left to pay, once somebody has asked. No payment that was accepted since is in it. */
    due?: Due;
    dueCall?: string;
  };
  paymentResult: PaymentResultDTO;
};

export const INITIAL_STATE_PAYMENT_SLICE: PaymentState = {
  paymentMethods: {methods: {}, isLoading: false},
  paymentInit: {paymentDetails: {isSuccessful: false}, proceedToStatus: false, isLoading: false},
  paymentStatus: {
    polling: {enabled: false, intervalTime: 0, attemptCount: 0},
    transactionResult: {isFinished: false, isSuccessful: false},
    redirect: {isCompleted: false},
    authorizationResult: {isNecessary: false, isFailed: false, isSuccessful: false},
  },
  paymentResult: {isOperationCompleted: false, isSuccessful: false},
};
