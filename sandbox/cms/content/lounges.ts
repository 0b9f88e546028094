/*
 * Describes lounge access as a product and fills the page where it is booked, including the eight
 * lounges a traveller can find there. Two small helpers do the building: service pairs an icon
 * with a text, and lounge combines an airport, a picture, a description and a list of such
 * services. The services are made once and reused, so their wording is the same at each airport.
 * Because these are constants, they have to be defined above the exported list that uses them.
 */
import type {IconName} from '../../../src/common/IconsCatalog';
import type {ElementsOf} from '../../../src/content/elements/contentRecord';
import type {usp} from '../../../src/content/elements/generalItems';
import type {
  loungePage,
  loungeProduct,
  lounge as loungeRecord,
} from '../../../src/content/pages/loungeAccess';
import type {Texts} from '../../texts';
import {html, type Item, icon, image, page, part} from '../writing';
import {getAirport} from './network';
import {total} from './words';

/**
 * The icon is limited to the names in the app's catalogue, so a misspelled one fails to compile
 * instead of leaving an empty place on the screen.
 */
const service = (name: IconName, text: Texts): Item<ElementsOf<typeof usp>> =>
  part({usp_icon: icon(name), usp_text: text});

/**
 * Part of all eight lounges, as is the Wi-Fi below. The lists refer to this one item and not to
 * copies, so an edit here changes the text for each airport; a lounge with a different offer needs
 * an item of its own.
 */
const food = service('forkAndKnife', {
  nl: 'Eten en drinken zoveel je wilt',
  en: 'All the food and drinks you like',
  fr: 'Repas et boissons à volonté',
});
const wifi = service('wifi', {nl: 'Snelle wifi', en: 'Fast Wi-Fi', fr: 'Wi-Fi rapide'});
/**
 * Chosen per lounge: AMS, ORY, BCN and NCE have it, the other four do not.
 */
const quiet = service('comfort', {
  nl: 'Rustige plekken om te werken of te lezen',
  en: 'Quiet corners to work or read',
  fr: 'Coins calmes pour travailler ou lire',
});
/**
 * Listed for AMS, FAO and PMI. In each list the services keep the same order, with food and Wi-Fi
 * first and the extras after them.
 */
const children = service('children', {nl: 'Speelhoek', en: 'Play area', fr: 'Espace de jeux'});

/**
 * Wraps the description in a paragraph for each language before passing it to html. The text goes
 * in as it is, without escaping, so a literal < or & in a description would be read as markup. The
 * languages are written out one by one, which means a fourth language would have to be added here
 * too. The view number picks the picture by name: 1 for AMS gives 'lounge-1'. The numbers in use
 * are 1 to 4 and 6 to 9, so they are names of pictures and not positions in the list.
 */
const lounge = (
  airport: string,
  view: number,
  description: Texts,
  services: Item<ElementsOf<typeof usp>>[],
): Item<ElementsOf<typeof loungeRecord>> =>
  part({
    general_booking_product__description: html({
      nl: `<p>${description.nl}</p>`,
      en: `<p>${description.en}</p>`,
      fr: `<p>${description.fr}</p>`,
    }),
    general_booking_product__image: image(`lounge-${view}`),
    product_lounge_airport: getAirport(airport),
    product_lounge_services: services,
  });

/**
 * Both the name of the product and the label for adding it on the booking page, so the traveller
 * sees the same words in both places.
 */
const loungeAccess = {nl: 'Toegang tot de lounge', en: 'Lounge access', fr: 'Accès au salon'};

/**
 * The product page says what lounge access is; the booking page holds the labels and the lounges
 * themselves. When there is no lounge, the French text puts the airport name first, followed by a
 * colon, which avoids a preposition that would have to change with the name: "de Nice" but
 * "d’Amsterdam". The advantage for members is told twice, once as html with a link to join and
 * once as plain text in the info area, so keep the two in agreement. A new lounge needs an airport
 * code that getAirport knows.
 */
