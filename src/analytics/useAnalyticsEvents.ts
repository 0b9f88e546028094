import type {AnalyticsEventName, AnalyticsEvents, ReportEvent} from './analyticsEvents.types';
import {
  type AnalyticsScreen,
  EXTENDED_ROUTE_NAME_FOR_ANALYTICS,
  ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP,
} from './screens';

/** One for the whole app, and none after a route that has no name for analytics. */
let currentScreen: AnalyticsScreen | undefined = {screen_name: '', screen_class: ''};

let report: ReportEvent = () => {};

export const reportEventsTo = (reporter: ReportEvent) => {
  report = reporter;
};

const moveTo = (routeName: string) => {
  currentScreen = ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP[routeName];
};

/** Those that are put down to the screen in front, and leave it as it is. */
const ON_CURRENT_SCREEN = [
  'carouselImpressionEvent',
  'newsLetterEvent',
  'selectButtonEvent',
  'selectLinkEvent',
  'selectCheckboxEvent',
  'selectSwitchEvent',
  'selectTooltipEvent',
  'selectDropdownEvent',
  'selectDepartureDateEvent',
  'selectReturnDateEvent',
  'confirmDateSelectionEvent',
  'languageSelectorEvent',
  'flightStatusSearchEvent',
  'viewNotificationEvent',
  'openNotificationEvent',
  'pushNotificationEvent',
  'onScreenErrorEvent',
  'accountActivityEvent',
  'identityServiceBannerEvent',
  'checkInEvent',
  'bookingFlightSearchEvent',
  'boardingPassEvent',
  'addSeatEvent',
  'addCabinLuggageEvent',
  'addHoldLuggageEvent',
  'addNewTripEvent',
  'recommenderBlockEvent',
  'trackRevenue',
  'goShowResultScreenViewEvent',
  'goShowResultPurchaseEvent',
  'ancillaryRecommenderEvent',
] as const;

const createEvents = <Name extends AnalyticsEventName>(names: readonly Name[]) =>
  Object.fromEntries(
    names.map(name => [
      name,
      (...args: Parameters<AnalyticsEvents[Name]>) => report(name, args, currentScreen),
    ]),
  ) as Pick<AnalyticsEvents, Name>;

/** The cookie sheet counts as a step of onboarding, wherever it was opened. */
const onCookieSheet =
  (name: 'acceptNoCookiesEvent' | 'acceptAllCookiesEvent' | 'saveCookiesEvent') => (buttonLabel: string) => {
    moveTo(EXTENDED_ROUTE_NAME_FOR_ANALYTICS.ONBOARDING_TRACKING_PERMISSIONS);
    report(name, [buttonLabel], currentScreen);
  };

/** For code outside React; screens take them from `useAnalyticsEvents`. */
export const analyticsEvents: AnalyticsEvents = {
  ...createEvents(ON_CURRENT_SCREEN),
  acceptNoCookiesEvent: onCookieSheet('acceptNoCookiesEvent'),
  acceptAllCookiesEvent: onCookieSheet('acceptAllCookiesEvent'),
  saveCookiesEvent: onCookieSheet('saveCookiesEvent'),
  screenViewEvent: routeName => {
    moveTo(routeName);
    if (currentScreen) report('screenViewEvent', [routeName], currentScreen);
  },
  selectMainNavigationEvent: (componentText, routeName) => {
    moveTo(routeName);
    report('selectMainNavigationEvent', [componentText, routeName], currentScreen);
  },
};

/** Always the same record, so its operations may stand in any list of dependencies. */
export const useAnalyticsEvents = (): AnalyticsEvents => analyticsEvents;
