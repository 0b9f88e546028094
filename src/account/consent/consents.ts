import {CONSENT_NAME, PushTokenStatusEnum} from '../../common/enums';
import {NotificationPermissionStatus} from '../../common/notificationPermission';
import type {CookiePreferences} from '../../core/store/authState';
import type {ConsentItem} from '../deviceInformationApi';

/** Always the whole list, in the order that the service knows. */
export const getCookiesAsConsents = (cookies: CookiePreferences): ConsentItem[] =>
  [CONSENT_NAME.PREFERENCES, CONSENT_NAME.STATISTICS, CONSENT_NAME.MARKETING].map(name => ({
    name,
    value: cookies[name],
  }));

export const getConsentsAsCookies = (consents: readonly ConsentItem[]): Partial<CookiePreferences> =>
  Object.fromEntries(consents.map(({name, value}) => [name, value]));

/** The language that the service has to hear of, if any. */
export const checkLanguageChanged = ({languageCode = '', language = ''}) =>
  languageCode === language ? undefined : languageCode;

type PushState = {pushTokenStatus?: PushTokenStatusEnum; notificationStatus?: number};

/** Whether the service lacks a push token that the traveller lets it have. */
export const checkPushTokenStatus = ({pushTokenStatus, notificationStatus}: PushState) => ({
  getPushToken:
    notificationStatus === NotificationPermissionStatus.GRANTED &&
    (pushTokenStatus === PushTokenStatusEnum.None || pushTokenStatus === PushTokenStatusEnum.Expired),
});
