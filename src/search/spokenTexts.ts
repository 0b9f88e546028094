import {LANGUAGE} from '../common/localeTags';
import {useSpokenLanguage} from '../ui/controls/useSpokenLanguage';

const ENGLISH = {swapAirports: 'Swap departure and destination', clearSearch: 'Clear what you typed'};
const TEXTS: Partial<Record<string, typeof ENGLISH>> = {
  [LANGUAGE.NL]: {swapAirports: 'Vertrek en bestemming omwisselen', clearSearch: 'Wis wat je hebt getypt'},
  [LANGUAGE.FR]: {swapAirports: 'Inverser le départ et la destination', clearSearch: 'Effacer la saisie'},
};

/** What a screen reader says of buttons that are only an icon. The CMS has no words for them. */
export const useSpokenTexts = () => {
  const [language = ''] = useSpokenLanguage().split('-');
  return TEXTS[language] ?? ENGLISH;
};
