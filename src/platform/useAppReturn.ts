import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

/** Does something whenever the traveller comes back to the app. */
export const useAppReturn = (onReturn: () => void) => {
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    let last: string = AppState.currentState;
    const subscription = AppState.addEventListener('change', state => {
      if (/inactive|background/.test(last) && state === 'active') comeBack();
      last = state;
    });
    return () => subscription.remove();
  }, []);
};
