import {EMPTY_STRING} from '../common/general';
import {getKontentAITextWithParameter} from '../content/elements/contentTexts';

const rules = {
  /** The greeting: empty for who is not known by name. */
  getFirstName: (welcomeText: string, {firstname}: {firstname?: string}) => {
    if (!firstname) return EMPTY_STRING;
    return welcomeText ? getKontentAITextWithParameter(welcomeText, {firstName: firstname}) : firstname;
  },
};

export const useHomePage = () => rules;
