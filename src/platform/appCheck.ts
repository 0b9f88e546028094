import {getApp} from '@react-native-firebase/app';
import {
  type AppCheck as Client,
  getToken,
  initializeAppCheck,
  ReactNativeFirebaseAppCheckProvider,
} from '@react-native-firebase/app-check';
import type {AppCheck} from './appCheck.types';

let client: Client | undefined;

export const appCheck: AppCheck = {
  initialize: async configuration => {
    const provider = new ReactNativeFirebaseAppCheckProvider(configuration);
    client = initializeAppCheck(getApp(), {provider, isTokenAutoRefreshEnabled: true});
  },
  getToken: async isFresh => {
    if (!client) throw new Error('App Check is not set up');
    return (await getToken(client, isFresh)).token;
  },
};
