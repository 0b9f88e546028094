import {GO_SHOW_PATHS} from '../../common/routeNames';
import type {GoShowParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreens} from './lazyScreen';

const Stack = createStackNavigator<GoShowParamList>();

const screens = lazyScreens({
  [GO_SHOW_PATHS.FLIGHT_TO_BE_CHANGED]: () => import('../../ancillaries/freeChange/FlightToBeChangedScreen'),
  [GO_SHOW_PATHS.FREE_FLIGHT_LIST]: () => import('../../ancillaries/freeChange/FreeFlightListScreen'),
});

const GoShowRoutes = () => (
  <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={layOutScreen}>
    {screens.map(screen => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);

export default GoShowRoutes;
