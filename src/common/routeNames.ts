/** Every screen has its name here; navigators, links and analytics all use these. */

export const MAIN_PATHS = {
  PROFILE: 'profile',
  ADD_LUGGAGE: 'add-luggage',
  TEST: 'test',
  WEB_VIEW: 'web-view',
  PAYMENT_WEB_VIEW: 'payment-web-view',
  INIT: 'init',
  LANGUAGE_SELECTION: 'language-selection',
  COMMON_SUCCESS: 'common-success',
  DATE_SELECTOR: 'date-selector',
  CALENDAR_ITEM: 'calendar-item',
} as const;

/** Root routes that hold a navigator of their own. */
export const SUBROUTED_MAIN_PATHS = {
  MAIN: 'main',
  AUTH: 'auth',
  MANAGE_BOOKING: 'manage-booking',
  CHECK_IN: 'check-in',
  GO_SHOW: 'go-show',
  PAYMENT: 'payment',
} as const;

/** In the order of the tab bar. */
export const BOTTOM_TAB_PATHS = {
  HOME: 'home',
  BOOKING_ENTRY: 'booking-entry',
  MANAGE_BOOKING_ENTRY: 'manage-booking-entry',
  CHECK_IN_ENTRY: 'check-in-entry',
  MORE: 'more',
} as const;

/**
 * The values repeat the name of the root route, "auth", as their first part. MAIN is "auth/" with
 * the slash, so it is not equal to that root route, and the two cannot stand in for each other.
 */
export const AUTH_PATHS = {
  MAIN: 'auth/',
  ONBOARDING: 'auth/onboarding',
  LOGIN: 'auth/login',
  REGISTER: 'auth/register',
  UPDATE_INFO: 'auth/update-info',
  MAINTENANCE_PAGE: 'auth/maintenance-page',
} as const;

/** Whoever stands there gets no further, and is asked nothing. */
export const GATES: readonly string[] = [AUTH_PATHS.MAINTENANCE_PAGE, AUTH_PATHS.UPDATE_INFO];

/**
 * RESERVE_SEAT is the one value here without the "manage-booking/" prefix, so a test by prefix
 * would miss it. PAYMENT is "manage-booking/payment" and differs from the root route "payment".
 * The text decides, not the key: ADD_LOUNGE stands for "manage-booking/add-lounge-access".
 */
export const MANAGE_BOOKING_PATHS = {
  MAIN: 'manage-booking/',
  BOOKING_DETAIL: 'manage-booking/booking-detail',
  ADD_CABIN_LUGGAGE: 'manage-booking/add-cabin-luggage',
  ADD_HOLD_LUGGAGE: 'manage-booking/add-hold-luggage',
  ADD_LOUNGE: 'manage-booking/add-lounge-access',
  PAYMENT: 'manage-booking/payment',
  IDEAL_PAYMENT: 'manage-booking/ideal-payment',
  CREDIT_CARD_PAYMENT: 'manage-booking/credit-card-payment',
  PAYMENT_STATUS: 'manage-booking/payment-status',
  PAYMENT_RESULT: 'manage-booking/payment-result',
  BOARDING_PASS: 'manage-booking/boarding-pass',
  RESERVE_SEAT: 'reserve-seat',
  OUTSTANDING_PAYMENT: 'manage-booking/outstanding-payment',
  SEARCH_BOOKING: 'manage-booking/search-booking',
  BOOKING_MANUALLY_SHOWN: 'manage-booking/booking-manually-shown',
  LOUNGE_PROMOTION: 'manage-booking/lounge-promotion',
} as const;

/**
 * The slash sets these apart from the tab: "check-in-entry" starts with "check-in" too, but not
 * with "check-in/". A comparison by prefix therefore needs the slash.
 */
export const CHECK_IN_PATHS = {
  MAIN: 'check-in/',
  CHECK_IN_SEARCH: 'check-in/check-in-search',
  CHECK_IN_ASK_ADD_LUGGAGE: 'check-in/check-in-ask-add-luggage',
  CHECK_IN_ADD_LUGGAGE: 'check-in/check-in-add-luggage',
  CHECK_IN_MANUALLY_SHOWN: 'check-in/check-in-manually-shown',
} as const;

/**
 * As in the other groups, MAIN ends in a slash while the root route "go-show" does not. With "as
 * const" each value keeps its literal type, so a misspelt name fails to compile wherever a route
 * of this group is expected.
 */
export const GO_SHOW_PATHS = {
  MAIN: 'go-show/',
  FLIGHT_TO_BE_CHANGED: 'go-show/flight-to-be-changed',
  FREE_FLIGHT_LIST: 'go-show/free-flight-list',
} as const;

/** Reserved; no navigator mounts them. */
export const BOOKING_PATHS = {
  SEARCH: 'booking/search',
  DEPARTURE_SEARCH: 'booking/departureSearch',
  DESTINATION_SEARCH: 'booking/destinationSearch',
} as const;

/** Reserved; no navigator mounts them. */
export const LUGGAGE_PATHS = {
  ADD_LUGGAGE: 'luggage/addLuggage',
  HOLD_LUGGAGE: 'luggage/holdLuggage',
} as const;
