import {createSlice} from '@reduxjs/toolkit';
import {SLICE_NAME} from '../core/store/sliceNames';

export const analyticsSlice = createSlice({name: SLICE_NAME.ANALYTICS, initialState: {}, reducers: {}});

export default analyticsSlice.reducer;
