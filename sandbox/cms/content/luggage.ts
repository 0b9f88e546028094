/*
 * Builds two records of texts in Dutch, English and French, one for cabin bags and one for hold
 * luggage, and hands each to part with a fixed codename. Names, sizes and weights that recur are
 * constants above the records, so one edit reaches the fields that refer to them. Wording shared
 * with other content comes from the words and bookingLabels modules. The page definitions are
 * imported as types only and decide, through LinkedBy, which fields a record has to offer. It all
 * runs once, when the module loads, so a constant has to stand above the record that reads it.
 */
import type {checkIn} from '../../../src/content/pages/checkIn';
import type {cabinLuggageSection, holdLuggageSection} from '../../../src/content/pages/luggage';
import {dialog, html, type LinkedBy, link, part} from '../writing';
import {flights, selectionWillBeDiscarded} from './bookingLabels';
import {baby, goToBooking, goToPayment, included, soldOut, total} from './words';

/** Numbers stay together wherever the line breaks. */
const SMALL_BAG = '40 × 30 × 20 cm'.replaceAll(' ', '\u00a0');
/**
 * All five spaces become no-break spaces, since replaceAll changes each match where replace with a
 * string would change only the first. A line can then break before or after the size, but not
 * between a number and its unit.
 */
const CABIN_BAG = '55 × 40 × 25 cm'.replaceAll(' ', '\u00a0');
/**
 * Two separate rules share this value: the weight limit of a cabin bag and the free extra for a
 * baby in the hold. If one of them changes, give it a constant of its own, or the other text
 * changes along with it.
 */
const TEN_KILOS = '10\u00a0kg';
/**
 * The limit for one suitcase, not for a passenger's total. It is display text with its unit, so
 * nothing here can calculate or compare with it.
 */
const MOST_KILOS = '32\u00a0kg';

const smallBag = {nl: 'Kleine tas', en: 'Small bag', fr: 'Petit sac'};
/**
 * Serves both as the title of the option and as the label once it is selected, so the bag keeps
 * one name before and after the choice.
 */
const cabinBag = {nl: 'Cabinekoffer', en: 'Cabin bag', fr: 'Bagage cabine'};
/**
 * Two fields use this longer wording, the one for what is included and the one for having nothing
 * else. They hold the same object, so an edit in place would show in both.
 */
const onlySmallBag = {
  nl: 'Kleine tas onder de stoel',
  en: 'Small bag under the seat',
  fr: 'Petit sac sous le siège',
};

/**
 * One record is linked from two places under different names, so it has to fit both sides of this
 * intersection: the luggage section and the check-in. Dropping a field that only one of them uses
 * still breaks that one.
 */
type CabinLuggage = LinkedBy<typeof cabinLuggageSection, 'detail_cabin_luggage'> &
  LinkedBy<typeof checkIn, 'check_in_cabin_luggage'>;

/**
 * Two kinds of gaps occur in these texts. A constant in a template is filled in at load, so the
 * English overhead text ends in "up to 55 × 40 × 25 cm, 10 kg". Names in double braces, such as
 * {{price}} and {{spots}}, leave here as they are, so each translation has to spell them alike.
 * The text for one spot has its number written out, because the plural wording with {{spots}}
 * would read wrongly for 1. Fields wrapped in html carry their own paragraph tags; the others are
 * plain text.
 */
