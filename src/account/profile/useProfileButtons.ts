import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {LANGUAGE} from '../../common/localeTags';

const TAGS: Partial<Record<string, string>> = {[LANGUAGE.NL]: 'nl-NL', [LANGUAGE.FR]: 'fr-FR'};

const buttons = {
  /** Where a customer edits their account: a page of the airline's site. */
  getEditProfileURL: (languageCode = '') =>
    getEnvironmentValue(EnvironmentKey.EDIT_PROFILE_URL)?.replaceAll(
      '<locale>',
      TAGS[languageCode] ?? 'en-EU',
    ),
};

export const useProfileButtons = () => buttons;
