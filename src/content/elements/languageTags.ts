import {ALL_LANGUAGE_REGION} from '../../common/localeTags';
import type {KontentAILanguage} from '../access/contentItem';

export type SupportedLanguageAndRegionDTO = {localeLanguageTag: string; codename: string; name: string};

/** "nl-NL" is "nl-nl" in the CMS. */
export const convertLocaleLanguageTagToKontentAILanguageTag = (tag: string) => {
  const [language = tag, region] = tag.split('-');
  return region ? `${language}-${region.toLowerCase()}` : language;
};

const convertKontentAILanguageTagToLocaleLanguageTag = (codename: string) => {
  const [language = codename, region] = codename.split('-');
  return region ? `${language}-${region.toUpperCase()}` : language;
};

const LOCALE_LANGUAGE_TAGS: readonly string[] = Object.values(ALL_LANGUAGE_REGION);

const removeUnsupportedLanguagesAndRegions = (languages: SupportedLanguageAndRegionDTO[]) =>
  languages.filter(({localeLanguageTag}) => LOCALE_LANGUAGE_TAGS.includes(localeLanguageTag));

export const convertSupportedLanguagesAndRegionsToDto = (languages: readonly KontentAILanguage[]) =>
  removeUnsupportedLanguagesAndRegions(
    languages.map(({system: {codename, name}}) => ({
      localeLanguageTag: convertKontentAILanguageTagToLocaleLanguageTag(codename),
      codename,
      name,
    })),
  );
