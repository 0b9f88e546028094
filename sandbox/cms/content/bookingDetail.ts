import type {addButtons, bookingDetail} from '../../../src/content/pages/bookingDetail';
import {dialog, link, page} from '../writing';
import {checkInPage, outstandingPayment} from './checkIn';
import {cabinLuggage, holdLuggage} from './luggage';
import {seats} from './seats';
import {
  add,
  baby,
  bookingReference,
  checkConnection,
  checkIn,
  checkInOpensInDays,
  inbound,
  outbound,
  passengersCheckedIn,
  tryAgain,
  viewBoardingPass,
  yourBooking,
} from './words';

/** The page of a booking links the texts of all that can be done with it. */
export const bookingDetailPage = page<typeof bookingDetail & typeof addButtons>(
  'my_korbelund_booking_detail',
  {
    detail_title: yourBooking,
    // Beside the reference itself, in a narrow header.
    detail_booking_reference: {...bookingReference, fr: 'Réservation'},
    detail_loading_label: {
      nl: 'We halen je boeking op',
      en: 'Getting your booking',
      fr: 'Chargement de votre réservation',
    },
    detail_failed_to_load_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'We konden je boeking niet laden',
        en: 'Your booking didn’t load',
        fr: 'Impossible de charger votre réservation',
      },
      text: checkConnection,
      button: tryAgain,
    }),
    detail_tab_outbound_flight: outbound,
    detail_tab_inbound_flight: inbound,
    detail_check_in_open_in_days: checkInOpensInDays,
    detail_check_in_people: passengersCheckedIn,
    detail_check_in_button: link(checkIn),
    detail_boarding_pass_button: link(viewBoardingPass),
    detail_past_flight_button: link({nl: 'Vertrokken', en: 'Departed', fr: 'Vol parti'}),
    detail_check_in: checkInPage,
    detail_outstanding_payment: outstandingPayment,
    detail_extra_services_title: {
      nl: 'Extra’s voor je vlucht',
      en: 'Extras for your flight',
      fr: 'Options pour votre vol',
    },
    detail_baby_label: baby,
    detail_seats_title: {nl: 'Stoelen', en: 'Seats', fr: 'Sièges'},
    detail_baggages_title: {nl: 'Bagage', en: 'Luggage', fr: 'Bagages'},
    detail_seat: seats,
    detail_cabin_luggage: cabinLuggage,
    detail_hold_luggage: holdLuggage,
    my_korbelund_detail_add_seat_button: link({nl: 'Kiezen', en: 'Choose', fr: 'Choisir'}),
    my_korbelund_detail_add_cabin_luggage_button: link(add),
    my_korbelund_detail_add_hold_luggage_button: link(add),
    detail_manage_your_trip_title: {
      nl: 'Boeking beheren',
      en: 'Manage booking',
      fr: 'Gérer la réservation',
    },
    detail_change_your_booking_title: {
      nl: 'Boeking wijzigen',
      en: 'Change booking',
      fr: 'Modifier la réservation',
    },
    detail_change_your_booking_text: {
      nl: 'Een andere vlucht, datum of naam',
      en: 'A different flight, date or name',
      fr: 'Un autre vol, une autre date ou un autre nom',
    },
    detail_resell_tickets_title: {
      nl: 'Ticket doorverkopen',
      en: 'Resell your ticket',
      fr: 'Revendre votre billet',
    },
    detail_resell_tickets_text: {
      nl: 'Kun je niet mee? Verkoop je plek aan iemand anders.',
      en: 'Can’t make it? Sell your seat to someone else.',
      fr: 'Un empêchement\u202f? Revendez votre place.',
    },
  },
);
