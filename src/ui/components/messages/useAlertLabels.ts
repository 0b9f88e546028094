/*
 * Merges the accessibility labels from the store with the app's own in the spoken language. Two
 * rules apply: for the three button labels the store's text wins if it has one, and for anything
 * else the app's own text wins where the language has it.
 */
import {useAppSelector} from '../../../core/store/hooks';
import {useInSpokenLanguage} from '../../controls/speech/useInSpokenLanguage';

/** The editors have no words for the first two, and theirs for the buttons may be late. */
const OWN = {
  en: {
    dismissButtonLabel: 'Close message',
    previousButtonLabel: 'Previous message',
    nextButtonLabel: 'Next message',
  },
  nl: {
    alertType: {
      promotion: 'Aanbieding',
      information: 'Informatie',
      success: 'Gelukt',
      warning: 'Let op',
      error: 'Fout',
    },
    buttonHint: 'Opent een webpagina',
    dismissButtonLabel: 'Bericht sluiten',
    previousButtonLabel: 'Vorig bericht',
    nextButtonLabel: 'Volgend bericht',
  },
  fr: {
    alertType: {
      promotion: 'Offre',
      information: 'Information',
      success: 'Succès',
      warning: 'Attention',
      error: 'Erreur',
    },
    buttonHint: 'Ouvre une page web',
    dismissButtonLabel: 'Fermer le message',
    previousButtonLabel: 'Message précédent',
    nextButtonLabel: 'Message suivant',
  },
};

/** What a screen reader says of a message inside a page. */
export const useAlertLabels = () => {
  const labels = useAppSelector(({kontentAI}) => kontentAI.disruptionBannersAccessibilityLabels.data);
  const own = useInSpokenLanguage(OWN);
  // The order of the spreads matters. Dutch and French bring their own `alertType` and
  // `buttonHint`, which replace those of the store; English has neither, so the store's remain.
  // The button labels use `||` and not `??`, so that an empty label also falls back: '' becomes
  // "Close message" in English.
  return {
    ...labels,
    ...own,
    dismissButtonLabel: labels.dismissButtonLabel || own.dismissButtonLabel,
    previousButtonLabel: labels.previousButtonLabel || own.previousButtonLabel,
    nextButtonLabel: labels.nextButtonLabel || own.nextButtonLabel,
  };
};
