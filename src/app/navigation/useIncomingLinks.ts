import type {NavigationContainerRef} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {MAIN_PATHS} from '../../common/routeNames';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {links} from '../../platform/links';
import {followLink} from './followLink';

/**
 * Follows links that arrive while the app runs. The start-up page replaces all that is open, so a link that
 * comes earlier waits until that page has been left.
 */
export const useIncomingLinks = (
  navigation: NavigationContainerRef<RootParamList>,
  currentRoute?: string,
) => {
  const [held, setHeld] = useState<string>();
  useEffect(() => links.onLink(setHeld), []);
  useEffect(() => {
    if (!held || !currentRoute || currentRoute === MAIN_PATHS.INIT) return;
    setHeld(undefined);
    followLink(navigation, held);
  }, [held, currentRoute, navigation]);
};
