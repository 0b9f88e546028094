/*
 * Gives the words for a lost connection and for a page that failed to load, in the language that
 * useInSpokenLanguage picks from the table. The three languages carry the same five keys, and a
 * new text belongs in all of them.
 */
import {useInSpokenLanguage} from '../controls/useInSpokenLanguage';

/** In the app itself: the texts of the editors may be what is missing. */
const TEXTS = {
  en: {
    connectionLost: 'Your connection is lost',
    connectionAdvice: 'This page loads by itself when you’re back online.',
    loadingFailed: 'This page didn’t load',
    loadingAdvice: 'Please try again in a moment.',
    retry: 'Retry',
  },
  nl: {
    connectionLost: 'Je hebt geen verbinding',
    connectionAdvice: 'Deze pagina laadt vanzelf als je weer online bent.',
    loadingFailed: 'Deze pagina is niet geladen',
    loadingAdvice: 'Probeer het zo nog eens.',
    retry: 'Opnieuw proberen',
  },
  fr: {
    connectionLost: 'Vous n’avez plus de connexion',
    connectionAdvice: 'Cette page se chargera dès que vous serez de nouveau en ligne.',
    loadingFailed: 'Cette page ne s’est pas chargée',
    loadingAdvice: 'Réessayez dans un instant.',
    retry: 'Réessayer',
  },
};

/**
 * A hook like the one it calls, so it belongs at the top of a component or another hook.
 */
export const useTroubleTexts = () => useInSpokenLanguage(TEXTS);
