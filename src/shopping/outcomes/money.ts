import type {ActionReducerMapBuilder} from '@reduxjs/toolkit';
import {getPreCheckInSessionDetailsFromApi, getSessionFinancialSummaryFromApi} from '../calls/money';
import type {SessionFinancialSummaryDTO} from '../convertSession';
import {isLive} from '../liveSession';
import {PRODUCT_SLOTS} from '../products';
import {getFailure, type ShoppingState} from '../shoppingState';

const setMoney = ({session}: ShoppingState, money: Partial<SessionFinancialSummaryDTO>) => {
  session.data.financialSummary = money.financialSummary;
  session.data.isOutstandingPaymentExist = money.isOutstandingPaymentExist;
  session.data.isPendingPaymentExist = money.isPendingPaymentExist;
};

export const resetFinancialSummary = (state: ShoppingState) => setMoney(state, {});

export const addMoneyOutcomes = (builder: ActionReducerMapBuilder<ShoppingState>) =>
  builder
    .addCase(getSessionFinancialSummaryFromApi.fulfilled, (state, {payload, meta}) => {
      // The amount that has been paid stays: it is what the sale is reported with.
      if (isLive(state, meta.arg) && payload.financialSummary?.balanceDue) setMoney(state, payload);
    })
    .addCase(getPreCheckInSessionDetailsFromApi.pending, (state, {meta}) => {
      if (isLive(state, meta.arg)) {
        state.session.error = undefined;
        resetFinancialSummary(state);
      }
      for (const slot of PRODUCT_SLOTS) state.productAvailability[slot].error = undefined;
    })
    .addCase(getPreCheckInSessionDetailsFromApi.fulfilled, (state, {payload, meta}) => {
      if (!isLive(state, meta.arg)) return;
      state.session.error = undefined;
      setMoney(state, payload.financialSummary);
      for (const slot of PRODUCT_SLOTS) state.productAvailability[slot].data = payload.products[slot];
    })
    .addCase(getPreCheckInSessionDetailsFromApi.rejected, (state, action) => {
      if (!isLive(state, action.meta.arg)) return;
      state.session.error = getFailure(action);
      resetFinancialSummary(state);
      for (const slot of PRODUCT_SLOTS) {
        state.productAvailability[slot].data = {};
        state.productAvailability[slot].error = getFailure(action);
      }
    });
