/*
 * Writes the words and pictures of the pages around an account: logging in, the steps of the
 * onboarding and the profile. Each page is typed by its record in the app's source, which ties the
 * names of the elements to what the app reads. The selling points are one list that both the
 * log-in page and the last step of the onboarding link, so a change shows in both places. Words
 * that other pages use as well, such as those for trying again or logging out, come from ./words
 * and change there for all who use them.
 */
import type {ElementsOf} from '../../../src/content/elements/contentRecord';
import type {usp} from '../../../src/content/elements/generalItems';
import type {mainAuthPage} from '../../../src/content/pages/mainAuthPage';
import type {onboardingPage} from '../../../src/content/pages/onboardingPage';
import type {profilePage} from '../../../src/content/pages/profilePage';
import {dialog, type Item, icon, image, link, page, part} from '../writing';
import {
  checkConnection,
  continueAsGuest,
  goOn,
  logInOrRegister,
  logOut,
  myKorbelund,
  notNow,
  tryAgain,
} from './words';

/** Why to log in. */
const sellingPoints: Item<ElementsOf<typeof usp>>[] = [
  part({
    usp_icon: icon('myBooking'),
    usp_text: {
      nl: 'Al je reizen op één plek',
      en: 'All your trips in one place',
      fr: 'Tous vos voyages au même endroit',
    },
  }),
  part({
    usp_icon: icon('boardingPass'),
    usp_text: {
      nl: 'Inchecken zonder boekingsnummer',
      en: 'Check in without a booking reference',
      fr: 'Enregistrement sans référence de réservation',
    },
  }),
  part({
    usp_icon: icon('profile'),
    usp_text: {
      nl: 'Sneller boeken met je opgeslagen gegevens',
      en: 'Faster booking with your saved details',
      fr: 'Réservation plus rapide, sans ressaisir vos données',
    },
  }),
];

/**
 * The form of an element matters as much as its words. Continuing as a guest is wrapped in link on
 * the log-in page but is a plain text in the onboarding, so an entry can't simply be copied from
 * one page to another. Pictures of the onboarding sit in a part of their own. The step counter
 * needs both its places in all three languages, as a test compares them; with 2 and 4 filled in,
 * it reads "Step 2 of 4". Apostrophes are curly because the test on punctuation turns down
 * straight ones.
 */
export const account = [
  page<typeof mainAuthPage>('log_in', {
    login_title: {
      nl: 'Reis makkelijker met Mijn Korbelund',
      en: 'Travel is easier with My Korbelund',
      fr: 'Voyagez plus simplement avec Mon Korbelund',
    },
    login_usp_list: sellingPoints,
    login_register_button: link(logInOrRegister),
    login_guest_button: link(continueAsGuest),
    login_register_button_hint: {
      nl: 'Opent de inlogpagina',
      en: 'Opens the log-in page',
      fr: 'Ouvre la page de connexion',
    },
    login_guest_button_hint: {
      nl: 'Opent de app zonder in te loggen',
      en: 'Opens the app without logging in',
      fr: 'Ouvre l’application sans compte',
    },
  }),
  page<typeof onboardingPage>('mobile___onboarding', {
    mobile_onboarding_step_counter_announcement: {
      nl: 'Stap {{current_order}} van {{total_count}}',
      en: 'Step {{current_order}} of {{total_count}}',
      fr: 'Étape {{current_order}} sur {{total_count}}',
    },
    onboarding_welcome_title: {
      nl: 'Welkom bij Korbelund',
      en: 'Welcome to Korbelund',
      fr: 'Bienvenue chez Korbelund',
    },
    onboarding_welcome_info: {
      nl: 'Boeken, inchecken, instappen: alles voor je reis zit in deze app.',
      en: 'Book, check in and board: everything for your trip is in this app.',
      fr: 'De la réservation à l’embarquement, tout votre voyage est dans cette application.',
    },
    onboarding_welcome_continue_button: goOn,
    onboarding_welcome_images: part({general_asset_from_bynder__kontent_asset: image('sky-2')}),
    onboarding_location_access_title: {
      nl: 'Vertrek bij jou in de buurt',
      en: 'Fly from an airport near you',
      fr: 'Décollez près de chez vous',
    },
    // The telephone asks for itself after the button, so its word promises nothing.
    onboarding_location_access_info: {
      nl: 'De luchthavens in je land staan bovenaan. Weten we je land niet? Met je locatie vinden we de dichtstbijzijnde.',
      en: 'We list your country’s airports first. If we don’t know your country, your location helps us find the nearest.',
      fr: 'Les aéroports de votre pays apparaissent en premier. Si nous ne le connaissons pas, votre position nous indique les plus proches.',
    },
    onboarding_location_access_allow_button: goOn,
    onboarding_location_access_not_now_button: notNow,
    onboarding_location_access_images: part({general_asset_from_bynder__kontent_asset: image('map')}),
    onboarding_notification_access_title: {
      nl: 'Blijf op de hoogte',
      en: 'Stay in the know',
      fr: 'Restez au courant',
    },
    onboarding_notification_access_info: {
      nl: 'Krijg een melding als je kunt inchecken of als er iets verandert aan je vlucht.',
      en: 'Get a notification when check-in opens or if your flight changes.',
      fr: 'Recevez une notification dès l’ouverture de l’enregistrement ou si votre vol change.',
    },
    onboarding_notification_access_allow_button: goOn,
    onboarding_notification_access_not_now_button: notNow,
    onboarding_notification_access_images: part({general_asset_from_bynder__kontent_asset: image('message')}),
    onboarding_login_title: {
      nl: 'Alles bij de hand',
      en: 'Everything at your fingertips',
      fr: 'Tout à portée de main',
    },
    onboarding_login_info: {
      nl: 'Met Mijn Korbelund reis je makkelijker.',
      en: 'Travel is easier with My Korbelund.',
      fr: 'Avec Mon Korbelund, voyager est plus simple.',
    },
    onboarding_login_usp_list: sellingPoints,
    onboarding_login_register_button: link(logInOrRegister),
    onboarding_login_go_to_app_button: continueAsGuest,
    onboarding_login_images: part({general_asset_from_bynder__kontent_asset: image('essentials')}),
  }),
  page<typeof profilePage>('my_korbelund___profile', {
    profile_my_korbelund: myKorbelund,
    profile_email_address: {nl: 'E-mailadres', en: 'E-mail address', fr: 'Adresse e-mail'},
    profile_phone_number: {nl: 'Telefoonnummer', en: 'Phone number', fr: 'Numéro de téléphone'},
    profile_date_of_birth: {nl: 'Geboortedatum', en: 'Date of birth', fr: 'Date de naissance'},
    profile_gender: {nl: 'Geslacht', en: 'Gender', fr: 'Sexe'},
    profile_male: {nl: 'Man', en: 'Male', fr: 'Homme'},
    profile_female: {nl: 'Vrouw', en: 'Female', fr: 'Femme'},
    profile_edit_account_button: link({
      nl: 'Gegevens wijzigen',
      en: 'Edit your details',
      fr: 'Modifier mon profil',
    }),
    profile_logout_button: logOut,
    profile_error_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'We konden je profiel niet laden',
        en: 'Your profile didn’t load',
        fr: 'Impossible de charger votre profil',
      },
      text: checkConnection,
      button: tryAgain,
    }),
  }),
];
