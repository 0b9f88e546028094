import type {NavigationContainerRef} from '@react-navigation/native';
import {useEffect} from 'react';
import {admit} from '../../core/navigation/admission';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {useAfterStart} from '../../core/navigation/useAfterStart';
import {pushMessages} from '../../platform/pushMessages';
import type {PushMessage} from '../../platform/pushMessages.types';
import {isAnyWindowOpen} from '../../ui/controls/windows/windowTurns';
import {emitPushNotificationOpened, emitPushNotificationReceived} from './pushChannels';

// For a message that comes while the app is closed Android starts no screen. The next one reports it.
pushMessages.setBackgroundListener(emitPushNotificationReceived);

/** Reports the messages that reach the app, and leads to what they are about. */
export const useHandleNotification = (navigation: NavigationContainerRef<RootParamList>) => {
  const afterStart = useAfterStart(navigation);

  useEffect(() => {
    /** Loaded with the first message: most starts have none. */
    const follow = async (message: PushMessage, isPressed: boolean) => {
      // In an open window somebody may be writing.
      if (!isPressed && isAnyWindowOpen()) return;
      if (!admit(navigation, {isPressed})) return;
      const {followMessage} = await import('./followMessage');
      await followMessage(navigation, message);
    };
    const open = (message?: PushMessage) => {
      if (!message) return;
      emitPushNotificationOpened(message);
      afterStart(() => follow(message, true));
    };
    pushMessages.setBackgroundListener(message => {
      emitPushNotificationReceived(message);
      follow(message, false);
    });
    // It is given once, and a start without a network is followed by another one.
    afterStart(() => pushMessages.takeInitial().then(open, () => {}));
    return pushMessages.onOpened(open);
  }, [navigation, afterStart]);
};
