import {onPlayed, type PlayedPush} from './browser/playedDevice';
import type {PushMessage, PushMessages} from './pushMessages.types';

const listen = (way: PlayedPush['way'], listener: (message: PushMessage) => void) =>
  onPlayed(played => {
    if ('push' in played && played.push.way === way) listener({data: played.push.data});
  });

/** The sandbox gives a page that a message opens the message as its name. */
const takeName = (): PushMessage | undefined => {
  const {name} = window;
  if (!name.startsWith('{"data":')) return undefined;
  window.name = '';
  return JSON.parse(name);
};

let stopBackground = () => {};

export const pushMessages: PushMessages = {
  onForeground: listener => listen('foreground', listener),
  setBackgroundListener: listener => {
    stopBackground();
    stopBackground = listen('background', listener);
  },
  onOpened: listener => listen('opened', listener),
  takeInitial: async () => takeName(),
};
