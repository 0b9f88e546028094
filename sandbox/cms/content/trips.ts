/*
 * Holds the texts of the overview of trips: the tabs for upcoming and past ones, the labels that
 * count down to a flight, and the dialogs for an empty list, a failed load and a visitor who isn't
 * logged in. A booking can be found without an account, so looking one up is offered in the
 * dialogs for empty lists and beside logging in. The form for it is made elsewhere and placed here
 * whole. Names for the booking and its reference come from the shared words, which keeps them the
 * same on other pages.
 */
import type {bookingOverview} from '../../../src/content/pages/bookingOverview';
import {dialog, image, page, part} from '../writing';
import {findBookingForm} from './findBooking';
import {
  bookingReference,
  checkConnection,
  findBooking,
  logIn,
  logInOrRegister,
  tryAgain,
  yourBooking,
} from './words';

/**
 * The labels for a departure and a return come in threes: today, tomorrow and a number of days.
 * The third has only a plural, so it suits 2 days or more: 0 is "Departs today", 1 is "Departs
 * tomorrow", 5 is "Departs in 5 days". Its key ends in `dates` for the departure and in `days` for
 * the return, but both texts take the same `{{numberOfDays}}`. In the dialogs, `button` is the
 * first way on and `secondButton` the other: a visitor is asked to log in first, and the empty
 * lists offer only to find a booking.
 */
export const trips = [
  page<typeof bookingOverview>('my_korbelund_booking_overview', {
    booking_overview_title: {nl: 'Mijn reizen', en: 'My trips', fr: 'Mes voyages'},
    booking_overview_your_booking_label: yourBooking,
    booking_overview_loading_label: {
      nl: 'We halen je reizen op',
      en: 'Getting your trips',
      fr: 'Chargement de vos voyages',
    },
    booking_overview_booking_reference: bookingReference,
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
        nl: 'We konden je reizen niet laden',
        en: 'Your trips didn’t load',
        fr: 'Impossible de charger vos voyages',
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
        nl: 'Log in om je komende en eerdere reizen te zien.',
        en: 'Log in to see your upcoming and past trips.',
        fr: 'Connectez-vous pour voir vos voyages à venir et passés.',
      },
      button: logInOrRegister,
      secondButton: findBooking,
    }),
    booking_overview_pnr_login: findBookingForm,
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
    booking_overview_logged_in_image: image('openSuitcase'),
    booking_overview_not_logged_in_image: image('photos'),
  }),
];
