import {getAnalytics, getAppInstanceId as read} from '@react-native-firebase/analytics';
import {getApps} from '@react-native-firebase/app';
import type {GetAppInstanceId} from './appInstanceId.types';

export const getAppInstanceId: GetAppInstanceId = async () =>
  // A build without the files of its Firebase project has none.
  getApps().length ? read(getAnalytics()) : null;
