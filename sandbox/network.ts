/*
 * Describes the airports of the airline and works out from them the routes it flies and how long
 * each takes. Everything is built once, when the module loads, and in order: countries go into
 * airports, airports into a map by code, and the map turns a table of destinations per base into
 * routes in both directions. A code in that table without an airport throws at that point, so
 * whatever imports this module fails to start. After that the data is only read, by code or by the
 * country of a traveller.
 */
import type {Texts} from './texts';

/** Where the airline flies. Every service names, prices and times its flights from this one table. */
export type Airport = {
  /**
   * The three-letter IATA code. It has to be unique, as the map by code would keep just the last
   * of two airports, and it is what the table of destinations refers to.
   */
  code: string;
  /** The city or the island, as travellers call it. */
  name: Texts;
  /**
   * A single form for all languages, unlike the name.
   */
  officialName: string;
  /**
   * The object itself and not a code. Its code decides which base getHomeBase finds.
   */
  country: Country;
  /**
   * In degrees, north of the equator positive.
   */
  latitude: number;
  /**
   * In degrees, west of Greenwich negative: Lisbon is at -9.134.
   */
  longitude: number;
  /**
   * An IANA name, taken over from the country when the airport is made.
   */
  timeZone: string;
  scene: Scene;
};

/**
 * One time zone for a whole country; a region with another clock needs a country object of its
 * own, as the Canary Islands have.
 */
type Country = {code: string; name: Texts; timeZone: string};
export type Scene = 'sea' | 'island' | 'town' | 'city' | 'mountains';
/** The aircraft spends the night at the base. */
export type Route = {base: Airport; from: Airport; to: Airport; minutes: number};

/**
 * The names go by position, Dutch, English, French. They are all plain strings, so the type
 * checker won't notice two that are swapped.
 */
const country = (code: string, timeZone: string, nl: string, en: string, fr: string): Country => ({
  code,
  name: {nl, en, fr},
  timeZone,
});

const AT = country('AT', 'Europe/Vienna', 'Oostenrijk', 'Austria', 'Autriche');
const BE = country('BE', 'Europe/Brussels', 'België', 'Belgium', 'Belgique');
const CH = country('CH', 'Europe/Zurich', 'Zwitserland', 'Switzerland', 'Suisse');
const CY = country('CY', 'Asia/Nicosia', 'Cyprus', 'Cyprus', 'Chypre');
const CZ = country('CZ', 'Europe/Prague', 'Tsjechië', 'Czechia', 'Tchéquie');
const DE = country('DE', 'Europe/Berlin', 'Duitsland', 'Germany', 'Allemagne');
const DK = country('DK', 'Europe/Copenhagen', 'Denemarken', 'Denmark', 'Danemark');
const ES = country('ES', 'Europe/Madrid', 'Spanje', 'Spain', 'Espagne');
const FR = country('FR', 'Europe/Paris', 'Frankrijk', 'France', 'France');
const GR = country('GR', 'Europe/Athens', 'Griekenland', 'Greece', 'Grèce');
const HR = country('HR', 'Europe/Zagreb', 'Kroatië', 'Croatia', 'Croatie');
const IT = country('IT', 'Europe/Rome', 'Italië', 'Italy', 'Italie');
const MA = country('MA', 'Africa/Casablanca', 'Marokko', 'Morocco', 'Maroc');
const MT = country('MT', 'Europe/Malta', 'Malta', 'Malta', 'Malte');
const NL = country('NL', 'Europe/Amsterdam', 'Nederland', 'Netherlands', 'Pays-Bas');
const PT = country('PT', 'Europe/Lisbon', 'Portugal', 'Portugal', 'Portugal');
const TN = country('TN', 'Africa/Tunis', 'Tunesië', 'Tunisia', 'Tunisie');
const TR = country('TR', 'Europe/Istanbul', 'Turkije', 'Türkiye', 'Turquie');

/**
 * Still Spain by code and name, with only the clock replaced. Without it, local times on the
 * islands would be an hour late compared with the clocks there.
 */
const CANARY = {...ES, timeZone: 'Atlantic/Canary'};
/**
 * The same for Madeira, which stays Portugal. Its clock is an hour behind that of Lisbon.
 */
const MADEIRA = {...PT, timeZone: 'Atlantic/Madeira'};

/**
 * One string serves where the three languages agree; otherwise give all three, in the order of the
 * tuple.
 */
type Names = string | [nl: string, en: string, fr: string];

/**
 * Latitude comes before longitude. Both are numbers, so a swap compiles and shows itself only in
 * wrong distances and flight times.
 */
