import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {EMPTY_STRING} from '../common/general';
import {createAppAsyncThunk} from '../core/store/createAppAsyncThunk';
import {resetStoredTrip, type StoredTrip, setTripWillBeStored} from '../core/store/featureActions';
import {SLICE_NAME} from '../core/store/sliceNames';

/** Forgets the bookings that were found by their reference. */
export const resetMyTripsFromApiWithBookingReferance = createAppAsyncThunk(
  `${SLICE_NAME.MY_TRIPS}/resetMyTripsFromApiWithBookingReferance`,
  async () => {},
);

/** The booking that the traveller works on, with the airports of the flight that was chosen. */
export type SelectedTrip = {
  bookingReference: string;
  departureAirportCode: string;
  arrivalAirportCode: string;
  displayBookingReference?: string;
};

export const INITIAL_SELECTED_TRIP: SelectedTrip = {
  bookingReference: EMPTY_STRING,
  departureAirportCode: EMPTY_STRING,
  arrivalAirportCode: EMPTY_STRING,
};

const NO_TRIP: StoredTrip = {
  bookingReference: EMPTY_STRING,
  lastName: EMPTY_STRING,
  flightDate: EMPTY_STRING,
};

export const INITIAL_STATE_MY_TRIPS_SLICE = {
  selectedTrip: INITIAL_SELECTED_TRIP,
  /** The booking that a guest looked up last: the key of the booking-bound token. */
  tripWillBeStored: NO_TRIP,
};

export const myTripsSlice = createSlice({
  name: SLICE_NAME.MY_TRIPS,
  initialState: INITIAL_STATE_MY_TRIPS_SLICE,
  reducers: {
    setSelectedTrip: (state, {payload}: PayloadAction<SelectedTrip>) => {
      state.selectedTrip = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(setTripWillBeStored, (state, {payload}) => {
        state.tripWillBeStored = payload;
      })
      .addCase(resetStoredTrip, state => {
        state.tripWillBeStored = NO_TRIP;
      });
  },
});

export const {setSelectedTrip} = myTripsSlice.actions;
export default myTripsSlice.reducer;
