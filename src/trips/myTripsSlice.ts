import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {EMPTY_STRING} from '../common/general';
import {findRouteDetails} from '../content/pages/findRouteDetails';
import {addRouteDetails} from '../content/pages/getRouteDetails';
import type {HttpRequestConfig} from '../core/net/http.types';
import {HTTPCodes, HTTPContentTypes, HTTPHeaders} from '../core/net/httpConstants';
import {httpService} from '../core/net/httpService';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {guestLeft} from '../core/store/authActions';
import {type AppThunkConfig, createAppAsyncThunk} from '../core/store/createAppAsyncThunk';
import {
  resetStoredTrip,
  type StoredTrip,
  setBookedReference,
  setTripWillBeStored,
} from '../core/store/featureActions';
import {keepEqual} from '../core/store/keepEqual';
import {keepUnlessRefused} from '../core/store/loadable';
import type {AppDispatch} from '../core/store/RootState';
import {SLICE_NAME} from '../core/store/sliceNames';
import {mapAirportNameFromAirportCode} from '../search/recent/shared/nameRoutes';
import {convertMyTripsApiToDTO, type MyTripsDTO} from './shared/convertMyTrips';
import type {
  CustomerBookingJson,
  CustomerBookingJsonEnvelope,
  CustomerBookingsJson,
} from './shared/customerProfileApi';
import {followMovedFlights} from './shared/followMovedFlights';

const NAME = SLICE_NAME.MY_TRIPS;
export const MY_BOOKINGS = '/customer-profile/v3/my/bookings';

/** The booking that the traveller works on, with the airports of the flight that was chosen. */
export type SelectedTrip = {
  bookingReference: string;
  departureAirportCode: string;
  arrivalAirportCode: string;
  /** The flight that somebody checks in for, or comes from: the page of the booking opens with it. */
  flightId?: string;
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

export type TripFailure = {status?: number; hasNoAnswer?: boolean};
type TripList = {
  data: MyTripsDTO;
  isMyTripsLoading: boolean;
  /** Trips, or that there are none, have come; also while they are read anew. */
  isSuccess: boolean;
  error?: TripFailure;
};

const NO_TRIPS: MyTripsDTO = {upcomingTrips: [], pastTrips: []};
const INITIAL_LIST: TripList = {data: NO_TRIPS, isMyTripsLoading: false, isSuccess: false};
const NOTHING_FOUND = {data: NO_TRIPS, isSuccess: false};

export const INITIAL_STATE_MY_TRIPS_SLICE = {
  /** Of who is signed in. */
  myTrips: INITIAL_LIST,
  selectedTrip: INITIAL_SELECTED_TRIP,
  /** Of a booking that was looked up. */
  myTripsWithBookingReference: NOTHING_FOUND,
  /** Of the booking that a guest keeps. */
  logoutUserStoredTrip: INITIAL_LIST,
  /** The booking that a guest found last and keeps: the key of the booking-bound token. */
  tripWillBeStored: NO_TRIP,
  /** Of what a guest has booked and not looked up yet. The forms that find a booking begin with it. */
  bookedReference: EMPTY_STRING,
};

const ask = <Data>(path: string, specificTokenType: TOKEN_TYPE, config?: HttpRequestConfig) =>
  httpService.get<Data>(`${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)}${path}`, {
    headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_JSON},
    specificTokenType,
    ...config,
  });

const listFlights = (bookings: readonly CustomerBookingJson[] = []) =>
  bookings.flatMap(({bookingReference, flights}) =>
    (flights ?? []).map(flight => ({...flight, bookingReference})),
  );

const convert = async (dispatch: AppDispatch, bookings: readonly CustomerBookingJson[] = []) =>
  convertMyTripsApiToDTO({data: bookings}, await findRouteDetails(dispatch, listFlights(bookings)));

const createTripThunk = createAppAsyncThunk.withTypes<AppThunkConfig & {rejectValue: TripFailure}>();

export const getMyTripsFromApi = createTripThunk(
  `${NAME}/getMyTripsFromApi`,
  async (_, {dispatch, getState, rejectWithValue}) => {
    const {status, data, hasNoAnswer} = await ask<CustomerBookingsJson>(MY_BOOKINGS, TOKEN_TYPE.ACCESS);
    if (status !== HTTPCodes.SUCCESS) return rejectWithValue({status, hasNoAnswer});
    return keepEqual(getState().myTrips.myTrips.data, await convert(dispatch, data?.data));
  },
);

const isOver = ({upcomingTrips, pastTrips}: MyTripsDTO) =>
  [...upcomingTrips, ...pastTrips].every(({flights}) =>
    flights.every(({flightActiveUntil}) => Date.parse(flightActiveUntil) < Date.now()),
  );

