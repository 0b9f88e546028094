import type {AppDispatch, RootState} from '../../core/store/RootState';
import type {SelectedTrip} from '../../trips/myTripsSlice';
import {ensureSessionExists} from '../shoppingSlice';

/** Throws what went wrong. `isRenewed` tells that nothing of what was asked before is known there. */
export type Question<Answer> = (sessionId: string, isRenewed: boolean) => Promise<Answer>;

/**
 * Asks something in the open session of a trip, and opens one where there is none. After hours of rest the service
 * has forgotten it: then another one takes its place and is asked the same, so nobody has to press twice.
 */
export const askInSession =
  <Answer>(trip: SelectedTrip, ask: Question<Answer>, isRenewed = false) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Answer> => {
    const {sessionId = ''} = await dispatch(ensureSessionExists(trip)).unwrap();
    try {
      return await ask(sessionId, isRenewed);
    } catch (failure) {
      const {shopping, myTrips} = getState();
      // Nobody opens it again for whoever has gone on to another booking.
      const isSelected = myTrips.selectedTrip.bookingReference === trip.bookingReference;
      if (isRenewed || !isSelected || shopping.standings[sessionId] !== 'gone') throw failure;
      return dispatch(askInSession(trip, ask, true));
    }
  };
