/*
 * Fills the home screen and the card of the next flight. The campaign helper turns a short
 * description into the nested banner item the app's type asks for, so the list of offers below
 * stays readable. Cities and drawings are looked up by airport code in the network module, and
 * paths become addresses through site. Everything is put together once, while the module loads, so
 * the imported helpers have to be ready by then.
 */
import type {ElementsOf} from '../../../src/content/elements/contentRecord';
import type {campaignBanner, homepage} from '../../../src/content/pages/homepage';
import type {upcomingFlight} from '../../../src/content/pages/upcomingFlight';
import type {Texts} from '../../texts';
import type {Drawing} from '../drawings';
import {type Item, image, inDays, input, link, page, part, site} from '../writing';
import {getCity, getDrawing} from './network';
import {checkIn, viewBoardingPass} from './words';

/**
 * The parts in which one campaign banner differs from another. What they have in common, such as
 * the badge text and the start date, is filled in by the campaign function.
 */
type Campaign = {
  title: Texts;
  text: Texts;
  /**
   * Ends up as the text of the mobile link alone; the other link of the banner gets an address but
   * no words.
   */
  button: Texts;
  /**
   * The template type makes the compiler refuse a path without a leading slash: '/destinations' is
   * accepted, 'destinations' is not.
   */
  path: `/${string}`;
  /**
   * The offers get it from getDrawing with an airport code. Where a campaign lists destinations,
   * the code of its picture is among them, such as LIS for the long weekend, so the drawing shows
   * a place that is really on offer.
   */
  picture: Drawing;
  /** Without them the banner shows no price. */
  destinations?: string[];
};

/**
 * Nests the destinations two parts deep, inside the internal item of the banner link, next to a
 * start date from inDays(14). The long weekend, for example, passes LIS, OPO and SVQ and gets
 * three cities there; the last campaign passes none, so the default gives an empty list. The same
 * path goes into both links, which keeps them pointing to one place. Since map hands getCity the
 * index as a second argument, an optional second parameter added to that function would silently
 * receive 0, 1, 2 and so on.
 */
const campaign = ({
  title,
  text,
  button,
  path,
  picture,
  destinations = [],
}: Campaign): Item<ElementsOf<typeof campaignBanner>> =>
  part({
    banner_title: title,
    banner_text: text,
    // In two words, the second of which is shown large.
    banner_badge_text: {nl: 'Vanaf €{{prices}}', en: 'From €{{prices}}', fr: 'Dès €{{prices}}'},
    general_asset_from_bynder__kontent_asset: image(picture),
    banner_link: part({
      external_url: site(path),
      internal_item: part({
        campaign_offers_start_date: inDays(14),
        sales_cards_arrival_cities: destinations.map(getCity),
      }),
    }),
    banner_mobile_link: link(button, {url: site(path)}),
  });

/**
 * Shared by the three campaigns that name their destinations. The fourth has a button of its own,
 * because it leads to the overview of all destinations and not to the flights of one offer.
 */
const seeFlights = {nl: 'Bekijk vluchten', en: 'See the flights', fr: 'Voir les vols'};

/**
 * The banners stand in the order of this list, and the three links under "Complete your trip" each
 * pass a fixed, distinct name as the last argument, so give a new link its own. In the flight
 * card, {{button}} is meant for the label of a button: with "Manage booking" the English hint
 * becomes "Manage booking for this flight". A new button label therefore has to read well in front
 * of those words in all three languages. The check-in and boarding pass labels come from the
 * shared words, so check the hint when those change as well.
 */