const airport = (
  code: string,
  country: Country,
  latitude: number,
  longitude: number,
  scene: Scene,
  officialName: string,
  names: Names,
): Airport => {
  // Brings both forms of Names down to three names, so that the rest of the code sees one shape:
  // 'Faro' becomes Faro in each language.
  const [nl, en, fr] = typeof names === 'string' ? [names, names, names] : names;
  const {timeZone} = country;
  return {code, country, latitude, longitude, timeZone, scene, officialName, name: {nl, en, fr}};
};

/**
 * A new airport goes here first and then into the table of destinations, under a base. Without the
 * second step it can be found by its code but has no flights.
 */
export const airports: readonly Airport[] = [
  airport('AMS', NL, 52.309, 4.764, 'town', 'Amsterdam Airport Schiphol', 'Amsterdam'),
  airport('EIN', NL, 51.45, 5.375, 'city', 'Eindhoven Airport', 'Eindhoven'),
  airport('RTM', NL, 51.957, 4.437, 'city', 'Rotterdam The Hague Airport', 'Rotterdam'),
  airport('BRU', BE, 50.901, 4.484, 'town', 'Brussels Airport', ['Brussel', 'Brussels', 'Bruxelles']),
  airport('ORY', FR, 48.723, 2.379, 'city', 'Paris-Orly', ['Parijs (Orly)', 'Paris (Orly)', 'Paris (Orly)']),
  airport('NTE', FR, 47.153, -1.611, 'town', 'Nantes Atlantique', 'Nantes'),
  airport('LYS', FR, 45.726, 5.091, 'town', 'Lyon-Saint Exupéry', 'Lyon'),
  airport('MPL', FR, 43.576, 3.963, 'sea', 'Montpellier Méditerranée', 'Montpellier'),
  airport('MRS', FR, 43.436, 5.215, 'sea', 'Marseille Provence', 'Marseille'),
  airport('NCE', FR, 43.665, 7.215, 'sea', "Nice Côte d'Azur", 'Nice'),
  airport('AJA', FR, 41.924, 8.803, 'sea', 'Ajaccio Napoléon Bonaparte', 'Ajaccio'),
  airport('ALC', ES, 38.282, -0.558, 'sea', 'Alicante-Elche', 'Alicante'),
  airport('AGP', ES, 36.675, -4.499, 'sea', 'Málaga-Costa del Sol', 'Málaga'),
  airport('BCN', ES, 41.297, 2.078, 'city', 'Barcelona-El Prat', ['Barcelona', 'Barcelona', 'Barcelone']),
  airport('VLC', ES, 39.489, -0.482, 'city', 'Valencia', ['Valencia', 'Valencia', 'Valence']),
  airport('SVQ', ES, 37.418, -5.893, 'town', 'Sevilla-San Pablo', ['Sevilla', 'Seville', 'Séville']),
  airport('GRO', ES, 41.901, 2.761, 'sea', 'Girona-Costa Brava', ['Girona', 'Girona', 'Gérone']),
  airport('PMI', ES, 39.552, 2.739, 'sea', 'Palma de Mallorca', ['Mallorca', 'Mallorca', 'Majorque']),
  airport('IBZ', ES, 38.873, 1.373, 'island', 'Ibiza', 'Ibiza'),
  airport('MAH', ES, 39.863, 4.219, 'island', 'Menorca', ['Menorca', 'Menorca', 'Minorque']),
  airport('LPA', CANARY, 27.932, -15.387, 'sea', 'Gran Canaria', 'Gran Canaria'),
  airport('TFS', CANARY, 28.044, -16.573, 'mountains', 'Tenerife Sur', ['Tenerife', 'Tenerife', 'Ténérife']),
  airport('ACE', CANARY, 28.945, -13.605, 'island', 'César Manrique-Lanzarote', 'Lanzarote'),
  airport('FUE', CANARY, 28.453, -13.864, 'sea', 'Fuerteventura', 'Fuerteventura'),
  airport('LIS', PT, 38.774, -9.134, 'town', 'Humberto Delgado', ['Lissabon', 'Lisbon', 'Lisbonne']),
  airport('OPO', PT, 41.248, -8.681, 'town', 'Francisco Sá Carneiro', 'Porto'),
  airport('FAO', PT, 37.014, -7.966, 'sea', 'Gago Coutinho', 'Faro'),
  airport('FNC', MADEIRA, 32.698, -16.774, 'mountains', 'Madeira', ['Madeira', 'Madeira', 'Madère']),
  airport('FCO', IT, 41.8, 12.239, 'town', 'Leonardo da Vinci-Fiumicino', 'Rome'),
  airport('NAP', IT, 40.886, 14.291, 'sea', 'Napoli-Capodichino', ['Napels', 'Naples', 'Naples']),
  airport('VCE', IT, 45.505, 12.352, 'town', 'Marco Polo', ['Venetië', 'Venice', 'Venise']),
  airport('PSA', IT, 43.684, 10.393, 'town', 'Galileo Galilei', ['Pisa', 'Pisa', 'Pise']),
  airport('CTA', IT, 37.467, 15.066, 'mountains', 'Fontanarossa', ['Catania', 'Catania', 'Catane']),
  airport('PMO', IT, 38.176, 13.091, 'sea', 'Falcone-Borsellino', ['Palermo', 'Palermo', 'Palerme']),
  airport('OLB', IT, 40.899, 9.518, 'sea', 'Olbia Costa Smeralda', ['Sardinië', 'Sardinia', 'Sardaigne']),
  airport('BRI', IT, 41.139, 16.761, 'island', 'Karol Wojtyła', 'Bari'),
  airport('ATH', GR, 37.936, 23.944, 'town', 'Eleftherios Venizelos', ['Athene', 'Athens', 'Athènes']),
  airport('HER', GR, 35.34, 25.18, 'island', 'Heraklion Nikos Kazantzakis', ['Kreta', 'Crete', 'Crète']),
  airport('RHO', GR, 36.405, 28.086, 'island', 'Diagoras', ['Rhodos', 'Rhodes', 'Rhodes']),
  airport('KGS', GR, 36.793, 27.092, 'island', 'Ippokratis', 'Kos'),
  airport('CFU', GR, 39.602, 19.912, 'island', 'Ioannis Kapodistrias', ['Korfoe', 'Corfu', 'Corfou']),
  airport('ZTH', GR, 37.751, 20.884, 'sea', 'Dionysios Solomos', ['Zakynthos', 'Zakynthos', 'Zante']),
  airport('JTR', GR, 36.399, 25.479, 'island', 'Santorini', ['Santorini', 'Santorini', 'Santorin']),
  airport('SPU', HR, 43.539, 16.298, 'sea', 'Split', 'Split'),
  airport('DBV', HR, 42.561, 18.268, 'town', 'Ruđer Bošković', 'Dubrovnik'),
  airport('PUY', HR, 44.894, 13.922, 'sea', 'Pula', 'Pula'),
  airport('MLA', MT, 35.857, 14.478, 'island', 'Malta', ['Malta', 'Malta', 'Malte']),
  airport('LCA', CY, 34.875, 33.625, 'sea', 'Larnaca', 'Larnaca'),
  airport('AYT', TR, 36.899, 30.801, 'sea', 'Antalya', 'Antalya'),
  airport('BJV', TR, 37.251, 27.664, 'island', 'Milas-Bodrum', 'Bodrum'),
  airport('DLM', TR, 36.713, 28.793, 'sea', 'Dalaman', 'Dalaman'),
  airport('RAK', MA, 31.607, -8.036, 'town', 'Marrakech-Menara', ['Marrakesh', 'Marrakesh', 'Marrakech']),
  airport('AGA', MA, 30.325, -9.413, 'sea', 'Al Massira', 'Agadir'),
  airport('DJE', TN, 33.875, 10.775, 'sea', 'Djerba-Zarzis', 'Djerba'),
  airport('ZRH', CH, 47.458, 8.548, 'mountains', 'Flughafen Zürich', ['Zürich', 'Zurich', 'Zurich']),
  airport('GVA', CH, 46.238, 6.109, 'mountains', 'Genève Aéroport', ['Genève', 'Geneva', 'Genève']),
  airport('INN', AT, 47.26, 11.344, 'mountains', 'Innsbruck', 'Innsbruck'),
  airport('SZG', AT, 47.793, 13.004, 'mountains', 'W. A. Mozart', ['Salzburg', 'Salzburg', 'Salzbourg']),
  airport('BER', DE, 52.362, 13.501, 'city', 'Berlin Brandenburg', ['Berlijn', 'Berlin', 'Berlin']),
  airport('CPH', DK, 55.618, 12.656, 'city', 'Kastrup', ['Kopenhagen', 'Copenhagen', 'Copenhague']),
  airport('PRG', CZ, 50.101, 14.26, 'town', 'Václav Havel', ['Praag', 'Prague', 'Prague']),
];

