import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native';

/**
 * Hears of each press of the phone's back button that nobody who came later has taken. Whoever says true takes it,
 * and it does nothing else. Returns how to stop.
 */
export type OnBackButton = (onPress: () => boolean) => () => void;

export type AppNavigation = Pick<
  NavigationContainerRef<ParamListBase>,
  'addListener' | 'getRootState' | 'goBack'
>;

/** Lets the button go back in the app, where the navigation does not see to that by itself. */
export type ConnectBackButton = (navigation: AppNavigation) => void;
