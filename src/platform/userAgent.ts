import {getUserAgent as getFromDevice} from 'react-native-device-info';
import type {GetUserAgent} from './userAgent.types';

export const getUserAgent: GetUserAgent = () => getFromDevice();
