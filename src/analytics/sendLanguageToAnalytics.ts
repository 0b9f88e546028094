import {firebaseAnalytics} from '../platform/firebaseAnalytics';

export const sendLanguageToAnalytics = (languageTag: string) => {
  firebaseAnalytics.setUserProperty('language', languageTag).catch(() => {});
};
