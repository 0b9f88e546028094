import type {PermissionWord, Position} from '../position.types';

/**
 * In a browser the phone is played: the sandbox writes it into the page, and its control page changes it
 * while the app runs. Without a sandbox it is a plain, connected phone.
 */
export type PlayedDevice = {
  platform: 'ios' | 'android';
  uniqueId: string;
  isConnected: boolean;
  /** Language tags, the best first. */
  preferredLocales: string[];
  locationPermission: PermissionWord;
  /** "denied" until the user was asked. */
  trackingPermission: PermissionWord;
  /** "denied" until the user was asked. */
  notificationPermission: PermissionWord;
  /** Without one the phone cannot tell where it is. */
  position?: Position;
};

type Message = {device: PlayedDevice} | {link: string};

const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('sandbox');

let device: PlayedDevice = {
  platform: 'ios',
  uniqueId: 'browser',
  isConnected: true,
  preferredLocales: ['en-US'],
  locationPermission: 'granted',
  trackingPermission: 'denied',
  notificationPermission: 'denied',
  ...(globalThis as {device?: Partial<PlayedDevice>}).device,
};

export const getPlayedDevice = () => device;

/** Hears of each change of the device and of each link that is opened from outside. */
export const onPlayed = (listener: (message: Message) => void) => {
  const hear = ({data}: MessageEvent<Message>) => {
    if ('device' in data) device = data.device;
    listener(data);
  };
  channel?.addEventListener('message', hear);
  return () => channel?.removeEventListener('message', hear);
};
