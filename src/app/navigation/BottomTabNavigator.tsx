import {type PropsWithChildren, useMemo} from 'react';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {BOTTOM_TAB_PATHS} from '../../common/routeNames';
import type {TabParamList} from '../../core/navigation/RootParamList';
import {createTabNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreens} from './lazyScreen';
import TabBar from './TabBar';

const Tab = createTabNavigator<TabParamList>();

const screens = lazyScreens({
  [BOTTOM_TAB_PATHS.HOME]: () => import('../../home/HomePage'),
  [BOTTOM_TAB_PATHS.BOOKING_ENTRY]: () => import('../../search/BookingEntryTab'),
  [BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]: () => import('../../trips/ManageBookingEntry'),
  [BOTTOM_TAB_PATHS.CHECK_IN_ENTRY]: () => import('../../checkin/CheckInEntry'),
  [BOTTOM_TAB_PATHS.MORE]: () => import('../../account/MorePage'),
});

/** The tab bar stands on what the device keeps for itself at the bottom, so the page above needs no space for it. */
const AboveTabBar = ({children}: PropsWithChildren) => {
  const insets = useSafeAreaInsets();
  const insetsOfPage = useMemo(() => ({...insets, bottom: 0}), [insets]);
  return <SafeAreaInsetsContext value={insetsOfPage}>{children}</SafeAreaInsetsContext>;
};

const BottomTabNavigator = () => (
  <Tab.Navigator
    initialRouteName={BOTTOM_TAB_PATHS.HOME}
    tabBar={props => <TabBar {...props} />}
    screenOptions={{headerShown: false}}
    screenLayout={layout => <AboveTabBar>{layOutScreen(layout)}</AboveTabBar>}
  >
    {screens.map(screen => (
      <Tab.Screen key={screen.name} {...screen} />
    ))}
  </Tab.Navigator>
);

export default BottomTabNavigator;
