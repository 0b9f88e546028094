/*
 * Holds the texts of the payment page as one record, typed by the page definition. The fields
 * roughly follow the course of a payment: choosing a method, paying with iDEAL or by card,
 * agreeing to the conditions, dealing with earlier or pending payments, waiting, and the result.
 * Results and interruptions that need an answer are dialogs with an icon and a button, while
 * waiting is described in plain texts. Labels and buttons used elsewhere too come from the words
 * module, and values in double braces are still to be filled in when the record leaves here.
 */
import type {payment} from '../../../src/content/pages/payment';
import {everywhere} from '../../texts';
import {dialog, html, page, part} from '../writing';
import {checkConnection, close, goOn, goToBooking, paymentDue, total, tryAgain} from './words';

/**
 * Names the method in its title only. The text for paying by card spells the name out again,
 * because it stands inside a sentence, so a new name has to be changed there as well.
 */
const card = {nl: 'Creditcard', en: 'Credit card', fr: 'Carte bancaire'};

/**
 * The button of a dialog follows from what can still be done. A failed attempt and a page that
 * didn't load offer tryAgain; success and a timeout lead to the booking; a pending payment and
 * paymentsite_payment_issue only close. That last one shares its title with the failed attempt, so
 * the text has to tell them apart. The fee text brings its own signs: a price of 1.50 and a
 * percentage of 2 read "€1.50 (2%)". The link to the conditions has {{locale}} inside its address,
 * so it works only once that is filled in.
 */