/**
 * Must stand above the routes, which look their airports up in it while the module loads.
 */
const byCode = new Map(airports.map(airport => [airport.code, airport]));

/**
 * Gives undefined for an unknown code, and the case of the letters counts. Callers have to deal
 * with that, as the demo bookings do by falling back on UTC.
 */
export const findAirport = (code: string) => byCode.get(code);

/** Elsewhere there is none to buy access to. The editors tell of each. */
export const airportsWithLounge: readonly string[] = ['AMS', 'ORY', 'LIS', 'FAO', 'BCN', 'VCE', 'NCE', 'PMI'];

/**
 * In kilometres, the mean radius, which makes the distance one in kilometres too.
 */
const EARTH_RADIUS = 6371;
/**
 * An average of 780 kilometres an hour.
 */
const KILOMETRES_PER_MINUTE = 13;
/**
 * Added once to each flight, whatever its distance, so a short hop takes longer per kilometre than
 * a long flight.
 */
const MINUTES_ON_THE_GROUND = 35;

/**
 * The functions of Math work in radians, while the table holds degrees.
 */
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * Just what the distance needs; an Airport fits as it is.
 */
type Position = {latitude: number; longitude: number};

/** In kilometres, over the surface of the earth. */
export const getDistance = (from: Position, to: Position) => {
  // Only the latitudes are needed by themselves. Of the longitudes the difference counts, so that
  // one is converted below.
  const [fromLatitude, toLatitude] = [toRadians(from.latitude), toRadians(to.latitude)];
  // The spherical law of cosines: this is the cosine of the angle between the two places as seen
  // from the centre of the earth.
  const cosine =
    Math.sin(fromLatitude) * Math.sin(toLatitude) +
    Math.cos(fromLatitude) * Math.cos(toLatitude) * Math.cos(toRadians(to.longitude - from.longitude));
  // For two places that are the same, rounding can bring the cosine a hair above 1, and Math.acos
  // would then give NaN. The limit makes the distance 0 instead.
  return EARTH_RADIUS * Math.acos(Math.min(1, cosine));
};

