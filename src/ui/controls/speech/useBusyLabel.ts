import {useInSpokenLanguage} from './useInSpokenLanguage';

const LABELS = {en: 'Loading', nl: 'Bezig met laden', fr: 'Chargement en cours'};

/** What a screen reader says while the app is busy. */
export const useBusyLabel = () => useInSpokenLanguage(LABELS);
