import {useEffect} from 'react';
import {PUSH_NOTIFICATION_ACTION} from '../../analytics/eventValues';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {pushMessages} from '../../platform/pushMessages';
import type {PushMessage} from '../../platform/pushMessages.types';
import {subscribePushNotificationOpened, subscribePushNotificationReceived} from './pushChannels';
import {readText} from './readText';

const report = (action: PUSH_NOTIFICATION_ACTION) => (message?: PushMessage) => {
  if (!message) return;
  analyticsEvents.pushNotificationEvent({
    action,
    interactionId: readText(message.data, 'interaction_id'),
    treatmentId: readText(message.data, 'treatmentID'),
  });
};

const trackPushReceived = report(PUSH_NOTIFICATION_ACTION.RECEIVED);
const trackPushOpened = report(PUSH_NOTIFICATION_ACTION.OPENED);

/** Reports push messages that were received and opened. */
export const usePushNotificationAnalytics = () => {
  useEffect(() => {
    const stops = [
      pushMessages.onForeground(trackPushReceived),
      subscribePushNotificationReceived(trackPushReceived),
      subscribePushNotificationOpened(trackPushOpened),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return {trackPushReceived, trackPushOpened};
};
