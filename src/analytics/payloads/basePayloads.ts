/*
 * Reads one snapshot of the state and returns closures that build the fields events have in
 * common, so login, locale and consents are fixed once `createBasePayloads` has run.
 * `getBaseCustomEventPayload` makes the core. The Snowplow and Firebase variants look up the event
 * in their own table of names, spread that core and add what only their collector gets.
 */
import {CONSENT_NAME} from '../../common/enums';
import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {NotificationPermissionStatus} from '../../common/notificationPermission';
import type {RootState} from '../../core/store/RootState';
import {generateConsentStringFromKrContents, isGranted} from '../consents';
import {FIREBASE_EVENT_NAME, SNOWPLOW_EVENT_NAME} from '../eventNames';
import type {AnalyticsScreen} from '../screens';

/**
 * Maps each key to itself if its value is a string and to `never` otherwise; `never` drops out of
 * the union, so the keys left all lead to a text that can serve as `event`.
 */
type NameKey<Names> = {[Key in keyof Names]: Names[Key] extends string ? Key : never}[keyof Names];
export type FirebaseEvent = NameKey<typeof FIREBASE_EVENT_NAME>;
export type SnowplowEvent = NameKey<typeof SNOWPLOW_EVENT_NAME>;

/** What every event tells, made of the state in the moment of the event. */
export const createBasePayloads = (state: RootState, currentScreen?: AnalyticsScreen) => {
  const {auth, localization, deviceInformation} = state;
  const {languageCode = '', countryCode = ''} = localization.locale.data;
  const {krContents, krId, appDeviceId, recognized, userId, marketingDataId} = deviceInformation.consent.data;
  const consents = generateConsentStringFromKrContents(krContents);

  // A default also applies to an explicit `undefined`, so the variants below can hand on their
  // optional `screen` unchecked. Without a current screen either, both screen fields are ''.
  const getBaseCustomEventPayload = (event: string, screen = currentScreen) => ({
    event,
    screen_name: screen?.screen_name ?? '',
    screen_class: screen?.screen_class ?? '',
    language: languageCode,
    country_code: countryCode.toLowerCase(),
    recognized_user: recognized,
    environment: getEnvironmentValue(EnvironmentKey.ANALYTICS_ENVIRONMENT)?.toLowerCase() ?? '',
  });

  const getSnowPlowBaseCustomEventPayload = (event: SnowplowEvent, screen?: AnalyticsScreen) => ({
    ...getBaseCustomEventPayload(SNOWPLOW_EVENT_NAME[event], screen),
    user_logged_in: auth.tokens.isLoggedIn ? 'yes' : 'no',
    korbelund_marketing_id: krId ?? '',
    korbelund_device_id: appDeviceId ?? '',
  });

  return {
    consents,
    getBaseCustomEventPayload,
    getSnowPlowBaseCustomEventPayload,
    // The consent goes out as the text 'true' or 'false'; a status that is not set yet counts as
    // 'false'.
    getSnowPlowScreenViewEventPayload: (screen?: AnalyticsScreen) => ({
      ...getSnowPlowBaseCustomEventPayload('SCREEN_VIEW', screen),
      user_notification_consent: String(
        auth.permissions.notificationStatus === NotificationPermissionStatus.GRANTED,
      ),
    }),
    // Spreading `false` adds no field: `user_id` needs consent for statistics and a recognized
    // traveller, `marketing_id_wz` consent for marketing. Once allowed, an id that is missing goes
    // out as ''.
    getFirebaseBaseCustomEventPayload: (event: FirebaseEvent, screen?: AnalyticsScreen) => ({
      ...getBaseCustomEventPayload(FIREBASE_EVENT_NAME[event], screen),
      user_login_status: auth.tokens.isLoggedIn ? 'my korbelund logged in' : 'not my korbelund logged in',
      user_permissions: consents,
      marketing_id: '',
      ...(isGranted(krContents, CONSENT_NAME.STATISTICS) && recognized && {user_id: userId ?? ''}),
      ...(isGranted(krContents, CONSENT_NAME.MARKETING) && {marketing_id_wz: marketingDataId ?? ''}),
    }),
  };
};

export type BasePayloads = ReturnType<typeof createBasePayloads>;
