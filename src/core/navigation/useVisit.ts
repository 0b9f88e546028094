import {useFocusEffect} from '@react-navigation/native';
import {startOfTomorrow} from 'date-fns/startOfTomorrow';
import {useCallback, useEffect, useReducer} from 'react';
import {useAppReturn} from '../../platform/useAppReturn';
import {useNetworkReturn} from '../../platform/useNetworkReturn';
import {useAppSelector} from '../store/hooks';

/**
 * Does something with each visit to a screen, and draws it anew: words and data are those of now. A visit begins
 * when the traveller comes to the screen, back to the app or back to a network, with each new day and when a flight has
 * been changed meanwhile. What is handed over is a visit of its own when it changes.
 */
export const useVisit = (begin: () => void) => {
  const [returns, comeBack] = useReducer((count: number) => count + 1, 0);
  useAppReturn(comeBack);
  useNetworkReturn(comeBack);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day is followed by another.
  useEffect(() => {
    const timer = setTimeout(comeBack, startOfTomorrow().getTime() - Date.now());
    return () => clearTimeout(timer);
  }, [returns]);
  const flightChanges = useAppSelector(state => state.flightChanges);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useFocusEffect(useCallback(() => void begin(), [begin, returns, flightChanges]));
};
