import * as firebase from '@react-native-firebase/analytics';
import {getApps} from '@react-native-firebase/app';
import type {FirebaseAnalytics} from './firebaseAnalytics.types';

/** A build without the files of its Firebase project has none. */
const getClient = () => (getApps().length ? firebase.getAnalytics() : undefined);

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: (name, parameters) => {
    const client = getClient();
    if (client) firebase.logEvent(client, name, parameters);
  },
  setAnalyticsCollectionEnabled: async isEnabled => {
    const client = getClient();
    if (client) await firebase.setAnalyticsCollectionEnabled(client, isEnabled);
  },
  setConsent: async flags => {
    const client = getClient();
    if (client) await firebase.setConsent(client, flags);
  },
  setUserProperty: async (name, value) => {
    const client = getClient();
    if (client) await firebase.setUserProperty(client, name, value);
  },
};
