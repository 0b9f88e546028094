import type {NavigationContainerRef} from '@react-navigation/native';
import type {RootParamList} from '../core/navigation/RootParamList';

/** Leads a push message to its screen, once navigation is ready. */
export const useHandleNotification = (
  _navigationRef: NavigationContainerRef<RootParamList>,
  _isNavigationReady: boolean,
) => {};
