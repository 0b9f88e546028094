import type {PermissionWord} from '../../platform/position.types';
import {tracking} from '../../platform/tracking';
import {ATTStatus} from './authState';

const STATUSES: Partial<Record<PermissionWord, ATTStatus>> = {
  granted: ATTStatus.AUTHORIZED,
  blocked: ATTStatus.DENIED,
  denied: ATTStatus.NOT_DETERMINED,
};

const toStatus = (word: PermissionWord) => STATUSES[word] ?? ATTStatus.UNAVAILABLE;
/** For code outside React; screens take them from `useATT`. */
export const att = {
  getATTStatus: async () => toStatus(await tracking.checkPermission()),
  requestATTPermission: async () => toStatus(await tracking.requestPermission()),
};

/** Whether the user may be followed for advertising. Ask on iOS only. */
export const useATT = () => att;
