/*
 * Gathers the words that several pages around a booking need: the names of both flights, the
 * states of an extra, the fares and two dialogs. The flights and the dialog about a lost choice
 * are exported by themselves, so another page can link the same item, and they stand in the list
 * as well. The fares come from the app's own enum, so a new one gets its entry here without
 * further work. Each entry keeps its own code, but ZarikFrance bears the title of Zarik, so two
 * codes can read the same to a traveller.
 */
import {ReservedFareBrandedFareDisplayCodeEnum as Fare} from '../../../src/common/enums';
import type {changeFlightLabels} from '../../../src/content/pages/goShow';
import type {flightLabels, loungeLabels} from '../../../src/content/pages/loungeAccess';
import {everywhere} from '../../texts';
import {dialog, link, page, part} from '../writing';
import {add, baby, checkConnection, checkIn, inbound, included, outbound, soldOut, tryAgain} from './words';

/**
 * Names and a dash need no translation, so one text serves all languages. With Amsterdam and Faro
 * filled in, it reads "Amsterdam – Faro".
 */
const route = everywhere('{{departure}} – {{destination}}');

/** The names of both flights and of what is added to each. */
export const flights = page<typeof flightLabels>('flights', {
  flight_outbound_flight: outbound,
  flight_inbound_flight: inbound,
  flight_total_outbound: {nl: 'Totaal heenvlucht', en: 'Total outbound flight', fr: 'Total vol aller'},
  flight_total_inbound: {nl: 'Totaal terugvlucht', en: 'Total return flight', fr: 'Total vol retour'},
});

/** Before somebody leaves a page with a choice that would be lost. */
export const selectionWillBeDiscarded = dialog(
  {
    icon: 'warningCircular',
    title: {
      nl: 'Je keuze is nog niet bewaard',
      en: 'Your selection isn’t saved yet',
      fr: 'Votre sélection n’est pas encore enregistrée',
    },
    text: {
      nl: 'Als je nu teruggaat, moet je straks opnieuw kiezen.',
      en: 'If you go back now, you’ll have to choose again.',
      fr: 'Si vous quittez cette page, vous devrez recommencer.',
    },
    button: {nl: 'Toch teruggaan', en: 'Go back anyway', fr: 'Quitter la page'},
    secondButton: {nl: 'Hier blijven', en: 'Stay here', fr: 'Rester ici'},
  },
  'selection_will_be_discarded',
);

/**
 * Speaks of "this page" and not of a booking or a flight, so it fits wherever no dialog of its own
 * is written. Like the dialog above, it gets a name as second argument, since it stands in the
 * list by itself; dialogs inside a page do without one. It isn't exported, so it reaches the
 * content through bookingLabels.
 */
const failedToLoad = dialog(
  {
    icon: 'warningCircular',
    title: {
      nl: 'We konden deze pagina niet laden',
      en: 'This page didn’t load',
      fr: 'Impossible de charger cette page',
    },
    text: checkConnection,
    button: tryAgain,
  },
  'failed_to_load',
);

/** Words that the pages around a booking share. */
export const bookingLabels = [
  page<typeof changeFlightLabels & typeof loungeLabels>('booking_labels', {
    departure_to_destination_label: route,
    flight: {nl: 'Vlucht', en: 'Flight', fr: 'Vol'},
    booking_labels_outbound_flight: outbound,
    booking_labels_inbound_flight: inbound,
    // Stands behind a number, which may be one.
    booking_labels_multiple_passengers: {nl: 'pers.', en: 'travelling', fr: 'pers.'},
    booking_labels_selected: {nl: 'Gekozen', en: 'Selected', fr: 'Sélectionné'},
    not_available: {nl: 'Niet beschikbaar', en: 'Not available', fr: 'Indisponible'},
    my_korbelund_checkin_button: link(checkIn),
    my_korbelund_back_to_overview_link: link({
      nl: 'Terug naar je boeking',
      en: 'Back to your booking',
      fr: 'Retour à ma réservation',
    }),
    add,
    added: {nl: 'Toegevoegd', en: 'Added', fr: 'Ajouté'},
    booking_labels_sold_out: soldOut,
    not_included: {nl: 'Niet inbegrepen', en: 'Not included', fr: 'Non inclus'},
    booking_labels_included: included,
    included_with_fare: {
      nl: 'Inbegrepen bij {{fareName}}',
      en: 'Included with {{fareName}}',
      fr: 'Inclus avec {{fareName}}',
    },
    booking_labels_branded_fares: Object.values(Fare).map(code =>
      part({
        branded_fare_code: everywhere(code),
        branded_fare_title: everywhere(code === Fare.ZarikFrance ? Fare.Zarik : code),
      }),
    ),
    baby,
  }),
  flights,
  selectionWillBeDiscarded,
  failedToLoad,
];
