import type {PushMessage} from '../../platform/pushMessages.types';

type Listener = (message: PushMessage) => void;

/** What comes while nobody listens waits for the next listener. */
const createChannel = () => {
  const listeners = new Set<Listener>();
  let pending: PushMessage[] = [];
  return {
    emit: (message: PushMessage) => {
      if (!listeners.size) pending.push(message);
      for (const listener of listeners) listener(message);
    },
    subscribe: (listener: Listener) => {
      listeners.add(listener);
      const waiting = pending;
      pending = [];
      for (const message of waiting) listener(message);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

export const {emit: emitPushNotificationReceived, subscribe: subscribePushNotificationReceived} =
  createChannel();
export const {emit: emitPushNotificationOpened, subscribe: subscribePushNotificationOpened} = createChannel();
