import type {ElementsOf} from '../../../src/content/elements/contentRecord';
import type {pnrLogin} from '../../../src/content/elements/generalItems';
import type {bookingOverview} from '../../../src/content/pages/bookingOverview';
import {dialog, image, input, page, part} from '../writing';
import {checkConnection, goOn, logIn, logInOrRegister, tryAgain} from './words';

const findBooking = {nl: 'Boeking zoeken', en: 'Find a booking', fr: 'Trouver une réservation'};
const reference = {nl: 'Boekingsnummer', en: 'Booking reference', fr: 'Référence de réservation'};

/** The form that finds a booking without an account. */
const lookup = part<ElementsOf<typeof pnrLogin>>({
  pnr_login_title: findBooking,
  pnr_login_booking_reference_description: {
    nl: 'Het boekingsnummer staat in je bevestigingsmail. Het heeft zes letters en cijfers.',
    en: 'Your booking reference is in your confirmation email. It has six letters and digits.',
    fr: 'Votre référence figure dans l’e-mail de confirmation. Elle compte six lettres et chiffres.',
  },
  pnr_login_booking_reference: input({
    label: reference,
    placeholder: {nl: 'Bijvoorbeeld RT7M4K', en: 'For example RT7M4K', fr: 'Par exemple RT7M4K'},
    invalid: {
      nl: 'Dit is geen geldig boekingsnummer',
      en: 'This isn’t a valid booking reference',
      fr: 'Cette référence n’est pas valable',
    },
    missing: {
      nl: 'Vul je boekingsnummer in',
      en: 'Enter your booking reference',
      fr: 'Saisissez votre référence de réservation',
    },
  }),
  pnr_login_booking_reference_kb_kf_inline_error_message: {
    nl: 'Dit lijkt op een vluchtnummer. Vul je boekingsnummer in.',
    en: 'This looks like a flight number. Enter your booking reference.',
    fr: 'Cela ressemble à un numéro de vol. Saisissez votre référence de réservation.',
  },
  pnr_login_last_name: input({
    label: {nl: 'Achternaam', en: 'Last name', fr: 'Nom'},
    placeholder: {nl: 'Zoals in je boeking', en: 'As in your booking', fr: 'Comme dans la réservation'},
    invalid: {
      nl: 'Gebruik alleen letters',
      en: 'Use letters only',
      fr: 'Utilisez uniquement des lettres',
    },
    missing: {nl: 'Vul een achternaam in', en: 'Enter a last name', fr: 'Saisissez un nom'},
  }),
  pnr_login_departure_date: input({
    label: {nl: 'Vertrekdatum', en: 'Departure date', fr: 'Date de départ'},
    placeholder: {nl: 'Kies een datum', en: 'Choose a date', fr: 'Choisissez une date'},
    missing: {
      nl: 'Kies een vertrekdatum',
      en: 'Choose a departure date',
      fr: 'Choisissez une date de départ',
    },
  }),
  pnr_login_continue_button: goOn,
  pnr_login_failed_dialog: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'Je boeking is niet geladen',
      en: 'Your booking didn’t load',
      fr: 'Votre réservation ne s’est pas chargée',
    },
    text: checkConnection,
    button: tryAgain,
    secondButton: {nl: 'Annuleren', en: 'Cancel', fr: 'Annuler'},
  }),
  pnr_login_booking_not_found_dialog: dialog({
    icon: 'warningCircular',
    title: {nl: 'Boeking niet gevonden', en: 'Booking not found', fr: 'Réservation introuvable'},
    text: {
      nl: 'Controleer het boekingsnummer, de achternaam en de vertrekdatum.',
      en: 'Check the booking reference, last name and departure date.',
      fr: 'Vérifiez la référence, le nom et la date de départ.',
    },
    button: {nl: 'Oké', en: 'OK', fr: 'D’accord'},
  }),
});

