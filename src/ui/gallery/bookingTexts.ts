/**
 * Holds sample texts for the areas of a booking in English, Dutch and French, with the same keys
 * in each. The English object sets the shape: the other two are typed as `typeof en`, so a key
 * added here must be added to both before the types check again. The type sees strings only, so it
 * can't tell whether a text has been translated. Numbers and places such as 32 kg and Malaga are
 * written into the sentences, and a change to one has to be made in all three languages.
 * `bookingTexts` then joins them under their language codes.
 */
const en = {
  seat: {
    title: 'Seats',
    productSelectedText: 'Seat',
    productNotSelected: 'No seat chosen',
    buttonLabel: 'Choose seats',
    babyLabel: 'baby',
  },
  cabinLuggage: {
    title: 'Cabin luggage',
    defaultProductText: 'Bag under the seat included',
    productSelectedText: 'Bag in the overhead bin included',
    productNotSelected: 'No bag in the overhead bin',
    buttonLabel: 'Add',
    badgeText: 'A place on board isn’t guaranteed',
    babyLabel: 'baby',
  },
  holdLuggage: {
    title: 'Hold luggage',
    productSelectedText: 'kg',
    productNotSelected: 'No hold luggage',
    buttonLabel: 'Add',
    babyLabel: 'baby',
  },
  holdLuggageInfantInfo: 'Your baby may bring 10 kg of hold luggage.',
  holdLuggageMaximumWeightInfoText: 'One bag may weigh 32 kg at most. Spread the weight over several bags.',
  lounge: {
    title: 'Lounge access',
    productSelectedText: 'Included',
    productNotSelected: 'Not included',
    buttonLabel: 'Add',
  },
  noLounge: 'There’s no lounge available for your flight from Malaga.',
  soldOut: 'Sold out',
  outstandingPayment: {
    title: 'Your payment didn’t succeed',
    description: 'Pay what is still due to keep what you have chosen.',
    buttonLabel: 'Pay now',
    productSelectedText: '',
    productNotSelected: '',
  },
  pendingPayment: {
    title: 'Your payment is on its way',
    description: 'It can take a few hours. Until then you can’t change your booking.',
    buttonLabel: 'Got it',
    productSelectedText: '',
    productNotSelected: '',
  },
  freeChange: {
    title: 'Change your flight for free',
    description: 'Prefer to leave earlier or later? Take another flight on the same day.',
    buttonLabel: 'Choose another flight',
  },
};

/**
 * The shape holds in both directions: a missing key fails the type check, and so does an extra
 * one, such as a `babyLabel` under `lounge`, which has none in English. Some words are rightly the
 * same as in English, 'kg' and 'baby' among them, so equal text is no sign of a forgotten
 * translation. Dutch writes compounds as one word: 'Ruimbagage' has no space to break at, where
 * 'Hold luggage' can go over two lines. Short buttons grow most, from the 3 letters of 'Add' to
 * the 9 of 'Toevoegen'.
 */
const nl: typeof en = {
  seat: {
    title: 'Stoelen',
    productSelectedText: 'Stoel',
    productNotSelected: 'Geen stoel gekozen',
    buttonLabel: 'Stoelen kiezen',
    babyLabel: 'baby',
  },
  cabinLuggage: {
    title: 'Handbagage',
    defaultProductText: 'Tas onder de stoel inbegrepen',
    productSelectedText: 'Koffer in het bagagevak inbegrepen',
    productNotSelected: 'Geen koffer in het bagagevak',
    buttonLabel: 'Toevoegen',
    badgeText: 'Plaats aan boord niet gegarandeerd',
    babyLabel: 'baby',
  },
  holdLuggage: {
    title: 'Ruimbagage',
    productSelectedText: 'kg',
    productNotSelected: 'Geen ruimbagage',
    buttonLabel: 'Toevoegen',
    babyLabel: 'baby',
  },
  holdLuggageInfantInfo: 'Je baby mag 10 kg ruimbagage meenemen.',
  holdLuggageMaximumWeightInfoText:
    'Een koffer mag hoogstens 32 kg wegen. Verdeel het gewicht over meer koffers.',
  lounge: {
    title: 'Toegang tot de lounge',
    productSelectedText: 'Inbegrepen',
    productNotSelected: 'Niet inbegrepen',
    buttonLabel: 'Toevoegen',
  },
  noLounge: 'Voor je vlucht vanaf Malaga is geen lounge beschikbaar.',
  soldOut: 'Uitverkocht',
  outstandingPayment: {
    title: 'Je betaling is niet gelukt',
    description: 'Betaal wat nog openstaat om te houden wat je hebt gekozen.',
    buttonLabel: 'Nu betalen',
    productSelectedText: '',
    productNotSelected: '',
  },
  pendingPayment: {
    title: 'Je betaling wordt verwerkt',
    description: 'Dat kan een paar uur duren. Tot die tijd kun je je boeking niet wijzigen.',
    buttonLabel: 'Begrepen',
    productSelectedText: '',
    productNotSelected: '',
  },
  freeChange: {
    title: 'Gratis van vlucht wisselen',
    description: 'Liever eerder of later vertrekken? Neem een andere vlucht op dezelfde dag.',
    buttonLabel: 'Andere vlucht kiezen',
  },
};

const fr: typeof en = {
  seat: {
    title: 'Sièges',
    productSelectedText: 'Siège',
    productNotSelected: 'Aucun siège choisi',
    buttonLabel: 'Choisir des sièges',
    babyLabel: 'bébé',
  },
  cabinLuggage: {
    title: 'Bagages cabine',
    defaultProductText: 'Sac sous le siège inclus',
    productSelectedText: 'Bagage dans le compartiment supérieur inclus',
    productNotSelected: 'Aucun bagage dans le compartiment supérieur',
    buttonLabel: 'Ajouter',
    badgeText: 'Place à bord non garantie',
    babyLabel: 'bébé',
  },
  holdLuggage: {
    title: 'Bagages en soute',
    productSelectedText: 'kg',
    productNotSelected: 'Aucun bagage en soute',
    buttonLabel: 'Ajouter',
    babyLabel: 'bébé',
  },
  holdLuggageInfantInfo: 'Votre bébé a droit à 10 kg de bagages en soute.',
  holdLuggageMaximumWeightInfoText:
    'Une valise ne peut pas dépasser 32 kg. Répartissez le poids sur plusieurs valises.',
  lounge: {
    title: 'Accès au salon',
    productSelectedText: 'Inclus',
    productNotSelected: 'Non inclus',
    buttonLabel: 'Ajouter',
  },
  noLounge: 'Malaga\u00a0: aucun salon n’est disponible pour votre vol.',
  soldOut: 'Complet',
  outstandingPayment: {
    title: 'Votre paiement n’a pas abouti',
    description: 'Réglez le montant dû pour garder ce que vous avez choisi.',
    buttonLabel: 'Payer maintenant',
    productSelectedText: '',
    productNotSelected: '',
  },
  pendingPayment: {
    title: 'Votre paiement est en cours de traitement',
    description:
      'Cela peut prendre quelques heures. Entre-temps, vous ne pouvez pas modifier votre réservation.',
    buttonLabel: 'Compris',
    productSelectedText: '',
    productNotSelected: '',
  },
  freeChange: {
    title: 'Changez de vol gratuitement',
    description: 'Vous préférez partir plus tôt ou plus tard\u202f? Prenez un autre vol le même jour.',
    buttonLabel: 'Choisir un autre vol',
  },
};

/** What the areas of a booking say, to see where words get long. */
export const bookingTexts = {en, nl, fr};
