/*
 * Writes what a traveller reads on the way through check-in: when it opens, what can still be
 * added before it, and how it ended. The page brings together pieces from elsewhere, namely the
 * luggage texts, the form to find a booking and the shared words. In turn, the page of a booking
 * links both checkInPage and outstandingPayment, so a change here shows there too. The dialogs are
 * built in place, except the one about payment, which has to be exported for that second use.
 */
import type {checkIn as checkInRecord} from '../../../src/content/pages/checkIn';
import {dialog, image, link, page, part} from '../writing';
import {findBookingForm} from './findBooking';
import {cabinLuggage, holdLuggage} from './luggage';
import {
  bookingReference,
  checkConnection,
  checkIn,
  checkInOpensInDays,
  findBooking,
  goToBooking,
  goToHome,
  logInOrRegister,
  notNow,
  passengersCheckedIn,
  paymentDue,
  tryAgain,
  viewBoardingPass,
  yourBooking,
} from './words';

/**
 * Used twice on the page: as a plain text for a deadline that has passed, and inside link for the
 * button. Keeping it in one place makes both say the same in each language.
 */
const closed = {nl: 'Inchecken gesloten', en: 'Check-in closed', fr: 'Enregistrement fermé'};

/** The check-in stays shut until it is paid. */
export const outstandingPayment = dialog({
  icon: 'creditCard',
  title: paymentDue,
  text: {
    nl: 'Betaal eerst het openstaande bedrag. Daarna kun je inchecken en extra’s toevoegen.',
    en: 'Please pay the amount due first. Then you can check in and add extras.',
    fr: 'Réglez d’abord le solde. Vous pourrez ensuite vous enregistrer et ajouter des options.',
  },
  button: {nl: 'Nu betalen', en: 'Pay now', fr: 'Payer maintenant'},
});

/**
 * Items are looked up by such a name, so it has to stay as it is, however little it tells. Depth
 * counts here: the dialogs are one level below this page, but the one about more flights sits
 * inside a part and so two levels below. Seen from the page of a booking, each is a level further,
 * which makes three for that last one. Where there is nothing to show, the dialogs lead to finding
 * a booking; where loading failed, trying again comes first. The confirmation is the one dialog
 * here with a picture and icons on its buttons.
 */
