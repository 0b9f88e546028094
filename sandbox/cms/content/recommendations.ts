/*
 * Builds the content entries with which the app recommends things: two pages of texts for flight
 * offers and recent searches, and five extras for a booking. `extra` makes an entry for an extra
 * from a few values and uses its title twice, as the heading and as the words of the link. The
 * finished extras are exported on their own and also spread into the longer list, so an extra
 * added to `extras` turns up in both.
 */
import type {
  ancillaryRecommendation,
  flightRecommender,
  recentSearches,
} from '../../../src/content/pages/recommendations';
import {everywhere, type Texts} from '../../texts';
import {choice, link, page} from '../writing';

/**
 * The options that `extra` may hand to `choice`. They are not the codenames, nor the last part of
 * the path: the cabin bag is `recommendation_cabin_luggage` by codename, `hand_luggage` by kind
 * and `cabin-luggage` in its link, so none of the three can be derived from another.
 */
type Kind = 'hand_luggage' | 'hold_luggage' | 'special_luggage' | 'seat' | 'third_party';

/** An extra that the airline recommends for a flight. */
const extra = (codename: string, kind: Kind, icon: string, title: Texts, path: string) =>
  page<typeof ancillaryRecommendation>(codename, {
    recommendation_icon: everywhere(icon),
    recommendation_title: title,
    recommendation_type: choice(kind),
    // The app fills these places, and knows where the site is.
    recommendation_link: link(title, {
      url: everywhere(`/{{locale}}/my-korbelund/bookings/{{recordLocator}}/${path}`),
    }),
  });

/** By the names that the recommendation service gives with its offers. */
export const extras = [
  extra(
    'recommendation_hold_luggage',
    'hold_luggage',
    'suitcase',
    {nl: 'Ruimbagage toevoegen', en: 'Add hold luggage', fr: 'Ajouter un bagage en soute'},
    'hold-luggage',
  ),
  extra(
    'recommendation_cabin_luggage',
    'hand_luggage',
    'hand-luggage-alt',
    {nl: 'Cabinekoffer toevoegen', en: 'Add a cabin bag', fr: 'Ajouter un bagage cabine'},
    'cabin-luggage',
  ),
  extra(
    'recommendation_seat',
    'seat',
    'seat',
    {nl: 'Je stoel kiezen', en: 'Choose your seat', fr: 'Choisir mon siège'},
    'seats',
  ),
  extra(
    'recommendation_sports_equipment',
    'special_luggage',
    'summersport',
    {nl: 'Sportspullen meenemen', en: 'Bring your sports gear', fr: 'Emporter du matériel de sport'},
    'special-luggage',
  ),
  extra(
    'recommendation_fast_track',
    'third_party',
    'walking-person',
    {
      nl: 'Sneller door de controle',
      en: 'Get through security faster',
      fr: 'Passer plus vite les contrôles',
    },
    'fast-track',
  ),
];

/**
 * Seven entries: two written out here and the five from `extras`. The spread puts the same objects
 * in this list, not copies, so a change to one shows in both lists.
 */
export const recommendations = [
  page<typeof flightRecommender>('nba_flight_offers', {
    nba_fo_title: {nl: 'Misschien iets voor jou', en: 'You might like these', fr: 'Des idées pour vous'},
    nba_fo_disclaimer: {
      nl: 'Totaal voor 1 volwassene, zolang er plaats is.',
      en: 'Total price for 1 adult, while seats last.',
      fr: 'Prix total pour 1 adulte, dans la limite des places disponibles.',
    },
    nba_fo_price_label: {nl: 'Vanaf', en: 'From', fr: 'Dès'},
    nba_fo_continue_button: {nl: 'Boeken', en: 'Book', fr: 'Réserver'},
  }),
  page<typeof recentSearches>('nba_recent_searches', {
    nba_rs_title: {nl: 'Eerder gezocht', en: 'Recent searches', fr: 'Recherches récentes'},
    nba_rs_search_button: link({nl: 'Zoek opnieuw', en: 'Search again', fr: 'Relancer'}),
  }),
  ...extras,
];
