import {getApps} from '@react-native-firebase/app';
import {
  getInitialNotification,
  getMessaging,
  onMessage,
  onNotificationOpenedApp,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import type {PushMessages} from './pushMessages.types';

/** A build without a Firebase project gets no messages. */
const messaging = getApps().length ? getMessaging() : undefined;
const nothingToStop = () => {};

export const pushMessages: PushMessages = {
  onForeground: listener => (messaging ? onMessage(messaging, listener) : nothingToStop),
  setBackgroundListener: listener => {
    if (messaging) setBackgroundMessageHandler(messaging, async message => listener(message));
  },
  onOpened: listener => (messaging ? onNotificationOpenedApp(messaging, listener) : nothingToStop),
  takeInitial: async () => (messaging && (await getInitialNotification(messaging))) ?? undefined,
};
