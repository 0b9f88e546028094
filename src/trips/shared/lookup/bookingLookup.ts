import {HTTPCodes} from '../../../core/net/httpConstants';
import type {StoredTrip} from '../../../core/store/featureActions';
import type {AppDispatch, RootState} from '../../../core/store/RootState';

/** What a search can end with when it shows nothing. */
export type LookupProblem = 'bookingNotFound' | 'loadingFailed';

/** The dialog that says so, and as what analytics hears of it. */
export type LookupFailure = {dialog: LookupProblem; reportedAs?: LookupProblem};

type Operation<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;

/** A way to find a booking by its key. */
export type BookingLookup = {
  /** Leaves what it finds in the store, and gives why it found nothing. */
  find: (trip: StoredTrip) => Operation<LookupFailure | undefined>;
  /** Empties what the last search left there. */
  forget: () => Operation<unknown>;
};

const failWith = (problem: LookupProblem): LookupFailure => ({dialog: problem, reportedAs: problem});

export const NOT_FOUND = failWith('bookingNotFound');
export const LOADING_FAILED = failWith('loadingFailed');

type Refusal = {status?: number; hasNoAnswer?: boolean};

/**
 * Why a booking did not come that was asked for with the token of its key. That token is asked for first, and
 * knows best. Without an answer nobody has said that there is no such booking, unless nothing could be asked.
 */
export const explainFailure = ({auth, myTrips}: RootState, failure: unknown): LookupFailure => {
  const {status, hasNoAnswer} = (auth.tokens.public.withBookingReference.error ?? failure ?? {}) as Refusal;
  const isSaid = !hasNoAnswer || !myTrips.tripWillBeStored.lastName;
  return isSaid && status === HTTPCodes.WRONG_CREDENTIALS ? NOT_FOUND : LOADING_FAILED;
};
