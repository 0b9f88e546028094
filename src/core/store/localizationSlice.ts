import {createSlice} from '@reduxjs/toolkit';
import {SLICE_NAME} from './sliceNames';

export const localizationSlice = createSlice({name: SLICE_NAME.LOCALIZATION, initialState: {}, reducers: {}});

export default localizationSlice.reducer;
