/*
 * Builds the payloads for the answers to the cookie banner. Firebase gets one and the same event
 * each time and learns the answer from `consent_banner_data`; Snowplow gets an event for each
 * answer, with the label as `user_permissions`.
 */
import type {BasePayloads, SnowplowEvent} from './basePayloads';
import type {AnalyticsEventPayloads, Payload, PayloadTable} from './payloads.types';

/** The schema of this one lists its fields in an order of its own. */
const ACCEPT_NO_COOKIE_FIELDS = [
  'event',
  'korbelund_marketing_id',
  'korbelund_device_id',
  'environment',
  'recognized_user',
  'user_logged_in',
  'screen_name',
  'screen_class',
  'language',
  'country_code',
] as const;

const createCookiePayloads =
  (event: SnowplowEvent) =>
  (base: BasePayloads, label: string): AnalyticsEventPayloads => ({
    firebase: {...base.getFirebaseBaseCustomEventPayload('CONSENT_BANNER'), consent_banner_data: label},
    snowplow: {...base.getSnowPlowBaseCustomEventPayload(event), user_permissions: label},
  });

export const cookiePayloads = {
  acceptNoCookiesEvent: (base, label) => {
    const {firebase, snowplow} = createCookiePayloads('ACCEPT_NO_COOKIE')(base, label);
    // Objects keep string keys in the order of insertion, so the list decides the order and
    // `user_permissions` comes last. A base field missing from the list would be lost here.
    const ordered = Object.fromEntries(ACCEPT_NO_COOKIE_FIELDS.map(field => [field, snowplow?.[field]]));
    return {firebase, snowplow: {...(ordered as Payload), user_permissions: label}};
  },
  acceptAllCookiesEvent: createCookiePayloads('ACCEPT_ALL_COOKIE'),
  saveCookiesEvent: createCookiePayloads('SAVE_COOKIES'),
} satisfies Partial<PayloadTable>;
