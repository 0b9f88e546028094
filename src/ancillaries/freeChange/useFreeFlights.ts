import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {useEnsureSession} from '../../shopping/shared/useEnsureSession';
import type {FlyAheadAvailabilityDTO} from '../convertFlyAhead';
import {getFlyAheadAvailabilityFromApi} from '../flyAheadSlice';

/**
 * The flights that the open booking can be changed to. Each page of the change asks for them itself:
 * `onAnswer` hears of its own answer alone, and only while that is the newest. With `isResting` nothing is asked.
 */
export const useFreeFlights = (
  onAnswer?: (availability: FlyAheadAvailabilityDTO) => void,
  isResting?: boolean,
) => {
  const dispatch = useAppDispatch();
  const {data, isLoading, error} = useAppSelector(({flyAhead}) => flyAhead);
  const {isWaiting, failure, askAnew} = useEnsureSession(async sessionId => {
    const call = dispatch(getFlyAheadAvailabilityFromApi({sessionId, shouldIncludeParams: true}));
    const answer = await call.unwrap();
    const isNewest = dispatch((_, getState) => getState().flyAhead.requestId === call.requestId);
    if (isNewest) onAnswer?.(answer);
  }, isResting);
  return {
    availability: data,
    isLoading: isWaiting || isLoading,
    // What the other page asked for last counts for both.
    failure: failure ?? error,
    tryAgain: askAnew,
  };
};
