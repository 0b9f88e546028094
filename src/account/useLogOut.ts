import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {
  resetTokenForPublicDataWithBookingReference,
  resetTokensForPrivateData,
} from '../core/store/authActions';
import {resetCheckInStoredTrip, resetProfileState, resetStoredTrip} from '../core/store/featureActions';
import {useAppDispatch} from '../core/store/hooks';

/** Leaves nothing of the customer to whoever holds the phone next, and goes home. */
export const useLogOut = () => {
  const dispatch = useAppDispatch();
  const {resetStackToHome} = useNavigationUtils();
  return () => {
    dispatch(resetTokensForPrivateData());
    dispatch(resetProfileState());
    // The trip is kept on the phone, too: it would be back at the next start.
    dispatch(resetStoredTrip());
    dispatch(resetTokenForPublicDataWithBookingReference());
    dispatch(resetCheckInStoredTrip());
    resetStackToHome();
  };
};
