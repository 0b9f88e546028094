import {postTripToMyProfileWithBookingReferance} from '../account/profileSlice';
import {resetCheckInFormDataFromBookingReference, setCheckInFormData} from '../checkin/checkInSlice';
import {setTripWillBeStored} from '../core/store/featureActions';
import {
  getBookingFromApiWithBookingReferance,
  getMyTripsFromApiWithBookingReferance,
  resetMyTripsFromApiWithBookingReferance,
} from './myTripsSlice';
import {type BookingLookup, explainFailure, LOADING_FAILED, NOT_FOUND} from './shared/lookup/bookingLookup';

/** Of the newest search. One that was left, or begun anew, shows nothing any more. */
let wanted = {};

/** Adds a booking to the account of who is signed in. A guest keeps it as the own one. */
export const findBooking: BookingLookup = {
  find: trip => async (dispatch, getState) => {
    if (getState().auth.tokens.isLoggedIn) {
      const own = {};
      wanted = own;
      const added = await dispatch(postTripToMyProfileWithBookingReferance(trip));
      if (!postTripToMyProfileWithBookingReferance.fulfilled.match(added))
        // A refusal, whichever, says that there is no such booking. No answer says nothing.
        return added.payload === false ? NOT_FOUND : LOADING_FAILED;
      if (wanted !== own) return undefined;
      const bookingReference = added.payload ?? trip.bookingReference;
      const found = await dispatch(getBookingFromApiWithBookingReferance({bookingReference}));
      return getBookingFromApiWithBookingReferance.fulfilled.match(found) ? undefined : LOADING_FAILED;
    }
    // The token of a booking is that of the trip that is stored.
    dispatch(setTripWillBeStored(trip));
    dispatch(setCheckInFormData(trip));
    const found = await dispatch(getMyTripsFromApiWithBookingReferance());
    return getMyTripsFromApiWithBookingReferance.fulfilled.match(found)
      ? undefined
      : explainFailure(getState(), found.payload);
  },
  forget: () => dispatch => {
    wanted = {};
    return Promise.all([
      dispatch(resetMyTripsFromApiWithBookingReferance()),
      dispatch(resetCheckInFormDataFromBookingReference()),
    ]);
  },
};
