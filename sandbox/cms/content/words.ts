// One word for one thing, on all pages of the app and the site:
//   boeking         booking            réservation
//   boekingsnummer  booking reference  référence de réservation
//   reis            trip               voyage
//   reiziger        passenger          passager
//   inchecken       check in           s’enregistrer
//   boardingpass    boarding pass      carte d’embarquement
//   handbagage      hand luggage       bagage à main          all that comes on board
//   cabinekoffer    cabin bag          bagage cabine          the large piece of it
//   ruimbagage      hold luggage       bagage en soute
//   extra’s         extras             options               all that can be added to a booking
// French buttons speak for who presses them ("mes voyages"), all other texts speak to the reader.

// What several pages say in the same words:

export const myKorbelund = {nl: 'Mijn Korbelund', en: 'My Korbelund', fr: 'Mon Korbelund'};
export const logIn = {nl: 'Inloggen', en: 'Log in', fr: 'Se connecter'};
export const logInOrRegister = {
  nl: 'Inloggen of registreren',
  en: 'Log in or register',
  fr: 'Se connecter ou s’inscrire',
};
export const continueAsGuest = {
  nl: 'Verder als gast',
  en: 'Continue as a guest',
  fr: 'Continuer en invité',
};
export const logOut = {nl: 'Uitloggen', en: 'Log out', fr: 'Se déconnecter'};
export const tryAgain = {nl: 'Opnieuw proberen', en: 'Try again', fr: 'Réessayer'};
export const checkConnection = {
  nl: 'Controleer je verbinding, of probeer het zo nog eens.',
  en: 'Check your connection, or try again in a moment.',
  fr: 'Vérifiez votre connexion, ou réessayez dans un instant.',
};
export const goToHome = {nl: 'Naar Home', en: 'Go to Home', fr: 'Retour à l’accueil'};
export const notNow = {nl: 'Niet nu', en: 'Not now', fr: 'Plus tard'};
export const goOn = {nl: 'Verder', en: 'Continue', fr: 'Continuer'};
export const cancel = {nl: 'Annuleren', en: 'Cancel', fr: 'Annuler'};
export const okay = {nl: 'Oké', en: 'OK', fr: 'D’accord'};
export const close = {nl: 'Sluiten', en: 'Close', fr: 'Fermer'};
export const add = {nl: 'Toevoegen', en: 'Add', fr: 'Ajouter'};
export const included = {nl: 'Inbegrepen', en: 'Included', fr: 'Inclus'};
export const soldOut = {nl: 'Uitverkocht', en: 'Sold out', fr: 'Complet'};
export const baby = {nl: 'baby', en: 'baby', fr: 'bébé'};
export const outbound = {nl: 'Heenvlucht', en: 'Outbound flight', fr: 'Vol aller'};
export const inbound = {nl: 'Terugvlucht', en: 'Return flight', fr: 'Vol retour'};
export const goToBooking = {nl: 'Naar je boeking', en: 'Go to your booking', fr: 'Voir ma réservation'};
export const paymentDue = {nl: 'Nog te betalen', en: 'Payment due', fr: 'Solde à régler'};
export const goToPayment = {nl: 'Naar betalen', en: 'Go to payment', fr: 'Aller au paiement'};
export const findBooking = {nl: 'Boeking zoeken', en: 'Find a booking', fr: 'Trouver une réservation'};
export const bookingReference = {
  nl: 'Boekingsnummer',
  en: 'Booking reference',
  fr: 'Référence de réservation',
};
export const yourBooking = {nl: 'Je boeking', en: 'Your booking', fr: 'Votre réservation'};
export const viewBoardingPass = {
  nl: 'Boardingpass bekijken',
  en: 'View boarding pass',
  fr: 'Carte d’embarquement',
};
export const checkIn = {nl: 'Inchecken', en: 'Check in', fr: 'S’enregistrer'};
export const total = {nl: 'Totaal', en: 'Total', fr: 'Total'};
export const checkInOpensInDays = {
  nl: 'Inchecken over {{numberOfDays}} dagen',
  en: 'Check-in opens in {{numberOfDays}} days',
  fr: 'Enregistrement dans {{numberOfDays}}\u00a0jours',
};
export const passengersCheckedIn = {
  nl: '{{numberOfPeopleCheckedIn}} van {{totalNumberOfPeople}} ingecheckt',
  en: '{{numberOfPeopleCheckedIn}} of {{totalNumberOfPeople}} checked in',
  fr: 'Enregistrement\u00a0: {{numberOfPeopleCheckedIn}} sur {{totalNumberOfPeople}}',
};
