import type {NavigationContainerRefWithCurrent} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {ROUTES_TO_IGNORE_AUTO_SCREEN_VIEW} from '../../analytics/screens';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {MAIN_PATHS} from '../../common/routeNames';
import type {RootParamList} from '../../core/navigation/RootParamList';

/** Reports each screen that comes into focus, but for those that report themselves. */
export const useScreenViews = (navigation: NavigationContainerRefWithCurrent<RootParamList>) => {
  const {screenViewEvent} = useAnalyticsEvents();
  const [currentRoute, setCurrentRoute] = useState<string>();
  const lastReported = useRef<string>(undefined);

  const onReady = () => {
    lastReported.current = navigation.getCurrentRoute()?.name;
    setCurrentRoute(lastReported.current);
    // Before the screens that follow it send anything.
    if (lastReported.current === MAIN_PATHS.INIT) screenViewEvent(MAIN_PATHS.INIT);
  };

  const onStateChange = () => {
    const current = navigation.getCurrentRoute()?.name;
    setCurrentRoute(current);
    if (
      current === lastReported.current ||
      ROUTES_TO_IGNORE_AUTO_SCREEN_VIEW.some(route => route === current)
    )
      return;
    lastReported.current = current;
    if (current) screenViewEvent(current);
  };

  return {currentRoute, onReady, onStateChange};
};
