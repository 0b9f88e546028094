import {postTripToMyProfileWithBookingReferance} from '../account/profileSlice';
import {type BookingLookup, explainFailure} from '../trips/shared/lookup/bookingLookup';
import {
  getCheckInFromBookingReferance,
  resetCheckInFormDataFromBookingReference,
  setCheckInFormData,
} from './checkInSlice';

/** Finds the flights of a booking for the check-in, and adds it to the account of who is signed in. */
export const findFlights: BookingLookup = {
  find: (trip, signal) => async (dispatch, getState) => {
    const [found, added] = await Promise.all([
      dispatch(getCheckInFromBookingReferance(trip, {signal})),
      getState().auth.tokens.isLoggedIn ? dispatch(postTripToMyProfileWithBookingReferance(trip)) : undefined,
    ]);
    if (!getCheckInFromBookingReferance.fulfilled.match(found)) return explainFailure(found.payload);
    if (Object.values(found.payload).flat().length === 0) return {dialog: 'bookingNotFound'};
    if (added && !postTripToMyProfileWithBookingReferance.fulfilled.match(added))
      return {dialog: 'loadingFailed', reportedAs: 'bookingNotFound'};
    dispatch(setCheckInFormData(trip));
    return undefined;
  },
  forget: () => dispatch => dispatch(resetCheckInFormDataFromBookingReference()),
};
