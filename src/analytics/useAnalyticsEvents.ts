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

const onCurrentScreen =
  <Name extends AnalyticsEventName>(name: Name) =>
  (...args: Parameters<AnalyticsEvents[Name]>) =>
    report(name, args, currentScreen);

/** The cookie sheet counts as a step of onboarding, wherever it was opened. */
const onCookieSheet =
  (name: 'acceptNoCookiesEvent' | 'acceptAllCookiesEvent' | 'saveCookiesEvent') => (buttonLabel: string) => {
    moveTo(EXTENDED_ROUTE_NAME_FOR_ANALYTICS.ONBOARDING_TRACKING_PERMISSIONS);
    report(name, [buttonLabel], currentScreen);
  };

/** For code outside React; screens take them from `useAnalyticsEvents`. */
export const analyticsEvents: AnalyticsEvents = {
  acceptNoCookiesEvent: onCookieSheet('acceptNoCookiesEvent'),
  acceptAllCookiesEvent: onCookieSheet('acceptAllCookiesEvent'),
  saveCookiesEvent: onCookieSheet('saveCookiesEvent'),
  screenViewEvent: routeName => {
    moveTo(routeName);
    if (currentScreen) report('screenViewEvent', [routeName], currentScreen);
  },
  carouselImpressionEvent: onCurrentScreen('carouselImpressionEvent'),
  newsLetterEvent: onCurrentScreen('newsLetterEvent'),
  selectButtonEvent: onCurrentScreen('selectButtonEvent'),
  selectLinkEvent: onCurrentScreen('selectLinkEvent'),
  selectCheckboxEvent: onCurrentScreen('selectCheckboxEvent'),
  selectSwitchEvent: onCurrentScreen('selectSwitchEvent'),
  selectMainNavigationEvent: (componentText, routeName) => {
    moveTo(routeName);
    report('selectMainNavigationEvent', [componentText, routeName], currentScreen);
  },
  selectTooltipEvent: onCurrentScreen('selectTooltipEvent'),
  selectDropdownEvent: onCurrentScreen('selectDropdownEvent'),
  selectDepartureDateEvent: onCurrentScreen('selectDepartureDateEvent'),
  selectReturnDateEvent: onCurrentScreen('selectReturnDateEvent'),
  confirmDateSelectionEvent: onCurrentScreen('confirmDateSelectionEvent'),
  languageSelectorEvent: onCurrentScreen('languageSelectorEvent'),
  flightStatusSearchEvent: onCurrentScreen('flightStatusSearchEvent'),
  viewNotificationEvent: onCurrentScreen('viewNotificationEvent'),
  openNotificationEvent: onCurrentScreen('openNotificationEvent'),
  pushNotificationEvent: onCurrentScreen('pushNotificationEvent'),
  onScreenErrorEvent: onCurrentScreen('onScreenErrorEvent'),
  accountActivityEvent: onCurrentScreen('accountActivityEvent'),
  identityServiceBannerEvent: onCurrentScreen('identityServiceBannerEvent'),
  checkInEvent: onCurrentScreen('checkInEvent'),
  bookingFlightSearchEvent: onCurrentScreen('bookingFlightSearchEvent'),
  boardingPassEvent: onCurrentScreen('boardingPassEvent'),
  addSeatEvent: onCurrentScreen('addSeatEvent'),
  addCabinLuggageEvent: onCurrentScreen('addCabinLuggageEvent'),
  addHoldLuggageEvent: onCurrentScreen('addHoldLuggageEvent'),
  addNewTripEvent: onCurrentScreen('addNewTripEvent'),
  recommenderBlockEvent: onCurrentScreen('recommenderBlockEvent'),
  trackRevenue: onCurrentScreen('trackRevenue'),
  goShowResultScreenViewEvent: onCurrentScreen('goShowResultScreenViewEvent'),
  goShowResultPurchaseEvent: onCurrentScreen('goShowResultPurchaseEvent'),
  ancillaryRecommenderEvent: onCurrentScreen('ancillaryRecommenderEvent'),
};

/** Always the same record, so its operations may stand in any list of dependencies. */
export const useAnalyticsEvents = (): AnalyticsEvents => analyticsEvents;
