/*
 * Guards the tables of `screens.ts` against forgotten routes. Every route must have a screen name,
 * report its own views, or stand in one of the two lists here, so whoever adds a route has to
 * decide which it is.
 */
import {
  AUTH_PATHS,
  BOTTOM_TAB_PATHS,
  CHECK_IN_PATHS,
  GO_SHOW_PATHS,
  MAIN_PATHS,
  MANAGE_BOOKING_PATHS,
} from '../common/routeNames';
import {ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP, ROUTES_TO_IGNORE_AUTO_SCREEN_VIEW} from './screens';

/** The airline's reports have no name for these: nobody counts their views. */
const UNCOUNTED: string[] = [
  MAIN_PATHS.WEB_VIEW,
  MAIN_PATHS.PAYMENT_WEB_VIEW,
  MAIN_PATHS.COMMON_SUCCESS,
  MAIN_PATHS.DATE_SELECTOR,
  MAIN_PATHS.CALENDAR_ITEM,
  AUTH_PATHS.LOGIN,
  AUTH_PATHS.REGISTER,
  AUTH_PATHS.UPDATE_INFO,
  AUTH_PATHS.MAINTENANCE_PAGE,
  MANAGE_BOOKING_PATHS.ADD_LOUNGE,
  MANAGE_BOOKING_PATHS.PAYMENT_STATUS,
  MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT,
  MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION,
  GO_SHOW_PATHS.FLIGHT_TO_BE_CHANGED,
  GO_SHOW_PATHS.FREE_FLIGHT_LIST,
];
/** No navigator has a screen for these. */
const RESERVED: string[] = [
  MAIN_PATHS.ADD_LUGGAGE,
  MAIN_PATHS.TEST,
  MANAGE_BOOKING_PATHS.MAIN,
  GO_SHOW_PATHS.MAIN,
  CHECK_IN_PATHS.MAIN,
  CHECK_IN_PATHS.CHECK_IN_ADD_LUGGAGE,
];

test('a new screen has a name for analytics', () => {
  const tables = [
    MAIN_PATHS,
    BOTTOM_TAB_PATHS,
    AUTH_PATHS,
    MANAGE_BOOKING_PATHS,
    CHECK_IN_PATHS,
    GO_SHOW_PATHS,
  ];
  // The keys of the map include names that are no routes; they do no harm, since only routes are
  // looked up in this list.
  const known = [
    ...Object.keys(ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP),
    ...ROUTES_TO_IGNORE_AUTO_SCREEN_VIEW,
    ...UNCOUNTED,
    ...RESERVED,
  ];
  const routes = tables.flatMap(table => Object.values<string>(table));
  // Comparing the leftovers with an empty list, rather than counting them, makes a failure show
  // the routes that lack a decision.
  expect(routes.filter(route => !known.includes(route))).toEqual([]);
});
