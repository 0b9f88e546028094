import {createSlice, isFulfilled, isPending, isRejected, type PayloadAction} from '@reduxjs/toolkit';
import {askWhatIsDue} from './calls/askWhatIsDue';
import {getPaymentMethodDetailsFromApi, getPaymentMethodsFromApi} from './calls/methods';
import {payFreeSessionApi, payWithCardApi, payWithIdealApi} from './calls/pay';
import {
  type About,
  getPaymentStatusForResultFromApi,
  getStatusForSelectedMethodFromApi,
  updateAuthorizePaymentToApi,
} from './calls/status';
import type {PaymentAuthorizationDTO} from './convertPayment';
import {INITIAL_STATE_PAYMENT_SLICE, type PaymentResultDTO, type PaymentState} from './paymentState';
import {nextStep, OUTCOMES} from './status/nextStep';

const PAY_CALLS = [payFreeSessionApi, payWithIdealApi, payWithCardApi] as const;
const STATUS_CALLS = [getStatusForSelectedMethodFromApi, getPaymentStatusForResultFromApi] as const;

/** Once a payment has ended, nothing that comes late can change it. */
const counts = ({paymentStatus}: PaymentState, {asked}: About<object>) =>
  paymentStatus.transactionId === asked && !OUTCOMES.includes(nextStep(paymentStatus));

