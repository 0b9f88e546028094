import {createSlice} from '@reduxjs/toolkit';

export const locationSlice = createSlice({name: 'location', initialState: {}, reducers: {}});

export default locationSlice.reducer;
