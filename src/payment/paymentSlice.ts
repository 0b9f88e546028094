import {createSlice} from '@reduxjs/toolkit';

export const paymentSlice = createSlice({name: 'payment', initialState: {}, reducers: {}});

export default paymentSlice.reducer;
