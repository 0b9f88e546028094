/*
 * Holds the messages for a lost connection and a failed load in three languages and returns the
 * set for the language in use, without reading the store. The languages share the same six keys,
 * so a text added to one has to be added to the others.
 */
import {useInSpokenLanguage} from '../../controls/speech/useInSpokenLanguage';

/** In the app itself: the texts of the editors may be what is missing. */
const TEXTS = {
  en: {
    connectionLost: 'Your connection is lost',
    connectionAdvice: 'This page loads by itself when you’re back online.',
    loadingFailed: 'This page didn’t load',
    loadingAdvice: 'Please try again in a moment.',
    tryAgain: 'Try again',
    /** At the front door. */
    retry: 'Retry',
  },
  nl: {
    connectionLost: 'Je hebt geen verbinding',
    connectionAdvice: 'Deze pagina laadt vanzelf als je weer online bent.',
    loadingFailed: 'We konden deze pagina niet laden',
    loadingAdvice: 'Probeer het zo nog eens.',
    tryAgain: 'Opnieuw proberen',
    retry: 'Opnieuw proberen',
  },
  fr: {
    connectionLost: 'Vous n’avez plus de connexion',
    connectionAdvice: 'Cette page se chargera dès que vous serez de nouveau en ligne.',
    loadingFailed: 'Impossible de charger cette page',
    loadingAdvice: 'Réessayez dans un instant.',
    tryAgain: 'Réessayer',
    retry: 'Réessayer',
  },
};

/**
 * A hook like the one it calls, so it belongs at the top level of a component.
 */
export const useTroubleTexts = () => useInSpokenLanguage(TEXTS);