/** Doors closed to doors open, in steps of five minutes. */
export const getFlightMinutes = (from: Airport, to: Airport) =>
  Math.round((MINUTES_ON_THE_GROUND + getDistance(from, to) / KILOMETRES_PER_MINUTE) / 5) * 5;

/** From each base of the airline. */
const DESTINATIONS = {
  AMS: `NCE MPL MRS AJA ALC AGP BCN VLC SVQ GRO PMI IBZ MAH LPA TFS ACE FUE LIS OPO FAO FNC FCO NAP VCE PSA CTA PMO
    OLB BRI ATH HER RHO KGS CFU ZTH JTR SPU DBV PUY MLA LCA AYT BJV DLM RAK AGA DJE ZRH GVA INN SZG BER CPH PRG`,
  EIN: 'ALC AGP BCN VLC SVQ PMI IBZ TFS LIS FAO FCO PSA ATH HER RHO SPU AYT RAK PRG CPH INN',
  RTM: 'ALC AGP BCN VLC GRO PMI IBZ FAO LIS NCE MPL FCO VCE PUY SPU HER SZG INN',
  BRU: 'ALC AGP VLC PMI IBZ TFS FAO NCE HER RHO KGS MLA',
  ORY: 'ALC AGP SVQ PMI IBZ LPA TFS LIS OPO FAO FNC NAP VCE CTA PMO ATH HER DBV SPU RAK AGA DJE CPH BER PRG AMS',
  NTE: 'BCN VLC AGP PMI TFS LIS OPO FNC FCO NAP HER DBV RAK AGA DJE AJA',
  LYS: 'SVQ AGP PMI LIS OPO FAO FNC CTA HER ATH SPU RAK AGA DJE AJA',
};

/** Each in both directions. */
export const routes: readonly Route[] = Object.entries(DESTINATIONS).flatMap(([base, destinations]) =>
  destinations.split(/\s+/).flatMap(code => {
    // The split on white space lets the list of a base run over several lines.
    const [from, to] = [byCode.get(base), byCode.get(code)];
    // Stops a typing error in the table at once, with the route in the message, and tells the type
    // checker that both airports exist from here on.
    if (!from || !to) throw new Error(`No airport for the route ${base}-${code}`);
    // Orly to Amsterdam is about 433 kilometres: 433 / 13 is 33.3, with 35 on the ground 68.3, and
    // to the nearest five that makes 70 minutes.
    const minutes = getFlightMinutes(from, to);
    // Both directions keep the same base and the same minutes. The order of the bases carries over
    // into the routes, and getHomeBase takes the first match: a traveller from France gets ORY,
    // which stands before NTE and LYS, and one from the Netherlands AMS and not EIN.
    return [
      {base: from, from, to, minutes},
      {base: from, from: to, to: from, minutes},
    ];
  }),
);

/** Where travellers of a country leave from. Who has no base near by comes to Amsterdam. */
export const getHomeBase = (countryCode?: string | null) =>
  routes.find(({base}) => base.country.code === countryCode)?.base.code ?? 'AMS';
