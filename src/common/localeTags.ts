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
