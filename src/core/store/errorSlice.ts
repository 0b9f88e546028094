import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import type {TOKEN_TYPE} from '../net/tokenTypes';
import type {RootState} from './RootState';
import {SLICE_NAME} from './sliceNames';

/** A refused bearer token: the dialogs show what can be done about it. */
export type TokenError = {code: number; message: string; tokenType: TOKEN_TYPE; isPaymentError?: boolean};

const INITIAL_STATE: {error?: TokenError} = {error: undefined};

export const errorSlice = createSlice({
  name: SLICE_NAME.ERROR,
  initialState: INITIAL_STATE,
  reducers: {
    setError: (state, {payload}: PayloadAction<TokenError>) => {
      state.error = payload;
    },
    clearError: state => {
      state.error = undefined;
    },
  },
});

export const {setError, clearError} = errorSlice.actions;
export const selectError = ({error}: RootState) => error.error;
export default errorSlice.reducer;
