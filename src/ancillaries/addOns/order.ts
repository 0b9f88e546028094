import type {AppDispatch, RootState} from '../../core/store/RootState';
import {payFreeSessionApi} from '../../payment/paymentSlice';
import {PRODUCT_CALLS, type ProductSlot, readFinancialSummary} from '../../shopping/shoppingSlice';
import type {Changes} from './productChoices';

export const getCalls = (slot: ProductSlot) => {
  const calls = PRODUCT_CALLS.find(calls => calls.slot === slot);
  if (!calls) throw new Error(`No calls for ${slot}`);
  return calls;
};

/** One call after the other. The first refusal ends it: nobody pays for half of what they asked for. */
const sendChanges =
  (slot: ProductSlot, sessionId: string, {removals, additions}: Changes) =>
  async (dispatch: AppDispatch) => {
    const {add, remove} = getCalls(slot);
    for (const {flightId, code, passengerNumbers} of removals) {
      const request = {sessionId, flightIds: [flightId], productCode: code, passengerNumbers};
      const {meta} = await dispatch(remove(request));
      if (meta.requestStatus === 'rejected') return false;
    }
    if (!additions.length) return true;
    const {meta} = await dispatch(add({sessionId, products: additions}));
    return meta.requestStatus === 'fulfilled';
  };

/** What the traveller has to do next: pay, or nothing any more. Nothing at all says that it went wrong. */
export const order =
  (slot: ProductSlot, changes: Changes) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<'due' | 'paid' | undefined> => {
    const {sessionId = ''} = getState().shopping.session.data;
    if (!(await dispatch(sendChanges(slot, sessionId, changes)))) return undefined;
    const {money} = await dispatch(readFinancialSummary(sessionId));
    if (!money) return undefined;
    if (money.balanceDue > 0) return 'due';
    const payment = await dispatch(payFreeSessionApi());
    return payFreeSessionApi.fulfilled.match(payment) ? 'paid' : undefined;
  };
