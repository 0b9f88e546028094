/*
 * Writes what a traveller reads around a boarding pass: its title, the ways to save it and how
 * that turned out. Saving goes two ways, as a PDF or to a wallet, and each has its own labels.
 * Three dialogs cover a pass that doesn't load, one that can't be added and one that was added.
 * The result is a single page and not a list, so the content takes it without spreading it.
 */
import type {boardingPass} from '../../../src/content/pages/boardingPass';
import {dialog, page} from '../writing';
import {cancel, checkConnection, okay, tryAgain} from './words';

export const boardingPasses = page<typeof boardingPass>('boarding_pass_labels', {
  boardingpass_title: {nl: 'Boardingpass', en: 'Boarding pass', fr: 'Carte d’embarquement'},
  boarding_pass_share_options_title: {
    nl: 'Boardingpass bewaren',
    en: 'Save boarding pass',
    fr: 'Sauvegarder la carte',
  },
  boarding_pass_share_options_description: {
    nl: 'Dan heb je deze pas ook zonder internet bij de hand.',
    en: 'So you have this pass to hand, even without a connection.',
    fr: 'Pour avoir cette carte sous la main, même sans connexion.',
  },
  boardingpass_add_wallet_title: {
    nl: 'Toevoegen aan Wallet',
    en: 'Add to Wallet',
    fr: 'Ajouter à Wallet',
  },
  boarding_pass_download_pdf: {nl: 'Downloaden als pdf', en: 'Download as PDF', fr: 'Télécharger en PDF'},
  boarding_pass_download_pdf_description: {
    nl: 'Van wie wil je de boardingpass bewaren?',
    en: 'Whose boarding pass would you like to save?',
    fr: 'Pour quels passagers\u202f?',
  },
  // Shown when nobody is chosen.
  boardingpass_add_wallet_error: {
    nl: 'Kies minstens één reiziger',
    en: 'Choose at least one passenger',
    fr: 'Choisissez au moins un passager',
  },
  boarding_pass_download_pdf_button: {nl: 'Bewaren', en: 'Save', fr: 'Sauvegarder'},
  boardingpass_failed_to_load: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'We konden je boardingpass niet laden',
      en: 'Your boarding pass didn’t load',
      fr: 'Impossible de charger votre carte d’embarquement',
    },
    text: checkConnection,
    button: tryAgain,
  }),
  boardingpass_failed_to_add_to_wallet: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'Toevoegen is niet gelukt',
      en: 'We couldn’t add your boarding pass',
      fr: 'L’ajout a échoué',
    },
    text: {
      nl: 'Je boardingpass staat nog gewoon in de app.',
      en: 'It’s still here in the app.',
      fr: 'Votre carte d’embarquement reste disponible dans l’application.',
    },
    button: tryAgain,
    secondButton: cancel,
  }),
  boardingpass_succeeded_to_add_to_wallet: dialog({
    icon: 'checkmarkCircular',
    title: {
      nl: 'Deze pas staat in je Wallet',
      en: 'This pass is in your Wallet',
      fr: 'Cette carte est dans votre Wallet',
    },
    text: {
      nl: 'Elke reiziger heeft een eigen pas. Je voegt ze één voor één toe.',
      en: 'Each passenger has their own pass. You add them one by one.',
      fr: 'Chaque passager a sa propre carte, à ajouter séparément.',
    },
    button: okay,
  }),
});
