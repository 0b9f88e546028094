import {CHECK_IN_PATHS} from '../../common/routeNames';
import type {CheckInParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreens} from './lazyScreen';

const Stack = createStackNavigator<CheckInParamList>();

const screens = lazyScreens({
  [CHECK_IN_PATHS.CHECK_IN_SEARCH]: () => import('../../checkin/CheckInSearch'),
  [CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE]: () => import('../../checkin/CheckInAskLuggagePage'),
  [CHECK_IN_PATHS.CHECK_IN_MANUALLY_SHOWN]: () => import('../../checkin/CheckInManuallyShownPage'),
});

const CheckInRoutes = () => (
  <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={layOutScreen}>
    {screens.map(screen => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);

export default CheckInRoutes;
