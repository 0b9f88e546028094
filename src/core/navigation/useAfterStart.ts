import type {NavigationContainerRef} from '@react-navigation/native';
import {useMemo} from 'react';
import {isStarting} from './admission';
import type {RootParamList} from './RootParamList';

/**
 * Gives a function that does what it is told, though not before the start has decided where it leads. Of what comes
 * until then only the last is done.
 */
export const useAfterStart = (navigation: NavigationContainerRef<RootParamList>) =>
  useMemo(() => {
    let forget = () => {};
    return (act: () => void) => {
      forget();
      if (!isStarting(navigation)) return act();
      forget = navigation.addListener('state', () => {
        if (isStarting(navigation)) return;
        forget();
        act();
      });
    };
  }, [navigation]);
