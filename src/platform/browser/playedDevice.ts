import type {PermissionWord, Position} from '../position.types';
import {askPhoneService} from './phoneService';

/**
 * In a browser the phone is played: the sandbox writes it into the page, and its control page changes it
 * while the app runs. Without a sandbox it is a plain, connected phone.
 */
export type PlayedDevice = {
  platform: 'ios' | 'android';
  /** Of an Android phone. */
  apiLevel: number;
  uniqueId: string;
  isConnected: boolean;
  /** Whether it keeps passes. */
  hasWallet: boolean;
  /** Language tags, the best first. Without any it speaks those of the browser. */
  preferredLocales: string[];
  locationPermission: PermissionWord;
  /** "denied" until the user was asked. */
  trackingPermission: PermissionWord;
  /** "denied" until the user was asked. */
  notificationPermission: PermissionWord;
  /** What the user answers to each of its questions. */
  permissionAnswer: PermissionWord;
  /** Without one the phone cannot tell where it is. */
  position?: Position;
};

/** A call that the sandbox has the app make: with the number of its kind of token, and the booking of a guest. */
export type PlayedCall = {
  path: string;
  tokenType: number;
  trip?: {bookingReference: string; lastName: string; flightDate: string};
};

/** What the traveller allows, by the name of each consent. */
export type PlayedConsents = {name: string; value: boolean}[];

/** A message of the airline, and where the app is when it comes. */
export type PlayedPush = {way: 'foreground' | 'background' | 'opened'; data: Record<string, string>};

type Message =
  | {device: PlayedDevice}
  | {link: string}
  | {call: PlayedCall}
  | {consents: PlayedConsents}
  | {push: PlayedPush};

const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('sandbox');

let device: PlayedDevice = {
  platform: 'ios',
  apiLevel: 35,
  uniqueId: 'browser',
  isConnected: true,
  hasWallet: true,
  preferredLocales: [],
  locationPermission: 'granted',
  trackingPermission: 'denied',
  notificationPermission: 'denied',
  permissionAnswer: 'granted',
  ...(globalThis as {device?: Partial<PlayedDevice>}).device,
};

export const getPlayedDevice = () => device;

/** A phone asks for each permission once, and keeps the answer. */
export const askPlayedUser = async (
  permission: 'locationPermission' | 'trackingPermission' | 'notificationPermission',
) => {
  if (device[permission] === 'denied') {
    const answer = device.permissionAnswer;
    device[permission] = answer;
    // Without the sandbox it lasts until the page is loaded again.
    askPhoneService('permissions', {[permission]: answer}).catch(() => {});
  }
  return device[permission];
};

/** Hears of each change of the device, each link from outside and all that the sandbox has the app do. */
export const onPlayed = (listener: (message: Message) => void) => {
  const hear = ({data}: MessageEvent<Message>) => {
    if ('device' in data) device = data.device;
    listener(data);
  };
  channel?.addEventListener('message', hear);
  return () => channel?.removeEventListener('message', hear);
};
