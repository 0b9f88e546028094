import {getPlayedDevice} from './browser/playedDevice';
import type {NotificationPermission} from './notificationPermission.types';

export const notificationPermission: NotificationPermission = {
  check: async () => getPlayedDevice().notificationPermission,
  request: async () => {
    const device = getPlayedDevice();
    if (device.notificationPermission === 'denied') device.notificationPermission = 'granted';
    return device.notificationPermission;
  },
};
