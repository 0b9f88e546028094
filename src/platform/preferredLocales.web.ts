import {getPlayedDevice} from './browser/playedDevice';
import type {GetPreferredLocales} from './preferredLocales.types';

export const getPreferredLocales: GetPreferredLocales = () => {
  const {preferredLocales} = getPlayedDevice();
  return (preferredLocales.length ? preferredLocales : navigator.languages).map(languageTag => {
    const {language, region = ''} = new Intl.Locale(languageTag);
    return {languageCode: language, countryCode: region, languageTag, isRTL: false};
  });
};
