import {getPlayedDevice} from './browser/playedDevice';
import type {Tracking} from './tracking.types';

export const tracking: Tracking = {
  checkPermission: async () => getPlayedDevice().trackingPermission,
  requestPermission: async () => {
    const device = getPlayedDevice();
    if (device.trackingPermission === 'denied') device.trackingPermission = 'granted';
    return device.trackingPermission;
  },
};
