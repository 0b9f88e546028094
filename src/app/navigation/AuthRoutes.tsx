import {AUTH_PATHS} from '../../common/routeNames';
import {AnimateType} from '../../core/navigation/AnimateType';
import type {AuthParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreens} from './lazyScreen';

const Stack = createStackNavigator<AuthParamList>();

const screens = lazyScreens({
  [AUTH_PATHS.ONBOARDING]: () => import('../../account/gates/OnboardingPages'),
  [AUTH_PATHS.MAIN]: () => import('../../account/MainAuthPage'),
  [AUTH_PATHS.LOGIN]: () => import('../../account/LoginPage'),
  [AUTH_PATHS.REGISTER]: () => import('../../account/RegisterPage'),
  [AUTH_PATHS.UPDATE_INFO]: () => import('../../account/gates/UpdateInfoPage'),
  [AUTH_PATHS.MAINTENANCE_PAGE]: () => import('../../account/gates/MaintenancePage'),
});

const AuthRoutes = () => (
  <Stack.Navigator
    initialRouteName={AUTH_PATHS.MAIN}
    screenOptions={({route}) => ({
      headerShown: false,
      animation: route.name === AUTH_PATHS.ONBOARDING ? AnimateType.SlideFromBottom : undefined,
    })}
    screenLayout={layOutScreen}
  >
    {screens.map(screen => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);

export default AuthRoutes;
