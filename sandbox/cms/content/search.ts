/*
 * Holds the texts for searching a flight and for the confirmation after booking, in Dutch, English
 * and French. The search page has its own fields for the form, and nested parts for the steps
 * where someone picks airports, passengers and dates. Words that the form and a step have in
 * common are constants above the list, so that both change together. Messages about a failed
 * connection and the ways out of a dialog come from the words that other pages use too. The type
 * arguments of `page` tie both entries to the records that the app declares, and those imports are
 * gone at runtime.
 */
import type {bookingConfirmation} from '../../../src/content/pages/bookingConfirmation';
import type {searchFlight} from '../../../src/content/pages/searchFlight';
import {dialog, html, image, input, page, part} from '../writing';
import {checkConnection, goToHome, tryAgain} from './words';

/**
 * Stands on the button of the date step while one date is still to be chosen. In Dutch and English
 * it reads the same as `whichDate`, but the French is the full sentence, which has room on a
 * button. Merging the two would put the long French text in the narrow date fields.
 */
const chooseDate = {nl: 'Kies een datum', en: 'Choose a date', fr: 'Choisissez une date'};
/** Short: on a small phone two of them stand side by side. */
const whichDate = {nl: 'Kies een datum', en: 'Choose a date', fr: 'Quel jour\u202f?'};
/**
 * The counterpart of `chooseDate` for a journey with two dates. Once the dates are there, the
 * button takes the text of the matching `enabled` field, so the two texts of a pair should keep
 * speaking of the same number of dates.
 */
const chooseDates = {nl: 'Kies je datums', en: 'Choose your dates', fr: 'Choisissez vos dates'};
/**
 * Labels the departure date in the form and again in the date step, so that both call it the same.
 * The shared words also export an `outbound`, with the longer "Outbound flight". That one is not
 * imported here, and importing it under its own name would clash with this constant.
 */
const outbound = {nl: 'Heen', en: 'Depart', fr: 'Aller'};
/**
 * Labels the return date in both places, as `outbound` does for the departure. English also says
 * "Return" for the round trip in the form, but Dutch has "Terug" here and "Retour" there, and
 * French "Retour" here and "Aller-retour" there. The two texts therefore can't share one constant.
 */
const inbound = {nl: 'Terug', en: 'Return', fr: 'Retour'};
/**
 * The hint in the search field of the airport step, the same for departure and destination because
 * either can be found by city, country or airport. The form itself has other hints, which name the
 * airport that is asked for.
 */
const findAirport = {
  nl: 'Stad, land of luchthaven',
  en: 'City, country or airport',
  fr: 'Ville, pays ou aéroport',
};

