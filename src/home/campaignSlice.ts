import {createSlice} from '@reduxjs/toolkit';
import {SLICE_NAME} from '../core/store/sliceNames';

export const campaignSlice = createSlice({name: SLICE_NAME.CAMPAIGN, initialState: {}, reducers: {}});

export default campaignSlice.reducer;
