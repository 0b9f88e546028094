import {AUTH_PATHS} from '../../common/routeNames';
import {AnimateType} from '../../core/navigation/AnimateType';
import type {AuthParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreen} from './lazyScreen';

const Stack = createStackNavigator<AuthParamList>();

const OnboardingPages = lazyScreen(
  AUTH_PATHS.ONBOARDING,
  () => import('../../account/gates/OnboardingPages'),
);
const MainAuthPage = lazyScreen(AUTH_PATHS.MAIN, () => import('../../account/MainAuthPage'));
const LoginPage = lazyScreen(AUTH_PATHS.LOGIN, () => import('../../account/LoginPage'));
const RegisterPage = lazyScreen(AUTH_PATHS.REGISTER, () => import('../../account/RegisterPage'));
const UpdateInfoPage = lazyScreen(AUTH_PATHS.UPDATE_INFO, () => import('../../account/gates/UpdateInfoPage'));
const MaintenancePage = lazyScreen(
  AUTH_PATHS.MAINTENANCE_PAGE,
  () => import('../../account/gates/MaintenancePage'),
);

const AuthRoutes = () => (
  <Stack.Navigator
    initialRouteName={AUTH_PATHS.MAIN}
    screenOptions={{headerShown: false}}
    screenLayout={layOutScreen}
  >
    <Stack.Screen
      name={AUTH_PATHS.ONBOARDING}
      component={OnboardingPages}
      options={{animation: AnimateType.SlideFromBottom}}
    />
    <Stack.Screen name={AUTH_PATHS.MAIN} component={MainAuthPage} />
    <Stack.Screen name={AUTH_PATHS.LOGIN} component={LoginPage} />
    <Stack.Screen name={AUTH_PATHS.REGISTER} component={RegisterPage} />
    <Stack.Screen name={AUTH_PATHS.UPDATE_INFO} component={UpdateInfoPage} />
    <Stack.Screen name={AUTH_PATHS.MAINTENANCE_PAGE} component={MaintenancePage} />
  </Stack.Navigator>
);

export default AuthRoutes;
