import {getPlayedDevice} from './browser/playedDevice';
import type {GetPushToken} from './pushToken.types';

export const getPushToken: GetPushToken = async () => `push-${getPlayedDevice().uniqueId}`;
