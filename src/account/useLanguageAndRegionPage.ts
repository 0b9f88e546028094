import {FlagCatalog, type FlagName} from '../common/FlagCatalog';
import {getLocaleOfTag, LANGUAGE} from '../common/localeTags';
import type {SupportedLanguageAndRegionDTO} from '../content/elements/languageTags';
import type {DropdownOption} from '../ui/controls/fields/DropdownFieldItem';

const FLAGS: Partial<Record<string, FlagName>> = {
  BE: FlagCatalog.Belgium,
  FR: FlagCatalog.France,
  NL: FlagCatalog.Netherlands,
  UK: FlagCatalog.UnitedKingdom,
};

/** In place of the editors' names: only the flag would tell nothing to who cannot see it. */
const OWN_NAMES: Partial<Record<string, string>> = {
  [LANGUAGE.NL]: 'Nederlands',
  [LANGUAGE.EN]: 'English',
  [LANGUAGE.FR]: 'Français',
};

/** The editors call a language "Français (Belgique)": the region is what the rows differ by. */
const splitName = (name = '') => {
  const [inBrackets = ''] = name.match(/\(.+\)/s) ?? [];
  return {
    label: inBrackets.replace('(', '').replace(')', '').trim(),
    subLabel: inBrackets && name.replace(inBrackets, '').trim(),
  };
};

const page = {
  createLanguagesAndRegions: (tags: readonly string[], supported: readonly SupportedLanguageAndRegionDTO[]) =>
    tags.map(tag => {
      const {languageCode, countryCode} = getLocaleOfTag(tag);
      const {label, subLabel} = splitName(
        supported.find(({localeLanguageTag}) => localeLanguageTag === tag)?.name,
      );
      const names = label
        ? {label, subLabel}
        : {label: OWN_NAMES[languageCode] ?? tag, subLabel: countryCode};
      return {
        leadingFlag: {name: FLAGS[countryCode] ?? FlagCatalog.RestOfTheWorld},
        option: {value: tag, ...names},
      };
    }),
  convertSelectedOptionToLocaleData: getLocaleOfTag,
  isOptionSelected: ({value}: DropdownOption, languageTag?: string) => value === languageTag,
};

/** The rules of the page on which a language is chosen. */
export const useLanguageAndRegionPage = () => page;
