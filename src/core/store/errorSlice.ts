import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {TOKEN_TYPE} from '../net/tokenTypes';
import type {RootState} from './RootState';
import {SLICE_NAME} from './sliceNames';

/** A refused bearer token: the dialogs show what can be done about it. */
export type TokenError = {code: number; message: string; tokenType: TOKEN_TYPE; isPaymentError?: boolean};

type ErrorState = {error?: TokenError};
const INITIAL_STATE: ErrorState = {error: undefined};

/** Who has signed in again or goes on as a guest has answered before being asked. */
const forgetSignOut = (state: ErrorState) => {
  if (state.error?.tokenType === TOKEN_TYPE.ACCESS) state.error = undefined;
};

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
  extraReducers: builder => {
    // By their names, since `auth` and its operations need this slice.
    builder
      .addCase(`${SLICE_NAME.AUTH}/setUserAsGuest`, forgetSignOut)
      .addCase(`${SLICE_NAME.AUTH}/getRefreshTokenByAccessToken/fulfilled`, forgetSignOut);
  },
});

export const {setError, clearError} = errorSlice.actions;
/** What the traveller has yet to answer for, in a dialog of the whole app. */
export const selectError = ({error}: RootState) => error.error;

export default errorSlice.reducer;