export const paymentPage = page<typeof payment>('payment_site_labels_item', {
  page_title: {nl: 'Betalen', en: 'Payment', fr: 'Paiement'},
  paymentsite_loading: {
    nl: 'Betaalmethoden ophalen',
    en: 'Getting the payment methods',
    fr: 'Chargement des moyens de paiement',
  },
  paymentmethods_title: {
    nl: 'Kies hoe je wilt betalen',
    en: 'Choose how you’d like to pay',
    fr: 'Choisissez un moyen de paiement',
  },
  paymentmethods_unselected_message: {
    nl: 'Kies eerst een betaalmethode',
    en: 'Choose a payment method first',
    fr: 'Choisissez d’abord un moyen de paiement',
  },
  paymentsite_total_label: total,
  paymentsite_amount_changed: {
    nl: 'Het bedrag is veranderd. Controleer het voordat je betaalt.',
    en: 'The amount has changed. Check it before you pay.',
    fr: 'Le montant a changé. Vérifiez-le avant de payer.',
  },
  button_continue: goOn,

  ideal_title: everywhere('iDEAL'),
  ideal_fee_free: {nl: 'Zonder extra kosten', en: 'No extra fee', fr: 'Sans frais'},
  ideal_pay_with_title: {nl: 'Betalen met iDEAL', en: 'Pay with iDEAL', fr: 'Payer avec iDEAL'},
  ideal_pay_with_text: {
    nl: 'Je rondt de betaling af bij je eigen bank.',
    en: 'You’ll complete the payment with your own bank.',
    fr: 'Vous terminerez le paiement auprès de votre banque.',
  },
  ideal_select_your_bank: {nl: 'Kies je bank', en: 'Choose your bank', fr: 'Choisissez votre banque'},
  ideal_bank_required: {
    nl: 'Kies eerst je bank',
    en: 'Choose your bank first',
    fr: 'Choisissez d’abord votre banque',
  },
  ideal_pay_with_button: {nl: 'Naar je bank', en: 'Go to your bank', fr: 'Vers ma banque'},

  credit_card_title: card,
  credit_card_pay_with_text: {
    nl: 'Betalen met creditcard',
    en: 'Pay by credit card',
    fr: 'Payer par carte bancaire',
  },
  card_number_label: {nl: 'Kaartnummer', en: 'Card number', fr: 'Numéro de carte'},
  card_card_number_placeholder: everywhere('1234 5678 9012 3456'),
  card_number_required_message: {
    nl: 'Vul je kaartnummer in',
    en: 'Enter your card number',
    fr: 'Saisissez le numéro de votre carte',
  },
  card_number_invalid_message: {
    nl: 'Dit kaartnummer klopt niet',
    en: 'This card number isn’t right',
    fr: 'Ce numéro de carte est incorrect',
  },
  // Both are plain numbers, and there may be no fee.
  card_fee_notification: {
    nl: 'Kosten voor deze kaart: €{{price}} ({{feePercentage}}%)',
    en: 'Fee for this card: €{{price}} ({{feePercentage}}%)',
    fr: 'Frais pour cette carte\u00a0: €{{price}} ({{feePercentage}}\u00a0%)',
  },
  card_fee_unknown: {
    nl: 'De kosten voor deze kaart zijn niet bekend. Ze kunnen bij dit bedrag komen.',
    en: 'The fee for this card isn’t known. It may be added to this amount.',
    fr: 'Les frais pour cette carte ne sont pas connus. Ils peuvent s’ajouter à ce montant.',
  },
  card_type: {nl: 'Soort kaart', en: 'Card type', fr: 'Type de carte'},
  card_holder_name_label: {nl: 'Naam op de kaart', en: 'Name on the card', fr: 'Nom sur la carte'},
  card_card_holder_name_placeholder: everywhere('Sanne de Vries'),
  // Also for a name with digits.
  card_holder_name_required_message: {
    nl: 'Vul de naam op de kaart in, met alleen letters',
    en: 'Enter the name on the card, using letters only',
    fr: 'Saisissez le nom sur la carte, en lettres uniquement',
  },
  card_holder_name_invalid_message: {
    nl: 'Vul de naam in zoals die op de kaart staat',
    en: 'Enter the name exactly as it is on the card',
    fr: 'Saisissez le nom tel qu’il figure sur la carte',
  },
  card_expiration_month_label: {nl: 'Vervalmaand', en: 'Expiry month', fr: 'Mois d’expiration'},
  card_expiration_month_placeholder: everywhere('MM'),
  card_expiration_year_label: {nl: 'Vervaljaar', en: 'Expiry year', fr: 'Année d’expiration'},
  card_expiration_year_placeholder: {nl: 'JJJJ', en: 'YYYY', fr: 'AAAA'},
  card_expiration_required_message: {nl: 'Kies er één', en: 'Choose one', fr: 'À choisir'},
  card_cvc_code_label: {
    nl: 'Beveiligingscode (CVC)',
    en: 'Security code (CVC)',
    fr: 'Code de sécurité (CVC)',
  },
  card_cvc_code_placeholder: everywhere('123'),
  card_cvc_required_message: {
    nl: 'Vul de beveiligingscode in',
    en: 'Enter the security code',
    fr: 'Saisissez le code de sécurité',
  },
  card_cvc_invalid_message: {
    nl: 'Deze beveiligingscode klopt niet',
    en: 'This security code isn’t right',
    fr: 'Ce code de sécurité est incorrect',
  },
  credit_card_pay_with_button: {nl: 'Betalen', en: 'Pay', fr: 'Payer'},

  paymentsite_general_conditions: part({
    general_conditions_checkbox_text: html({
      nl: '<p>Ik ga akkoord met de <a href="/{{locale}}/conditions-of-carriage">vervoersvoorwaarden</a>.</p>',
      en: '<p>I agree to the <a href="/{{locale}}/conditions-of-carriage">conditions of carriage</a>.</p>',
      fr: '<p>J’accepte les <a href="/{{locale}}/conditions-of-carriage">conditions de transport</a>.</p>',
    }),
    general_conditions_checkbox_error: {
      nl: 'Ga akkoord met de voorwaarden om te betalen',
      en: 'Agree to the conditions to continue',
      fr: 'Acceptez les conditions pour continuer',
    },
  }),

  paymentsite_outstanding_payment_title: paymentDue,
  paymentsite_outstanding_payment_text: {
    nl: 'Een eerdere betaling is niet gelukt. Betaal het openstaande bedrag om je boeking compleet te maken.',
    en: 'An earlier payment didn’t go through. Pay the amount due to complete your booking.',
    fr: 'Un paiement précédent n’a pas abouti. Réglez le solde pour compléter votre réservation.',
  },
  // The method is a name, as the bank gives it.
  paymentsite_outstanding_payment_open_payment: {
    nl: '{{payment_method}}, {{date}}: niet gelukt',
    en: '{{payment_method}}, {{date}}: declined',
    fr: '{{payment_method}}, {{date}}\u00a0: refusé',
  },
  paymentsite_outstanding_payment_amount: {nl: 'Openstaand bedrag', en: 'Amount due', fr: 'Solde'},
  paymentsite_pending_payments: dialog({
    icon: 'infoCircular',
    title: {nl: 'Betaling wordt verwerkt', en: 'Payment in progress', fr: 'Paiement en cours'},
    text: {
      nl: 'Zodra je betaling binnen is, kun je inchecken en extra’s toevoegen. Betaal je toch niet, dan vervalt de betaling binnen 15 minuten.',
      en: 'Once we’ve received your payment, you can check in and add extras. If you decide not to pay, the payment will expire within 15 minutes.',
      fr: 'Dès réception du paiement, vous pourrez vous enregistrer et ajouter des options. Si vous renoncez à payer, le paiement sera annulé sous 15\u00a0minutes.',
    },
    button: close,
  }),

  payment_is_processing: {
    nl: 'We verwerken je betaling',
    en: 'Processing your payment',
    fr: 'Traitement de votre paiement',
  },
  payment_procressing_message: {
    nl: 'Een ogenblik geduld. Houd de app open.',
    en: 'This will only take a moment. Please keep the app open.',
    fr: 'Un instant, s’il vous plaît. Gardez l’application ouverte.',
  },
  payment_takes_longer: {
    nl: 'Je bank heeft meer tijd nodig',
    en: 'Your bank needs longer',
    fr: 'Votre banque a besoin de plus de temps',
  },
  payment_takes_longer_message: {
    nl: 'Je hoeft hier niet te wachten. Bij je boeking zie je of de betaling is gelukt.',
    en: 'You don’t have to wait here. Your booking will show whether the payment went through.',
    fr: 'Inutile d’attendre ici. Votre réservation indiquera si le paiement a abouti.',
  },
  paymentsite_payment_succesful: dialog({
    icon: 'checkmarkCircular',
    title: {nl: 'Je betaling is gelukt', en: 'Payment successful', fr: 'Paiement réussi'},
    text: {
      nl: 'Alles staat in je boeking. De bevestiging komt per e-mail.',
      en: 'It’s all in your booking. We’ll email you a confirmation.',
      fr: 'Tout figure dans votre réservation. Une confirmation vous sera envoyée par e\u2011mail.',
    },
    button: goToBooking,
    image: 'cardReader',
  }),
  paymentsite_payment_error_try_again: dialog({
    icon: 'warningCircular',
    title: {nl: 'Je betaling is niet gelukt', en: 'Payment unsuccessful', fr: 'Le paiement a échoué'},
    text: {
      nl: 'Probeer het nog eens of kies een andere betaalmethode.',
      en: 'Try again or choose another payment method.',
      fr: 'Réessayez ou choisissez un autre moyen de paiement.',
    },
    button: tryAgain,
  }),
  paymentsite_session_timed_out: dialog({
    icon: 'infoCircular',
    title: {nl: 'Het duurde te lang', en: 'This took too long', fr: 'Le délai est dépassé'},
    text: {
      nl: 'Er is niets betaald. Begin opnieuw vanuit je boeking.',
      en: 'Nothing has been paid. Start again from your booking.',
      fr: 'Rien n’a été payé. Recommencez depuis votre réservation.',
    },
    button: goToBooking,
  }),
  // After a payment on the airline's site.
  paymentsite_payment_issue: dialog({
    icon: 'warningCircular',
    title: {nl: 'Je betaling is niet gelukt', en: 'Payment unsuccessful', fr: 'Le paiement a échoué'},
    text: {
      nl: 'Kijk bij je boeking of er nog iets te betalen is.',
      en: 'Check your booking to see if there’s still something to pay.',
      fr: 'Vérifiez dans votre réservation s’il reste un montant à régler.',
    },
    button: close,
  }),
  paymentsite_failed_to_load: dialog({
    icon: 'warningCircular',
    title: {
      nl: 'Betalen lukt nu niet',
      en: 'We can’t take payments right now',
      fr: 'Paiement momentanément impossible',
    },
    text: checkConnection,
    button: tryAgain,
  }),

  accepted_card_providers: {
    nl: 'Deze kaarten kun je gebruiken',
    en: 'Cards we accept',
    fr: 'Cartes acceptées',
  },
  // Follows the title of the list without a space.
  available_methods_count: {
    nl: ', aantal betaalmethoden: {{number_of_methods}}',
    en: ', payment methods available: {{number_of_methods}}',
    fr: ', moyens de paiement disponibles\u00a0: {{number_of_methods}}',
  },
  total_methods_count: {
    nl: 'Betaalmethode {{current_method_order}} van {{total_method_count}}',
    en: 'Payment method {{current_method_order}} of {{total_method_count}}',
    fr: 'Moyen de paiement {{current_method_order}} sur {{total_method_count}}',
  },
  outstanding_payment_count: {
    nl: 'Aantal mislukte betalingen: {{count_of_items}}',
    en: 'Unsuccessful payments: {{count_of_items}}',
    fr: 'Paiements échoués\u00a0: {{count_of_items}}',
  },
  select_expiration_month_and_year: {
    nl: 'Kies tot en met welke maand de kaart geldig is',
    en: 'Choose the month and year the card expires',
    fr: 'Choisissez le mois et l’année d’expiration de la carte',
  },
  cvv_field: {
    nl: 'De drie cijfers achter op de kaart, of de vier cijfers voorop',
    en: 'The three digits on the back of the card, or the four on the front',
    fr: 'Les trois chiffres au dos de la carte, ou les quatre au recto',
  },
});
