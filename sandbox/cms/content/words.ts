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
  fr: 'Continuer sans compte',
};
export const logOut = {nl: 'Uitloggen', en: 'Log out', fr: 'Se déconnecter'};
export const tryAgain = {nl: 'Opnieuw proberen', en: 'Try again', fr: 'Réessayer'};
export const checkConnection = {
  nl: 'Controleer je verbinding en probeer het nog eens.',
  en: 'Check your connection and try again.',
  fr: 'Vérifiez votre connexion, puis réessayez.',
};
export const goToHome = {nl: 'Naar Home', en: 'Go to Home', fr: 'Retour à l’accueil'};
export const notNow = {nl: 'Niet nu', en: 'Not now', fr: 'Plus tard'};
export const goOn = {nl: 'Verder', en: 'Continue', fr: 'Continuer'};
export const checkIn = {nl: 'Inchecken', en: 'Check in', fr: 'S’enregistrer'};
export const total = {nl: 'Totaal', en: 'Total', fr: 'Total'};
