/*
 * Holds the names under which analytics knows the app's screens. One map serves two kinds of key:
 * routes of the navigator, and names for tabs, steps and results that have no route of their own.
 * The payload builders use the second kind to put an event down to a fixed screen, such as a
 * purchase to `PAYMENT_SUCCESS`. The list of ignored routes covers screens that report their views
 * themselves. Two of those, the tabs for bookings and for check-in, still have an entry in the
 * map, equal to that of their 'upcoming' view; onboarding and the booking details have none.
 */
import {
  AUTH_PATHS,
  BOTTOM_TAB_PATHS,
  CHECK_IN_PATHS,
  MAIN_PATHS,
  MANAGE_BOOKING_PATHS,
} from '../common/routeNames';

/** The screen that an event is put down to. */
export type AnalyticsScreen = {screen_name: string; screen_class: string};

/** Names for views that no route of the navigator stands for. */
export const EXTENDED_ROUTE_NAME_FOR_ANALYTICS = {
  ONBOARDING_TRACKING_PERMISSIONS: 'auth/onboarding/tracking-permissions',
  ONBOARDING_WELKOM: 'auth/onboarding/welkom',
  ONBOARDING_LOCATION_ACCESS: 'auth/onboarding/location-access',
  ONBOARDING_PUSH_NOTIFICATIONS: 'auth/onboarding/push-notifications',
  ONBOARDING_MY_KORBELUND_LOGIN: 'auth/onboarding/my-korbelund-login',
  BOOKING_ENTRY_SEARCH_DEPARTURE: 'booking-entry/search-departure',
  BOOKING_ENTRY_SEARCH_DESTINATION: 'booking-entry/search-destination',
  BOOKING_ENTRY_DATE_SELECTION: 'booking-entry/date-selection',
  MANAGE_BOOKING_ENTRY_UPCOMING_SIGNUP_OR_SIGNIN: 'manage-booking-entry/upcoming/signup-or-signin',
  MANAGE_BOOKING_ENTRY_PAST_SIGNUP_OR_SIGNIN: 'manage-booking-entry/past/signup-or-signin',
  MANAGE_BOOKING_ENTRY_UPCOMING: 'manage-booking-entry/upcoming',
  MANAGE_BOOKING_ENTRY_PAST: 'manage-booking-entry/past',
  BOOKING_DETAIL_OUTBOUND: 'booking-detail/outbound',
  BOOKING_DETAIL_INBOUND: 'booking-detail/inbound',
  CHECK_IN_ENTRY_OPEN: 'check-in-entry/open',
  CHECK_IN_ENTRY_UPCOMING: 'check-in-entry/upcoming',
  PAYMENT_SUCCESS: 'checkout/confirm',
  GO_SHOW_RESULT_SUCCESS: 'go-show/result-success',
} as const;

/**
 * Its values, not its keys, become keys of the map: the entry for `GO_SHOW_RESULT_SUCCESS` is
 * found under 'go-show/result-success' and gives the name 'changeflightfree/confirm'. Route names
 * live in the same map, so a new value must differ from all of them, or the later entry would
 * replace the earlier one. Several keys may well lead to the same screen, as `PAYMENT_RESULT` and
 * `PAYMENT_SUCCESS` do.
 */
const view = EXTENDED_ROUTE_NAME_FOR_ANALYTICS;

/**
 * Without a second argument the class repeats the name: `screen('homepage')` gives 'homepage'
 * twice, while `screen('welkom', 'onboarding')` groups a step under its flow. The map is partial,
 * so looking up an unknown key gives `undefined`. That raises no error in the base payloads: they
 * fall back to the current screen, and an event meant for a fixed screen would be counted for
 * whichever one is open. Take care, then, when removing or renaming an entry.
 */
const screen = (screen_name: string, screen_class = screen_name): AnalyticsScreen => ({
  screen_name,
  screen_class,
});

