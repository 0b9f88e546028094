import {createSlice} from '@reduxjs/toolkit';
import {
  loadDeviceOnboardingData,
  setOptionalUpdate,
  setStoredDeviceDataLoadFinished,
} from '../core/store/featureActions';
import {SLICE_NAME} from '../core/store/sliceNames';

type DeviceInformationState = {
  device: {data: {appDeviceId?: string; krId?: string}};
  isStoredDataFromDeviceLoaded: boolean;
  optionalUpdate?: number;
};

export const INITIAL_STATE_DEVICE_INFORMATION_SLICE: DeviceInformationState = {
  device: {data: {}},
  isStoredDataFromDeviceLoaded: false,
};

export const deviceInformationSlice = createSlice({
  name: SLICE_NAME.DEVICE_INFORMATION,
  initialState: INITIAL_STATE_DEVICE_INFORMATION_SLICE,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(loadDeviceOnboardingData, (state, {payload}) => {
        state.device.data = payload.data;
      })
      .addCase(setStoredDeviceDataLoadFinished, state => {
        state.isStoredDataFromDeviceLoaded = true;
      })
      .addCase(setOptionalUpdate, (state, {payload}) => {
        state.optionalUpdate = payload;
      });
  },
});

export default deviceInformationSlice.reducer;
