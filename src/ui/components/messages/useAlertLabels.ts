import {useAppSelector} from '../../../core/store/hooks';
import {useInSpokenLanguage} from '../../controls/speech/useInSpokenLanguage';

/** The editors have no words for these: what comes with theirs is English in every language. */
const OWN = {
  nl: {
    alertType: {
      promotion: 'Aanbieding',
      information: 'Informatie',
      success: 'Gelukt',
      warning: 'Let op',
      error: 'Fout',
    },
    buttonHint: 'Opent een webpagina',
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
  },
};

/** What a screen reader says of a message inside a page. */
export const useAlertLabels = () => {
  const labels = useAppSelector(({kontentAI}) => kontentAI.disruptionBannersAccessibilityLabels.data);
  return useInSpokenLanguage({en: labels, nl: {...labels, ...OWN.nl}, fr: {...labels, ...OWN.fr}});
};
