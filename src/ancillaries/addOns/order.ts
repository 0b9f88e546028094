import type {AppDispatch, RootState} from '../../core/store/RootState';
import {askInSession} from '../../shopping/shared/askInSession';
import {PRODUCT_CALLS, type ProductSlot} from '../../shopping/shoppingSlice';
import {settle} from '../settle';
import {type Bound, getChanges} from './productChoices';

/** The same wishes, beside what the airline keeps in another session. */
const readAgain =
  (slot: ProductSlot, sessionId: string, bounds: readonly Bound[]) => async (dispatch: AppDispatch) => {
    const {outboundFlight, inboundFlight} = await dispatch(PRODUCT_CALLS[slot].read(sessionId)).unwrap();
    return bounds.map(bound => {
      const sales = [outboundFlight, inboundFlight].find(sales => sales?.flightId === bound.flight.flightId);
      // Somebody has changed the flight meanwhile.
      if (!sales) throw {};
      return {...bound, sales};
    });
  };

/**
 * Hands over what was chosen, and gives what the traveller has to do next: pay, or nothing any more. It throws the
 * first refusal: nobody pays for half of what they asked for.
 */
export const order =
  (slot: ProductSlot, bounds: readonly Bound[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {add, remove} = PRODUCT_CALLS[slot];
    const hand = async (sessionId: string, isRenewed: boolean) => {
      const current = isRenewed ? await dispatch(readAgain(slot, sessionId, bounds)) : bounds;
      const {removals, additions} = getChanges(current, slot === 'holdLuggage');
      for (const {flightId, code, passengerNumbers} of removals)
        await dispatch(
          remove({sessionId, flightIds: [flightId], productCode: code, passengerNumbers}),
        ).unwrap();
      if (additions.length) await dispatch(add({sessionId, products: additions})).unwrap();
      return dispatch(settle(sessionId));
    };
    return dispatch(askInSession(getState().myTrips.selectedTrip, hand));
  };
