import type {DeviceLocale} from '../platform/preferredLocales.types';

export enum LANGUAGE {
  NL = 'nl',
  EN = 'en',
  FR = 'fr',
}

/** Markets. "EU" and "UK" are the airline's own codes; a device reports "GB". */
export enum REGION {
  BE = 'BE',
  DE = 'DE',
  ES = 'ES',
  EU = 'EU',
  FR = 'FR',
  GB = 'GB',
  IT = 'IT',
  NL = 'NL',
  PT = 'PT',
  UK = 'UK',
}

/** Countries in which the airline sells. */
export const pointOfSaleList: readonly string[] = [
  REGION.BE,
  REGION.DE,
  REGION.ES,
  REGION.FR,
  REGION.IT,
  REGION.NL,
  REGION.PT,
  REGION.UK,
];

export const SUGGESTED_LANGUAGE_REGION = {
  nl_NL: 'nl-NL',
  en_NL: 'en-NL',
  fr_FR: 'fr-FR',
  en_FR: 'en-FR',
  nl_BE: 'nl-BE',
  fr_BE: 'fr-BE',
} as const;

export const OTHER_LANGUAGE_REGION = {
  en_UK: 'en-UK',
  en_EU: 'en-EU',
} as const;

/** In the order in which the language page offers them. */
export const ALL_LANGUAGE_REGION = {...SUGGESTED_LANGUAGE_REGION, ...OTHER_LANGUAGE_REGION} as const;

export const DEFAULT_LANGUAGE_CODE = ALL_LANGUAGE_REGION.en_EU;

/** The chosen language and market, such as "nl-NL". */
export type LocaleData = {languageTag: string; languageCode: string; countryCode: string; isRTL: boolean};

type LanguageRegion = (typeof ALL_LANGUAGE_REGION)[keyof typeof ALL_LANGUAGE_REGION];

const TAGS: readonly string[] = Object.values(ALL_LANGUAGE_REGION);
const LANGUAGES: readonly string[] = Object.values(LANGUAGE);
const REGIONS: readonly string[] = Object.values(REGION);

const TAG_OF_REGION: Readonly<Record<string, LanguageRegion>> = {
  FR: 'en-FR',
  NL: 'en-NL',
  UK: 'en-UK',
  GB: 'en-UK',
};

export const getLocaleOfTag = (languageTag: string): LocaleData => {
  const [languageCode = '', countryCode = ''] = languageTag.split('-');
  return {languageTag, languageCode, countryCode, isRTL: false};
};

const findTag = (locales: readonly DeviceLocale[]): LanguageRegion => {
  const language = locales.find(({languageCode}) => LANGUAGES.includes(languageCode))?.languageCode;
  if (language === LANGUAGE.FR) return 'fr-FR';
  if (language === LANGUAGE.NL) return 'nl-NL';
  if (language === LANGUAGE.EN)
    return locales.some(({countryCode}) => countryCode === REGION.GB) ? 'en-UK' : 'en-EU';
  const region = locales.find(({countryCode}) => REGIONS.includes(countryCode))?.countryCode ?? '';
  return TAG_OF_REGION[region] ?? DEFAULT_LANGUAGE_CODE;
};

/** An exact tag anywhere in the user's list beats a language that stands before it. */
export const matchDeviceLocales = (locales: readonly DeviceLocale[]): LocaleData => {
  const exact = locales.find(({languageTag}) => TAGS.includes(languageTag));
  if (!exact) return getLocaleOfTag(findTag(locales));
  const {languageTag, languageCode, countryCode, isRTL} = exact;
  return {languageTag, languageCode, countryCode, isRTL};
};
