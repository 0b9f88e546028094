import type {AppDispatch, RootState} from '../../core/store/RootState';
import {clearShopping, endSessionToApi, isLive} from '../shoppingSlice';

/**
 * For whoever leaves an open booking at once: nobody waits until it has ended, and no basket stays behind. With an id
 * it is that session, whatever is open meanwhile.
 */
export const giveUpSession = (sessionId?: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const {shopping} = getState();
  const id = sessionId ?? shopping.session.data.sessionId;
  if (id) dispatch(endSessionToApi(id));
  if (!id || isLive(shopping, id)) dispatch(clearShopping());
};
