import {COMMA_SEPARATOR_WITH_SPACE} from '../../../common/general';
import {useInSpokenLanguage} from './useInSpokenLanguage';

const LABELS = {en: 'Passengers', nl: 'Reizigers', fr: 'Passagers'};

/** What a screen reader says of a number that only has an icon beside it. */
export const usePassengersLabel = (count: string) =>
  [useInSpokenLanguage(LABELS), count].join(COMMA_SEPARATOR_WITH_SPACE);
