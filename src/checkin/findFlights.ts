import {postTripToMyProfileWithBookingReferance} from '../account/profileSlice';
import {setTripWillBeStored} from '../core/store/featureActions';
import {type BookingLookup, explainFailure} from '../trips/shared/lookup/bookingLookup';
import {
  getCheckInFromBookingReferance,
  resetCheckInFormDataFromBookingReference,
  setCheckInFormData,
} from './checkInSlice';

/** Finds the flights of a booking for the check-in, and adds it to the account of who is signed in. */
export const findFlights: BookingLookup = {
  find: trip => async (dispatch, getState) => {
    // The token of a booking is that of the trip that is stored, also for who is signed in.
    dispatch(setTripWillBeStored(trip));
    dispatch(setCheckInFormData(trip));
    const [found, added] = await Promise.all([
      dispatch(getCheckInFromBookingReferance(trip)),
      getState().auth.tokens.isLoggedIn ? dispatch(postTripToMyProfileWithBookingReferance(trip)) : undefined,
    ]);
    if (!getCheckInFromBookingReferance.fulfilled.match(found))
      return explainFailure(getState(), found.payload);
    const {openData, upcomingData} = found.payload;
    if (openData.length + upcomingData.length === 0) return {dialog: 'bookingNotFound'};
    if (added && !postTripToMyProfileWithBookingReferance.fulfilled.match(added))
      return {dialog: 'loadingFailed', reportedAs: 'bookingNotFound'};
    return undefined;
  },
  forget: () => dispatch => dispatch(resetCheckInFormDataFromBookingReference()),
};
