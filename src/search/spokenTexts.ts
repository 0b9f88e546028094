import {useInSpokenLanguage} from '../ui/controls/speech/useInSpokenLanguage';

const TEXTS = {
  en: {
    swapAirports: 'Swap departure and destination',
    clearSearch: 'Clear what you typed',
    forgetSearch: 'Remove this search',
  },
  nl: {
    swapAirports: 'Vertrek en bestemming omwisselen',
    clearSearch: 'Wis wat je hebt getypt',
    forgetSearch: 'Verwijder deze zoekopdracht',
  },
  fr: {
    swapAirports: 'Inverser le départ et la destination',
    clearSearch: 'Effacer la saisie',
    forgetSearch: 'Supprimer cette recherche',
  },
};

/** What a screen reader says of buttons that are only an icon. */
export const useSpokenTexts = () => useInSpokenLanguage(TEXTS);
