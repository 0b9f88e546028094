import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {EMPTY_STRING} from '../../common/general';
import {randomBytes} from '../../platform/randomBytes';
import {AuthRequestConstants as Auth} from './AuthRequestConstants';

/** Where the log-in page hands its code over to the app. */
export const TARGET_URL_PREFIX = 'korbelundapp://auth.code/?code=';

const createNonce = () =>
  Array.from(randomBytes(16), byte => byte.toString(16).padStart(2, '0')).join(EMPTY_STRING);

/** Takes a tag such as "nl-NL". Each address is good for one opening of the page. */
export const getLogInUrl = (languageTag: string) => {
  const query = [
    `p=${Auth.POLICY}`,
    `client_id=${getEnvironmentValue(EnvironmentKey.KORBELUND_CLIENT_ID)}`,
    `nonce=${createNonce()}`,
    `redirect_uri=${Auth.REDIRECT_URI}`,
    `scope=${Auth.OPEN_ID_SCOPE}%20${Auth.OFFLINE_ACCESS_SCOPE}`,
    `response_type=${Auth.RESPONSE_TYPE}`,
    `prompt=${Auth.PROMPT}`,
    `locale=${languageTag.toLowerCase()}`,
    `ui_locales=${languageTag}`,
    `utm_source=${Auth.UTM_SOURCE}`,
  ].join('&');
  return `${getEnvironmentValue(EnvironmentKey.KORBELUND_CLIENT_URL)}authorize?${query}`;
};

/**
 * The address must begin with the redirect: any page can carry it in its own query, and would sign the
 * traveller in as somebody else.
 */
export const getLogInCode = (url: string) =>
  url.startsWith(TARGET_URL_PREFIX) ? url.slice(TARGET_URL_PREFIX.length).split(/[&#]/)[0] : undefined;
