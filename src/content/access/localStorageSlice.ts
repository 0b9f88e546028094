import {createSlice} from '@reduxjs/toolkit';
import {EMPTY_STRING} from '../../common/general';
import {setKontentAISyncDate} from '../../core/store/featureActions';
import {SLICE_NAME} from '../../core/store/sliceNames';

export const localStorageSlice = createSlice({
  name: SLICE_NAME.LOCAL_STORAGE,
  initialState: {airportsLastSyncDate: EMPTY_STRING},
  reducers: {},
  extraReducers: builder => {
    builder.addCase(setKontentAISyncDate, (state, {payload}) => {
      state.airportsLastSyncDate = payload;
    });
  },
});

export default localStorageSlice.reducer;
