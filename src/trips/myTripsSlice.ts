import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {EMPTY_STRING} from '../common/general';
import {findRouteDetails} from '../content/pages/findRouteDetails';
import {HTTPCodes, HTTPContentTypes, HTTPHeaders} from '../core/net/httpConstants';
import {httpService} from '../core/net/httpService';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {resetTokensForPrivateData} from '../core/store/authActions';
import {createAppAsyncThunk} from '../core/store/createAppAsyncThunk';
import {
  resetNextBestAction,
  resetStoredTrip,
  type StoredTrip,
  setTripWillBeStored,
} from '../core/store/featureActions';
import {keepEqual} from '../core/store/keepEqual';
import type {AppDispatch} from '../core/store/RootState';
import {SLICE_NAME} from '../core/store/sliceNames';
import {convertMyTripsApiToDTO, type MyTripsDTO} from './shared/convertMyTrips';
import type {
  CustomerBookingJson,
  CustomerBookingJsonEnvelope,
  CustomerBookingsJson,
} from './shared/customerProfileApi';

const NAME = SLICE_NAME.MY_TRIPS;
export const MY_BOOKINGS = '/customer-profile/v3/my/bookings';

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

type LookupFailure = {status: number; hasNoAnswer?: boolean} | {value: true};
type TripList<Failure> = {data: MyTripsDTO; isMyTripsLoading: boolean; error?: Failure};
type FoundTrips = TripList<LookupFailure> & {
  isSuccess: boolean;
  /** Of the newest search: no earlier one counts any more. */
  requestId?: string;
};

const NO_TRIPS: MyTripsDTO = {upcomingTrips: [], pastTrips: []};
const INITIAL_LIST = {data: NO_TRIPS, isMyTripsLoading: false};
const NOTHING_FOUND: FoundTrips = {...INITIAL_LIST, isSuccess: false};

export const INITIAL_STATE_MY_TRIPS_SLICE = {
  /** Of who is signed in. */
  myTrips: INITIAL_LIST as TripList<string>,
  selectedTrip: INITIAL_SELECTED_TRIP,
  /** Of a booking that was looked up. */
  myTripsWithBookingReference: NOTHING_FOUND,
  /** Of the booking that a guest keeps. */
  logoutUserStoredTrip: NOTHING_FOUND,
  /** The booking that a guest looked up last: the key of the booking-bound token. */
  tripWillBeStored: NO_TRIP,
};

const ask = <Data>(path: string, specificTokenType: TOKEN_TYPE) =>
  httpService.get<Data>(`${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)}${path}`, {
    headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_JSON},
    specificTokenType,
  });

const convert = async (dispatch: AppDispatch, bookings: readonly CustomerBookingJson[] = []) => {
  const flights = bookings.flatMap(({flights}) => flights ?? []);
  return convertMyTripsApiToDTO({data: bookings}, await findRouteDetails(dispatch, flights));
};

export const getMyTripsFromApi = createAppAsyncThunk<MyTripsDTO, void>(
  `${NAME}/getMyTripsFromApi`,
  async (_, {dispatch, getState, rejectWithValue}) => {
    const {status, data} = await ask<CustomerBookingsJson>(MY_BOOKINGS, TOKEN_TYPE.ACCESS);
    if (status === HTTPCodes.UNAUTHORIZED) dispatch(resetTokensForPrivateData());
    if (status !== HTTPCodes.SUCCESS) return rejectWithValue(data);
    return keepEqual(getState().myTrips.myTrips.data, await convert(dispatch, data?.data));
  },
);

const isOver = ({upcomingTrips, pastTrips}: MyTripsDTO) =>
  [...upcomingTrips, ...pastTrips].every(({flights}) =>
    flights.every(({flightActiveUntil}) => Date.parse(flightActiveUntil) < Date.now()),
  );

