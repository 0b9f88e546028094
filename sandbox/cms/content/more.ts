/*
 * Builds a list of two pages: a small one that holds only the header of the language switch, and
 * the menu page with its groups of entries, its log-in texts and a dialog for a feedback form that
 * won't open. Each menu entry goes through one helper, which wraps the icon, turns a path into an
 * address with site and puts none where no path is given. The entries sit in groups, and the
 * groups in the list of the menu page, so the arrays fix the order of both. Labels such as the
 * log-out text come from the words module.
 */
import type {IconName} from '../../../src/common/IconsCatalog';
import type {ElementsOf} from '../../../src/content/elements/contentRecord';
import type {languagesAndRegionsPage} from '../../../src/content/pages/languagesAndRegions';
import type {moreListItem, morePage} from '../../../src/content/pages/morePage';
import type {Texts} from '../../texts';
import {dialog, type Item, icon, none, page, part, site} from '../writing';
import {close, logInOrRegister, logOut, myKorbelund} from './words';

/** The app knows some entries by their codename. One without an address opens a screen. */
const entry = (
  codename: string,
  name: IconName,
  title: Texts,
  path?: `/${string}`,
): Item<ElementsOf<typeof moreListItem>> =>
  part(
    {
      more_list_item_title: title,
      more_list_item_icon: icon(name),
      more_list_item_url: path ? site(path) : none,
    },
    codename,
  );

/**
 * Used for the header of the language page and for the settings entry that leads to a screen, so
 * the name someone taps is also the name they arrive at.
 */
const countryAndLanguage = {nl: 'Land en taal', en: 'Country and language', fr: 'Pays et langue'};

/**
 * Of the ten entries, region___language and give_feedback pass no path. For example, book_a_hotel
 * gets site('/hotels') as its address, while give_feedback leaves the fourth argument undefined
 * and gets none. Adding a path to either one changes it from an entry that opens a screen into one
 * with an address. Keep codenames to the letter, including endings such as in privacy_c46f142,
 * because a tidier name would no longer match where the app looks for it. The groups are parts
 * without a codename, so only their title and place set them apart.
 */
export const more = [
  page<typeof languagesAndRegionsPage>('general_language_switch_labels', {
    language_switch_header: countryAndLanguage,
  }),
  page<typeof morePage>('mobile___more', {
    more_title: {nl: 'Meer', en: 'More', fr: 'Plus'},
    more_my_korbelund: myKorbelund,
    more_non_logged_in_details: {
      nl: 'Log in en houd al je reizen bij de hand.',
      en: 'Log in to see all your trips in one place.',
      fr: 'Connectez-vous pour garder tous vos voyages à portée de main.',
    },
    more_profile_text: {nl: 'Bekijk je profiel', en: 'View your profile', fr: 'Voir mon profil'},
    more_log_in: dialog({
      icon: 'logIn',
      title: myKorbelund,
      text: {
        nl: 'Al je boekingen en je gegevens op één plek.',
        en: 'All your bookings and details in one place.',
        fr: 'Toutes vos réservations et vos données au même endroit.',
      },
      button: logInOrRegister,
    }),
    more_items_list: [
      part({
        more_list_title: {nl: 'Voor je reis', en: 'For your trip', fr: 'Pour votre voyage'},
        more_list_items: [
          entry(
            'mobile___more_list_item___flight_status',
            'airplane',
            {nl: 'Vluchtstatus', en: 'Flight status', fr: 'Statut des vols'},
            '/flight-status',
          ),
          entry(
            'book_a_hotel',
            'hotel',
            {nl: 'Hotel boeken', en: 'Book a hotel', fr: 'Réserver un hôtel'},
            '/hotels',
          ),
          entry(
            'untitled_content_item_8aacc26',
            'car',
            {nl: 'Auto huren', en: 'Rent a car', fr: 'Louer une voiture'},
            '/car-rental',
          ),
        ],
      }),
      part({
        more_list_title: {nl: 'Instellingen', en: 'Settings', fr: 'Paramètres'},
        more_list_items: [entry('region___language', 'language', countryAndLanguage)],
      }),
      part({
        more_list_title: {nl: 'Hulp en contact', en: 'Help and contact', fr: 'Aide et contact'},
        more_list_items: [
          entry(
            'get_in_touch',
            'faq',
            {nl: 'Veelgestelde vragen', en: 'Frequently asked questions', fr: 'Questions fréquentes'},
            '/service/faq',
          ),
          entry(
            'get_in_touch_885816f',
            'contact',
            {nl: 'Contact', en: 'Contact us', fr: 'Nous contacter'},
            '/service/contact',
          ),
          entry('give_feedback', 'talk', {
            nl: 'Feedback geven',
            en: 'Give feedback',
            fr: 'Donner mon avis',
          }),
        ],
      }),
      part({
        more_list_title: {
          nl: 'Voorwaarden en privacy',
          en: 'Terms and privacy',
          fr: 'Conditions et confidentialité',
        },
        more_list_items: [
          entry(
            'conditions___privacy',
            'termsAndConditions',
            {nl: 'Vervoersvoorwaarden', en: 'Conditions of carriage', fr: 'Conditions de transport'},
            '/conditions-of-carriage',
          ),
          entry(
            'privacy_c46f142',
            'lock',
            {nl: 'Privacybeleid', en: 'Privacy policy', fr: 'Politique de confidentialité'},
            '/privacy',
          ),
          entry(
            'disclaimer_58951b8',
            'document',
            {nl: 'Disclaimer', en: 'Disclaimer', fr: 'Mentions légales'},
            '/disclaimer',
          ),
        ],
      }),
    ],
    more_log_out_text: logOut,
    more_feedback_error: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'Het formulier gaat niet open',
        en: 'The form won’t open',
        fr: 'Le formulaire ne s’ouvre pas',
      },
      text: {
        nl: 'Probeer het straks nog eens. We horen graag wat je van de app vindt.',
        en: 'Please try again later. We’d love to hear what you think of the app.',
        fr: 'Réessayez un peu plus tard. Votre avis sur l’application nous est précieux.',
      },
      button: close,
    }),
  }),
];
