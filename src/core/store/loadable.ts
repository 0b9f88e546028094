import type {SerializedError} from '@reduxjs/toolkit';
import {isRefused} from '../net/http.types';

/** What every load leaves in the store. */
export type Loadable<Data, Failure = unknown> = {data: Data; isLoading: boolean; error?: Failure};

type Rejected = {payload?: unknown; error: SerializedError};

/** The three outcomes of a load, for the cases of a slice. A failure leaves the data that was there. */
export const loading = (state: Loadable<unknown>) => {
  state.isLoading = true;
  state.error = undefined;
};

export const loaded = <Data>(state: Loadable<Data>, {payload}: {payload: Data}) => {
  state.data = payload;
  state.isLoading = false;
  // An earlier load may have failed since this one began.
  state.error = undefined;
};

export const failed = (state: Loadable<unknown>, {payload, error}: Rejected) => {
  state.isLoading = false;
  state.error = payload ?? error.message;
};

/**
 * What a list that is read anew with each visit holds after a load that failed. Without an answer nobody knows
 * better than before: what had come stays, as at a gate without a network. Only a refusal takes it away. A list that
 * is not whole says that it failed.
 */
export const keepUnlessRefused = <List extends {isSuccess: boolean}>(
  list: List,
  initial: List,
  failure: Parameters<typeof isRefused>[0] = {},
): List => {
  if (isRefused(failure)) return {...initial, error: failure};
  return list.isSuccess ? list : {...list, error: failure};
};