/** Finds a booking by its key. */
export const getMyTripsFromApiWithBookingReferance = createTripThunk(
  `${NAME}/getMyTripsFromApiWithBookingReferance`,
  async (booking: StoredTrip, {dispatch, rejectWithValue}) => {
    const {status, data, hasNoAnswer} = await ask<CustomerBookingsJson>(MY_BOOKINGS, TOKEN_TYPE.BBL, {
      booking,
      isRefusalIgnored: true,
    });
    if (status !== HTTPCodes.SUCCESS) return rejectWithValue({status, hasNoAnswer});
    return convert(dispatch, data?.data);
  },
);

/** Loads the booking that a guest keeps. Once all its flights are over it is shown a last time. */
export const getLogoutUserStoredTripFromApiWithBookingReferance = createTripThunk(
  `${NAME}/getLogoutUserStoredTripFromApiWithBookingReferance`,
  async (_, {dispatch, getState, rejectWithValue}) => {
    const trip = getState().myTrips.tripWillBeStored;
    const {status, data, hasNoAnswer} = await ask<CustomerBookingsJson>(MY_BOOKINGS, TOKEN_TYPE.BBL);
    if (status !== HTTPCodes.SUCCESS) return rejectWithValue({status, hasNoAnswer});
    const trips = await convert(dispatch, data?.data);
    // Of a cancelled booking the token may still be good.
    if (trips.upcomingTrips.length + trips.pastTrips.length === 0)
      return rejectWithValue({status: HTTPCodes.WRONG_CREDENTIALS});
    // A booking that was found meanwhile has nothing to do with this answer.
    if (isOver(trips) && getState().myTrips.tripWillBeStored === trip) dispatch(resetStoredTrip());
    dispatch(followMovedFlights(listFlights(data?.data)));
    return trips;
  },
);

/** One booking out of the account. */
export const getBookingFromApiWithBookingReferance = createTripThunk(
  `${NAME}/getBookingFromApiWithBookingReferance`,
  async ({bookingReference}: Pick<StoredTrip, 'bookingReference'>, {dispatch, rejectWithValue}) => {
    const path = `${MY_BOOKINGS}/${encodeURIComponent(bookingReference)}`;
    const {status, data} = await ask<CustomerBookingJsonEnvelope>(path, TOKEN_TYPE.ACCESS);
    if (status !== HTTPCodes.SUCCESS || !data?.data) return rejectWithValue({status});
    return convert(dispatch, [data.data]);
  },
);

/** Forgets the bookings that were found by their reference. */
export const resetMyTripsFromApiWithBookingReferance = createAppAsyncThunk(
  `${NAME}/resetData`,
  async () => 'delete',
);

const isFound = isAnyOf(
  getMyTripsFromApiWithBookingReferance.fulfilled,
  getBookingFromApiWithBookingReferance.fulfilled,
);

const LOADS = [
  {source: 'myTrips', load: getMyTripsFromApi},
  {source: 'logoutUserStoredTrip', load: getLogoutUserStoredTripFromApiWithBookingReferance},
] as const;

export const myTripsSlice = createSlice({
  name: NAME,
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
      .addCase(setBookedReference, (state, {payload}) => {
        state.bookedReference = payload;
      })
      .addCase(resetStoredTrip, state => {
        state.tripWillBeStored = NO_TRIP;
        state.logoutUserStoredTrip = INITIAL_LIST;
      })
      .addCase(guestLeft, state => {
        state.logoutUserStoredTrip = INITIAL_LIST;
      })
      .addCase(resetMyTripsFromApiWithBookingReferance.fulfilled, state => {
        state.myTripsWithBookingReference = NOTHING_FOUND;
      })
      // Trips do not wait for names that are late.
      .addCase(addRouteDetails, (state, {payload}) => {
        for (const {data} of [state.myTrips, state.logoutUserStoredTrip, state.myTripsWithBookingReference])
          for (const {flights} of [...data.upcomingTrips, ...data.pastTrips])
            for (const flight of flights) mapAirportNameFromAirportCode(payload, flight);
      });
    for (const {source, load} of LOADS)
      builder
        .addCase(load.pending, state => {
          state[source].isMyTripsLoading = true;
        })
        .addCase(load.fulfilled, (state, {payload}) => {
          state[source] = {...INITIAL_LIST, data: payload, isSuccess: true};
        })
        .addCase(load.rejected, (state, {payload}) => {
          const before = {...state[source], isMyTripsLoading: false};
          state[source] = keepUnlessRefused(before, INITIAL_LIST, payload);
        });
    builder.addMatcher(isFound, (state, {payload}) => {
      state.myTripsWithBookingReference = {data: payload, isSuccess: true};
    });
  },
});

export const {setSelectedTrip} = myTripsSlice.actions;
export default myTripsSlice.reducer;
