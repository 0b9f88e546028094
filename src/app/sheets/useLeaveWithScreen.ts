import type {NavigationContainerRefWithCurrent} from '@react-navigation/native';
import {useEffect, useRef, useSyncExternalStore} from 'react';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {hideSheet, useShownSheets} from '../../ui/controls/windows/bottomSheets';

/**
 * A sheet leaves when another screen takes the place of the one that it was opened over, as a link or the return
 * from a payment does. One that only its own buttons close waits for its answer.
 */
export const useLeaveWithScreen = (navigation: NavigationContainerRefWithCurrent<RootParamList>) => {
  const shownSheets = useShownSheets();
  const screen = useSyncExternalStore(
    listener => navigation.addListener('state', listener),
    () => (navigation.isReady() ? navigation.getCurrentRoute()?.key : undefined),
  );
  const screenBelow = useRef(new Map<number, string>());
  useEffect(() => {
    if (!screen) return;
    for (const {id, opening, isCloseable, isLeaving} of Object.values(shownSheets)) {
      const below = screenBelow.current.get(opening);
      if (!below) screenBelow.current.set(opening, screen);
      else if (below !== screen && isCloseable && !isLeaving) hideSheet(id);
    }
  }, [shownSheets, screen]);
};
