import {CommonActions, type NavigationState, type PartialState, type Route} from '@react-navigation/native';
import {useMemo} from 'react';
import {KORBELUND_URL} from '../../common/addresses';
import {
  AUTH_PATHS,
  BOTTOM_TAB_PATHS,
  CHECK_IN_PATHS,
  MAIN_PATHS,
  MANAGE_BOOKING_PATHS,
  SUBROUTED_MAIN_PATHS,
} from '../../common/routeNames';
import {hideSplashScreen} from '../../platform/splashScreen';
import type {BookingDetailParams, BookingEntryLinkParams, CheckInAskAddLuggageParams} from './RootParamList';
import {useRootNavigation} from './useRootNavigation';

type Routes = PartialState<NavigationState>['routes'];

const {MAIN, AUTH, MANAGE_BOOKING, CHECK_IN} = SUBROUTED_MAIN_PATHS;

/** A stack with one of its screens; the navigator fills in the rest. */
const nested = (name: string, screen: string, params?: object) => ({
  name,
  state: {routes: [{name: screen, params}]},
});

const home = nested(MAIN, BOTTOM_TAB_PATHS.HOME);

const bookingDetail = (params: BookingDetailParams): Routes => [
  nested(MAIN, BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY),
  nested(MANAGE_BOOKING, MANAGE_BOOKING_PATHS.BOOKING_DETAIL, params),
];

/** What stands twice in a query comes as a list, and is as good as missing. */
const isText = (value: unknown) => typeof value === 'string' && value !== '';

const pick = (params: Partial<BookingEntryLinkParams>, names: (keyof BookingEntryLinkParams)[]) =>
  names.every(name => isText(params[name]))
    ? Object.fromEntries(names.map(name => [name, params[name]]))
    : undefined;

/** The parameters of a linked flight search: the way out whole or nothing, the way back only whole. */
const flightSearchOf = (params: Partial<BookingEntryLinkParams> = {}) => {
  const outbound = pick(params, ['ds', 'as', 'om', 'od', 'oy']);
  return outbound && {...outbound, ...pick(params, ['id', 'im', 'iy']), ...pick(params, ['ap'])};
};

/** The page of the site that a link names; nothing when the path would lead to another host. */
const siteAddress = (path: string) => {
  try {
    const {origin, href} = new URL(`${KORBELUND_URL}${path}`);
    return origin === new URL(KORBELUND_URL).origin ? href : undefined;
  } catch {
    return undefined;
  }
};

type LinkedRoute = Pick<Route<string, object | undefined>, 'name' | 'params' | 'path'> & {
  state?: {routes: LinkedRoute[]};
};

/** What the root stack holds after a universal link. */
export const routesOfLink = (pendingState: string, relativePath?: string): Routes => {
  const linked: {routes: LinkedRoute[]} = JSON.parse(pendingState);
  const [first] = linked.routes;
  const tab = first?.name === MAIN ? first.state?.routes[0] : undefined;
  if (tab?.name === BOTTOM_TAB_PATHS.BOOKING_ENTRY)
    return [nested(MAIN, BOTTOM_TAB_PATHS.BOOKING_ENTRY, flightSearchOf(tab.params))];
  if (tab) return linked.routes as Routes;
  if (first?.name !== MAIN_PATHS.WEB_VIEW) return [home];
  const url = siteAddress(relativePath ?? `/${first.path}`);
  return url ? [home, {name: MAIN_PATHS.WEB_VIEW, params: {url}}] : [home];
};

/** Moves to a new road through the app: each of these replaces the whole root stack. */
export const useNavigationUtils = () => {
  const navigation = useRootNavigation();
  return useMemo(() => {
    const reset = (...routes: Routes) =>
      navigation.dispatch(CommonActions.reset({index: routes.length - 1, routes}));
    return {
      resetStackToAuth: () => reset(nested(AUTH, AUTH_PATHS.MAIN)),
      resetStackToHome: () => reset(home),
      resetStackToForceUpdate: (isForce: boolean) => reset(nested(AUTH, AUTH_PATHS.UPDATE_INFO, {isForce})),
      resetStackToOnboarding: () => reset(nested(AUTH, AUTH_PATHS.ONBOARDING)),
      resetStackToBookingDetail: (isPaymentWebViewError: boolean) =>
        reset(...bookingDetail({isPaymentWebViewError})),
      /** What can be added before the check-in, over the booking. */
      resetStackToPreCheckIn: (params: CheckInAskAddLuggageParams) =>
        reset(...bookingDetail({}), nested(CHECK_IN, CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE, params)),
      resetStackToManageBookingEntry: () => reset(...bookingDetail({})),
      resetStackToMaintenancePage: () => reset(nested(AUTH, AUTH_PATHS.MAINTENANCE_PAGE)),
      handleUniversalLinking: (pendingState: string, relativePath?: string) => {
        hideSplashScreen();
        reset(...routesOfLink(pendingState, relativePath));
      },
    };
  }, [navigation]);
};
