import {LANGUAGE} from '../../common/localeTags';
import {useSpokenLanguage} from './useSpokenLanguage';

const ENGLISH = 'Loading';
const LABELS: Partial<Record<string, string>> = {
  [LANGUAGE.NL]: 'Bezig met laden',
  [LANGUAGE.FR]: 'Chargement en cours',
};

/** What a screen reader says while the app is busy, also before any text of the CMS has come. */
export const useBusyLabel = () => {
  const [language = ''] = useSpokenLanguage().split('-');
  return LABELS[language] ?? ENGLISH;
};