export const checkInPage = page<typeof checkInRecord>('untitled_content_item_35b165e', {
  check_in_loading: {
    nl: 'We kijken wat je nog kunt toevoegen',
    en: 'Checking what you can still add',
    fr: 'Recherche des options encore disponibles',
  },
  check_in_booking_reference: bookingReference,
  check_in_your_booking: yourBooking,
  check_in_ready_for_check_in: {
    nl: 'Klaar om in te checken',
    en: 'Ready for check-in',
    fr: 'Enregistrement ouvert',
  },
  check_in_other_flights: {
    nl: 'Andere vluchten in deze boeking',
    en: 'Other flights in this booking',
    fr: 'Autres vols de cette réservation',
  },
  check_in_check_in_open_tab: {nl: 'Inchecken', en: 'Check-in', fr: 'Enregistrement'},
  check_in_upcoming_tab: {nl: 'Komende', en: 'Upcoming', fr: 'À venir'},
  check_in_before_check_in_title: {
    nl: 'Voordat je incheckt',
    en: 'Before you check in',
    fr: 'Avant l’enregistrement',
  },
  check_in_before_check_in_text: {
    nl: 'Heb je alles? Na het inchecken kun je hier niets meer toevoegen.',
    en: 'Got everything you need? You can’t add anything here after check-in.',
    fr: 'Avez-vous tout prévu\u202f? Après l’enregistrement, vous ne pourrez plus rien ajouter ici.',
  },
  check_in_cabin_luggage: cabinLuggage,
  check_in_hold_luggage: holdLuggage,
  check_in_proceed_to_check_in_button: {
    nl: 'Verder met inchecken',
    en: 'Continue to check-in',
    fr: 'Continuer l’enregistrement',
  },
  check_in_check_in_open_in_days: checkInOpensInDays,
  check_in_check_in_people: passengersCheckedIn,
  check_in_check_in_deadline_passed: closed,
  check_in_check_in_will_open_tomorrow: {
    nl: 'Inchecken vanaf morgen',
    en: 'Check-in opens tomorrow',
    fr: 'Enregistrement dès demain',
  },
  check_in_check_in_open_at_time: {
    nl: 'Inchecken vanaf {{time}}',
    en: 'Check-in opens at {{time}}',
    fr: 'Enregistrement dès {{time}}',
  },
  check_in_check_in_button: link(checkIn),
  check_in_boarding_pass_button: link(viewBoardingPass),
  check_in_check_in_closed_button: link(closed),
  my_korbelund_check_in_ancillary_warning: {
    nl: 'Voor deze vlucht kun je geen extra’s meer toevoegen.',
    en: 'You can no longer add extras to this flight.',
    fr: 'Vous ne pouvez plus ajouter d’options à ce vol.',
  },
  check_in_pnr_login: findBookingForm,
  my_korbelund_check_in_last_searched_flight: part({
    flight_last_searched_details: {
      nl: 'Je laatst gezochte boeking',
      en: 'The booking you last looked up',
      fr: 'Votre dernière réservation consultée',
    },
    flight_last_searched_more_flights_dialog: dialog({
      icon: 'flight',
      title: {nl: 'Nog meer vluchten?', en: 'More flights?', fr: 'D’autres vols\u202f?'},
      text: {
        nl: 'Log in om ze allemaal te zien, of zoek een andere boeking.',
        en: 'Log in to see them all, or find another booking.',
        fr: 'Connectez-vous pour tous les voir, ou cherchez une autre réservation.',
      },
      button: logInOrRegister,
      secondButton: findBooking,
    }),
  }),
  check_in_empty_case_logged_in_image: image('hourglass'),
  check_in_empty_case_not_logged_in_image: image('paperPlane'),
  check_in_no_flight_for_check_in: dialog({
    icon: 'checkIn',
    title: {
      nl: 'Je kunt nog niet inchecken',
      en: 'Nothing to check in for yet',
      fr: 'Aucun enregistrement ouvert',
    },
    text: {
      nl: 'Je vlucht staat hier zodra je kunt inchecken. Mis je een boeking?',
      en: 'Your flight will appear here once check-in opens. Missing a booking?',
      fr: 'Votre vol apparaîtra ici dès l’ouverture de l’enregistrement. Il manque une réservation\u202f?',
    },
    button: findBooking,
  }),
  check_in_no_upcoming_flight_for_check_in: dialog({
    icon: 'flight',
    // A flight whose check-in is open stands under the other tab.
    title: {nl: 'Hier staan geen vluchten', en: 'No flights here', fr: 'Aucun vol ici'},
    text: {
      nl: 'Mis je een boeking? Zoek hem met je boekingsnummer.',
      en: 'Missing a booking? Find it with your booking reference.',
      fr: 'Il manque une réservation\u202f? Retrouvez-la avec sa référence.',
    },
    button: findBooking,
  }),
  check_in_failed_to_load_flight: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'We konden je vluchten niet laden',
      en: 'Your flights didn’t load',
      fr: 'Impossible de charger vos vols',
    },
    text: checkConnection,
    button: tryAgain,
    secondButton: findBooking,
  }),
  check_in_login: dialog({
    icon: 'logIn',
    title: {
      nl: 'Sneller inchecken',
      en: 'Check in faster',
      fr: 'Un enregistrement plus rapide',
    },
    text: {
      nl: 'Log in om al je vluchten te zien, of zoek een boeking met je boekingsnummer.',
      en: 'Log in to see all your flights, or find a booking with its reference.',
      fr: 'Connectez-vous pour voir tous vos vols, ou cherchez une réservation avec sa référence.',
    },
    button: logInOrRegister,
    secondButton: findBooking,
  }),
  check_in_do_you_have_more_flights: dialog({
    icon: 'flight',
    title: {nl: 'Mis je een vlucht?', en: 'Missing a flight?', fr: 'Il manque un vol\u202f?'},
    text: {
      nl: 'Zoek de boeking met je boekingsnummer.',
      en: 'Find the booking with its reference.',
      fr: 'Cherchez la réservation avec sa référence.',
    },
    button: findBooking,
  }),
  check_in_confirmation: dialog({
    icon: 'checkmarkCircular',
    title: {nl: 'Je bent ingecheckt', en: 'You’re checked in', fr: 'Enregistrement terminé'},
    text: {
      nl: 'Je boardingpass staat klaar bij je boeking.',
      en: 'Your boarding pass is ready in your booking.',
      fr: 'Votre carte d’embarquement vous attend dans votre réservation.',
    },
    button: goToBooking,
    buttonIcon: 'airplane',
    secondButton: goToHome,
    secondButtonIcon: 'home',
    image: 'passport',
  }),
  check_in_check_in_failed: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'Inchecken lukt nu niet',
      en: 'Check-in didn’t start',
      fr: 'L’enregistrement n’a pas pu démarrer',
    },
    text: checkConnection,
    button: tryAgain,
    secondButton: notNow,
  }),
  check_in_outstanding_payment: outstandingPayment,
});
