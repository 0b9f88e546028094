import {useEffect, useState} from 'react';
import {clearSelectedBound, getFlyAheadAvailabilityFromApi} from '../../ancillaries/flyAheadSlice';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';

/** Nobody misses a flight for an offer that does not come. */
const LONGEST_WAIT = 3000;

/** Whether a flight of the open booking can be changed for free, which `ask` finds out. */
export const useFreeChange = () => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(({remoteConfig}) => remoteConfig.data.goShowEnabled);
  const {data, isLoading} = useAppSelector(({flyAhead}) => flyAhead);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    setIsLate(false);
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLate(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return {
    ask: (sessionId: string) => {
      // Whoever has looked at the other flights before hears anew whether one can be taken.
      dispatch(clearSelectedBound());
      return dispatch(getFlyAheadAvailabilityFromApi({sessionId}));
    },
    isOffered: isOn && Boolean(data.outbound?.isEligible || data.inbound?.isEligible),
    isAwaited: isOn && isLoading && !isLate,
  };
};
