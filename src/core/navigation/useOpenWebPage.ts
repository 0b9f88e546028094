import {NavigationContainerRefContext} from '@react-navigation/native';
import {useCallback, useContext} from 'react';
import {EMPTY_STRING} from '../../common/general';
import {MAIN_PATHS} from '../../common/routeNames';
import {goTo} from './goTo';

/** For controls, which also stand where there is no navigation: opens a page in the app's browser. */
export const useOpenWebPage = () => {
  const navigation = useContext(NavigationContainerRefContext);
  return useCallback(
    (url: string) => navigation && goTo(navigation, MAIN_PATHS.WEB_VIEW, {url, title: EMPTY_STRING}),
    [navigation],
  );
};
