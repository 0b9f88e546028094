/*
 * Holds the wording of the flight shop in Dutch, English and French, and binds it to one language.
 * `speak` takes a language tag, chooses a locale for prices and dates, and returns functions that
 * all keep that choice, so a page passes this one object on and need not handle the tag again.
 * Words go through `textIn`, which looks at the whole tag and its fallbacks, whereas number and
 * date formats depend on its first two letters. The tables are only read here.
 */
import type {FareCode, Party} from '../../fares';
import {type Texts, textIn} from '../../texts';

/**
 * `satisfies` checks that each entry has all three languages, yet keeps the exact keys. So `text`
 * below accepts only names that exist here; with a plain `Record<string, Texts>` annotation a
 * misspelt name would compile and fail at run time.
 */
const TEXTS = {
  title: {nl: 'Kies je vlucht', en: 'Choose your flight', fr: 'Choisissez votre vol'},
  outbound: {nl: 'Heen', en: 'Outbound', fr: 'Aller'},
  inbound: {nl: 'Terug', en: 'Return', fr: 'Retour'},
  perTraveller: {nl: 'prijs per reiziger', en: 'price per passenger', fr: 'prix par passager'},
  noFlights: {
    nl: 'Op deze dag vertrekt er geen vlucht meer. Kies een andere dag.',
    en: 'There are no more flights on this day. Choose another one.',
    fr: 'Il n’y a plus de vol ce jour-là. Choisissez une autre date.',
  },
  notConnected: {
    nl: 'Tussen deze luchthavens vliegen we niet. Ga terug en kies een andere bestemming.',
    en: 'We don’t fly between these airports. Go back and choose another destination.',
    fr: 'Nous ne desservons pas cette ligne. Revenez en arrière et choisissez une autre destination.',
  },
  chooseAgain: {
    nl: 'Deze vluchten zijn niet meer te combineren. Bekijk je keuze nog eens.',
    en: 'These flights can no longer be combined. Please check your selection.',
    fr: 'Ces vols ne peuvent plus être combinés. Vérifiez votre sélection.',
  },
  fare: {nl: 'Kies je tarief', en: 'Choose your fare', fr: 'Choisissez votre tarif'},
  later: {
    nl: 'Koffers en stoelen kies je na het boeken, in de app.',
    en: 'Add bags and choose your seats in the app after booking.',
    fr: 'Bagages et sièges se choisissent après la réservation, dans l’application.',
  },
  included: {nl: 'inbegrepen', en: 'included', fr: 'inclus'},
  total: {nl: 'Totaal', en: 'Total', fr: 'Total'},
  next: {nl: 'Verder', en: 'Continue', fr: 'Continuer'},
  travellers: {nl: 'Wie gaan er mee?', en: 'Who’s travelling?', fr: 'Qui voyage\u202f?'},
  change: {nl: 'Andere vluchten kiezen', en: 'Choose other flights', fr: 'Choisir d’autres vols'},
  names: {
    nl: 'Vul de namen in zoals ze in het paspoort staan.',
    en: 'Enter the names as shown in the passport.',
    fr: 'Indiquez les noms tels qu’ils figurent sur le passeport.',
  },
  adult: {nl: 'Volwassene', en: 'Adult', fr: 'Adulte'},
  child: {nl: 'Kind', en: 'Child', fr: 'Enfant'},
  infant: {nl: 'Baby', en: 'Baby', fr: 'Bébé'},
  firstName: {nl: 'Voornaam', en: 'First name', fr: 'Prénom'},
  lastName: {nl: 'Achternaam', en: 'Last name', fr: 'Nom'},
  email: {nl: 'E-mailadres', en: 'E-mail address', fr: 'Adresse e-mail'},
  missing: {
    nl: 'Vul alle namen en je e-mailadres in.',
    en: 'Enter all names and your e-mail address.',
    fr: 'Indiquez tous les noms et votre adresse e-mail.',
  },
  account: {
    nl: 'Je vindt deze reis straks in je account.',
    en: 'You’ll find this trip in your account.',
    fr: 'Ce voyage apparaîtra dans votre compte.',
  },
  book: {nl: 'Boeken en betalen', en: 'Book and pay', fr: 'Réserver et payer'},
  booked: {nl: 'Je reis is geboekt', en: 'Your trip is booked', fr: 'Votre voyage est réservé'},
  reference: {nl: 'Boekingsnummer', en: 'Booking reference', fr: 'Référence de réservation'},
  unknownBooking: {
    nl: 'We kunnen deze boeking niet vinden.',
    en: 'We can’t find this booking.',
    fr: 'Cette réservation est introuvable.',
  },
} satisfies Record<string, Texts>;

