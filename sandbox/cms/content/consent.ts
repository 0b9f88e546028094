/*
 * Supplies the words of the cookie banner in Dutch, English and French, as a list holding a single
 * page. The type import is used just for typeof, so the compiler checks the element names and
 * kinds against the app's own definition while nothing of that module is loaded at run time. Short
 * texts are plain objects with one string for each language; the introduction goes through html
 * because it holds a paragraph and a link, and the button that changes the choices goes through
 * link. Places that stay empty are marked with none instead of being left out.
 */
import type {cookieBanner} from '../../../src/content/pages/cookieBanner';
import {html, link, none, page} from '../writing';

/**
 * Each of the three kinds of cookies has five numbered points, filled from the first on:
 * functional uses 1 to 3 and marks 4 and 5 as none, while statistics and marketing use 1 and 2 and
 * mark 3 to 5. To add a point, replace the first none, so that no gap comes before it. That
 * functional cookies are always on is said twice, in their third point and in the hint near the
 * end, so change both together. The merge, switch and changed texts describe different outcomes:
 * choices combined, choices of another account taken over, and choices brought in from another
 * device.
 */
export const consent = [
  page<typeof cookieBanner>('cookie_banner', {
    cookie_banner_header: {
      nl: 'Jouw privacy, jouw keuze',
      en: 'Your privacy, your choice',
      fr: 'Vos données, votre choix',
    },
    cookie_banner_text: html({
      nl: '<p>Met cookies werkt de app goed, zien we wat beter kan en krijg je aanbiedingen die bij je passen. Jij kiest welke we gebruiken. Meer lees je in ons <a href="site:/cookies">cookiebeleid</a>.</p>',
      en: '<p>Cookies keep the app working, show us what to improve and bring you offers that suit you. You choose which ones we use. Read more in our <a href="site:/cookies">cookie policy</a>.</p>',
      fr: '<p>Les cookies font fonctionner l’application, nous aident à l’améliorer et vous proposent des offres qui vous correspondent. À vous de choisir ceux que nous utilisons. Pour en savoir plus, consultez notre <a href="site:/cookies">politique en matière de cookies</a>.</p>',
    }),
    cookie_banner_functional_header: {
      nl: 'Functionele cookies',
      en: 'Functional cookies',
      fr: 'Cookies fonctionnels',
    },
    cookie_banner_functional_point1: {
      nl: 'Zorgen dat de app veilig is en goed werkt',
      en: 'Keep the app safe and working well',
      fr: 'Assurent la sécurité et le bon fonctionnement de l’application',
    },
    cookie_banner_functional_point2: {
      nl: 'Onthouden je taal en dat je bent ingelogd',
      en: 'Remember your language and that you’re logged in',
      fr: 'Mémorisent votre langue et votre connexion',
    },
    cookie_banner_functional_point3: {
      nl: 'Staan altijd aan',
      en: 'Are always on',
      fr: 'Restent toujours actifs',
    },
    cookie_banner_functional_point4: none,
    cookie_banner_functional_point5: none,
    cookie_banner_statistics_header: {
      nl: 'Analytische cookies',
      en: 'Analytics cookies',
      fr: 'Cookies statistiques',
    },
    cookie_banner_statistics_point1: {
      nl: 'Laten ons zien hoe de app wordt gebruikt',
      en: 'Show us how the app is used',
      fr: 'Nous montrent comment l’application est utilisée',
    },
    cookie_banner_statistics_point2: {
      nl: 'Helpen ons om fouten te vinden en op te lossen',
      en: 'Help us find and fix errors',
      fr: 'Nous aident à trouver et à corriger les erreurs',
    },
    cookie_banner_statistics_point3: none,
    cookie_banner_statistics_point4: none,
    cookie_banner_statistics_point5: none,
    cookie_banner_marketing_header: {
      nl: 'Marketingcookies',
      en: 'Marketing cookies',
      fr: 'Cookies marketing',
    },
    cookie_banner_marketing_point1: {
      nl: 'Onthouden welke vluchten je zocht, zodat je ze snel terugvindt',
      en: 'Remember the flights you searched for, so you can find them again',
      fr: 'Mémorisent les vols recherchés pour que vous les retrouviez vite',
    },
    cookie_banner_marketing_point2: {
      nl: 'Zorgen voor aanbiedingen die bij je passen, ook buiten de app',
      en: 'Bring you offers that suit you, in the app and elsewhere',
      fr: 'Vous proposent des offres qui vous correspondent, dans l’application et ailleurs',
    },
    cookie_banner_marketing_point3: none,
    cookie_banner_marketing_point4: none,
    cookie_banner_marketing_point5: none,
    cookie_banner_merge_switch_header: {
      nl: 'Je cookiekeuze is veranderd',
      en: 'Your cookie choices have changed',
      fr: 'Vos choix de cookies ont changé',
    },
    cookie_banner_merge_text: {
      nl: 'In je account had je andere cookies gekozen dan op dit toestel. We hebben je keuzes samengevoegd.',
      en: 'The choices in your account were different from those on this device, so we’ve combined them.',
      fr: 'Les choix de votre compte étaient différents de ceux de cet appareil. Nous les avons combinés.',
    },
    cookie_banner_switch_text: {
      nl: 'Je bent ingelogd met een ander account. Op dit toestel gelden nu de keuzes van dat account.',
      en: 'You’ve logged in with another account. Its choices now apply on this device.',
      fr: 'Vous utilisez un autre compte. Ses choix s’appliquent désormais sur cet appareil.',
    },
    cookie_banner_changed_text: {
      nl: 'Je hebt je keuze op een ander toestel aangepast. Die geldt nu ook hier.',
      en: 'You changed your choices on another device. They now apply here too.',
      fr: 'Vous avez modifié vos choix sur un autre appareil. Ils s’appliquent désormais ici aussi.',
    },
    cookie_banner_button_accept_all: {nl: 'Alles accepteren', en: 'Accept all', fr: 'Tout accepter'},
    cookie_banner_button_accept_none: {
      nl: 'Verder zonder accepteren',
      en: 'Continue without accepting',
      fr: 'Continuer sans accepter',
    },
    cookie_banner_button_options: {nl: 'Zelf kiezen', en: 'Customise', fr: 'Personnaliser'},
    cookie_banner_button_save: {nl: 'Keuze opslaan', en: 'Save choices', fr: 'Enregistrer mes choix'},
    cookie_banner_other_acknowledge: {nl: 'Begrepen', en: 'Got it', fr: 'J’ai compris'},
    cookie_banner_other_modify: link({
      nl: 'Keuze aanpassen',
      en: 'Change choices',
      fr: 'Modifier mes choix',
    }),
    general_cookie_banner_basic_cookie_selected_hint: {
      nl: 'Deze cookies staan altijd aan',
      en: 'These cookies are always on',
      fr: 'Ces cookies restent toujours actifs',
    },
    general_cookie_banner_title_hint_collapsed: {
      nl: 'Toont waar deze cookies voor zijn',
      en: 'Shows what these cookies are for',
      fr: 'Affiche à quoi servent ces cookies',
    },
  }),
];
