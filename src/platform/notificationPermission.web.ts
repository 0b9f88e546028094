import {askPlayedUser, getPlayedDevice} from './browser/playedDevice';
import type {NotificationPermission} from './notificationPermission.types';

export const notificationPermission: NotificationPermission = {
  check: async () => getPlayedDevice().notificationPermission,
  request: () => askPlayedUser('notificationPermission'),
};