/**
 * Index 0 is for one, index 1 for several; `party` picks by that position. A new kind in `Party`
 * does not compile until it has words here, but it must also be added by hand to the list in
 * `party`.
 */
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
    {nl: 'baby', en: 'baby', fr: 'bébé'},
    {nl: 'baby’s', en: 'babies', fr: 'bébés'},
  ],
};

/**
 * Every fare code needs an entry, because `perks` maps over the list without a check. The perks
 * are shown in the order in which they stand here.
 */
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
      en: 'Free changes up to a week before departure',
      fr: 'Modification gratuite jusqu’à une semaine avant le départ',
    },
  ],
  Zarik: [
    {nl: 'Toegang tot de lounge', en: 'Lounge access', fr: 'Accès au salon'},
    {
      nl: 'Op de dag zelf gratis een eerdere vlucht',
      en: 'Free switch to an earlier flight on the day',
      fr: 'Départ plus tôt le jour même, sans frais',
    },
  ],
};

/**
 * Keyed by the first two letters of a tag. Whatever is absent, English included, gets en-GB in
 * `speak`.
 */
const LOCALES: Partial<Record<string, string>> = {nl: 'nl-NL', fr: 'fr-FR'};

/** Everything that the shop says in the language of a tag such as "nl-be". */
export const speak = (tag: string) => {
  // The regional keys of `Texts` are in lower case, so a tag written "nl-BE" would miss the words
  // stored under "nl-be".
  const language = tag.toLowerCase();
  // Both "nl-nl" and "nl-be" give nl-NL, "fr-be" gives fr-FR, and "en-eu" or an unknown tag gives
  // en-GB.
  const locale = LOCALES[language.slice(0, 2)] ?? 'en-GB';
  // Amounts are whole euros, not cents, and are rounded for display only: 89.6 reads as €90 in
  // en-GB. Add amounts up before formatting them.
  const price = new Intl.NumberFormat(locale, {style: 'currency', currency: 'EUR', maximumFractionDigits: 0});
  const toDate = (options: Intl.DateTimeFormatOptions) => {
    // A day without a time is parsed as midnight UTC, so formatting in UTC keeps the calendar day;
    // a machine west of Greenwich would otherwise show the day before. A string that is no date
    // makes `format` throw a RangeError.
    const date = new Intl.DateTimeFormat(locale, {...options, timeZone: 'UTC'});
    return (day: string) => date.format(new Date(day));
  };
  return {
    language,
    locale,
    text: (name: keyof typeof TEXTS) => textIn(TEXTS[name], language),
    // For texts that come from outside the table above, where `text` takes a name in it.
    in: (texts: Texts) => textIn(texts, language),
    price: (amount: number) => price.format(amount),
    date: toDate({weekday: 'long', day: 'numeric', month: 'long'}),
    shortDate: toDate({weekday: 'short', day: 'numeric', month: 'short'}),
    weekday: toDate({weekday: 'short'}),
    // A count of 0 drops out, and the list fixes the order: 2 adults, 0 children and 1 infant give
    // "2 adults, 1 baby" in English. The no-break space keeps a number on the same line as its
    // word.
    party: (party: Party) =>
      (['adults', 'children', 'infants'] as const)
        .filter(kind => party[kind])
        .map(kind => `${party[kind]}\u00a0${textIn(NUMBERS[kind][party[kind] > 1 ? 1 : 0], language)}`)
        .join(', '),
    perks: (fare: FareCode) => PERKS[fare].map(perk => textIn(perk, language)),
  };
};

/**
 * Derived from `speak`, so a function added there is known at once wherever a `Speech` is passed.
 */
export type Speech = ReturnType<typeof speak>;