export const trips = [
  page<typeof bookingOverview>('my_korbelund_booking_overview', {
    booking_overview_title: {nl: 'Mijn reizen', en: 'My trips', fr: 'Mes voyages'},
    booking_overview_your_booking_label: {nl: 'Je boeking', en: 'Your booking', fr: 'Votre réservation'},
    booking_overview_loading_label: {
      nl: 'We halen je reizen op',
      en: 'Getting your trips',
      fr: 'Chargement de vos voyages',
    },
    booking_overview_booking_reference: reference,
    booking_overview_free_change_badge_text: {
      nl: 'Gratis wijzigen',
      en: 'Change for free',
      fr: 'Modification gratuite',
    },
    booking_overview_upcoming_flights_tab: {nl: 'Komende', en: 'Upcoming', fr: 'À venir'},
    booking_overview_past_flights_tab: {nl: 'Eerdere', en: 'Past', fr: 'Passés'},
    booking_overview_no_upcoming_trips_dialog: dialog({
      icon: 'flight',
      title: {nl: 'Nog geen reis gepland', en: 'No trips planned yet', fr: 'Aucun voyage prévu'},
      text: {
        nl: 'Heb je al geboekt? Voeg je boeking toe, dan staat je reis hier.',
        en: 'Already booked? Add your booking to see your trip here.',
        fr: 'Vous avez déjà réservé\u202f? Ajoutez votre réservation pour la retrouver ici.',
      },
      button: findBooking,
    }),
    booking_overview_no_past_trips_dialog: dialog({
      icon: 'flight',
      title: {nl: 'Nog geen eerdere reizen', en: 'No past trips yet', fr: 'Aucun voyage passé'},
      text: {
        nl: 'Na je reis vind je hem hier terug.',
        en: 'After you’ve travelled, you’ll find your trips here.',
        fr: 'Vous retrouverez ici vos voyages terminés.',
      },
      button: findBooking,
    }),
    booking_overview_failed_to_load_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'Je reizen zijn niet geladen',
        en: 'Your trips didn’t load',
        fr: 'Vos voyages ne se sont pas chargés',
      },
      text: checkConnection,
      button: tryAgain,
    }),
    booking_overview_login_dialog: dialog({
      icon: 'logIn',
      title: {
        nl: 'Al je reizen op één plek',
        en: 'All your trips in one place',
        fr: 'Tous vos voyages au même endroit',
      },
      text: {
        nl: 'Log in om je reizen te zien, of zoek een boeking met je boekingsnummer.',
        en: 'Log in to see your trips, or find a booking with its reference.',
        fr: 'Connectez-vous pour voir vos voyages, ou cherchez une réservation avec sa référence.',
      },
      button: logInOrRegister,
      secondButton: findBooking,
    }),
    booking_overview_pnr_login: lookup,
    booking_overview_last_searched_flight: part({
      flight_last_searched_details: {
        nl: 'Je laatst gezochte boeking',
        en: 'The booking you last looked up',
        fr: 'Votre dernière réservation consultée',
      },
      flight_last_searched_more_flights_dialog: dialog({
        icon: 'flight',
        title: {nl: 'Nog meer reizen?', en: 'More trips?', fr: 'D’autres voyages\u202f?'},
        text: {
          nl: 'Log in om ze allemaal te zien, of zoek een andere boeking.',
          en: 'Log in to see them all, or find another booking.',
          fr: 'Connectez-vous pour tous les voir, ou cherchez une autre réservation.',
        },
        button: logIn,
        secondButton: findBooking,
      }),
    }),
    booking_overview_missing_a_booking_text: {
      nl: 'Mis je een boeking?',
      en: 'Missing a booking?',
      fr: 'Il manque une réservation\u202f?',
    },
    booking_overview_outbound_today: {nl: 'Vertrek vandaag', en: 'Departs today', fr: 'Départ aujourd’hui'},
    booking_overview_outbound_tomorrow: {nl: 'Vertrek morgen', en: 'Departs tomorrow', fr: 'Départ demain'},
    booking_overview_outbound_dates: {
      nl: 'Vertrek over {{numberOfDays}} dagen',
      en: 'Departs in {{numberOfDays}} days',
      fr: 'Départ dans {{numberOfDays}} jours',
    },
    booking_overview_inbound_today: {nl: 'Terug vandaag', en: 'Return today', fr: 'Retour aujourd’hui'},
    booking_overview_inbound_tomorrow: {nl: 'Terug morgen', en: 'Return tomorrow', fr: 'Retour demain'},
    booking_overview_inbound_days: {
      nl: 'Terug over {{numberOfDays}} dagen',
      en: 'Return in {{numberOfDays}} days',
      fr: 'Retour dans {{numberOfDays}} jours',
    },
    booking_overview_active: {nl: 'Onderweg', en: 'On your way', fr: 'En route'},
    booking_overview_logged_in_image: image('sky-5'),
    booking_overview_not_logged_in_image: image('island-4'),
  }),
];
