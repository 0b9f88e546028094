import {GO_SHOW_PATHS} from '../../common/routeNames';
import type {GoShowParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreen} from './lazyScreen';

const Stack = createStackNavigator<GoShowParamList>();

const FlightToBeChangedScreen = lazyScreen(
  GO_SHOW_PATHS.FLIGHT_TO_BE_CHANGED,
  () => import('../../ancillaries/freeChange/FlightToBeChangedScreen'),
);
const FreeFlightListScreen = lazyScreen(
  GO_SHOW_PATHS.FREE_FLIGHT_LIST,
  () => import('../../ancillaries/freeChange/FreeFlightListScreen'),
);

const GoShowRoutes = () => (
  <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={layOutScreen}>
    <Stack.Screen name={GO_SHOW_PATHS.FLIGHT_TO_BE_CHANGED} component={FlightToBeChangedScreen} />
    <Stack.Screen name={GO_SHOW_PATHS.FREE_FLIGHT_LIST} component={FreeFlightListScreen} />
  </Stack.Navigator>
);

export default GoShowRoutes;
