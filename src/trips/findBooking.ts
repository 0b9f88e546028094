import {postTripToMyProfileWithBookingReferance} from '../account/profileSlice';
import {
  getBookingFromApiWithBookingReferance,
  getMyTripsFromApiWithBookingReferance,
  resetMyTripsFromApiWithBookingReferance,
} from './myTripsSlice';
import {type BookingLookup, explainFailure, LOADING_FAILED, NOT_FOUND} from './shared/lookup/bookingLookup';

/** Finds a booking for My Trips, and adds it to the account of who is signed in. */
export const findBooking: BookingLookup = {
  find: (trip, signal) => async (dispatch, getState) => {
    if (!getState().auth.tokens.isLoggedIn) {
      const found = await dispatch(getMyTripsFromApiWithBookingReferance(trip, {signal}));
      return getMyTripsFromApiWithBookingReferance.fulfilled.match(found)
        ? undefined
        : explainFailure(found.payload);
    }
    const added = await dispatch(postTripToMyProfileWithBookingReferance(trip));
    if (!postTripToMyProfileWithBookingReferance.fulfilled.match(added))
      // A refusal, whichever, says that there is no such booking. No answer says nothing.
      return added.payload === false ? NOT_FOUND : LOADING_FAILED;
    const bookingReference = added.payload ?? trip.bookingReference;
    const found = await dispatch(getBookingFromApiWithBookingReferance({bookingReference}, {signal}));
    return getBookingFromApiWithBookingReferance.fulfilled.match(found) ? undefined : LOADING_FAILED;
  },
  forget: () => dispatch => dispatch(resetMyTripsFromApiWithBookingReferance()),
};
