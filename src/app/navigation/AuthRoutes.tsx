import {AUTH_PATHS} from '../../common/routeNames';
import {AnimateType} from '../../core/navigation/AnimateType';
import type {AuthParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {lazyScreen} from './lazyScreen';

const Stack = createStackNavigator<AuthParamList>();

const OnboardingPages = lazyScreen(() => import('../../account/OnboardingPages'));
const MainAuthPage = lazyScreen(() => import('../../account/MainAuthPage'));
const LoginPage = lazyScreen(() => import('../../account/LoginPage'));
const RegisterPage = lazyScreen(() => import('../../account/RegisterPage'));
const UpdateInfoPage = lazyScreen(() => import('../../account/UpdateInfoPage'));
const MaintenancePage = lazyScreen(() => import('../../account/MaintenancePage'));

const AuthRoutes = () => (
  <Stack.Navigator initialRouteName={AUTH_PATHS.MAIN} screenOptions={{headerShown: false}}>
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
