import type {NavigationContainerRef} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {pushMessages} from '../../platform/pushMessages';
import type {PushMessage} from '../../platform/pushMessages.types';
import {emitPushNotificationOpened, emitPushNotificationReceived} from './pushChannels';

type Navigation = NavigationContainerRef<RootParamList>;

const isStarting = (navigation: Navigation) =>
  !navigation.isReady() || navigation.getCurrentRoute()?.name === MAIN_PATHS.INIT;

/** Maintenance, an update, the first start and the sign-in stand before the tabs. No message passes them. */
const isInside = (navigation: Navigation) =>
  Boolean(navigation.getRootState()?.routes.some(({name}) => name === SUBROUTED_MAIN_PATHS.MAIN));

/** Loaded with the first message: most starts have none. */
const follow = async (navigation: Navigation, message: PushMessage, isTapped: boolean) => {
  const {followMessage, isPaymentUnderWay} = await import('./followMessage');
  // Who pays in the app of a bank comes back to the payment, unless they choose the message.
  if (isInside(navigation) && (isTapped || !isPaymentUnderWay(navigation)))
    await followMessage(navigation, message);
};

/** Reports the messages that reach the app, and leads to what they are about. */
export const useHandleNotification = (navigation: Navigation, isNavigationReady: boolean) => {
  const [tapped, setTapped] = useState<PushMessage>();

  useEffect(() => {
    const open = (message?: PushMessage) => {
      if (!message) return;
      emitPushNotificationOpened(message);
      setTapped(message);
    };
    pushMessages.setBackgroundListener(message => {
      emitPushNotificationReceived(message);
      if (!isStarting(navigation)) follow(navigation, message, false);
    });
    pushMessages.takeInitial().then(open, () => {});
    return pushMessages.onOpened(open);
  }, [navigation]);

  // The start replaces all that is open, so a message waits until it has decided.
  useEffect(() => {
    if (!tapped || !isNavigationReady) return;
    const look = () => {
      if (isStarting(navigation)) return;
      setTapped(undefined);
      follow(navigation, tapped, true);
    };
    look();
    return navigation.addListener('state', look);
  }, [tapped, isNavigationReady, navigation]);
};
