import type {GetApiLevel} from './apiLevel.types';
import {getPlayedDevice} from './browser/playedDevice';

export const getApiLevel: GetApiLevel = () => {
  const {platform, apiLevel} = getPlayedDevice();
  return platform === 'android' ? apiLevel : 0;
};
