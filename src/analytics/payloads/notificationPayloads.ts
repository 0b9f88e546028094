/*
 * Builds the payloads for push messages, for the answer to the question about them, and for
 * notifications seen or opened. The last two go through `tellBoth` with a fixed component name.
 * `pushNotificationEvent` chooses its own screen and leaves out what is empty, so it assembles
 * both payloads itself.
 */
import {SNOWPLOW_EVENT_NAME} from '../eventNames';
import {PUSH_NOTIFICATION_ACTION, PUSH_NOTIFICATION_SCREEN} from '../eventValues';
import {
  type AnalyticsScreen,
  ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP as SCREENS,
  EXTENDED_ROUTE_NAME_FOR_ANALYTICS as VIEW,
} from '../screens';
import type {PayloadTable} from './payloads.types';
import {tellBoth} from './tellBoth';

export const notificationPayloads = {
  pushNotificationEvent: (base, {action, interactionId, treatmentId, consent}) => {
    const isQuestion = action === PUSH_NOTIFICATION_ACTION.CONSENT;
    const screen: AnalyticsScreen | undefined = isQuestion
      ? SCREENS[VIEW.ONBOARDING_PUSH_NOTIFICATIONS]
      : {screen_name: PUSH_NOTIFICATION_SCREEN.NAME, screen_class: PUSH_NOTIFICATION_SCREEN.CLASS};
    // Spreading `false` or '' adds nothing, so an empty id gets no field at all. The ids belong to
    // a message and the consent to the question, hence no payload carries both.
    const notification = {
      notification_action: action,
      ...(!isQuestion && interactionId && {notification_interaction_id: interactionId}),
      ...(!isQuestion && treatmentId && {notification_treatment_id: treatmentId}),
      ...(isQuestion && consent && {notification_consent: consent}),
    };
    // Only these three are taken from Snowplow's base fields, because that payload holds an empty
    // id as ''. None of them depends on the screen, so none is passed.
    const {user_logged_in, korbelund_marketing_id, korbelund_device_id} =
      base.getSnowPlowBaseCustomEventPayload('PUSH_NOTIFICATION');
    return {
      firebase: {...base.getFirebaseBaseCustomEventPayload('PUSH_NOTIFICATION', screen), ...notification},
      snowplow: {
        ...base.getBaseCustomEventPayload(SNOWPLOW_EVENT_NAME.PUSH_NOTIFICATION, screen),
        ...notification,
        user_logged_in,
        ...(korbelund_marketing_id && {korbelund_marketing_id}),
        ...(korbelund_device_id && {korbelund_device_id}),
      },
    };
  },
  viewNotificationEvent: (base, fields) =>
    tellBoth(base, 'VIEW_NOTIFICATION', {...fields, component_name: 'notification'}),
  openNotificationEvent: (base, fields) =>
    tellBoth(base, 'OPEN_NOTIFICATION', {...fields, component_name: 'notification'}),
} satisfies Partial<PayloadTable>;
