import {createCollector} from './browser/collector';
import type {FirebaseAnalytics} from './firebaseAnalytics.types';

const collect = createCollector('/collect/firebase', events => events);
const userProperties: Record<string, string> = {};
let isEnabled = false;
let consent = {};

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: (name, parameters) => {
    if (isEnabled) collect({name, parameters, userProperties: {...userProperties}, consent});
  },
  setAnalyticsCollectionEnabled: async enabled => {
    isEnabled = enabled;
  },
  setConsent: async flags => {
    consent = flags;
  },
  setUserProperty: async (name, value) => {
    userProperties[name] = value;
  },
};