export const home = [
  page<typeof homepage>('homescreen', {
    homepage_welcome: {nl: 'Hoi {{firstName}}', en: 'Hi {{firstName}}', fr: 'Bonjour {{firstName}}'},
    homepage_search: input({
      label: {nl: 'Vlucht zoeken', en: 'Find a flight', fr: 'Trouver un vol'},
      placeholder: {
        nl: 'Waar wil je heen?',
        en: 'Where would you like to go?',
        fr: 'Où souhaitez-vous aller\u202f?',
      },
    }),
    homepage_campaign_title: {nl: 'Er even tussenuit', en: 'Time for a getaway', fr: 'Envie d’évasion'},
    homepage_campaign_disclaimer: {
      nl: 'Prijs per persoon, enkele reis, zolang er plaats is.',
      en: 'Price per person, one way, while seats last.',
      fr: 'Prix par personne pour un aller simple, dans la limite des places disponibles.',
    },
    homepage_campaign_banner_title_label: {nl: 'Aanbiedingen', en: 'Offers', fr: 'Offres'},
    homepage_campaign_banner_carousel_announcement: {
      nl: 'Veeg omhoog of omlaag voor een andere aanbieding',
      en: 'Swipe up or down for another offer',
      fr: 'Balayez vers le haut ou le bas pour changer d’offre',
    },
    homepage_campaign_banner: [
      campaign({
        title: {
          nl: 'Naar de Griekse eilanden',
          en: 'Off to the Greek islands',
          fr: 'Cap sur les îles grecques',
        },
        text: {
          nl: 'Witte dorpjes, helder water en altijd een taverna om de hoek.',
          en: 'White villages, clear water and a taverna around the corner.',
          fr: 'Villages blancs, eaux claires et une taverne à deux pas.',
        },
        button: seeFlights,
        path: '/offers/greek-islands',
        picture: getDrawing('JTR'),
        destinations: ['HER', 'RHO', 'KGS', 'CFU', 'ZTH', 'JTR'],
      }),
      campaign({
        title: {nl: 'Een lang weekend weg', en: 'Away for a long weekend', fr: 'Un long week-end ailleurs'},
        text: {
          nl: 'Lissabon, Porto of Sevilla: vrijdag weg, maandag weer thuis.',
          en: 'Lisbon, Porto or Seville: leave on Friday, home by Monday.',
          fr: 'Lisbonne, Porto ou Séville, du vendredi au lundi.',
        },
        button: seeFlights,
        path: '/offers/long-weekend',
        picture: getDrawing('LIS'),
        destinations: ['LIS', 'OPO', 'SVQ'],
      }),
      campaign({
        title: {
          nl: 'Naar de Canarische zon',
          en: 'Sunshine in the Canaries',
          fr: 'Le soleil des Canaries',
        },
        text: {
          nl: 'Het hele jaar door strandweer. Je slippers mogen altijd mee.',
          en: 'Beach weather all year round. Flip-flops always welcome.',
          fr: 'Soleil et plage toute l’année. N’oubliez pas vos tongs\u202f!',
        },
        button: seeFlights,
        path: '/offers/canary-islands',
        picture: getDrawing('LPA'),
        destinations: ['LPA', 'TFS', 'ACE', 'FUE'],
      }),
      campaign({
        title: {nl: 'Nog geen idee?', en: 'Not sure where to go?', fr: 'Besoin d’inspiration\u202f?'},
        text: {
          nl: 'Van de Algarve tot de Alpen: kijk waar we allemaal heen vliegen.',
          en: 'From the Algarve to the Alps: see everywhere we fly.',
          fr: 'De l’Algarve aux Alpes, à vous de choisir.',
        },
        button: {nl: 'Alle bestemmingen', en: 'All destinations', fr: 'Toutes les destinations'},
        path: '/destinations',
        picture: getDrawing('INN'),
      }),
    ],
    homepage_offers_list: part({
      title: {nl: 'Maak je reis compleet', en: 'Complete your trip', fr: 'Complétez votre voyage'},
      links: [
        link(
          {nl: 'Vlucht en hotel', en: 'Flight and hotel', fr: 'Vol et hôtel'},
          {
            url: site('/holidays'),
            explanation: {
              nl: 'Boek ze samen bij Korbelund Holidays',
              en: 'Book both with Korbelund Holidays',
              fr: 'À réserver ensemble chez Korbelund Holidays',
            },
            icon: 'holidays',
          },
          'korbelund_holidays_5fab63e',
        ),
        link(
          {nl: 'Hotel boeken', en: 'Book a hotel', fr: 'Réserver un hôtel'},
          {
            url: site('/hotels'),
            explanation: {
              nl: 'Aan het strand of midden in de stad',
              en: 'By the beach or in the heart of the city',
              fr: 'Sur la plage ou en plein centre-ville',
            },
            icon: 'hotel',
          },
          'book_a_hotel_4af111a',
        ),
        link(
          {nl: 'Auto huren', en: 'Rent a car', fr: 'Louer une voiture'},
          {
            url: site('/car-rental'),
            explanation: {
              nl: 'Haal hem op als je landt',
              en: 'Pick it up when you land',
              fr: 'À récupérer dès l’atterrissage',
            },
            icon: 'car',
          },
          'rent_a_car_68f9035',
        ),
      ],
    }),
  }),
  page<typeof upcomingFlight>('nba___upcoming_flight', {
    upcoming_flight_title: {nl: 'Je volgende vlucht', en: 'Your next flight', fr: 'Votre prochain vol'},
    upcoming_flight_check_in_button: link(checkIn),
    upcoming_flight_boarding_pass_button: link(viewBoardingPass),
    upcoming_flight_manage_booking_button: link({
      nl: 'Boeking beheren',
      en: 'Manage booking',
      fr: 'Gérer la réservation',
    }),
    upcoming_flight_ancillaries_title: {
      nl: 'Handig voor je reis',
      en: 'Handy for your trip',
      fr: 'Utile pour votre voyage',
    },
    upcoming_flight_details_label: {
      nl: 'Vertrek {{departure_city_name}}, {{departure_time}}. Aankomst {{arrival_city_name}}, {{arrival_time}}.',
      en: 'Departs {{departure_city_name}}, {{departure_time}}. Arrives {{arrival_city_name}}, {{arrival_time}}.',
      fr: 'Départ {{departure_city_name}}, {{departure_time}}. Arrivée {{arrival_city_name}}, {{arrival_time}}.',
    },
    upcoming_flight_button_hint: {
      nl: '{{button}} voor deze vlucht',
      en: '{{button}} for this flight',
      fr: '{{button}} pour ce vol',
    },
  }),
];
