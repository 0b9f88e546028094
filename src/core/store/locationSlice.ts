import {createSlice} from '@reduxjs/toolkit';
import {position} from '../../platform/position';
import type {Position} from '../../platform/position.types';
import {PositionError, PositionErrorCode} from '../../platform/positionError';
import {createAppAsyncThunk} from './createAppAsyncThunk';

export enum LocationStatus {
  Init = 'INIT',
  Loading = 'LOADING',
  Loaded = 'LOADED',
  Error = 'ERROR',
  PermissionDenied = 'PERMISSION_DENIED',
}

type LocationState = {data?: Position; status: LocationStatus};
type LocationError = {errorCode: string; errorMessage: string};

const INITIAL_STATE_LOCATION: LocationState = {data: undefined, status: LocationStatus.Init};

const PERMISSION_DENIED = 'PERMISSION_DENIED';
const TIME_LIMIT = 10_000;

const failWhenLate = () =>
  new Promise<never>((_, reject) => {
    setTimeout(
      () => reject(new PositionError(PositionErrorCode.TIMEOUT, 'The position took too long')),
      TIME_LIMIT,
    );
  });

/** Never asks for the permission: without it the search simply does not know what is near. */
export const fetchLocation = createAppAsyncThunk<Position, void, {rejectValue: LocationError}>(
  'location/fetchLocation',
  async (_, {rejectWithValue}) => {
    const permission = await position.checkPermission();
    if (permission === 'denied' || permission === 'blocked')
      return rejectWithValue({
        errorCode: PERMISSION_DENIED,
        errorMessage: 'Location permission not granted',
      });
    if (permission !== 'granted')
      return rejectWithValue({errorCode: 'UNKNOWN_ERROR', errorMessage: 'Unknown error occurred'});
    try {
      return await Promise.race([position.getCurrent(), failWhenLate()]);
    } catch (error) {
      if (!(error instanceof PositionError)) throw error;
      return rejectWithValue({errorCode: error.code.toString(), errorMessage: error.message});
    }
  },
);

const locationSlice = createSlice({
  name: 'location',
  initialState: INITIAL_STATE_LOCATION,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(fetchLocation.pending, state => {
        state.status = LocationStatus.Loading;
      })
      .addCase(fetchLocation.fulfilled, (state, {payload}) => {
        state.data = payload;
        state.status = LocationStatus.Loaded;
      })
      .addCase(fetchLocation.rejected, (state, {payload}) => {
        state.status =
          payload?.errorCode === PERMISSION_DENIED ? LocationStatus.PermissionDenied : LocationStatus.Error;
      });
  },
});

export default locationSlice.reducer;