/** Loads the booking whose key is stored. */
const storedTripOperation = (name: string, isForgottenAfterwards = false) =>
  createAppAsyncThunk<MyTripsDTO, void, {rejectValue: LookupFailure}>(
    `${NAME}/${name}`,
    async (_, {dispatch, getState, rejectWithValue}) => {
      const trip = getState().myTrips.tripWillBeStored;
      // A booking that was looked up meanwhile has nothing to do with this answer.
      const forget = () => {
        if (getState().myTrips.tripWillBeStored === trip) dispatch(resetStoredTrip());
      };
      const {status, data, hasNoAnswer} = await ask<CustomerBookingsJson>(MY_BOOKINGS, TOKEN_TYPE.BBL);
      if (status !== HTTPCodes.SUCCESS) return rejectWithValue({status, hasNoAnswer});
      try {
        const trips = await convert(dispatch, data?.data);
        if (isForgottenAfterwards && isOver(trips)) forget();
        return trips;
      } catch {
        forget();
        dispatch(resetNextBestAction());
        return rejectWithValue({status: HTTPCodes.SERVER_ERROR});
      }
    },
  );

export const getMyTripsFromApiWithBookingReferance = storedTripOperation(
  'getMyTripsFromApiWithBookingReferance',
);

/** Once all its flights are over the booking is shown a last time. */
export const getLogoutUserStoredTripFromApiWithBookingReferance = storedTripOperation(
  'getLogoutUserStoredTripFromApiWithBookingReferance',
  true,
);

/** One booking out of the account. */
export const getBookingFromApiWithBookingReferance = createAppAsyncThunk<
  MyTripsDTO,
  Pick<StoredTrip, 'bookingReference'>,
  {rejectValue: LookupFailure}
>(
  `${NAME}/getBookingFromApiWithBookingReferance`,
  async ({bookingReference}, {dispatch, rejectWithValue}) => {
    const path = `${MY_BOOKINGS}/${encodeURIComponent(bookingReference)}`;
    const {status, data} = await ask<CustomerBookingJsonEnvelope>(path, TOKEN_TYPE.ACCESS);
    const failure = rejectWithValue({value: true});
    if (status !== HTTPCodes.SUCCESS || !data?.data) return failure;
    return convert(dispatch, [data.data]).catch(() => failure);
  },
);

/** Forgets the bookings that were found by their reference. */
export const resetMyTripsFromApiWithBookingReferance = createAppAsyncThunk(
  `${NAME}/resetData`,
  async () => 'delete',
);

const LOOKUPS = [
  {source: 'myTripsWithBookingReference', load: getMyTripsFromApiWithBookingReferance},
  {source: 'myTripsWithBookingReference', load: getBookingFromApiWithBookingReferance},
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
      .addCase(resetStoredTrip, state => {
        state.tripWillBeStored = NO_TRIP;
        state.logoutUserStoredTrip = NOTHING_FOUND;
      })
      .addCase(resetMyTripsFromApiWithBookingReferance.fulfilled, state => {
        state.myTripsWithBookingReference = NOTHING_FOUND;
      })
      .addCase(getMyTripsFromApi.pending, state => {
        state.myTrips.isMyTripsLoading = true;
      })
      .addCase(getMyTripsFromApi.fulfilled, (state, {payload}) => {
        state.myTrips = {...INITIAL_LIST, data: payload};
      })
      .addCase(getMyTripsFromApi.rejected, (state, {error}) => {
        state.myTrips = {...INITIAL_LIST, error: error.message || 'Failed'};
      });
    for (const {source, load} of LOOKUPS) {
      // A guest's own booking comes alone, and is shown even when it has just been forgotten.
      const isOutdated = (state: typeof INITIAL_STATE_MY_TRIPS_SLICE, requestId: string) =>
        source === 'myTripsWithBookingReference' && state[source].requestId !== requestId;
      builder
        .addCase(load.pending, (state, {meta: {requestId}}) => {
          Object.assign(state[source], {isMyTripsLoading: true, isSuccess: false, requestId});
        })
        .addCase(load.fulfilled, (state, {payload, meta}) => {
          if (isOutdated(state, meta.requestId)) return;
          state[source] = {...INITIAL_LIST, data: payload, isSuccess: true};
        })
        .addCase(load.rejected, (state, {payload, meta}) => {
          if (isOutdated(state, meta.requestId)) return;
          state[source] = {...NOTHING_FOUND, error: payload ?? {value: true}};
        });
    }
  },
});

export const {setSelectedTrip} = myTripsSlice.actions;
export default myTripsSlice.reducer;
