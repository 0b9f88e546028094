import {markSession, type SessionStanding} from '../../core/store/featureActions';
import type {AppDispatch, RootState} from '../../core/store/RootState';

export const markOpenSession =
  (standing: SessionStanding) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {sessionId} = getState().shopping.session.data;
    if (sessionId) dispatch(markSession({sessionId, standing}));
  };
