/*
 * Holds the texts of the site's simple pages in three languages, with links to go on from there.
 * The keys of pages are route patterns behind the language: ":reference" stands for any one part
 * of the path, and the braces after ":change" list the spellings that are accepted there, one for
 * each language. The resale page stands apart, since its address doesn't start with the language.
 * Ways that recur come from findFlights and callUs, which must be declared above the pages because
 * these use them while the module loads. Nothing here builds markup; the data is plain text.
 */
import type {Texts} from '../texts';

/**
 * A link with its text. An href without a scheme is written from behind the language, like the
 * keys of pages but without the slash in front. It therefore has to be resolved against the root
 * of a language: as an ordinary relative link on "/nl-nl/offers/greek-islands", "shop/flights"
 * would lead to "/nl-nl/offers/shop/flights" instead of "/nl-nl/shop/flights". The links to call
 * and to mail are complete addresses with a scheme of their own and must not get anything in
 * front, so code that resolves an href has to leave those as they are.
 */
export type Way = {text: Texts; href: string};
type Page = {title: Texts; text: Texts; ways?: Way[]};

/**
 * Leads into the shop with just the two airports, and readOrder fills in the rest. For "PMI" the
 * query is ds=AMS&as=PMI: without "r" it becomes a single journey, without a day it starts
 * tomorrow, and without counts it is for one adult, because zero is raised to the minimum of one.
 * The destination goes into the address as it is, so it must be a plain airport code. It also has
 * to be one that findAirport knows, as readOrder returns nothing otherwise, and one with flights
 * from AMS, or the shop shows its alert instead of a form.
 */
const findFlights = (destination: string): Way => ({
  text: {nl: 'Zoek vluchten', en: 'Search flights', fr: 'Rechercher un vol'},
  href: `shop/flights?ds=AMS&as=${destination}`,
});

/**
 * Shared by the resale page and the page for changing a booking, so a change here shows on both.
 * The href is the key "/service/contact" of pages without its slash; if that key is renamed, this
 * has to follow, and the type check won't notice, because an href is any string. That page in turn
 * offers the links to call and to mail. It is one object and not a copy for each page, so don't
 * alter it in place for one of them.
 */
const callUs: Way = {
  text: {nl: 'Neem contact op', en: 'Contact us', fr: 'Nous contacter'},
  href: 'service/contact',
};

/** Where somebody sells a ticket on. */
export const resale: Page = {
  title: {nl: 'Ticket doorverkopen', en: 'Resell your ticket', fr: 'Revendre votre billet'},
  text: {
    nl: 'Kun je niet mee? Wij zoeken iemand die in jouw plaats vliegt. Is je ticket verkocht, dan krijg je je geld terug.',
    en: 'Can’t make it? We’ll look for somebody to fly in your place. Once your ticket is sold, you get your money back.',
    fr: 'Un empêchement\u202f? Nous cherchons quelqu’un pour voler à votre place. Une fois le billet vendu, vous êtes remboursé.',
  },
  ways: [callUs],
};

