import {NavigationContainer, type NavigationContainerRefWithCurrent} from '@react-navigation/native';
import {lazy, Suspense, useEffect} from 'react';
import {GATES, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {useLostTexts} from '../../content/pages/useLostTexts';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {connectBackButton} from '../../platform/backButton';
import {firstScreen} from '../../platform/firstScreen';
import {createStackNavigator} from '../../platform/navigators';
import {whenIdle} from '../../platform/whenIdle';
import {Sheets} from '../sheets/Sheets';
import InitPage from '../startup/InitPage';
import {Arrivals} from './Arrivals';
import {layOutScreen} from './layOutScreen';
import {lazyScreen, loadAllAhead, loadScreen} from './lazyScreen';
import {initialState, linking} from './linking';
import {useScreenViews} from './useScreenViews';
import {PaymentWebViewHeader, WebViewHeader} from './webViewHeaders';

const Stack = createStackNavigator<RootParamList>();

const BottomTabNavigator = lazyScreen(SUBROUTED_MAIN_PATHS.MAIN, () => import('./BottomTabNavigator'));
const AuthRoutes = lazyScreen(SUBROUTED_MAIN_PATHS.AUTH, () => import('./AuthRoutes'));
const ManageBookingRoutes = lazyScreen(
  SUBROUTED_MAIN_PATHS.MANAGE_BOOKING,
  () => import('./ManageBookingRoutes'),
);
const CheckInRoutes = lazyScreen(SUBROUTED_MAIN_PATHS.CHECK_IN, () => import('./CheckInRoutes'));
const GoShowRoutes = lazyScreen(SUBROUTED_MAIN_PATHS.GO_SHOW, () => import('./GoShowRoutes'));
const ProfileDetailsPage = lazyScreen(MAIN_PATHS.PROFILE, () => import('../../account/ProfileDetailsPage'));
const DateSelector = lazyScreen(MAIN_PATHS.DATE_SELECTOR, () => import('../../search/DateSelector'));
const CalenderItem = lazyScreen(
  MAIN_PATHS.CALENDAR_ITEM,
  () => import('../../ui/components/calendar/CalenderItem'),
);
const LanguageRegionSelectionPage = lazyScreen(
  MAIN_PATHS.LANGUAGE_SELECTION,
  () => import('../../account/LanguageRegionSelectionPage'),
);
const CommonSuccessPage = lazyScreen(
  MAIN_PATHS.COMMON_SUCCESS,
  () => import('../../ui/components/pages/CommonSuccessPage'),
);
const WebView = lazyScreen(MAIN_PATHS.WEB_VIEW, () => import('../../account/WebView'));
const PaymentWebView = lazyScreen(MAIN_PATHS.PAYMENT_WEB_VIEW, () => import('../../payment/PaymentWebView'));

/** Its dialogs wait until a first screen is there. */
const GeneralErrorHandler = lazy(async () => {
  await firstScreen;
  return {default: (await import('../GeneralErrorHandler')).GeneralErrorHandler};
});

/** Draws nothing, and asks nothing that the first screen would have to wait for. */
const ConsentManager = lazy(async () => {
  await firstScreen.then(whenIdle);
  return import('../../account/consent/ConsentManager');
});

/** Stands outside, or all screens would be drawn once more whenever another one is shown. */
const screens = (
  <Stack.Navigator
    initialRouteName={MAIN_PATHS.INIT}
    // Clock and battery are dark, unless a screen says something else.
    screenOptions={{headerShown: false, gestureEnabled: false, statusBarStyle: 'dark'}}
    screenLayout={layOutScreen}
  >
    <Stack.Screen name={MAIN_PATHS.INIT} component={InitPage} />
    <Stack.Screen name={SUBROUTED_MAIN_PATHS.MAIN} component={BottomTabNavigator} />
    <Stack.Screen name={SUBROUTED_MAIN_PATHS.AUTH} component={AuthRoutes} />
    <Stack.Screen name={SUBROUTED_MAIN_PATHS.MANAGE_BOOKING} component={ManageBookingRoutes} />
    <Stack.Screen name={SUBROUTED_MAIN_PATHS.CHECK_IN} component={CheckInRoutes} />
    <Stack.Screen name={MAIN_PATHS.PROFILE} component={ProfileDetailsPage} />
    <Stack.Group screenOptions={{presentation: 'containedTransparentModal'}}>
      <Stack.Screen name={MAIN_PATHS.DATE_SELECTOR} component={DateSelector} />
      <Stack.Screen name={MAIN_PATHS.CALENDAR_ITEM} component={CalenderItem} />
    </Stack.Group>
    <Stack.Screen name={MAIN_PATHS.LANGUAGE_SELECTION} component={LanguageRegionSelectionPage} />
    <Stack.Screen name={MAIN_PATHS.COMMON_SUCCESS} component={CommonSuccessPage} />
    <Stack.Screen name={SUBROUTED_MAIN_PATHS.GO_SHOW} component={GoShowRoutes} />
    <Stack.Screen
      name={MAIN_PATHS.WEB_VIEW}
      component={WebView}
      options={{headerShown: true, header: WebViewHeader, gestureEnabled: true}}
    />
    <Stack.Screen
      name={MAIN_PATHS.PAYMENT_WEB_VIEW}
      component={PaymentWebView}
      options={{headerShown: true, header: PaymentWebViewHeader}}
    />
  </Stack.Navigator>
);

type Props = {navigationRef: NavigationContainerRefWithCurrent<RootParamList>};

export const Routes = ({navigationRef}: Props) => {
  const {currentRoute, onReady, onStateChange} = useScreenViews(navigationRef);
  useLostTexts(currentRoute);
  useEffect(() => {
    firstScreen
      // Without a network it says that another screen does not come.
      .then(() => loadScreen('lost-screen'))
      .catch(() => {})
      .then(loadAllAhead);
  }, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      initialState={initialState}
      documentTitle={{enabled: false}}
      onReady={() => {
        connectBackButton(navigationRef);
        onReady();
      }}
      onStateChange={onStateChange}
    >
      <Arrivals />
      <Sheets navigationRef={navigationRef} />
      <Suspense fallback={null}>
        <GeneralErrorHandler currentRoute={currentRoute} />
      </Suspense>
      <Suspense fallback={null}>
        <ConsentManager mayAsk={!GATES.includes(currentRoute ?? '')} />
      </Suspense>
      {screens}
    </NavigationContainer>
  );
};
