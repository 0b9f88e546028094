import {askPlayedUser, getPlayedDevice} from './browser/playedDevice';
import type {Tracking} from './tracking.types';

export const tracking: Tracking = {
  checkPermission: async () => getPlayedDevice().trackingPermission,
  requestPermission: () => askPlayedUser('trackingPermission'),
};
