/*
 * Turns the airports and routes of the network module into content items that link to each other.
 * Each kind sits in a map by code, filled at load in order of need: countries, then the airports
 * that point to them, then drawings, then the cities that use both. Lookups go through one
 * function that throws on an unknown code, so a wrong reference fails at once and doesn't become
 * an empty link. The exported list holds airports and routes; countries and cities are reached
 * through their links.
 */
import {airports, findAirport, routes} from '../../network';
import {everywhere, type Texts} from '../../texts';
import type {Drawing} from '../drawings';
import {isLandmark} from '../landmarks';
import {type Item, image} from '../writing';

type CountryItem = Item<{country_name: 'text'}>;
type AirportItem = Item<{
  code: 'text';
  name: 'text';
  airport_official_name: 'text';
  airport_country: {linked: {country_name: 'text'}};
}>;
type CityItem = Item<{
  city_airports: {list: {code: 'text'}};
  general_asset_from_bynder__kontent_asset: 'image';
}>;

/**
 * The kind comes first, so a city and an airport with the same code stay apart: 'route', 'BCN' and
 * 'OPO' give route_bcn_opo.
 */
const toCodename = (kind: string, ...codes: string[]) => [kind, ...codes].join('_').toLowerCase();

/**
 * Airports in the same country yield the same key, and a Map keeps one entry per key, so a country
 * gets a single item. If their names differed, the last airport would win.
 */
const countries = new Map<string, CountryItem>(
  airports.map(({country: {code, name}}) => [
    code,
    {codename: toCodename('country', code), type: 'destinations_country', values: {country_name: name}},
  ]),
);

/**
 * Shared by all four maps. Some calls run while a later map is being filled, so a map has to be
 * declared above the ones that look things up in it.
 */
const find = <Found>(items: ReadonlyMap<string, Found>, code: string) => {
  const item = items.get(code);
  if (!item) throw new Error(`The network has no "${code}"`);
  return item;
};

const airportItems = new Map<string, AirportItem>(
  airports.map(({code, name, officialName, country}) => [
    code,
    {
      codename: toCodename('airport', code),
      type: 'destinations_airport',
      values: {
        code: everywhere(code),
        name,
        airport_official_name: everywhere(officialName),
        airport_country: find(countries, country.code),
      },
    },
  ]),
);

/** The same item wherever a page needs it, so that names agree. */
export const getAirport = (code: string) => find(airportItems, code);

/**
 * An airport that counts as a landmark is drawn by its own code, another by its scene. The index
 * keeps airports with the same scene distinct: the third airport gets its scene followed by -2.
 * Reordering the airports therefore changes their drawings.
 */
const drawings = new Map<string, Drawing>(
  airports.map(({code, scene}, index) => [code, `${isLandmark(code) ? code : scene}-${index}`]),
);

/** The picture of a destination. */
export const getDrawing = (code: string) => find(drawings, code);

/**
 * Each city is built from one airport and filed under that airport's code, so the list of airports
 * in it has exactly one item.
 */
const cities = new Map<string, CityItem>(
  airports.map(({code}) => [
    code,
    {
      codename: toCodename('city', code),
      type: 'destinations_city',
      values: {
        city_airports: [getAirport(code)],
        general_asset_from_bynder__kontent_asset: image(getDrawing(code)),
      },
    },
  ]),
);

/** By the code of its airport. */
export const getCity = (code: string) => find(cities, code);

const join = (from: Texts, to: Texts): Texts => ({
  nl: `${from.nl} – ${to.nl}`,
  en: `${from.en} – ${to.en}`,
  fr: `${from.fr} – ${to.fr}`,
});

/** Flown only by who changes planes, so not for sale by themselves. */
const connections = [['BCN', 'OPO']].map(codes => {
  const [from, to] = codes.map(findAirport);
  // Checked at load, so a mistyped code stops here with both codes in the message, as in
  // "BCN,OPO".
  if (!from || !to) throw new Error(`No airport for the connection ${codes}`);
  return {from, to};
});

/**
 * Connections take the same shape as routes, and nothing in the item marks the difference. Each
 * pair counts in one direction only: BCN-OPO is listed, and OPO-BCN would need a pair of its own.
 * A route passes no drawing to image; the picture of its destination is found through the linked
 * city.
 */
export const network: Item[] = [
  ...airportItems.values(),
  ...[...routes, ...connections].map(({from, to}) => ({
    codename: toCodename('route', from.code, to.code),
    type: 'destinations_route',
    values: {
      code: everywhere(`${from.code}-${to.code}`),
      name: join(from.name, to.name),
      route_departure: getAirport(from.code),
      route_arrival: getAirport(to.code),
      route_destination: getCity(to.code),
      general_asset_from_bynder__kontent_asset: image(),
    },
  })),
];
