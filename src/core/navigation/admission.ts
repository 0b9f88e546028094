import type {NavigationContainerRef} from '@react-navigation/native';
import {MAIN_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {RootParamList, WebViewParams} from './RootParamList';

type Navigation = NavigationContainerRef<RootParamList>;
type Routes = {name: string; state?: {routes?: Routes}}[];

/** From the choice of a bank or a card to the outcome. */
const PAYMENT_SCREENS: readonly string[] = [
  MANAGE_BOOKING_PATHS.IDEAL_PAYMENT,
  MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT,
  MANAGE_BOOKING_PATHS.PAYMENT_STATUS,
  MAIN_PATHS.PAYMENT_WEB_VIEW,
];

const isAnyOpen = (navigation: Navigation, names: readonly string[]) => {
  const isAmong = (routes: Routes = []): boolean =>
    routes.some(({name, state}) => names.includes(name) || isAmong(state?.routes));
  return isAmong(navigation.getRootState()?.routes);
};

export const isPaymentUnderWay = (navigation: Navigation) => isAnyOpen(navigation, PAYMENT_SCREENS);

/** With nothing opened above them. */
export const isAtTabs = (navigation: Navigation) =>
  navigation.getRootState()?.routes.at(-1)?.name === SUBROUTED_MAIN_PATHS.MAIN;

/** The start replaces all that is open. */
export const isStarting = (navigation: Navigation) =>
  !navigation.isReady() || navigation.getCurrentRoute()?.name === MAIN_PATHS.INIT;

/** What the page that opens is given. */
type Admission = {listener?: WebViewParams};

/**
 * What all that comes from outside asks, be it a link, a message or the return from a bank: may it open now, and
 * who listens to its page? Anybody can write a link, so whoever waits for a log-in or a check-in must not take
 * the word of the page that it names. Only the shop goes on listening, as it is paid in the app of a bank.
 */
export const admit = (navigation: Navigation, {isPressed}: {isPressed: boolean}): Admission | undefined => {
  if (isStarting(navigation)) return undefined;
  // Maintenance, an update, the first start and the sign-in stand before the tabs. Nothing passes them.
  if (!isAnyOpen(navigation, [SUBROUTED_MAIN_PATHS.MAIN])) return undefined;
  // What nobody has pressed takes no page from whoever comes back to it: its notification can still be pressed.
  if (!isPressed && !isAtTabs(navigation)) return undefined;
  const {params} = navigation.getCurrentRoute() ?? {};
  return params && 'isShop' in params ? {listener: params} : {};
};
