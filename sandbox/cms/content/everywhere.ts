/*
 * Holds the short labels that belong to no single screen: the navigation bar, the general buttons
 * and carousel words, and the buttons of the disruption messages. Each group is a page of its own
 * in one exported list, checked against the app's types. Words that other content uses too come
 * from the shared words module, so that a button reads the same wherever it appears.
 */
import type {bottomNavigationBar} from '../../../src/content/pages/bottomNavigationBar';
import type {
  disruptionBannersAccessibilityLabels,
  generalButtons,
  generalLabels,
} from '../../../src/content/pages/generalLabels';
import {page} from '../writing';
import {cancel, goOn, total} from './words';

// The app fills these places under three sets of names; the names that are not meant stay empty.
const POSITION = '{{current_order}}{{current_order_number}}{{currentIndex}}';
/**
 * Works like the position above: three names stand back to back without a space, so exactly one
 * may be filled. With current_order 2 and total_count 5 the English stepper reads "2 of 5"; were
 * total_number filled as well, it would read "2 of 55". The double braces are plain text to
 * TypeScript and survive until the app fills them, whereas the ${...} in the stepper is resolved
 * as soon as this module loads.
 */
const COUNT = '{{total_count}}{{total_number}}{{totalCount}}';

/**
 * The general_labels page has to satisfy two app types at once, hence the intersection: an element
 * required by either must be present. Its cancel entry is written in shorthand, so the imported
 * name is also the element name, and renaming the import would rename the element. In the
 * navigation bar the longest label now is "Mijn reizen" with 11 characters, one below the limit.
 */
export const everywhere = [
  // At most 12 characters: a longer label changes the whole bar. On a small phone it gets 64 points.
  page<typeof bottomNavigationBar>('mobile_navigation_bar', {
    navigation_bar_home_label: {nl: 'Home', en: 'Home', fr: 'Accueil'},
    navigation_bar_search_label: {nl: 'Zoeken', en: 'Search', fr: 'Recherche'},
    navigation_bar_my_trips_label: {nl: 'Mijn reizen', en: 'My trips', fr: 'Voyages'},
    navigation_bar_check_in_label: {nl: 'Inchecken', en: 'Check-in', fr: 'Check-in'},
    navigation_bar_more_label: {nl: 'Meer', en: 'More', fr: 'Plus'},
  }),
  page<typeof generalLabels & typeof generalButtons>('general_labels', {
    stepper: {
      nl: `${POSITION} van ${COUNT}`,
      en: `${POSITION} of ${COUNT}`,
      fr: `${POSITION} sur ${COUNT}`,
    },
    back_button: {nl: 'Terug', en: 'Back', fr: 'Retour'},
    carousel: {nl: 'Carrousel', en: 'Carousel', fr: 'Carrousel'},
    next_item: {nl: 'Volgende', en: 'Next', fr: 'Suivant'},
    previous_item: {nl: 'Vorige', en: 'Previous', fr: 'Précédent'},
    activate_item: {nl: 'Openen', en: 'Open', fr: 'Ouvrir'},
    general_labels_total: total,
    general_labels_continue: goOn,
    cancel,
  }),
  page<typeof disruptionBannersAccessibilityLabels>('mobile_disruption_banners', {
    mobile_disruption_banners_previous_button_label: {
      nl: 'Vorig bericht',
      en: 'Previous message',
      fr: 'Message précédent',
    },
    mobile_disruption_banners_next_button_label: {
      nl: 'Volgend bericht',
      en: 'Next message',
      fr: 'Message suivant',
    },
    mobile_disruption_banners_dismiss_button_label: {
      nl: 'Bericht sluiten',
      en: 'Close message',
      fr: 'Fermer le message',
    },
  }),
];
