import {useNavigation} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {MANAGE_BOOKING_PATHS} from '../../common/routeNames';
import {useRootNavigation} from './useRootNavigation';

/**
 * Gives what a screen does with each visit: it reads anew what it shows. Only who comes straight back from a
 * boarding pass finds all as it was. Nothing changes there, and at a gate without a network the way to the pass
 * would be lost. What is read is told by a key: another one is read in any case.
 */
export const useVisit = () => {
  const navigation = useNavigation();
  const root = useRootNavigation();
  const kept = useRef<unknown>(undefined);
  return useCallback(
    (key: unknown, read: () => void) => {
      if (kept.current !== key) read();
      kept.current = undefined;

      const isAtPass = () => {
        // A stack that is not drawn yet has said no more than where it begins.
        const {name, params} = root.getCurrentRoute() ?? {};
        const screen = params && 'screen' in params ? params.screen : name;
        return screen === MANAGE_BOOKING_PATHS.BOARDING_PASS;
      };
      return () => {
        if (!isAtPass()) return;
        kept.current = key;
        const stop = root.addListener('state', () => {
          if (isAtPass()) return;
          stop();
          if (!navigation.isFocused()) kept.current = undefined;
        });
      };
    },
    [navigation, root],
  );
};
