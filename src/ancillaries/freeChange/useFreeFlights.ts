import {useState} from 'react';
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

  const ask = (sessionId: string) => {
    setHasAsked(true);
    return dispatch(async (_, getState) => {
      const outcome = await dispatch(getFlyAheadAvailabilityFromApi({sessionId, shouldIncludeParams: true}));
      const isNewest = getState().flyAhead.requestId === outcome.meta.requestId;
      if (isNewest && getFlyAheadAvailabilityFromApi.fulfilled.match(outcome)) onAnswer?.(outcome.payload);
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