/** By route name or by a name of `EXTENDED_ROUTE_NAME_FOR_ANALYTICS`. */
export const ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP: Partial<Record<string, AnalyticsScreen>> = {
  [MAIN_PATHS.INIT]: screen('splash-screen'),
  [AUTH_PATHS.MAIN]: screen('signuporsignin'),
  [view.ONBOARDING_TRACKING_PERMISSIONS]: screen('tracking-permissions', 'onboarding'),
  [view.ONBOARDING_WELKOM]: screen('welkom', 'onboarding'),
  [view.ONBOARDING_LOCATION_ACCESS]: screen('location-access', 'onboarding'),
  [view.ONBOARDING_PUSH_NOTIFICATIONS]: screen('push-notifications', 'onboarding'),
  [view.ONBOARDING_MY_KORBELUND_LOGIN]: screen('my-korbelund/login', 'onboarding'),
  [BOTTOM_TAB_PATHS.HOME]: screen('homepage'),
  [BOTTOM_TAB_PATHS.BOOKING_ENTRY]: screen('flights/search', 'book-a-flight'),
  [BOTTOM_TAB_PATHS.CHECK_IN_ENTRY]: screen('checkin/upcoming', 'my-korbelund'),
  [BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]: screen('booking/view/upcoming', 'my-korbelund'),
  [view.BOOKING_ENTRY_SEARCH_DEPARTURE]: screen('flights/search-departure', 'book-a-flight'),
  [view.BOOKING_ENTRY_SEARCH_DESTINATION]: screen('flights/search-destination', 'book-a-flight'),
  [view.BOOKING_ENTRY_DATE_SELECTION]: screen('flights/search-date-selection', 'book-a-flight'),
  [view.MANAGE_BOOKING_ENTRY_UPCOMING_SIGNUP_OR_SIGNIN]: screen(
    'booking/view/upcoming/signuporsignin',
    'my-korbelund',
  ),
  [view.MANAGE_BOOKING_ENTRY_PAST_SIGNUP_OR_SIGNIN]: screen(
    'booking/view/past/signuporsignin',
    'my-korbelund',
  ),
  [view.MANAGE_BOOKING_ENTRY_UPCOMING]: screen('booking/view/upcoming', 'my-korbelund'),
  [view.MANAGE_BOOKING_ENTRY_PAST]: screen('booking/view/past', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.SEARCH_BOOKING]: screen('booking/view/search-booking', 'my-korbelund'),
  [view.BOOKING_DETAIL_OUTBOUND]: screen('booking/details/outbound', 'my-korbelund'),
  [view.BOOKING_DETAIL_INBOUND]: screen('booking/details/inbound', 'my-korbelund'),
  [view.CHECK_IN_ENTRY_OPEN]: screen('checkin/checkin-open', 'my-korbelund'),
  [view.CHECK_IN_ENTRY_UPCOMING]: screen('checkin/upcoming', 'my-korbelund'),
  [CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE]: screen('checkin/ancillaryoffer', 'my-korbelund'),
  [CHECK_IN_PATHS.CHECK_IN_SEARCH]: screen('checkin/add-flight', 'my-korbelund'),
  [CHECK_IN_PATHS.CHECK_IN_MANUALLY_SHOWN]: screen('checkin/your-booking', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.BOARDING_PASS]: screen('checkin/boardingpasses', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.RESERVE_SEAT]: screen('bookseat/select', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE]: screen('handluggage/select', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE]: screen('holdluggage/select', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.PAYMENT]: screen('payments/pay', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.IDEAL_PAYMENT]: screen('payments/ideal', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT]: screen('payments/credit-debit', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.PAYMENT_RESULT]: screen('checkout/confirm', 'my-korbelund'),
  [MANAGE_BOOKING_PATHS.BOOKING_MANUALLY_SHOWN]: screen('booking/your-booking', 'my-korbelund'),
  [BOTTOM_TAB_PATHS.MORE]: screen('menu'),
  [MAIN_PATHS.LANGUAGE_SELECTION]: screen('region/language', 'menu'),
  [MAIN_PATHS.PROFILE]: screen('customeraccounts/manageaccount', 'my-korbelund'),
  [view.PAYMENT_SUCCESS]: screen('checkout/confirm', 'my-korbelund'),
  [view.GO_SHOW_RESULT_SUCCESS]: screen('changeflightfree/confirm', 'my-korbelund'),
};

/** Their screens report their own views, by the tab or the step that is shown. */
export const ROUTES_TO_IGNORE_AUTO_SCREEN_VIEW: readonly string[] = [
  AUTH_PATHS.ONBOARDING,
  BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY,
  MANAGE_BOOKING_PATHS.BOOKING_DETAIL,
  BOTTOM_TAB_PATHS.CHECK_IN_ENTRY,
];
