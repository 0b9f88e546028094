import type {PNRLoginDTO} from '../../../content/elements/generalItems';
import {useAppSelector} from '../../../core/store/hooks';
import {explainFailure, NOT_FOUND} from './bookingLookup';

/**
 * Names the booking that a guest keeps and that the airline no longer knows, as its load has failed. Trying again
 * does not help then: the guest is invited to log in or to find a booking, under this title.
 */
export const useLostBooking = (failure: unknown, {dialog}: PNRLoginDTO) => {
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const {bookingReference} = useAppSelector(({myTrips}) => myTrips.tripWillBeStored);
  return !isLoggedIn && bookingReference && explainFailure(failure) === NOT_FOUND
    ? `${dialog.bookingNotFound.title} (${bookingReference})`
    : undefined;
};
