import {getPlayedDevice} from './browser/playedDevice';
import type {GetDeviceId} from './deviceId.types';

export const getDeviceId: GetDeviceId = async () => getPlayedDevice().uniqueId;
