import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {EMPTY_STRING} from '../../common/general';
import {AuthRequestConstants as Auth} from './AuthRequestConstants';
import {isRefused} from './http.types';
import {HTTPCodes} from './httpConstants';
import {requestTokens} from './requestTokens';
import {convertAuthApiToDTO, type LoginTokens} from './tokens';

/** One of them stands twice: the identity service is asked as it always was. */
const SCOPES = [
  Auth.READ_BOOKING_SCOPE,
  Auth.WRITE_BOOKING_SCOPE,
  Auth.READ_PROFILE_SCOPE,
  Auth.WRITE_PROFILE_SCOPE,
  Auth.OFFLINE_ACCESS_SCOPE,
  Auth.READ_CHECKIN_SCOPE,
  Auth.WRITE_CHECKIN_SCOPE,
  Auth.WRITE_SHOPPING_SCOPE,
  Auth.READ_SHOPPING_SCOPE,
  Auth.READ_FINANCIAL_SUMMARY_SCOPE,
  Auth.USE_SHOPPING_VOUCHERS_SCOPE,
  Auth.USE_SHOPPING_PROMOTION_SCOPE,
  Auth.USE_SHOPPING_BOOKING_READ_WRITE_SCOPE,
  Auth.USE_SHOPPING_PRODUCT_NOTE_READ_WRITE_SCOPE,
  Auth.USE_SHOPPING_EXTERNAL_BOOKING_REFERENCE_WRITE_SCOPE,
  Auth.READ_PAYMENT_SCOPE,
  Auth.WRITE_PAYMENT_SCOPE,
  Auth.WRITE_CHECKIN_SCOPE,
  Auth.READ_NEXT_BEST_ACTION,
  Auth.READ_FLY_AHEAD_AVAILABILITY_SCOPE,
  Auth.READ_FLY_AHEAD_MOVE_SCOPE,
  Auth.ROUTE_SEARCH_PROVIDER_SCOPE,
  Auth.ROUTE_SEARCH_ROUTES_SCOPE,
  Auth.ROUTE_SEARCH_POINT_OF_SALE_SCOPE,
  Auth.ROUTE_SEARCH_AIRPORTS_SCOPE,
  Auth.COMMUNICATION_FARES_SCOPE,
  Auth.READ_BOARDING_PASS_SCOPE,
].join('%20');

/** A code comes out of an address, where it may be encoded already. */
const encodeOnce = (text: string) => {
  try {
    return encodeURIComponent(decodeURIComponent(text));
  } catch {
    return encodeURIComponent(text);
  }
};

/**
 * Gives nothing when the service refuses, and fails when it is down or busy: nobody knows then whether the
 * secret still counts. It wants everything in the address: keep that out of logs and reports.
 */
const doTokenFetchRequest = async (grant: string, secret: string): Promise<LoginTokens | undefined> => {
  const query = [
    `p=${Auth.POLICY}`,
    `client_id=${getEnvironmentValue(EnvironmentKey.KORBELUND_CLIENT_ID)}`,
    `grant_type=${grant}`,
    `redirect_uri=${Auth.REDIRECT_URI}`,
    secret,
    `scope=${SCOPES}`,
  ].join('&');
  const url = `${getEnvironmentValue(EnvironmentKey.KORBELUND_CLIENT_URL)}token?${query}`;
  const answer = await requestTokens(url, EMPTY_STRING);
  if (answer.status === HTTPCodes.SUCCESS) return convertAuthApiToDTO(answer.json());
  if (isRefused(answer)) return undefined;
  throw new Error(`The identity service answered ${answer.status}`);
};

export const tradeCode = (code: string) =>
  doTokenFetchRequest(Auth.AUTHORIZATION_CODE, `code=${encodeOnce(code)}`);

export const tradeRefreshToken = (token: string) =>
  doTokenFetchRequest(Auth.REFRESH_TOKEN, `refresh_token=${encodeURIComponent(token)}`);
