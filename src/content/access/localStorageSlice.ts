/*
 * Deletes the stored airports through thunks and keeps their loading and error flags beside the
 * date of the last sync. The date comes from an action of its own.
 */
import {createSlice, isAnyOf} from '@reduxjs/toolkit';
import {EMPTY_STRING} from '../../common/general';
import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {setKontentAISyncDate} from '../../core/store/featureActions';
import {SLICE_NAME} from '../../core/store/sliceNames';

type LocalStorageState = {
  /** As an ISO 8601 text; empty before the first time. */
  data: {airportsLastSyncDate: string};
  isLoading: boolean;
  error: boolean;
};

const INITIAL_STATE_LOCAL_STORAGE_SLICE: LocalStorageState = {
  data: {airportsLastSyncDate: EMPTY_STRING},
  isLoading: false,
  error: false,
};

const FAILURE = {value: true};

export const deleteAllDestinationsAirports = createAppAsyncThunk<void, void>(
  `${SLICE_NAME.LOCAL_STORAGE}/deleteAllDestinationsAirports`,
  async (_, {extra: {destinationsAirportRepository}, rejectWithValue}) => {
    try {
      // One at a time, ending at the first that reports failure; those deleted before it stay
      // deleted.
      for (const {_id} of await destinationsAirportRepository.getAll())
        if (!(await destinationsAirportRepository.delete(_id))) return rejectWithValue(FAILURE);
      return undefined;
    } catch {
      // A repository that throws ends like one that answers false, with the same payload.
      return rejectWithValue(FAILURE);
    }
  },
);

/** What of the CMS is kept on the phone, and would still speak the language before. */
export const deleteAllKontentAIStoredData = createAppAsyncThunk<void, void>(
  `${SLICE_NAME.LOCAL_STORAGE}/deleteAllKontentAIStoredData`,
  async (_, {dispatch}) => {
    await dispatch(deleteAllDestinationsAirports());
  },
);

/**
 * The matchers below are built from this list, so a thunk added here takes part in both flags.
 */
const deletions = [deleteAllDestinationsAirports, deleteAllKontentAIStoredData] as const;

const localStorageSlice = createSlice({
  name: SLICE_NAME.LOCAL_STORAGE,
  initialState: INITIAL_STATE_LOCAL_STORAGE_SLICE,
  reducers: {},
  extraReducers: builder => {
    // Redux Toolkit wants each addCase before the first addMatcher and throws otherwise.
    builder
      .addCase(setKontentAISyncDate, ({data}, {payload}) => {
        // Works on the destructured part because it is an Immer draft itself; the flags are plain
        // booleans and must be set through the state.
        data.airportsLastSyncDate = payload;
      })
      .addMatcher(isAnyOf(...deletions.map(({pending}) => pending)), state => {
        state.isLoading = true;
        state.error = false;
      })
      .addMatcher(isAnyOf(...deletions.map(({fulfilled}) => fulfilled)), state => {
        state.isLoading = false;
        state.error = false;
      })
      .addMatcher(isAnyOf(...deletions.map(({rejected}) => rejected)), state => {
        state.isLoading = false;
        state.error = true;
      });
  },
});

export default localStorageSlice.reducer;
