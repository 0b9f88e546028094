import {getApps} from '@react-native-firebase/app';
import {getMessaging, getToken} from '@react-native-firebase/messaging';
import type {GetPushToken} from './pushToken.types';

export const getPushToken: GetPushToken = async () => {
  if (!getApps().length) throw new Error('This build has no Firebase project');
  return getToken(getMessaging());
};
