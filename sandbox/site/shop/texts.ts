import type {FareCode, Party} from '../../fares';
import {type Texts, textIn} from '../../texts';

const TEXTS = {
  title: {nl: 'Kies je vlucht', en: 'Choose your flight', fr: 'Choisissez votre vol'},
  outbound: {nl: 'Heen', en: 'Outbound', fr: 'Aller'},
  inbound: {nl: 'Terug', en: 'Return', fr: 'Retour'},
  perTraveller: {nl: 'prijs per reiziger', en: 'price per traveller', fr: 'prix par voyageur'},
  noFlights: {
    nl: 'Op deze dag vertrekt er geen vlucht meer. Kies een andere dag.',
    en: 'No more flights leave on this day. Choose another day.',
    fr: 'Plus aucun vol ne part ce jour-là. Choisissez un autre jour.',
  },
  notConnected: {
    nl: 'Tussen deze luchthavens vliegen we niet. Ga terug en kies een andere bestemming.',
    en: 'We do not fly between these airports. Go back and choose another destination.',
    fr: 'Nous ne volons pas entre ces aéroports. Revenez en arrière et choisissez une autre destination.',
  },
  chooseAgain: {
    nl: 'Deze vluchten passen niet meer bij elkaar. Bekijk je keuze nog eens.',
    en: 'These flights no longer go together. Please check your choice.',
    fr: 'Ces vols ne vont plus ensemble. Vérifiez votre choix.',
  },
  fare: {nl: 'Kies je tarief', en: 'Choose your fare', fr: 'Choisissez votre tarif'},
  later: {
    nl: 'Koffers en stoelen kies je na het boeken, in de app.',
    en: 'You choose bags and seats after booking, in the app.',
    fr: "Vous choisirez bagages et sièges après la réservation, dans l'application.",
  },
  included: {nl: 'inbegrepen', en: 'included', fr: 'inclus'},
  total: {nl: 'Totaal', en: 'Total', fr: 'Total'},
  next: {nl: 'Verder', en: 'Continue', fr: 'Continuer'},
  travellers: {nl: 'Wie gaan er mee?', en: 'Who is travelling?', fr: 'Qui voyage\u202f?'},
  change: {nl: 'Andere vluchten kiezen', en: 'Choose other flights', fr: "Choisir d'autres vols"},
  names: {
    nl: 'Vul de namen in zoals ze in het paspoort staan.',
    en: 'Enter the names as they are in the passport.',
    fr: 'Indiquez les noms tels qu’ils figurent sur le passeport.',
  },
  adult: {nl: 'Volwassene', en: 'Adult', fr: 'Adulte'},
  child: {nl: 'Kind', en: 'Child', fr: 'Enfant'},
  infant: {nl: 'Baby', en: 'Infant', fr: 'Bébé'},
  firstName: {nl: 'Voornaam', en: 'First name', fr: 'Prénom'},
  lastName: {nl: 'Achternaam', en: 'Last name', fr: 'Nom'},
  email: {nl: 'E-mailadres', en: 'E-mail address', fr: 'Adresse e-mail'},
  missing: {
    nl: 'Vul alle namen en je e-mailadres in.',
    en: 'Enter all names and your e-mail address.',
    fr: 'Indiquez tous les noms et votre adresse e-mail.',
  },
  account: {
    nl: 'Deze reis komt bij je account te staan.',
    en: 'This trip will be in your account.',
    fr: 'Ce voyage apparaîtra dans votre compte.',
  },
  book: {nl: 'Boeken en betalen', en: 'Book and pay', fr: 'Réserver et payer'},
  booked: {nl: 'Je reis is geboekt', en: 'Your trip is booked', fr: 'Votre voyage est réservé'},
  reference: {nl: 'Boekingsnummer', en: 'Booking reference', fr: 'Numéro de réservation'},
  unknownBooking: {
    nl: 'Deze boeking kennen we niet.',
    en: 'We do not know this booking.',
    fr: 'Nous ne connaissons pas cette réservation.',
  },
} satisfies Record<string, Texts>;

const NUMBERS: Record<keyof Party, [one: Texts, several: Texts]> = {
  adults: [
    {nl: 'volwassene', en: 'adult', fr: 'adulte'},
    {nl: 'volwassenen', en: 'adults', fr: 'adultes'},
  ],
  children: [
    {nl: 'kind', en: 'child', fr: 'enfant'},
    {nl: 'kinderen', en: 'children', fr: 'enfants'},
  ],
  infants: [
    {nl: 'baby', en: 'infant', fr: 'bébé'},
    {nl: "baby's", en: 'infants', fr: 'bébés'},
  ],
};

const PERKS: Record<FareCode, Texts[]> = {
  Tirno: [
    {
      nl: 'Kleine tas onder de stoel',
      en: 'Small bag under the seat',
      fr: 'Petit sac sous le siège',
    },
  ],
  Velko: [
    {
      nl: 'Tot een week voor vertrek gratis omboeken',
      en: 'Free rebooking until a week before departure',
      fr: "Modification gratuite jusqu'à une semaine avant le départ",
    },
  ],
  Zarik: [
    {nl: 'Toegang tot de lounge', en: 'Access to the lounge', fr: 'Accès au salon'},
    {
      nl: 'Op de dag zelf gratis een eerdere vlucht',
      en: 'An earlier flight on the day itself, free of charge',
      fr: 'Un vol plus tôt le jour même, sans frais',
    },
  ],
};

const LOCALES: Partial<Record<string, string>> = {nl: 'nl-NL', fr: 'fr-FR'};

/** Everything that the shop says in the language of a tag such as "nl-be". */
export const speak = (tag: string) => {
  const language = tag.toLowerCase();
  const locale = LOCALES[language.slice(0, 2)] ?? 'en-GB';
  const price = new Intl.NumberFormat(locale, {style: 'currency', currency: 'EUR', maximumFractionDigits: 0});
  const toDate = (options: Intl.DateTimeFormatOptions) => {
    const date = new Intl.DateTimeFormat(locale, {...options, timeZone: 'UTC'});
    return (day: string) => date.format(new Date(day));
  };
  return {
    language,
    locale,
    text: (name: keyof typeof TEXTS) => textIn(TEXTS[name], language),
    in: (texts: Texts) => textIn(texts, language),
    price: (amount: number) => price.format(amount),
    date: toDate({weekday: 'long', day: 'numeric', month: 'long'}),
    shortDate: toDate({weekday: 'short', day: 'numeric', month: 'short'}),
    weekday: toDate({weekday: 'short'}),
    party: (party: Party) =>
      (['adults', 'children', 'infants'] as const)
        .filter(kind => party[kind])
        .map(kind => `${party[kind]} ${textIn(NUMBERS[kind][party[kind] > 1 ? 1 : 0], language)}`)
        .join(', '),
    perks: (fare: FareCode) => PERKS[fare].map(perk => textIn(perk, language)),
  };
};

export type Speech = ReturnType<typeof speak>;
