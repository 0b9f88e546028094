import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {EMPTY_STRING} from '../../common/general';
import type {HttpRequestConfig} from '../../core/net/http.types';
import {HTTPContentTypes, HTTPHeaders} from '../../core/net/httpConstants';
import {TOKEN_TYPE} from '../../core/net/tokenTypes';
import type {RootState} from '../../core/store/RootState';

export const getPaymentAddress = (path: string) =>
  `${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL) ?? EMPTY_STRING}/payment/v2/${path}`;

/** Only the people of a booking pay for it. */
export const forPayer = (config: HttpRequestConfig = {}): HttpRequestConfig => ({
  ...config,
  headers: {[HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.APPLICATION_JSON, ...config.headers},
  excludeTokenTypes: [TOKEN_TYPE.DEVICE],
});

/** What is paid for, and where. */
export const describeSession = ({shopping, localization}: RootState) => ({
  shoppingSessionId: shopping.session.data.sessionId,
  amount: shopping.session.data.financialSummary?.balanceDue,
  pointOfSale: localization.locale.data.countryCode,
});
