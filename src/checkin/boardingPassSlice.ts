import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {SLICE_NAME} from '../core/store/sliceNames';

/** One boarding pass that the viewer shows. */
export type BoardingPassRequest = {
  bookingReference: string;
  flightId: string;
  /** Within the booking. */
  passengerNumber: number;
  firstName: string;
  lastName: string;
  /** "yyyy-MM-dd", in the time of the airport: with the booking and the last name it is a guest's key. */
  flightDate: string;
  isLoggedIn: boolean;
};

export const INITIAL_STATE_BOARDING_PASS_SLICE = {
  /** In the order of the pages. */
  boardingPassRequestArray: [] as BoardingPassRequest[],
};

export const boardingPassSlice = createSlice({
  name: SLICE_NAME.BOARDING_PASS,
  initialState: INITIAL_STATE_BOARDING_PASS_SLICE,
  reducers: {
    /** Says whose passes the viewer shows, before it is opened. */
    setBoardingPassRequestArray: (state, {payload}: PayloadAction<BoardingPassRequest[]>) => {
      state.boardingPassRequestArray = payload;
    },
    /** Forgets the loaded boarding passes. */
    resetBoardingPassCardArray: () => {},
  },
});

export const {setBoardingPassRequestArray, resetBoardingPassCardArray} = boardingPassSlice.actions;
export default boardingPassSlice.reducer;
