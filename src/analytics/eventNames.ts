/*
 * Names the events for the two collectors and ties the Snowplow names to their validation schemas.
 * The two lists share most keys, so one key finds the name for either side, though each has keys
 * that the other lacks. The schema table is derived from the Snowplow list when the module loads,
 * and the vendor is read from the settings at that moment.
 */
import {settings} from '../platform/settings';

/**
 * Both lists spread these in first, so they start with the same values. A later entry with the
 * same key would replace the shared one.
 */
export const ANALYTICS_EVENTS_CONSTANTS = {
  CUSTOM_EVENT: 'CustomEvent',
  PURCHASE: 'purchase',
  ERROR_TYPE: {VALIDATION_ERRORS: 'validation'},
} as const;

/**
 * The values do double duty: they are the keys of the schema table and, except for the purchase,
 * the name inside the schema address. Renaming one therefore points to another schema.
 */
export const SNOWPLOW_EVENT_NAME = {
  ...ANALYTICS_EVENTS_CONSTANTS,
  ACCEPT_NO_COOKIE: 'AcceptNoCookies',
  ACCEPT_ALL_COOKIE: 'AcceptAllCookies',
  SAVE_COOKIES: 'SaveCookies',
  SCREEN_VIEW: 'ScreenView',
  CAROUSEL_IMPRESSION: 'CarouselImpression',
  NEWS_LETTER: 'NewsLetter',
  SELECT_BUTTON: 'SelectButton',
  SELECT_LINK: 'SelectLink',
  SELECT_CHECKBOX: 'SelectCheckbox',
  SELECT_SWITCH: 'SelectSwitch',
  SELECT_MAIN_NAVIGATION: 'SelectMainNavigation',
  SELECT_TOOLTIP: 'SelectTooltip',
  ADD_NEW_TRIP: 'AddNewTrip',
  BOOKING_FLIGHT_SEARCH: 'BookingFlightSearch',
  BOOKING_SEARCH_SELECT_FLIGHT: 'BookingSearchSelectFlight',
  BOOKING_SEARCH_SELECT_DAY_VIEW: 'BookingSearchSelectDayView',
  BRANDED_FARE_EVENT: 'BrandedFareEvent',
  SELECT_DEPARTURE_DATE: 'SelectDepartureDate',
  SELECT_RETURN_DATE: 'SelectReturnDate',
  CONFIRM_DATE_SELECTION: 'ConfirmDateSelection',
  ADD_SEAT: 'AddSeat',
  ADD_CABIN_LUGGAGE: 'AddCabinLuggage',
  ADD_HOLD_LUGGAGE: 'AddHoldLuggage',
  BOARDING_PASS: 'BoardingPass',
  LANGUAGE_SELECTOR: 'LanguageSelector',
  FLIGHT_STATUS_SEARCH: 'FlightStatusSearch',
  CHECK_IN: 'CheckIn',
  CONFIRM_PROHIBITED_ITEMS: 'ConfirmProhibitedItems',
  ADD_SPECIAL_LUGGAGE: 'AddSpecialLuggage',
  VIEW_NOTIFICATION: 'ViewNotification',
  OPEN_NOTIFICATION: 'OpenNotification',
  PUSH_NOTIFICATION: 'PushNotification',
  SELECT_DROPDOWN: 'SelectDropdown',
  ON_SCREEN_ERROR: 'OnScreenError',
  ACCOUNT_ACTIVITY: 'AccountActivity',
  IDENTITY_SERVICE_BANNER: 'IdentityServiceBanner',
  RECOMMENDER_BLOCK: 'recommender_block',
} as const;

/**
 * These names can't be derived from the Snowplow ones by changing the case:
 * `BOOKING_SEARCH_SELECT_FLIGHT` is "booking_flight_select" here and "BookingSearchSelectFlight"
 * there. A new event needs its name written out in each list that should have it.
 */