export const search = [
  page<typeof searchFlight>('flight_search', {
    flight_search_title: {nl: 'Waar gaat de reis heen?', en: 'Where to next?', fr: 'Où partez-vous\u202f?'},
    flight_search_round_trip: {nl: 'Retour', en: 'Return', fr: 'Aller-retour'},
    flight_search_one_way: {nl: 'Enkele reis', en: 'One way', fr: 'Aller simple'},
    flight_search_button_default: {nl: 'Vluchten zoeken', en: 'Search flights', fr: 'Rechercher des vols'},
    flight_search_from: input({
      label: {nl: 'Van', en: 'From', fr: 'De'},
      placeholder: {nl: 'Vertrekluchthaven', en: 'Departure airport', fr: 'Aéroport de départ'},
      missing: {
        nl: 'Kies een vertrekluchthaven',
        en: 'Choose a departure airport',
        fr: 'Choisissez un aéroport de départ',
      },
    }),
    flight_search_to: input({
      label: {nl: 'Naar', en: 'To', fr: 'À'},
      placeholder: {nl: 'Bestemming', en: 'Destination', fr: 'Destination'},
      missing: {nl: 'Kies een bestemming', en: 'Choose a destination', fr: 'Choisissez une destination'},
    }),
    flight_search_airport_selection_inline_multiple_empty_error: {
      nl: 'Kies een vertrekluchthaven en een bestemming',
      en: 'Choose a departure airport and a destination',
      fr: 'Choisissez un aéroport de départ et une destination',
    },
    flight_search_departure_date: input({
      label: outbound,
      placeholder: whichDate,
      missing: {
        nl: 'Kies een datum voor je heenreis',
        en: 'Choose a departure date',
        fr: 'Choisissez une date d’aller',
      },
    }),
    flight_search_return_date: input({
      label: inbound,
      placeholder: whichDate,
      missing: {
        nl: 'Kies een datum voor je terugreis',
        en: 'Choose a return date',
        fr: 'Choisissez une date de retour',
      },
    }),
    flight_search_date_selection_inline_multiple_empty_error: {
      nl: 'Kies een datum voor je heenreis en je terugreis',
      en: 'Choose a departure date and a return date',
      fr: 'Choisissez une date d’aller et une date de retour',
    },
    flight_search_passenger_title: {nl: 'Reizigers', en: 'Passengers', fr: 'Passagers'},
    flight_search_passenger_labels: part({
      passenger_labels_one_adult: {nl: '1 volwassene', en: '1 adult', fr: '1 adulte'},
      passenger_labels_multiple_adults: {
        nl: '{{numberOfAdults}} volwassenen',
        en: '{{numberOfAdults}} adults',
        fr: '{{numberOfAdults}} adultes',
      },
      passenger_labels_one_child: {nl: '1 kind', en: '1 child', fr: '1 enfant'},
      passenger_labels_multiple_children: {
        nl: '{{numberOfChildren}} kinderen',
        en: '{{numberOfChildren}} children',
        fr: '{{numberOfChildren}} enfants',
      },
      passenger_labels_one_infant: {nl: '1 baby', en: '1 baby', fr: '1 bébé'},
      passenger_labels_multiple_infants: {
        nl: '{{numberOfInfants}} baby’s',
        en: '{{numberOfInfants}} babies',
        fr: '{{numberOfInfants}} bébés',
      },
    }),
    flight_search_airport_selection: part({
      airport_selection_departure_title: {
        nl: 'Waar vertrek je?',
        en: 'Where are you leaving from?',
        fr: 'D’où partez-vous\u202f?',
      },
      airport_selection_departure_placeholder: findAirport,
      airport_selection_destination_title: {
        nl: 'Waar wil je heen?',
        en: 'Where would you like to go?',
        fr: 'Où allez-vous\u202f?',
      },
      airport_selection_destination_placeholder: findAirport,
      airport_selection_airports_nearby_label: {
        nl: 'Bij jou in de buurt',
        en: 'Near you',
        fr: 'Près de vous',
      },
      airport_selection_all_items_label: {
        nl: 'Alle luchthavens',
        en: 'All airports',
        fr: 'Tous les aéroports',
      },
      airport_selection_search_results_label: {nl: 'Zoekresultaten', en: 'Search results', fr: 'Résultats'},
      airport_selection_service_header_info: {
        nl: 'We konden de luchthavens niet laden',
        en: 'The airports didn’t load',
        fr: 'Impossible de charger les aéroports',
      },
      airport_selection_service_error_info: checkConnection,
      airport_selection_no_results_info: {
        nl: 'Geen luchthaven gevonden. Zoek eens op een andere stad of een ander land.',
        en: 'No airport found. Try another city or country.',
        fr: 'Aucun aéroport trouvé. Essayez une autre ville ou un autre pays.',
      },
      airport_selection_try_again_button_text: tryAgain,
    }),
    flight_search_passenger_selection: part({
      passenger_selection_title: {nl: 'Wie gaan er mee?', en: 'Who’s travelling?', fr: 'Qui voyage\u202f?'},
      passenger_selection_adults_label: {nl: 'Volwassenen', en: 'Adults', fr: 'Adultes'},
      passenger_selection_adults_info: {nl: '12 jaar en ouder', en: 'Aged 12 and over', fr: '12 ans et plus'},
      passenger_selection_children_label: {nl: 'Kinderen', en: 'Children', fr: 'Enfants'},
      passenger_selection_children_info: {
        nl: '2 tot en met 11 jaar',
        en: 'Aged 2 to 11',
        fr: 'De 2 à 11 ans',
      },
      passenger_selection_infants_label: {nl: 'Baby’s', en: 'Babies', fr: 'Bébés'},
      passenger_selection_infants_info: {
        nl: 'Tot 2 jaar, op schoot',
        en: 'Under 2, on your lap',
        fr: 'Moins de 2 ans, sur les genoux',
      },
      passenger_selection_save_button_text: {nl: 'Klaar', en: 'Done', fr: 'Valider'},
      passenger_selection_group_offer_message: {
        nl: 'Meer dan 25 reizigers? Vraag een groepsaanbieding aan op onze website.',
        en: 'More than 25 of you? Ask for a group offer on our website.',
        fr: 'Vous êtes plus de 25\u202f? Demandez une offre de groupe sur notre site.',
      },
      // The app shows the words of the link without it.
      passenger_selection_too_much_infants_message: html({
        nl: '<p>Elke volwassene kan <a href="site:/service/travelling-with-a-baby">één baby op schoot</a> nemen.</p>',
        en: '<p>Each adult can have <a href="site:/service/travelling-with-a-baby">one baby on their lap</a>.</p>',
        fr: '<p>Chaque adulte peut prendre <a href="site:/service/travelling-with-a-baby">un bébé sur ses genoux</a>.</p>',
      }),
    }),
    flight_search_date_selection: part({
      date_selection_single_title: {
        nl: 'Wanneer vertrek je?',
        en: 'When are you leaving?',
        fr: 'Quand partez-vous\u202f?',
      },
      date_selection_plural_title: {
        nl: 'Wanneer ga je op reis?',
        en: 'When are you travelling?',
        fr: 'Quand voyagez-vous\u202f?',
      },
      date_selection_depart_label: outbound,
      date_selection_return_label: inbound,
      date_selection_select_date_label: whichDate,
      date_selection_single_button_disabled: chooseDate,
      date_selection_plural_button_disabled: chooseDates,
      date_selection_single_button_enabled: {
        nl: 'Datum bevestigen',
        en: 'Confirm date',
        fr: 'Confirmer la date',
      },
      date_selection_plural_button_enabled: {
        nl: 'Datums bevestigen',
        en: 'Confirm dates',
        fr: 'Confirmer les dates',
      },
    }),
  }),
  // Its title and picture also tell that a flight was changed.
  page<typeof bookingConfirmation>('booking_confirmation_3be4a02', {
    confirmation_image: image('clock'),
    confirmation_booking_confirmation: dialog({
      icon: 'checkmarkCircular',
      title: {nl: 'Je vlucht is bevestigd', en: 'Your flight is confirmed', fr: 'Votre vol est confirmé'},
      text: {
        nl: 'We hebben je alles per e-mail gestuurd. Tot snel aan boord!',
        en: 'We’ve emailed you all the details. See you on board!',
        fr: 'Tous les détails sont dans vos e-mails. À bientôt à bord\u202f!',
      },
      button: {nl: 'Naar Mijn reizen', en: 'Go to My trips', fr: 'Voir mes voyages'},
      secondButton: goToHome,
    }),
  }),
];