/** What the site says where the texts of the app lead, by the path behind the language, and the ways on from there. */
export const pages: Readonly<Record<`/${string}`, Page>> = {
  '/holidays': {
    title: {nl: 'Vliegvakanties', en: 'Holidays', fr: 'Séjours'},
    text: {
      nl: 'Vlucht en hotel in één keer geboekt, met transfer als je dat wilt.',
      en: 'Book your flight and hotel together, with a transfer if you like.',
      fr: 'Réservez le vol et l’hôtel ensemble, avec transfert si vous le souhaitez.',
    },
    ways: [findFlights('PMI')],
  },
  '/hotels': {
    title: {nl: 'Hotels', en: 'Hotels', fr: 'Hôtels'},
    text: {
      nl: 'Van strandhotel tot kamer in de oude stad: op al onze bestemmingen slaap je goed.',
      en: 'From beach resorts to rooms in the old town: sleep well wherever we fly.',
      fr: 'De l’hôtel de plage à la chambre en vieille ville, dormez bien partout où nous volons.',
    },
    ways: [findFlights('LIS')],
  },
  '/car-rental': {
    title: {nl: 'Auto huren', en: 'Rent a car', fr: 'Louer une voiture'},
    text: {
      nl: 'Je auto staat klaar op de luchthaven. Neem je rijbewijs en een creditcard mee.',
      en: 'Your car is waiting at the airport. Bring your driving licence and a credit card.',
      fr: 'Votre voiture vous attend à l’aéroport. Munissez-vous de votre permis et d’une carte de crédit.',
    },
  },
  '/offers/greek-islands': {
    title: {nl: 'Griekse eilanden', en: 'Greek islands', fr: 'Îles grecques'},
    text: {
      nl: 'Van april tot en met oktober vliegen we je rechtstreeks naar de zon.',
      en: 'From April to October we fly you straight to the sun.',
      fr: 'D’avril à octobre, nos vols directs vous emmènent au soleil.',
    },
    ways: [findFlights('HER')],
  },
  '/offers/long-weekend': {
    title: {nl: 'Een lang weekend weg', en: 'Away for a long weekend', fr: 'Un long week-end ailleurs'},
    text: {
      nl: 'Vertrek op vrijdag en ben maandag weer thuis, met alleen handbagage.',
      en: 'Leave on Friday and be home on Monday, with hand luggage only.',
      fr: 'Partez le vendredi et rentrez le lundi, avec un simple bagage à main.',
    },
    ways: [findFlights('LIS')],
  },
  '/offers/canary-islands': {
    title: {nl: 'Canarische Eilanden', en: 'Canary Islands', fr: 'Îles Canaries'},
    text: {
      nl: 'Ook in januari is het hier ruim twintig graden.',
      en: 'Even in January it’s over twenty degrees here.',
      fr: 'Même en janvier, il y fait plus de vingt degrés.',
    },
    ways: [findFlights('LPA')],
  },
  '/quillmark': {
    title: {nl: 'Quillmark', en: 'Quillmark', fr: 'Quillmark'},
    text: {
      nl: 'Spaar bij elke vlucht en betaal minder voor de lounge. Lid worden is gratis.',
      en: 'Earn points on every flight and pay less for the lounge. Joining is free.',
      fr: 'Cumulez des points à chaque vol et payez moins cher l’accès au salon. L’adhésion est gratuite.',
    },
  },
  '/service/faq': {
    title: {nl: 'Veelgestelde vragen', en: 'Frequently asked questions', fr: 'Questions fréquentes'},
    text: {
      nl: 'Hoe laat moet ik op de luchthaven zijn? Twee uur voor vertrek, in drukke weken drie.',
      en: 'When should I be at the airport? Two hours before departure, or three in busy weeks.',
      fr: 'Quand arriver à l’aéroport\u202f? Deux heures avant le départ, trois en période d’affluence.',
    },
  },
  '/service/contact': {
    title: {nl: 'Contact', en: 'Contact us', fr: 'Nous contacter'},
    text: {
      nl: 'Bel of mail ons, elke dag van 7 tot 23 uur. Houd je boekingsnummer bij de hand.',
      en: 'Call or e-mail us, every day from 7 am to 11 pm. Have your booking reference ready.',
      fr: 'Appelez-nous ou écrivez-nous tous les jours de 7 h à 23 h, référence de réservation en main.',
    },
    ways: [
      {text: {nl: 'Bel ons', en: 'Call us', fr: 'Nous appeler'}, href: 'tel:+31201234567'},
      {text: {nl: 'Mail ons', en: 'E-mail us', fr: 'Nous écrire'}, href: 'mailto:service@korbelund.example'},
    ],
  },
  '/service/at-the-airport': {
    title: {nl: 'Goed voorbereid op reis', en: 'Get ready for your trip', fr: 'Bien préparer son voyage'},
    text: {
      nl: 'Het is deze week druk op Schiphol: wees er drie uur voor vertrek. Check thuis in, houd je paspoort bij de hand en stop vloeistoffen in een doorzichtig zakje.',
      en: 'Schiphol is busy this week: arrive three hours before departure. Check in at home, keep your passport handy and put liquids in a clear bag.',
      fr: 'Il y a affluence à Schiphol cette semaine\u00a0: arrivez trois heures avant le départ. Enregistrez-vous chez vous, gardez votre passeport à portée de main et vos liquides en sachet transparent.',
    },
  },
  '/service/travelling-with-a-baby': {
    title: {nl: 'Reizen met een baby', en: 'Travelling with a baby', fr: 'Voyager avec un bébé'},
    text: {
      nl: 'Tot twee jaar reist je kind bij je op schoot. De kinderwagen gaat gratis mee.',
      en: 'Until the age of two, your child travels on your lap. The pushchair comes along for free.',
      fr: 'Jusqu’à deux ans, votre enfant voyage sur vos genoux. La poussette est transportée gratuitement.',
    },
  },
  '/conditions-of-carriage': {
    title: {nl: 'Vervoersvoorwaarden', en: 'Conditions of carriage', fr: 'Conditions de transport'},
    text: {
      nl: 'Hier staat wat je van ons mag verwachten, en wij van jou.',
      en: 'This is what you can expect from us, and what we expect from you.',
      fr: 'Voici ce que vous pouvez attendre de nous, et ce que nous attendons de vous.',
    },
  },
  '/privacy': {
    title: {nl: 'Privacybeleid', en: 'Privacy policy', fr: 'Politique de confidentialité'},
    text: {
      nl: 'We bewaren alleen wat we voor je reis nodig hebben.',
      en: 'We only keep what we need for your trip.',
      fr: 'Nous ne conservons que ce qui est nécessaire à votre voyage.',
    },
  },
  '/cookies': {
    title: {nl: 'Cookiebeleid', en: 'Cookie policy', fr: 'Politique en matière de cookies'},
    text: {
      nl: 'Jij kiest welke cookies we gebruiken, en kunt dat altijd veranderen.',
      en: 'You choose which cookies we use, and can change your mind at any time.',
      fr: 'Vous choisissez les cookies que nous utilisons et pouvez changer d’avis à tout moment.',
    },
  },
  '/disclaimer': {
    title: {nl: 'Disclaimer', en: 'Disclaimer', fr: 'Mentions légales'},
    text: {
      nl: 'We doen ons best om alles op deze site te laten kloppen.',
      en: 'We do our best to keep everything on this site correct.',
      fr: 'Nous veillons à l’exactitude de tout ce que présente ce site.',
    },
  },
  '/:change{change-booking|boeking-wijzigen|modifier-reservation}/:reference': {
    title: {nl: 'Boeking wijzigen', en: 'Change your booking', fr: 'Modifier votre réservation'},
    text: {
      nl: 'Een andere dag, een andere naam of toch niet op reis? We regelen het samen met je.',
      en: 'Another day, another name or not travelling after all? We’ll sort it out with you.',
      fr: 'Une autre date, un autre nom ou un voyage annulé\u202f? Nous nous en occupons avec vous.',
    },
    ways: [callUs],
  },
  '/my-korbelund/bookings/:reference/hold-luggage': {
    title: {nl: 'Ruimbagage toevoegen', en: 'Add hold luggage', fr: 'Ajouter un bagage en soute'},
    text: {
      nl: 'Neem tot 30 kilo per reiziger mee in het ruim.',
      en: 'Check in up to 30 kilos per passenger.',
      fr: 'Emportez jusqu’à 30 kilos en soute par passager.',
    },
  },
  '/my-korbelund/bookings/:reference/cabin-luggage': {
    title: {nl: 'Cabinekoffer toevoegen', en: 'Add a cabin bag', fr: 'Ajouter un bagage cabine'},
    text: {
      nl: 'Je koffer reist boven je stoel mee, en jij loopt na de landing zo door.',
      en: 'Your bag travels above your seat, and you walk straight out after landing.',
      fr: 'Votre valise voyage au-dessus de vous\u00a0: à l’arrivée, vous sortez sans attendre.',
    },
  },
  '/my-korbelund/bookings/:reference/seats': {
    title: {nl: 'Je stoel kiezen', en: 'Choose your seat', fr: 'Choisir mon siège'},
    text: {
      nl: 'Aan het raam, aan het gangpad of met extra beenruimte.',
      en: 'By the window, on the aisle or with extra legroom.',
      fr: 'Côté hublot, côté couloir ou avec plus d’espace pour les jambes.',
    },
  },
  '/my-korbelund/bookings/:reference/special-luggage': {
    title: {nl: 'Sportspullen meenemen', en: 'Bring your sports gear', fr: 'Emporter du matériel de sport'},
    text: {
      nl: 'Fiets, surfplank of golftas: meld ze uiterlijk twee dagen voor vertrek aan.',
      en: 'Bike, surfboard or golf bag: let us know at least two days before departure.',
      fr: 'Vélo, planche de surf ou sac de golf\u00a0: prévenez-nous au moins deux jours avant le départ.',
    },
  },
  '/my-korbelund/bookings/:reference/fast-track': {
    title: {
      nl: 'Sneller door de controle',
      en: 'Get through security faster',
      fr: 'Passer plus vite les contrôles',
    },
    text: {
      nl: 'Met een eigen rij bij de security ben je binnen een paar minuten bij de gate.',
      en: 'With a separate security lane, you’re at the gate in minutes.',
      fr: 'Grâce à une file réservée, vous êtes à la porte d’embarquement en quelques minutes.',
    },
  },
};
