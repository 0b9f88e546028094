import {useRef, useState} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {askForSession, useEnsureSession} from '../../shopping/shared/useEnsureSession';
import type {FlyAheadAvailabilityDTO} from '../convertFlyAhead';
import {getFlyAheadAvailabilityFromApi} from '../flyAheadSlice';

/**
 * The flights that the open booking can be changed to. Each page of the change asks for them itself:
 * `onAnswer` hears of its own answer alone, and only while that is the newest.
 */
export const useFreeFlights = (onAnswer?: (availability: FlyAheadAvailabilityDTO) => void) => {
  const dispatch = useAppDispatch();
  const {data, isLoading, error} = useAppSelector(({flyAhead}) => flyAhead);
  const session = useAppSelector(({shopping}) => shopping.session);
  const [hasAsked, setHasAsked] = useState(false);

  const hasRenewed = useRef(false);

  const ask = (sessionId: string) => {
    setHasAsked(true);
    dispatch(async (_, getState) => {
      const outcome = await dispatch(getFlyAheadAvailabilityFromApi({sessionId, shouldIncludeParams: true}));
      const isNewest = getState().flyAhead.requestId === outcome.meta.requestId;
      if (getFlyAheadAvailabilityFromApi.fulfilled.match(outcome)) {
        if (isNewest) onAnswer?.(outcome.payload);
      } else if (getState().shopping.session.isExpired && !hasRenewed.current) {
        // After hours of rest. The new session is asked by itself.
        hasRenewed.current = true;
        dispatch(askForSession());
      }
    });
  };
  useEnsureSession(ask);

  // While a session is live, an error is that of another page.
  const isSessionMissing = Boolean(session.error) && !session.data.sessionId;
  const isWaiting = session.isLoading || isLoading || (!hasAsked && !isSessionMissing);
  return {
    availability: data,
    isLoading: isWaiting,
    hasFailed: !isWaiting && (isSessionMissing || Boolean(error)),
    tryAgain: () => dispatch(askForSession(ask)),
  };
};
