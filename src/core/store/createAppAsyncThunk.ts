import {createAsyncThunk} from '@reduxjs/toolkit';
import type {AppDispatch, RootState, StoreRepositories} from './RootState';

export type AppThunkConfig = {
  state: RootState;
  dispatch: AppDispatch;
  extra: StoreRepositories;
  rejectValue: unknown;
};

/**
 * An operation of a slice: it knows the state and gets the shared repositories as `extra`. Reducers hear of
 * its outcome only while the person that it began for is there: see `personalState.ts`.
 */
export const createAppAsyncThunk = createAsyncThunk.withTypes<AppThunkConfig>();
