import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native';

/** Hears of each press of the phone's back button, which does nothing else then. Returns how to stop. */
export type OnBackButton = (onPress: () => void) => () => void;

export type AppNavigation = Pick<
  NavigationContainerRef<ParamListBase>,
  'addListener' | 'getRootState' | 'goBack'
>;

/** Lets the button go back in the app, where the navigation does not see to that by itself. */
export type ConnectBackButton = (navigation: AppNavigation) => void;
