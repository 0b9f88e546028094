/*
 * Builds a store with fixed contents: its reducers look at neither state nor action, so a dispatch
 * changes no text or locale.
 */
import {configureStore} from '@reduxjs/toolkit';
import {getLocaleOfTag} from '../../common/localeTags';
import {
  INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO,
  INITIAL_GENERAL_LABELS_DTO,
} from '../../content/pages/generalLabels';

const {accessibility} = INITIAL_GENERAL_LABELS_DTO;

/** For what reads the store by itself: somebody in France, and the texts that every page has. */
export const demoStore = configureStore({
  reducer: {
    localization: () => ({locale: {data: getLocaleOfTag('fr-FR')}}),
    // The initial labels are spread first, so the French ones after them win and the rest stay.
    // The names in double braces are placeholders and stay untranslated.
    kontentAI: () => ({
      generalLabels: {
        data: {accessibility: {...accessibility, stepper: '{{currentIndex}} sur {{totalCount}}'}},
      },
      disruptionBannersAccessibilityLabels: {
        data: {
          ...INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO,
          previousButtonLabel: 'Message précédent',
          nextButtonLabel: 'Message suivant',
          dismissButtonLabel: 'Fermer le message',
        },
      },
    }),
  },
});