export const cabinLuggage = part<CabinLuggage>(
  {
    cabin_luggage_title: {nl: 'Handbagage', en: 'Hand luggage', fr: 'Bagage à main'},
    // Offers it before the check-in.
    cabin_luggage_text: {
      nl: 'Neem een cabinekoffer mee aan boord.',
      en: 'Take a cabin bag on board.',
      fr: 'Emportez un bagage cabine à bord.',
    },
    cabin_luggage_explanation_text: html({
      nl: '<p>Een kleine tas mag altijd mee. Een cabinekoffer voeg je vooraf toe, want in de cabine is niet voor iedereen plaats.</p>',
      en: '<p>You can always bring a small bag. Add a cabin bag in advance, as there isn’t room on board for everyone’s.</p>',
      fr: '<p>Un petit sac est toujours permis. Ajoutez votre bagage cabine à l’avance\u00a0: la place à bord est limitée.</p>',
    }),
    cabin_luggage_underseat_bag_title: smallBag,
    cabin_luggage_underseat_bag_requirements: {
      nl: `Past onder de stoel voor je: maximaal ${SMALL_BAG}.`,
      en: `Fits under the seat in front of you: up to ${SMALL_BAG}.`,
      fr: `Se glisse sous le siège devant vous, jusqu’à ${SMALL_BAG}.`,
    },
    cabin_luggage_overhead_bag_title: cabinBag,
    cabin_luggage_overhead_bag_requirements: {
      nl: `Gaat in het vak boven je stoel: maximaal ${CABIN_BAG}, ${TEN_KILOS}.`,
      en: `Goes in the overhead locker: up to ${CABIN_BAG}, ${TEN_KILOS}.`,
      fr: `Se range au-dessus de votre siège, jusqu’à ${CABIN_BAG}, ${TEN_KILOS}.`,
    },
    cabin_luggage_underseat_bag_included: onlySmallBag,
    cabin_luggage_overhead_bag_selected: cabinBag,
    cabin_luggage_no_overhead_bag_selected: {
      nl: 'Geen cabinekoffer',
      en: 'No cabin bag',
      fr: 'Pas de bagage cabine',
    },
    cabin_luggage_new_policy: html({
      nl: '<p>Een cabinekoffer gaat alleen mee als je hem vooraf hebt toegevoegd.</p>',
      en: '<p>You can only bring a cabin bag if you’ve added it in advance.</p>',
      fr: '<p>Un bagage cabine n’est accepté que si vous l’avez ajouté à l’avance.</p>',
    }),
    cabin_luggage_underseat_bag_header: {
      nl: 'Inbegrepen bij je ticket',
      en: 'Included in your ticket',
      fr: 'Inclus dans votre billet',
    },
    cabin_luggage_overhead_bag_header: {nl: 'Meer meenemen', en: 'Bring more', fr: 'Emporter plus'},
    cabin_luggage_included: included,
    cabin_luggage_sold_out: soldOut,
    // The app cuts the text at the price.
    cabin_luggage_extra_price: {
      nl: 'Vanaf {{price}} per reiziger',
      en: 'From {{price}} per passenger',
      fr: 'Dès {{price}} par passager',
    },
    cabin_luggage_underseat_bag_only: onlySmallBag,
    cabin_luggage_not_guaranteed: {
      nl: 'Plek aan boord niet gegarandeerd',
      en: 'Space on board not guaranteed',
      fr: 'Place à bord non garantie',
    },
    cabin_luggage_total: total,
    cabin_luggage_available_spot: {
      nl: 'Nog plek voor 1 cabinekoffer',
      en: 'Room for 1 more cabin bag',
      fr: 'Il reste 1 place pour un bagage cabine',
    },
    cabin_luggage_available_spots: {
      nl: 'Nog plek voor {{spots}} cabinekoffers',
      en: 'Room for {{spots}} more cabin bags',
      fr: 'Il reste {{spots}} places pour des bagages cabine',
    },
    cabin_luggage_baby: baby,
    cabin_luggage_continue_button: goToPayment,
    cabin_luggage_selection_discard_dialog: selectionWillBeDiscarded,
    cabin_luggage_flight: flights,
  },
  'ancillary_cabin_luggage',
);

/**
 * The section title and the title for adding luggage both take this object, so they stay the same
 * in each language.
 */
const holdLuggageName = {nl: 'Ruimbagage', en: 'Hold luggage', fr: 'Bagage en soute'};

/**
 * Follows the pattern of CabinLuggage with the link names for the hold. The check-in definition is
 * the same one, so the name of the link is what tells the two kinds of luggage apart.
 */
type HoldLuggage = LinkedBy<typeof holdLuggageSection, 'detail_hold_luggage'> &
  LinkedBy<typeof checkIn, 'check_in_hold_luggage'>;

/**
 * The payment button is wrapped in link here, while the cabin record passes goToPayment bare, so
 * the two fields can't be copied from one record to the other. The key no_hold_luggage_selected
 * lacks the prefix its neighbours start with; keys have to match the page's type, so rename one
 * only together with that type. The weight text gives the way out as well as the limit: luggage
 * above 32 kg has to be spread over several suitcases.
 */
export const holdLuggage = part<HoldLuggage>(
  {
    hold_luggage_title: holdLuggageName,
    // Offers it before the check-in.
    hold_luggage_text: {
      nl: 'Geef je koffer af op de luchthaven.',
      en: 'Drop off your suitcase at the airport.',
      fr: 'Déposez votre valise à l’aéroport.',
    },
    no_hold_luggage_selected: {
      nl: 'Geen ruimbagage',
      en: 'No hold luggage',
      fr: 'Pas de bagage en soute',
    },
    hold_luggage_add_title: holdLuggageName,
    hold_luggage_max_weight: {
      nl: `Eén koffer mag niet zwaarder zijn dan ${MOST_KILOS}. Verdeel je bagage over meer koffers.`,
      en: `A single suitcase can’t weigh more than ${MOST_KILOS}. Spread your luggage over several.`,
      fr: `Une valise ne peut pas dépasser ${MOST_KILOS}. Répartissez vos affaires dans plusieurs valises.`,
    },
    hold_luggage_information_baby_text: {
      nl: `Voor een baby mag je gratis ${TEN_KILOS} extra meenemen.`,
      en: `You can bring an extra ${TEN_KILOS} free of charge for a baby.`,
      fr: `Pour un bébé, vous avez droit à ${TEN_KILOS} de plus, sans frais.`,
    },
    // Stands in brackets behind a weight.
    hold_luggage_included: {nl: 'al geboekt', en: 'already booked', fr: 'déjà réservé'},
    hold_luggage_baggage_allowance: {nl: 'Gewicht', en: 'Weight', fr: 'Poids'},
    hold_luggage_total_price: total,
    hold_luggage_to_payment_button: link(goToPayment),
    hold_luggage_confirmation: dialog({
      icon: 'checkmarkCircular',
      title: {
        // Also for who changed nothing.
        nl: 'Je bagage is in orde',
        en: 'Your luggage is up to date',
        fr: 'Vos bagages sont à jour',
      },
      text: {
        nl: 'Je vindt alles terug bij je boeking.',
        en: 'You’ll find everything in your booking.',
        fr: 'Vous retrouverez tout dans votre réservation.',
      },
      button: goToBooking,
      image: 'luggage',
    }),
    hold_luggage_flight: flights,
  },
  'ancillary_hold_luggage',
);
