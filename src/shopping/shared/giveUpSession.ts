import type {AppDispatch, RootState} from '../../core/store/RootState';
import {clearShopping, endSessionToApi} from '../shoppingSlice';

/** For whoever leaves an open booking at once: nobody waits until it has ended, and no basket stays behind. */
export const giveUpSession = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().shopping.session.data.sessionId) dispatch(endSessionToApi());
  dispatch(clearShopping());
};
