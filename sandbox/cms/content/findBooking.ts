/*
 * Builds the form that looks up a booking by reference, last name and departure date, together
 * with its error messages and two dialogs. It is a part and not a page, so it has to be placed
 * inside other content. Each field is an input with a label, a placeholder and separate messages
 * for a wrong and a missing value. The dialogs differ in what they offer: a failed load can be
 * tried again or cancelled, while a booking that was not found has a single button, since the
 * details must be corrected first. The example reference RT7M4K has six characters, as the
 * description above the field promises, so keep the two in step.
 */
import type {ElementsOf} from '../../../src/content/elements/contentRecord';
import type {pnrLogin} from '../../../src/content/elements/generalItems';
import {dialog, input, part} from '../writing';
import {bookingReference, cancel, checkConnection, findBooking, goOn, okay, tryAgain} from './words';

/**
 * Serves as both the invalid and the missing message of the last name, so a change here shows up
 * in both cases. The booking reference has two separate texts instead, because there a filled but
 * wrong value needs other advice than an empty field.
 */
const noLastName = {nl: 'Vul een achternaam in', en: 'Enter a last name', fr: 'Saisissez un nom'};
/**
 * Also used for both invalid and missing. The wording asks the traveller to choose and not to
 * type, in line with the placeholder of the date field.
 */
const noDate = {
  nl: 'Kies een vertrekdatum',
  en: 'Choose a departure date',
  fr: 'Choisissez une date de départ',
};

/** The form that finds a booking without an account, for trips and for the check-in. */
export const findBookingForm = part<ElementsOf<typeof pnrLogin>>({
  pnr_login_title: findBooking,
  // The app spreads lines over the whole width, but not those that end by themselves on the smallest phone.
  pnr_login_booking_reference_description: {
    nl: 'Je boekingsnummer heeft zes tekens.\nKijk in je bevestigingsmail.',
    en: 'Your reference has six characters.\nSee your confirmation email.',
    fr: 'Votre référence a six caractères.\nVoir l’e-mail de confirmation.',
  },
  pnr_login_booking_reference: input({
    label: bookingReference,
    placeholder: {nl: 'Bijvoorbeeld RT7M4K', en: 'For example RT7M4K', fr: 'Par exemple RT7M4K'},
    invalid: {
      nl: 'Vul een geldig boekingsnummer in',
      en: 'Enter a valid booking reference',
      fr: 'Saisissez une référence valide',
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
    invalid: noLastName,
    missing: noLastName,
  }),
  pnr_login_departure_date: input({
    label: {nl: 'Vertrekdatum', en: 'Departure date', fr: 'Date de départ'},
    placeholder: {nl: 'Kies een datum', en: 'Choose a date', fr: 'Choisissez une date'},
    invalid: noDate,
    missing: noDate,
  }),
  pnr_login_continue_button: goOn,
  pnr_login_failed_dialog: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'We konden je boeking niet laden',
      en: 'Your booking didn’t load',
      fr: 'Impossible de charger votre réservation',
    },
    text: checkConnection,
    button: tryAgain,
    secondButton: cancel,
  }),
  pnr_login_booking_not_found_dialog: dialog({
    icon: 'warningCircular',
    title: {nl: 'Boeking niet gevonden', en: 'Booking not found', fr: 'Réservation introuvable'},
    text: {
      nl: 'Controleer het boekingsnummer, de achternaam en de vertrekdatum.',
      en: 'Check the booking reference, last name and departure date.',
      fr: 'Vérifiez la référence, le nom et la date de départ.',
    },
    button: okay,
  }),
});
