/*
 * Builds the content of choosing a seat as one part under the name `ancillary_seat`: the seat map
 * and its groups, the conditions at the emergency exit, the choice of a passenger for a seat, and
 * the dialogs at the end. `group` makes the five nested parts of the legend from a codename, the
 * name of an option and a text. The codename becomes the end of the part's own name, so
 * `extra_leg_space` gives `seat_group_extra_leg_space`, while the option is called
 * `ExtraLegSpace`. Buttons and messages that other pages have too come from the shared words.
 */
import type {seatSection} from '../../../src/content/pages/seats';
import type {Texts} from '../../texts';
import {choice, dialog, html, type LinkedBy, link, part} from '../writing';
import {selectionWillBeDiscarded} from './bookingLabels';
import {baby, checkConnection, goOn, goToBooking, goToPayment, tryAgain} from './words';

/** The app knows a type of seat by the name of the option. */
const group = (codename: string, name: string, text: Texts) =>
  part<{seat_group_type: 'choice'; seat_group_description: 'text'}>(
    {seat_group_type: choice(codename, name), seat_group_description: text},
    `seat_group_${codename}`,
  );

export const seats = part<LinkedBy<typeof seatSection, 'detail_seat'>>(
  {
    seat_title: {nl: 'Stoelen', en: 'Seats', fr: 'Sièges'},
    seat_seat_selected: {nl: 'Stoel {{seatNumber}}', en: 'Seat {{seatNumber}}', fr: 'Siège {{seatNumber}}'},
    seat_no_seat_selected: {nl: 'Geen stoel gekozen', en: 'No seat selected', fr: 'Aucun siège choisi'},
    seat_add_button: link({nl: 'Stoel kiezen', en: 'Choose your seat', fr: 'Choisir un siège'}),
    seat_groups: [
      group('standard', 'Standard', {nl: 'Standaard', en: 'Standard', fr: 'Standard'}),
      group('upfront', 'Upfront', {nl: 'Voorin', en: 'Up front', fr: 'À l’avant'}),
      group('extra_leg_space', 'ExtraLegSpace', {
        nl: 'Extra beenruimte',
        en: 'Extra legroom',
        fr: 'Plus d’espace',
      }),
      group('first_row', 'FirstRow', {nl: 'Eerste rij', en: 'First row', fr: 'Premier rang'}),
      group('unavailable', 'Unavailable', {nl: 'Niet beschikbaar', en: 'Not available', fr: 'Indisponible'}),
    ],
    seat_seatmap_exit: {nl: 'Uitgang', en: 'Exit', fr: 'Sortie'},
    seat_exit_row_condition_title: {
      nl: 'Zitten bij de nooduitgang',
      en: 'Sitting by the emergency exit',
      fr: 'Près de l’issue de secours',
    },
    seat_exit_row_condition_text: html({
      nl: '<p>Wie hier zit, helpt de bemanning als dat nodig is. Daarom geldt voor deze stoel:</p><ul><li>je bent 16 jaar of ouder en reist zonder baby;</li><li>je kunt de deur zonder hulp openen;</li><li>je verstaat de bemanning in het Nederlands of Engels;</li><li>je tas gaat in het vak boven je stoel.</li></ul>',
      en: '<p>Whoever sits here helps the crew if needed. This seat is for you if:</p><ul><li>you’re 16 or older and travelling without a baby;</li><li>you can open the door without help;</li><li>you understand the crew in English or Dutch;</li><li>your bag goes in the overhead locker.</li></ul>',
      fr: '<p>La personne assise ici aide l’équipage si nécessaire. Ce siège est pour vous si\u00a0:</p><ul><li>vous avez 16 ans ou plus et voyagez sans bébé\u202f;</li><li>vous pouvez ouvrir la porte sans aide\u202f;</li><li>vous comprenez l’équipage en anglais ou en néerlandais\u202f;</li><li>votre sac se range dans le compartiment au-dessus du siège.</li></ul>',
    }),
    seat_exit_row_agreement_button: {
      nl: 'Dit geldt voor mij',
      en: 'This applies to me',
      fr: 'Je remplis ces conditions',
    },
    seat_selection_name: {nl: 'Stoel {{seatNumber}}', en: 'Seat {{seatNumber}}', fr: 'Siège {{seatNumber}}'},
    seat_selection_text: {
      nl: 'Voor wie is deze stoel?',
      en: 'Who is this seat for?',
      fr: 'Pour qui est ce siège\u202f?',
    },
    seat_selection_already_booked: {
      nl: 'Deze stoel is al geboekt',
      en: 'This seat is already booked',
      fr: 'Ce siège est déjà réservé',
    },
    seat_selection_infant_label: baby,
    seat_selection_assigned: {nl: 'Geboekt', en: 'Booked', fr: 'Réservé'},
    seat_selection_select_seat: {nl: 'Kiezen', en: 'Choose', fr: 'Choisir'},
    seat_selection_change_seat: {nl: 'Hierheen', en: 'Move here', fr: 'Placer ici'},
    seat_selection_remove_seat: {nl: 'Weghalen', en: 'Remove', fr: 'Retirer'},
    seat_selection_children_text: {
      nl: 'Een kind mag niet bij de nooduitgang zitten. Kies een stoel naast een volwassene.',
      en: 'A child can’t sit by an emergency exit. Choose a seat next to an adult.',
      fr: 'Un enfant ne peut pas s’asseoir près d’une issue de secours. Choisissez un siège à côté d’un adulte.',
    },
    seat_selection_clear_all_seats_button: {
      nl: 'Alle stoelen weghalen',
      en: 'Remove all seats',
      fr: 'Retirer tous les sièges',
    },
    seat_selection_single_selected: {
      nl: '{{nrOfSeats}} stoel gekozen',
      en: '{{nrOfSeats}} seat selected',
      fr: '{{nrOfSeats}} siège choisi',
    },
    seat_selection_plural_selected: {
      nl: '{{nrOfSeats}} stoelen gekozen',
      en: '{{nrOfSeats}} seats selected',
      fr: '{{nrOfSeats}} sièges choisis',
    },
    seat_selection_selection_required: {
      nl: 'Kies eerst een stoel',
      en: 'Choose a seat first',
      fr: 'Choisissez un siège',
    },
    seat_complete_button: link({nl: 'Bevestigen', en: 'Confirm', fr: 'Confirmer'}),
    seat_continue_button: link(goOn),
    seat_go_to_payment_button: link(goToPayment),
    seat_selection_assign_successful: dialog({
      icon: 'checkmarkCircular',
      title: {nl: 'Je stoel is bevestigd', en: 'Your seat is confirmed', fr: 'Votre siège est confirmé'},
      text: {
        nl: 'Je vindt hem terug bij je boeking en op je boardingpass.',
        en: 'You’ll find it in your booking and on your boarding pass.',
        fr: 'Vous le retrouverez dans votre réservation et sur votre carte d’embarquement.',
      },
      button: goToBooking,
      image: 'seat',
    }),
    seat_selection_assign_failed: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'We konden de stoelen niet laden',
        en: 'The seats didn’t load',
        fr: 'Impossible de charger les sièges',
      },
      text: checkConnection,
      button: tryAgain,
    }),
    seat_selection_will_be_discarded: selectionWillBeDiscarded,
    seat_session_timed_out: dialog({
      icon: 'infoCircular',
      title: {
        nl: 'Het duurde te lang',
        en: 'This took too long',
        fr: 'Le délai est dépassé',
      },
      text: {
        nl: 'We konden je stoel niet langer vasthouden. Kies opnieuw vanuit je boeking.',
        en: 'We couldn’t hold your seat any longer. Choose again from your booking.',
        fr: 'Nous n’avons pas pu garder votre siège plus longtemps. Choisissez à nouveau depuis votre réservation.',
      },
      button: goToBooking,
    }),
    seat_selection_not_assignable: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'Je stoel is niet bevestigd',
        en: 'We couldn’t confirm this seat',
        fr: 'Ce siège n’a pas pu être confirmé',
      },
      text: {
        nl: 'Misschien was iemand je net voor. Kies een andere stoel.',
        en: 'Someone may have just taken it. Choose another seat.',
        fr: 'Quelqu’un vient peut-être de le prendre. Choisissez un autre siège.',
      },
      button: {nl: 'Andere stoel kiezen', en: 'Choose another seat', fr: 'Choisir un autre siège'},
    }),
  },
  'ancillary_seat',
);
