import {createSlice} from '@reduxjs/toolkit';
import {SLICE_NAME} from '../core/store/sliceNames';

export const airportSlice = createSlice({name: SLICE_NAME.AIRPORT, initialState: {}, reducers: {}});

export default airportSlice.reducer;