export const lounges = [
  page<typeof loungeProduct>('lounge_access___mobile_check_in', {
    general_booking_product__name: loungeAccess,
    general_booking_product__brief_information: {
      nl: 'Wacht in alle rust op je vlucht, met iets lekkers erbij.',
      en: 'Wait for your flight in peace, with something nice to eat.',
      fr: 'Attendez votre vol au calme, avec de quoi vous régaler.',
    },
  }),
  page<typeof loungePage>('booking_lounge_access', {
    booking_lounge_access_title: {nl: 'Lounge', en: 'Lounge', fr: 'Salon'},
    booking_lounge_add_lounge_access: loungeAccess,
    booking_lounge_access_total_price: total,
    booking_lounge_access_not_available: {
      nl: 'Voor je vlucht vanaf {{airportName}} is geen lounge beschikbaar.',
      en: 'There’s no lounge available for your flight from {{airportName}}.',
      fr: '{{airportName}}\u00a0: aucun salon n’est disponible pour votre vol.',
    },
    booking_lounge_access_qm_notification: html({
      nl: '<p>Reis je vaker? Als lid van Quillmark betaal je minder. <a href="site:/quillmark">Word gratis lid</a></p>',
      en: '<p>Travel often? Quillmark members pay less. <a href="site:/quillmark">Join for free</a></p>',
      fr: '<p>Vous voyagez souvent\u202f? Les membres Quillmark paient moins. <a href="site:/quillmark">Adhérez gratuitement</a></p>',
    }),
    info_area_title: {nl: 'Voordeel met Quillmark', en: 'More with Quillmark', fr: 'L’avantage Quillmark'},
    info_area_text: {
      nl: 'Leden betalen minder voor de lounge en sparen bij elke vlucht.',
      en: 'Members pay less for the lounge and earn points on every flight.',
      fr: 'Les membres paient leur accès au salon moins cher et cumulent des points à chaque vol.',
    },
    booking_lounge_access_lounges: [
      lounge(
        'AMS',
        1,
        {
          nl: 'Onze eigen lounge ligt voorbij de security, met uitzicht op de vliegtuigen.',
          en: 'Our own lounge is just past security and looks out over the aircraft.',
          fr: 'Notre salon se trouve juste après les contrôles de sûreté, avec vue sur les avions.',
        },
        [food, wifi, quiet, children],
      ),
      lounge(
        'ORY',
        2,
        {
          nl: 'Een lichte lounge vlak bij de gates, met de hele dag verse croissants.',
          en: 'A bright lounge close to the gates, with fresh croissants all day.',
          fr: 'Un salon lumineux tout près des portes, avec des croissants frais toute la journée.',
        },
        [food, wifi, quiet],
      ),
      lounge(
        'LIS',
        3,
        {
          nl: 'Nog één pastel de nata voordat je naar huis vliegt? Die staat hier voor je klaar.',
          en: 'One last pastel de nata before you fly home? You’ll find it here.',
          fr: 'Un dernier pastel de nata avant de rentrer\u202f? Il vous attend ici.',
        },
        [food, wifi],
      ),
      lounge(
        'FAO',
        4,
        {
          nl: 'Geniet nog even van de zon van de Algarve, op het terras van de lounge.',
          en: 'Enjoy a little more Algarve sun on the lounge terrace.',
          fr: 'Profitez encore un peu du soleil de l’Algarve sur la terrasse du salon.',
        },
        [food, wifi, children],
      ),
      lounge(
        'BCN',
        6,
        {
          nl: 'Een ruime lounge dicht bij de gates, met tapas en een goed glas wijn.',
          en: 'A spacious lounge close to the gates, with tapas and a good glass of wine.',
          fr: 'Un grand salon près des portes, avec des tapas et un bon verre de vin.',
        },
        [food, wifi, quiet],
      ),
      lounge(
        'VCE',
        7,
        {
          nl: 'Drink hier nog een laatste espresso, met uitzicht over de lagune.',
          en: 'Have one last espresso here, looking out over the lagoon.',
          fr: 'Prenez un dernier espresso ici, avec vue sur la lagune.',
        },
        [food, wifi],
      ),
      lounge(
        'NCE',
        8,
        {
          nl: 'Vanuit de lounge kijk je uit over zee, en zie je de vliegtuigen binnenkomen.',
          en: 'The lounge looks out over the sea, and over the aircraft coming in.',
          fr: 'Depuis le salon, vous voyez la mer et les avions qui arrivent.',
        },
        [food, wifi, quiet],
      ),
      lounge(
        'PMI',
        9,
        {
          nl: 'Een koele plek na al die zon, met vers sinaasappelsap.',
          en: 'A cool place after all that sun, with fresh orange juice.',
          fr: 'Un endroit frais après tout ce soleil, avec du jus d’orange pressé.',
        },
        [food, wifi, children],
      ),
    ],
  }),
];
