import type {GetAppInstanceId} from './appInstanceId.types';
import {getPlayedDevice} from './browser/playedDevice';

export const getAppInstanceId: GetAppInstanceId = async () => getPlayedDevice().uniqueId;
