import {EMPTY_STRING} from '../../../common/general';
import {isRefused} from '../../../core/net/http.types';
import {HTTPCodes} from '../../../core/net/httpConstants';
import {type StoredTrip, setBookedReference, setTripWillBeStored} from '../../../core/store/featureActions';
import type {AppDispatch, RootState} from '../../../core/store/RootState';

/** What a search can end with when it shows nothing. */
export type LookupProblem = 'bookingNotFound' | 'loadingFailed';

/** The dialog that says so, and as what analytics hears of it. */
export type LookupFailure = {dialog: LookupProblem; reportedAs?: LookupProblem};

type Operation<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;

/** A way to find a booking by its key. */
export type BookingLookup = {
  /** Leaves what it finds in the store, and gives why it found nothing. Once the signal has come it finds nothing. */
  find: (trip: StoredTrip, signal: AbortSignal) => Operation<LookupFailure | undefined>;
  /** Empties what the last search left there. */
  forget: () => Operation<unknown>;
};

/** A guest keeps the booking that was found. A search that finds nothing, or that was left, changes nothing. */
export const searchBooking =
  ({find}: BookingLookup, trip: StoredTrip, signal: AbortSignal): Operation<LookupFailure | undefined> =>
  async (dispatch, getState) => {
    const failure = await dispatch(find(trip, signal));
    const {isLoggedIn} = getState().auth.tokens;
    if (!failure && !signal.aborted) {
      if (getState().myTrips.bookedReference === trip.bookingReference)
        dispatch(setBookedReference(EMPTY_STRING));
      if (!isLoggedIn) dispatch(setTripWillBeStored(trip));
    }
    return failure;
  };

const failWith = (problem: LookupProblem): LookupFailure => ({dialog: problem, reportedAs: problem});

export const NOT_FOUND = failWith('bookingNotFound');
export const LOADING_FAILED = failWith('loadingFailed');

/** Why a booking did not come. Without an answer nobody has said that there is no such booking. */
export const explainFailure = (failure: unknown): LookupFailure => {
  const answer = (failure ?? {}) as Parameters<typeof isRefused>[0];
  return isRefused(answer) && answer.status === HTTPCodes.WRONG_CREDENTIALS ? NOT_FOUND : LOADING_FAILED;
};
