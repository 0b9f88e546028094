import {useInSpokenLanguage} from '../controls/useInSpokenLanguage';

/** In the app itself: the texts of the editors may be what is missing. */
const TEXTS = {
  en: {connectionLost: 'Your connection is lost', loadingFailed: 'This page didn’t load', retry: 'Retry'},
  nl: {
    connectionLost: 'Je hebt geen verbinding',
    loadingFailed: 'Deze pagina is niet geladen',
    retry: 'Opnieuw proberen',
  },
  fr: {
    connectionLost: 'Vous n’avez plus de connexion',
    loadingFailed: 'Cette page ne s’est pas chargée',
    retry: 'Réessayer',
  },
};

export const useTroubleTexts = () => useInSpokenLanguage(TEXTS);
