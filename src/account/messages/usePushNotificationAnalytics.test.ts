import {renderHook} from '@testing-library/react';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {pushMessages} from '../../platform/pushMessages';
import {
  emitPushNotificationOpened,
  emitPushNotificationReceived,
  subscribePushNotificationReceived,
} from './pushChannels';
import {usePushNotificationAnalytics} from './usePushNotificationAnalytics';

test('each message is reported once, also one that came before anybody listened', () => {
  const report = jest.spyOn(analyticsEvents, 'pushNotificationEvent').mockImplementation();
  emitPushNotificationOpened({data: {interaction_id: 'a', treatmentID: 'b'}});
  const {unmount} = renderHook(usePushNotificationAnalytics);
  const late = jest.fn();
  const stop = subscribePushNotificationReceived(late);
  expect(late).not.toHaveBeenCalled();
  emitPushNotificationReceived({});
  expect(late).toHaveBeenCalledTimes(1);
  stop();
  unmount();
  emitPushNotificationReceived({data: {interaction_id: 'c'}});
  expect(report.mock.calls).toEqual([
    [{action: 'opened', interactionId: 'a', treatmentId: 'b'}],
    [{action: 'received', interactionId: undefined, treatmentId: undefined}],
  ]);
  renderHook(usePushNotificationAnalytics);
  expect(report).toHaveBeenLastCalledWith({action: 'received', interactionId: 'c', treatmentId: undefined});
});

test('a message that comes while the app is closed is reported with the next screen', async () => {
  const report = jest.spyOn(analyticsEvents, 'pushNotificationEvent').mockImplementation();
  const listen = jest.spyOn(pushMessages, 'setBackgroundListener');
  await import('./useHandleNotification');
  listen.mock.lastCall?.[0]({data: {interaction_id: 'd'}});
  renderHook(usePushNotificationAnalytics);
  expect(report).toHaveBeenLastCalledWith({action: 'received', interactionId: 'd', treatmentId: undefined});
});
