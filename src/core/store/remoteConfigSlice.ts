import {createSlice} from '@reduxjs/toolkit';
import {SLICE_NAME} from './sliceNames';

export const remoteConfigSlice = createSlice({
  name: SLICE_NAME.REMOTE_CONFIG,
  initialState: {},
  reducers: {},
});

export default remoteConfigSlice.reducer;
