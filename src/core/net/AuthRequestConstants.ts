import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';

const scope = (name: string) =>
  `${getEnvironmentValue(EnvironmentKey.LOGIN_SCOPE_BASE_URL)}/shared-api/${name}`;

/** What the app tells the identity service, on the log-in page and when it asks for tokens. */
export const AuthRequestConstants = {
  POLICY: 'B2C_1A_CUSTOMER_SIGNUPORSIGNIN',
  AUTHORIZATION_CODE: 'authorization_code',
  REFRESH_TOKEN: 'refresh_token',
  /** Encoded already. */
  REDIRECT_URI: 'korbelundapp%3A%2F%2Fauth.code',
  OFFLINE_ACCESS_SCOPE: 'offline_access',
  OPEN_ID_SCOPE: 'openid',
  RESPONSE_TYPE: 'code',
  PROMPT: 'login',
  UTM_SOURCE: 'app',
  READ_BOOKING_SCOPE: scope('customer.bookings.read'),
  WRITE_BOOKING_SCOPE: scope('customer.bookings.write'),
  READ_PROFILE_SCOPE: scope('customer.profile.read'),
  WRITE_PROFILE_SCOPE: scope('customer.profile.write'),
  READ_CHECKIN_SCOPE: scope('check-in.flights.read'),
  WRITE_CHECKIN_SCOPE: scope('check-in.flights.write'),
  READ_BOARDING_PASS_SCOPE: scope('boarding-pass.read-all'),
  WRITE_SHOPPING_SCOPE: scope('shopping-session.write'),
  READ_SHOPPING_SCOPE: scope('shopping-session.read'),
  USE_SHOPPING_VOUCHERS_SCOPE: scope('shopping-session.use-vouchers'),
  USE_SHOPPING_PROMOTION_SCOPE: scope('shopping-session.use-promotion'),
  USE_SHOPPING_BOOKING_READ_WRITE_SCOPE: scope('shopping-session.booking.readwrite'),
  USE_SHOPPING_PRODUCT_NOTE_READ_WRITE_SCOPE: scope('shopping-session.productnote.readwrite'),
  USE_SHOPPING_EXTERNAL_BOOKING_REFERENCE_WRITE_SCOPE: scope(
    'shopping-session.external-booking-reference.write',
  ),
  READ_PAYMENT_SCOPE: scope('payment.methods.read'),
  WRITE_PAYMENT_SCOPE: scope('payment.transaction.execute'),
  READ_FINANCIAL_SUMMARY_SCOPE: scope('shopping-session.financial-summary.read'),
  READ_NEXT_BEST_ACTION: scope('next-best-action.read'),
  READ_FLY_AHEAD_AVAILABILITY_SCOPE: scope('fly-ahead.availability.read'),
  READ_FLY_AHEAD_MOVE_SCOPE: scope('fly-ahead.booking.move-flight'),
  ROUTE_SEARCH_AIRPORTS_SCOPE: scope('route-search.airports.read'),
  ROUTE_SEARCH_ROUTES_SCOPE: scope('route-search.routes.read'),
  ROUTE_SEARCH_POINT_OF_SALE_SCOPE: scope('route-search.point-of-sale.read'),
  ROUTE_SEARCH_PROVIDER_SCOPE: scope('route-search.provider.read'),
  COMMUNICATION_FARES_SCOPE: scope('communication-fare.readall'),
} as const;
