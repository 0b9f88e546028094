import type {NavigationContainerRef} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {isStarting} from './admission';
import type {RootParamList} from './RootParamList';

/** Gives a function that does what it is told, though not before the start has decided where it leads. */
export const useAfterStart = (navigation: NavigationContainerRef<RootParamList>) => {
  const [held, setHeld] = useState<{act: () => void}>();
  useEffect(() => {
    if (!held) return;
    const look = () => {
      if (isStarting(navigation)) return;
      setHeld(undefined);
      held.act();
    };
    look();
    return navigation.addListener('state', look);
  }, [held, navigation]);
  const [afterStart] = useState(() => (act: () => void) => setHeld({act}));
  return afterStart;
};
