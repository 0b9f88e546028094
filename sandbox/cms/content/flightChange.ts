import type {changeFlightPage} from '../../../src/content/pages/goShow';
import {dialog, link, page} from '../writing';
import {checkConnection, tryAgain} from './words';

/**
 * Used as the title of the flight selection and as the label of the confirming button, so both
 * change together. The two confirmation messages that go with that button share their opening
 * about the whole booking and the lost seats; the second adds that everyone must check in again,
 * so an edit to the shared part has to be made in both. The dialogs also part ways: when loading
 * fails the button tries again, but when the change itself fails it leads to the flights, because
 * the chosen one may have just filled up.
 */
const changeFlight = {nl: 'Vlucht wijzigen', en: 'Change flight', fr: 'Changer de vol'};

/** For another flight on the same day, which costs nothing. */
export const flightChange = [
  page<typeof changeFlightPage>('change_flight_labels', {
    free_change_info_title: {
      nl: 'Gratis van vlucht wisselen',
      en: 'Change your flight for free',
      fr: 'Changez de vol gratuitement',
    },
    free_change_info_text: {
      nl: 'Liever eerder of later vertrekken? Neem een andere vlucht op dezelfde dag.',
      en: 'Prefer to leave earlier or later? Take another flight on the same day.',
      fr: 'Vous préférez partir plus tôt ou plus tard\u202f? Prenez un autre vol le même jour.',
    },
    free_change_info_button: link({
      nl: 'Andere vlucht kiezen',
      en: 'Choose another flight',
      fr: 'Choisir un autre vol',
    }),
    select_flight_title: changeFlight,
    change_flight_select_your_flight: {
      nl: 'Welke vlucht wil je wijzigen?',
      en: 'Which flight would you like to change?',
      fr: 'Quel vol souhaitez-vous changer\u202f?',
    },
    change_flight_no_flights_available_that_day: {
      nl: 'Geen andere vlucht op deze dag',
      en: 'No other flight that day',
      fr: 'Aucun autre vol ce jour-là',
    },
    your_current_flight: {nl: 'Je huidige vlucht', en: 'Your current flight', fr: 'Votre vol actuel'},
    select_new_flight: {
      nl: 'Kies een nieuwe vlucht',
      en: 'Choose a new flight',
      fr: 'Choisissez un nouveau vol',
    },
    inbound_before_outbound_message: {
      nl: 'Vertrekt vóór je heenvlucht',
      en: 'Leaves before your outbound flight',
      fr: 'Part avant votre vol aller',
    },
    outbound_after_inbound_message: {
      nl: 'Vertrekt na je terugvlucht',
      en: 'Leaves after your return flight',
      fr: 'Part après votre vol retour',
    },
    too_close_to_departure_message: {
      nl: 'Vertrekt al bijna',
      en: 'Leaves too soon',
      fr: 'Départ imminent',
    },
    too_close_to_inbound_message: {
      nl: 'Te kort voor je terugvlucht',
      en: 'Too close to your return flight',
      fr: 'Trop proche de votre vol retour',
    },
    too_close_to_outbound_message: {
      nl: 'Te kort na je heenvlucht',
      en: 'Too close to your outbound flight',
      fr: 'Trop proche de votre vol aller',
    },
    ssr_unavailable_message: {
      nl: 'Niet mogelijk met je extra’s',
      en: 'Not possible with your extras',
      fr: 'Impossible avec vos options',
    },
    currently_not_available_for_flight_change: {
      nl: 'Nu niet beschikbaar',
      en: 'Not available right now',
      fr: 'Indisponible pour le moment',
    },
    change_flight_flight_change_notice: {
      nl: 'Je vlucht wijzigen?',
      en: 'Change your flight?',
      fr: 'Changer de vol\u202f?',
    },
    confirm_dialog_message: {
      nl: 'De nieuwe vlucht geldt voor iedereen in je boeking. Stoelen die al gekozen zijn, vervallen.',
      en: 'The new flight will apply to everyone on your booking. Any seats already chosen will be lost.',
      fr: 'Le nouveau vol s’appliquera à tous les passagers de votre réservation. Les sièges déjà choisis seront perdus.',
    },
    change_flight_automatically_unchecked_message: {
      nl: 'De nieuwe vlucht geldt voor iedereen in je boeking. Stoelen die al gekozen zijn, vervallen, en iedereen moet opnieuw inchecken.',
      en: 'The new flight will apply to everyone on your booking. Any seats already chosen will be lost, and everyone will need to check in again.',
      fr: 'Le nouveau vol s’appliquera à tous les passagers de votre réservation. Les sièges déjà choisis seront perdus et tous devront s’enregistrer à nouveau.',
    },
    confirm_change: changeFlight,
    change_flight_labels_failed_to_load_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'We konden de vluchten niet laden',
        en: 'The flights didn’t load',
        fr: 'Impossible de charger les vols',
      },
      text: checkConnection,
      button: tryAgain,
    }),
    change_flight_labels_something_went_wrong_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'Wijzigen is niet gelukt',
        en: 'We couldn’t change your flight',
        fr: 'Le changement n’a pas abouti',
      },
      text: {
        nl: 'Misschien was iemand je net voor. Kijk welke vluchten er nog zijn.',
        en: 'Someone may have just taken the last seat. See which flights are still available.',
        fr: 'La dernière place vient peut-être de partir. Regardez quels vols restent disponibles.',
      },
      button: {nl: 'Bekijk vluchten', en: 'See flights', fr: 'Voir les vols'},
    }),
    change_flight_successful_title: {
      nl: 'Je vlucht is gewijzigd',
      en: 'Your flight has been changed',
      fr: 'Votre vol a bien été modifié',
    },
    change_flight_successful_subtitle: {
      nl: 'Vergeet niet in te checken voor je nieuwe vlucht.',
      en: 'Don’t forget to check in for your new flight.',
      fr: 'N’oubliez pas de vous enregistrer pour votre nouveau vol.',
    },
    // The app cuts the end off where there is no badge: it has to be ", {{badge_value}}".
    change_flight_labels_current_flight_card_accessibility: {
      nl: '{{title}}, {{route}}, {{date}}, vlucht {{flight_number}}, {{passenger_count}}, {{badge_value}}',
      en: '{{title}}, {{route}}, {{date}}, flight {{flight_number}}, {{passenger_count}}, {{badge_value}}',
      fr: '{{title}}, {{route}}, {{date}}, vol {{flight_number}}, {{passenger_count}}, {{badge_value}}',
    },
    change_flight_labels_selectable_flights_title_accessibility: {
      nl: '{{title}}. Aantal vluchten: {{flight_count}}',
      en: '{{title}}. Number of flights: {{flight_count}}',
      fr: '{{title}}. Nombre de vols\u00a0: {{flight_count}}',
    },
    change_flight_labels_selectable_flight_card_accessibility: {
      nl: 'Vertrek {{departure_time}}, aankomst {{arrival_time}}, reistijd {{flight_duration}}, vlucht {{flight_number}}. {{price_value}} {{badge_value}}',
      en: 'Departure {{departure_time}}, arrival {{arrival_time}}, duration {{flight_duration}}, flight {{flight_number}}. {{price_value}} {{badge_value}}',
      fr: 'Départ {{departure_time}}, arrivée {{arrival_time}}, durée {{flight_duration}}, vol {{flight_number}}. {{price_value}} {{badge_value}}',
    },
  }),
];
