import type {ActionReducerMapBuilder} from '@reduxjs/toolkit';
import {PRODUCT_CALLS} from '../calls/products';
import {isLive} from '../liveSession';
import {PRODUCT_SLOTS} from '../products';
import {getFailure, type ShoppingState} from '../shoppingState';

export const addProductOutcomes = (builder: ActionReducerMapBuilder<ShoppingState>) => {
  for (const slot of PRODUCT_SLOTS) {
    const {read, add, remove} = PRODUCT_CALLS[slot];
    const getSlot = ({productAvailability}: ShoppingState) => productAvailability[slot];

    builder
      .addCase(read.pending, state => {
        getSlot(state).error = undefined;
      })
      .addCase(read.fulfilled, (state, {payload, meta}) => {
        if (isLive(state, meta.arg)) Object.assign(getSlot(state), {data: payload, error: undefined});
      })
      .addCase(read.rejected, (state, action) => {
        if (isLive(state, action.meta.arg))
          Object.assign(getSlot(state), {data: {}, error: getFailure(action)});
      });

    const changes = [
      {change: add, flag: 'isUpdateSuccessful'},
      {change: remove, flag: 'isDeleteSuccessful'},
    ] as const;
    for (const {change, flag} of changes)
      builder
        .addCase(change.pending, state => {
          Object.assign(getSlot(state), {error: undefined, [flag]: false});
        })
        .addCase(change.fulfilled, (state, {payload, meta}) => {
          if (isLive(state, meta.arg.sessionId))
            Object.assign(getSlot(state), {data: payload, error: undefined, [flag]: true});
        })
        .addCase(change.rejected, (state, action) => {
          if (isLive(state, action.meta.arg.sessionId)) getSlot(state).error = getFailure(action);
        });
  }
};
