import {check, PERMISSIONS, request} from 'react-native-permissions';
import type {Tracking} from './tracking.types';

const permission = PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY;

export const tracking: Tracking = {
  checkPermission: () => check(permission),
  requestPermission: () => request(permission),
};
