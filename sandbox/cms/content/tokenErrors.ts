/*
 * Holds what the app says when it can't go on with the session, the payment or the phone itself.
 * It is one page with three dialogs, and a separate title and text for the phone. The first two
 * dialogs offer to log in or to continue as a guest, the one about a payment leads to Home. The
 * type of the record is imported under another name, because the list exported here is called
 * `tokenErrors` as well.
 */
import type {tokenErrors as tokenErrorsRecord} from '../../../src/content/pages/tokenErrors';
import {dialog, page} from '../writing';
import {continueAsGuest, goToHome, logIn} from './words';

export const tokenErrors = [
  page<typeof tokenErrorsRecord>('mobile_token_errors', {
    b2c_token_error_dialog: dialog({
      icon: 'warningCircular',
      title: {nl: 'Je bent uitgelogd', en: 'You’ve been logged out', fr: 'Votre session a expiré'},
      text: {
        nl: 'Log opnieuw in om je reizen te zien. Ga je verder als gast, dan vind je je boeking met je boekingsnummer.',
        en: 'Log in again to see your trips. As a guest, you can find your booking with its reference.',
        fr: 'Reconnectez-vous pour voir vos voyages. Sans compte, retrouvez votre réservation grâce à sa référence.',
      },
      button: logIn,
      secondButton: continueAsGuest,
    }),
    bbl_token_error_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'Zoek je boeking weer op',
        en: 'Look up your booking again',
        fr: 'Recherchez à nouveau votre réservation',
      },
      text: {
        nl: 'Om je gegevens te beschermen blijft een boeking maar even open. Zoek hem op bij Mijn reizen, of log in.',
        en: 'To protect your details, a booking only stays open for a while. Find it in My trips, or log in.',
        fr: 'Pour protéger vos données, une réservation ne reste ouverte qu’un moment. Retrouvez-la dans l’onglet Voyages ou connectez\u2011vous.',
      },
      button: logIn,
      secondButton: continueAsGuest,
    }),
    general_token_error_dialog: dialog({
      icon: 'warningCircular',
      title: {
        nl: 'We kunnen niet verder met je betaling',
        en: 'We can’t continue with your payment',
        fr: 'Impossible de poursuivre le paiement',
      },
      text: {
        nl: 'Log in of zoek je boeking op bij Mijn reizen, en kijk of je betaling gelukt is voordat je opnieuw betaalt.',
        en: 'Log in or find your booking in My trips, and see whether your payment went through before you pay again.',
        fr: 'Avant de payer à nouveau, connectez\u2011vous ou retrouvez votre réservation dans l’onglet Voyages pour vérifier si votre paiement a abouti.',
      },
      button: goToHome,
    }),
    device_token_error_title: {
      nl: 'De app kan niet verder',
      en: 'The app can’t continue',
      fr: 'L’application ne peut pas continuer',
    },
    device_token_error_text: {
      nl: 'Het lukt niet om je telefoon te herkennen. Sluit de app en open hem opnieuw. Helpt dat niet? Installeer dan de nieuwste versie.',
      en: 'We couldn’t recognise your phone. Close the app and open it again. If that doesn’t help, install the latest version.',
      fr: 'Nous n’avons pas pu reconnaître votre téléphone. Fermez l’application et rouvrez-la. Si cela ne suffit pas, installez la dernière version.',
    },
  }),
];
