/*
 * Keeps the Snowplow client in the Redux store, so that code with access to the state can reach
 * it. The holder starts empty and is filled by a dispatched action.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit';
import {SLICE_NAME} from '../core/store/sliceNames';
import type {SnowplowTracker} from '../platform/snowplow.types';

/** The clients of the two collectors. Firebase keeps its own, so that place stays empty. */
type AnalyticsState = {objects: {firebase?: object; snowplow?: SnowplowTracker}};

const INITIAL_STATE_ANALYTICS_SLICE: AnalyticsState = {objects: {}};

export const analyticsSlice = createSlice({
  name: SLICE_NAME.ANALYTICS,
  initialState: INITIAL_STATE_ANALYTICS_SLICE,
  reducers: {
    setSnowplowObject: ({objects}, {payload}: PayloadAction<SnowplowTracker>) => {
      // Immer passes a draft, so this assignment through the destructured object is recorded as an
      // update.
      objects.snowplow = payload;
    },
    setFirebaseObject: ({objects}, {payload}: PayloadAction<object>) => {
      objects.firebase = payload;
    },
  },
});

export const {setSnowplowObject} = analyticsSlice.actions;

export default analyticsSlice.reducer;