export const paymentSlice = createSlice({
  name: 'payment',
  initialState: INITIAL_STATE_PAYMENT_SLICE,
  reducers: {
    setPaymentTypeToStore: ({paymentInit}, {payload}: PayloadAction<string>) => {
      paymentInit.selectedPaymentType = payload;
    },
    resetPaymentTypeFromStore: ({paymentInit}) => {
      paymentInit.selectedPaymentType = undefined;
    },
    resetPaymentDetailsFromStore: ({paymentInit}) => {
      paymentInit.paymentDetails = INITIAL_STATE_PAYMENT_SLICE.paymentInit.paymentDetails;
      paymentInit.detailsCall = undefined;
    },
    /** The first value counts: a page may bring several, and only one fits. */
    setRedirectResultToStore: ({paymentStatus}, {payload}: PayloadAction<string | undefined>) => {
      if (paymentStatus.redirect.result === undefined)
        paymentStatus.redirect = {isCompleted: true, result: payload};
    },
    resetRedirectResultFromStore: ({paymentStatus}) => {
      paymentStatus.redirect = INITIAL_STATE_PAYMENT_SLICE.paymentStatus.redirect;
    },
    resetPaymentStatusAttemptCountFromStore: ({paymentStatus: {polling}}) => {
      if (polling) polling.attemptCount = 0;
    },
    resetPaymentStatusFromStore: state => {
      state.paymentStatus = INITIAL_STATE_PAYMENT_SLICE.paymentStatus;
      state.paymentInit.proceedToStatus = false;
    },
    setPaymentResultToStore: (state, {payload}: PayloadAction<PaymentResultDTO>) => {
      state.paymentResult = payload;
    },
    resetPaymentResultFromStore: state => {
      state.paymentResult = INITIAL_STATE_PAYMENT_SLICE.paymentResult;
    },
    resetPaymentFromStore: () => INITIAL_STATE_PAYMENT_SLICE,
  },
  extraReducers: builder => {
    builder
      .addCase(getPaymentMethodsFromApi.pending, ({paymentMethods}) => {
        Object.assign(paymentMethods, {isLoading: true, error: undefined});
      })
      .addCase(getPaymentMethodsFromApi.fulfilled, (state, {payload}) => {
        state.paymentMethods = {methods: payload, isLoading: false};
      })
      .addCase(getPaymentMethodsFromApi.rejected, (state, {error}) => {
        state.paymentMethods = {methods: {}, isLoading: false, error: error.message};
      })
      .addCase(getPaymentMethodDetailsFromApi.pending, ({paymentInit}, {meta}) => {
        paymentInit.paymentDetails = INITIAL_STATE_PAYMENT_SLICE.paymentInit.paymentDetails;
        paymentInit.detailsCall = meta.requestId;
      })
      .addCase(getPaymentMethodDetailsFromApi.fulfilled, ({paymentInit}, {payload, meta}) => {
        if (paymentInit.detailsCall === meta.requestId) paymentInit.paymentDetails = payload;
      })
      .addCase(getPaymentMethodDetailsFromApi.rejected, ({paymentInit}, {meta}) => {
        if (paymentInit.detailsCall === meta.requestId)
          paymentInit.paymentDetails = {isSuccessful: false, isError: true};
      })
      .addCase(askWhatIsDue.pending, ({paymentStatus}, {meta}) => {
        paymentStatus.dueCall = meta.requestId;
      })
      .addCase(askWhatIsDue.fulfilled, ({paymentStatus}, {payload, meta}) => {
        if (paymentStatus.dueCall !== meta.requestId) return;
        // No answer changes nothing. Nor does it end a payment whose status nobody tells that a bank deals with it.
        const isNews =
          payload.kind === 'pending' ? paymentStatus.error === undefined : payload.kind !== 'unknown';
        if (isNews) paymentStatus.due = payload;
        else paymentStatus.due ??= {kind: 'unknown'};
      })
      .addMatcher(isPending(...PAY_CALLS), ({paymentInit}, {meta}) => {
        Object.assign(paymentInit, {isLoading: true, error: undefined, payCall: meta.requestId});
      })
      .addMatcher(isFulfilled(...PAY_CALLS), (state, {payload, meta}) => {
        const {paymentInit} = state;
        if (paymentInit.payCall !== meta.requestId) return;
        const {transactionId, link, proceedToStatus} = payload;
        Object.assign(paymentInit, {isLoading: false, error: undefined, proceedToStatus});
        if (!proceedToStatus) return;
        // Nothing of an earlier payment is left: its action would open that one's page again.
        state.paymentStatus = {...INITIAL_STATE_PAYMENT_SLICE.paymentStatus, transactionId, link};
        state.paymentResult = INITIAL_STATE_PAYMENT_SLICE.paymentResult;
      })
      .addMatcher(isRejected(...PAY_CALLS), ({paymentInit, paymentStatus}, {error, meta}) => {
        if (paymentInit.payCall !== meta.requestId) return;
        Object.assign(paymentInit, {isLoading: false, proceedToStatus: false, error: error.message});
        paymentStatus.transactionId = undefined;
        paymentStatus.link = undefined;
      })
      .addMatcher(updateAuthorizePaymentToApi.settled, (state, {payload}) => {
        const outcome = (payload ?? {}) as About<Partial<PaymentAuthorizationDTO>>;
        if (!outcome.authorizationResult || !counts(state, outcome)) return;
        state.paymentStatus.transactionId = outcome.transactionId;
        state.paymentStatus.authorizationResult = outcome.authorizationResult;
      })
      .addMatcher(isPending(...STATUS_CALLS), ({paymentStatus}) => {
        paymentStatus.error = undefined;
      })
      .addMatcher(isFulfilled(...STATUS_CALLS), (state, {payload}) => {
        if (!counts(state, payload)) return;
        const {polling, action, transactionResult} = payload;
        Object.assign(state.paymentStatus, {
          polling,
          action,
          transactionResult,
          error: undefined,
          due: undefined,
          dueCall: undefined,
        });
      })
      .addMatcher(isRejected(...STATUS_CALLS), (state, {payload, error}) => {
        if (counts(state, (payload ?? {}) as About<object>))
          Object.assign(state.paymentStatus, {error: error.message, due: undefined});
      });
  },
});

export const {
  setPaymentTypeToStore,
  resetPaymentTypeFromStore,
  resetPaymentDetailsFromStore,
  setRedirectResultToStore,
  resetRedirectResultFromStore,
  resetPaymentStatusAttemptCountFromStore,
  resetPaymentStatusFromStore,
  setPaymentResultToStore,
  resetPaymentResultFromStore,
  resetPaymentFromStore,
} = paymentSlice.actions;

export default paymentSlice.reducer;

// Other features import all of the store from here.
export * from './calls/askWhatIsDue';
export * from './calls/methods';
export * from './calls/pay';
export {
  getPaymentStatusForResultFromApi,
  getStatusForSelectedMethodFromApi,
  updateAuthorizePaymentToApi,
} from './calls/status';
