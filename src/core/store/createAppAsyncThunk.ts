import {createAsyncThunk} from '@reduxjs/toolkit';
import type {AppDispatch, RootState, StoreRepositories} from './RootState';

/** An operation of a slice: it knows the state and gets the shared repositories as `extra`. */
export const createAppAsyncThunk = createAsyncThunk.withTypes<{
  state: RootState;
  dispatch: AppDispatch;
  extra: StoreRepositories;
  rejectValue: unknown;
}>();
