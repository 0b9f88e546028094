import {getUniqueId} from 'react-native-device-info';
import type {GetDeviceId} from './deviceId.types';

export const getDeviceId: GetDeviceId = () => getUniqueId();