export const FIREBASE_EVENT_NAME = {
  ...ANALYTICS_EVENTS_CONSTANTS,
  SCREEN_VIEW: 'screen_view',
  CAROUSEL_IMPRESSION: 'carousel_impression',
  NEWS_LETTER: 'newsletter',
  SELECT_BUTTON: 'select_button',
  SELECT_LINK: 'select_link',
  SELECT_CHECKBOX: 'select_checkbox',
  SELECT_SWITCH: 'select_switch',
  SELECT_MAIN_NAVIGATION: 'select_main_navigation',
  SELECT_TOOLTIP: 'select_tooltip',
  ADD_NEW_TRIP: 'add_new_trip',
  BOOKING_FLIGHT_SEARCH: 'booking_flight_search',
  BOOKING_SEARCH_SELECT_FLIGHT: 'booking_flight_select',
  BOOKING_SEARCH_SELECT_DAY_VIEW: 'booking_flight_dayview',
  BRANDED_FARE_EVENT: 'branded_fare',
  SELECT_DEPARTURE_DATE: 'select_departure_date',
  SELECT_RETURN_DATE: 'select_return_date',
  CONFIRM_DATE_SELECTION: 'confirm_date_selection',
  ADD_SEAT: 'add_seat',
  ADD_CABIN_LUGGAGE: 'add_cabin_luggage',
  ADD_HOLD_LUGGAGE: 'add_hold_luggage',
  BOARDING_PASS: 'boarding_pass',
  LANGUAGE_SELECTOR: 'language_selector',
  FLIGHT_STATUS_SEARCH: 'flight_status_search',
  CHECK_IN: 'check_in',
  CONFIRM_PROHIBITED_ITEMS: 'confirm_prohibited_items',
  ADD_SPECIAL_LUGGAGE: 'add_special_luggage',
  VIEW_NOTIFICATION: 'view_notification',
  OPEN_NOTIFICATION: 'open_notification',
  PUSH_NOTIFICATION: 'push_notification',
  SELECT_DROPDOWN: 'select_dropdown',
  ON_SCREEN_ERROR: 'onscreen_error',
  ACCOUNT_ACTIVITY: 'account_activity',
  IDENTITY_SERVICE_BANNER: 'IdentityServiceBanner',
  RECOMMENDER_BLOCK: 'recommender_block',
  VIEW_ITEM_LIST: 'view_item_list',
  CONSENT_BANNER: 'consent_banner',
  SELECT_ITEM: 'select_item',
  VIEW_ITEM: 'view_item',
  ADD_TO_CART: 'add_to_cart',
  BEGIN_CHECKOUT: 'begin_checkout',
  ANCILLARY_RECOMMENDER_BLOCK: 'ancillary_recommender_block',
} as const;

/**
 * `ERROR_TYPE` is an object and not a name, so it has to go before the values are mapped to
 * schemas. The custom event goes too, which means that looking it up in the table gives undefined.
 * The purchase stays in.
 */
const {CUSTOM_EVENT: _event, ERROR_TYPE: _errorType, ...eventsWithSchema} = SNOWPLOW_EVENT_NAME;

/** Events that only the app sends. The schemas of the others are shared with the web site. */
const appEvents = new Set<string>([
  SNOWPLOW_EVENT_NAME.ADD_NEW_TRIP,
  SNOWPLOW_EVENT_NAME.SELECT_DEPARTURE_DATE,
  SNOWPLOW_EVENT_NAME.SELECT_RETURN_DATE,
  SNOWPLOW_EVENT_NAME.CONFIRM_DATE_SELECTION,
  SNOWPLOW_EVENT_NAME.ADD_SEAT,
  SNOWPLOW_EVENT_NAME.ADD_CABIN_LUGGAGE,
  SNOWPLOW_EVENT_NAME.ADD_HOLD_LUGGAGE,
  SNOWPLOW_EVENT_NAME.CHECK_IN,
  SNOWPLOW_EVENT_NAME.CONFIRM_PROHIBITED_ITEMS,
  SNOWPLOW_EVENT_NAME.ADD_SPECIAL_LUGGAGE,
  SNOWPLOW_EVENT_NAME.VIEW_NOTIFICATION,
  SNOWPLOW_EVENT_NAME.OPEN_NOTIFICATION,
  SNOWPLOW_EVENT_NAME.PUSH_NOTIFICATION,
  SNOWPLOW_EVENT_NAME.ON_SCREEN_ERROR,
]);

/**
 * Expects the name that is sent, not the key. "AddSeat" gives a path ending in
 * ".app/AddSeat/jsonschema/1-0-0", and "ScreenView" one ending in
 * ".unified/ScreenView/jsonschema/1-0-0". The version is the same for all, so a schema that moves
 * on needs a case of its own.
 */
const schemaOf = (event: string) => {
  // An event that is not in the set falls to the shared group without any error, so a new one for
  // the app alone must be added there too.
  const group = appEvents.has(event) ? 'app' : 'unified';
  // The event is sent as "purchase" but its schema is written with a capital. Only the address
  // changes: the table still lists it under "purchase".
  const name = event === SNOWPLOW_EVENT_NAME.PURCHASE ? 'Purchase' : event;
  return `iglu:${settings.SNOWPLOW_SCHEMA_VENDOR}.${group}/${name}/jsonschema/1-0-0`;
};

/** By the name of the event, not by its key. */
export const SNOWPLOW_EVENT_NAME_TO_VALIDATION_SCHEMA: Partial<Record<string, string>> = Object.fromEntries(
  Object.values(eventsWithSchema).map(event => [event, schemaOf(event)]),
);
