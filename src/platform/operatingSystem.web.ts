import {getPlayedDevice} from './browser/playedDevice';
import type {GetOperatingSystem} from './operatingSystem.types';

export const getOperatingSystem: GetOperatingSystem = () => getPlayedDevice().platform;
