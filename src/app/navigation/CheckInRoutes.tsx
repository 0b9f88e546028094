import {CHECK_IN_PATHS} from '../../common/routeNames';
import type {CheckInParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreen} from './lazyScreen';

const Stack = createStackNavigator<CheckInParamList>();

const CheckInSearch = lazyScreen(CHECK_IN_PATHS.CHECK_IN_SEARCH, () => import('../../checkin/CheckInSearch'));
const CheckInAskLuggagePage = lazyScreen(
  CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE,
  () => import('../../checkin/CheckInAskLuggagePage'),
);
const CheckInManuallyShownPage = lazyScreen(
  CHECK_IN_PATHS.CHECK_IN_MANUALLY_SHOWN,
  () => import('../../checkin/CheckInManuallyShownPage'),
);

const CheckInRoutes = () => (
  <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={layOutScreen}>
    <Stack.Screen name={CHECK_IN_PATHS.CHECK_IN_SEARCH} component={CheckInSearch} />
    <Stack.Screen name={CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE} component={CheckInAskLuggagePage} />
    <Stack.Screen name={CHECK_IN_PATHS.CHECK_IN_MANUALLY_SHOWN} component={CheckInManuallyShownPage} />
  </Stack.Navigator>
);

export default CheckInRoutes;
