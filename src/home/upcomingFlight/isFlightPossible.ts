import type {RootState} from '../../core/store/RootState';

/** Whether the airline may know of a next flight: of who is signed in, or of the booking that a guest keeps. */
export const isFlightPossible = ({auth, myTrips}: RootState) =>
  auth.tokens.isLoggedIn || Boolean(myTrips.tripWillBeStored.bookingReference);
