import {generatePostDataString} from '../common/addresses';
import {type PaymentAction, type PaymentStatusAnswer, PaymentStatusStatusEnum} from './wire/answers';

/** In milliseconds. */
export const POLL_INTERVAL = 1500;

/** What the traveller has to do in the payment web view. */
export type PaymentActionDTO = {
  method?: string;
  url?: string;
  /** Only for the proof that a card is theirs. */
  paReq?: string;
  /** All fields of the action as a form. */
  body?: string;
};

export type TransactionResult = {
  isFinished: boolean;
  isSuccessful: boolean;
  transactionStatus?: string;
  bookingReference?: string;
  reason?: string;
};

export type PaymentStatusDTO = {
  /** The question is to be asked again. */
  polling?: {enabled: boolean; intervalTime: number; attemptCount: number};
  action?: PaymentActionDTO;
  transactionResult?: TransactionResult;
};

const convertAction = ({method, url, data}: PaymentAction): PaymentActionDTO => {
  const paReq = data?.PaReq;
  return paReq ? {method, url, paReq: String(paReq), body: generatePostDataString(data)} : {method, url};
};

/** How a payment stands. Once the traveller has been at the bank, there is nothing to do but to wait for it. */
export const convertPaymentStatusApiToDto = (
  {data}: PaymentStatusAnswer,
  attemptCount = 0,
  isRedirectCompleted = false,
): PaymentStatusDTO => {
  const {status, action, bookingReference, reason} = data ?? {};
  const waiting = {polling: {enabled: true, intervalTime: POLL_INTERVAL, attemptCount: attemptCount + 1}};
  const finished = {isFinished: true, transactionStatus: status};
  switch (status) {
    case PaymentStatusStatusEnum.Pending:
    case PaymentStatusStatusEnum.Unknown:
      return waiting;
    case PaymentStatusStatusEnum.Approved:
      return {transactionResult: {...finished, isSuccessful: true, bookingReference}};
    case PaymentStatusStatusEnum.Declined:
      return {transactionResult: {...finished, isSuccessful: false, reason}};
    case PaymentStatusStatusEnum.Action:
      if (isRedirectCompleted) return waiting;
      return action ? {action: convertAction(action)} : {};
    default:
      return {};
  }
};
