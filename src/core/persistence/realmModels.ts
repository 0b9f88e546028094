/** The kinds of values that a property can have; those with a question mark may be absent. */
export const REALM_OBJECT_TYPE = {
  string: 'string',
  optionalString: 'string?',
  date: 'date',
  optionalDate: 'date?',
  objectId: 'objectId',
  int: 'int',
  number: 'int',
  optionalNumber: 'int?',
} as const;

const {string, optionalString, date, optionalDate, objectId, int, optionalNumber} = REALM_OBJECT_TYPE;

const base = {_id: objectId, createdAt: date} as const;

const recentlySearchedFlight = {
  ...base,
  departureAirportCode: string,
  arrivalAirportCode: string,
  outboundFlightDate: date,
  inboundFlightDate: optionalDate,
} as const;

export const REALM_SCHEMAS = {
  RecentlySearchedFlight: recentlySearchedFlight,
  RecentlySearchedFlightWithPassengers: {
    ...recentlySearchedFlight,
    adultCount: int,
    childCount: int,
    infantCount: int,
    adultAndChildCount: int,
  },
  DestinationsAirport: {...base, codename: string, iataCode: string, name: string},
  DestinationsRoute: {
    ...base,
    codename: string,
    routeKey: string,
    departureAirportIATACode: string,
    departureAirportName: string,
    arrivalAirportIATACode: string,
    arrivalAirportName: string,
    destinationCityCodename: string,
  },
  DestinationsCity: {
    ...base,
    codename: string,
    assetName: string,
    assetUrl: string,
    assetWidth: optionalNumber,
    assetHeight: optionalNumber,
    assetRenditionsDefaultUrl: optionalString,
  },
} as const;

type Kinds = {string: string; date: Date; objectId: string; int: number};
type ValueOf<Type> = Type extends `${infer Kind extends keyof Kinds}?`
  ? Kinds[Kind]
  : Kinds[Type & keyof Kinds];
type Entity<Schema> = {
  [Name in keyof Schema as Schema[Name] extends `${string}?` ? never : Name]: ValueOf<Schema[Name]>;
} & {
  [Name in keyof Schema as Schema[Name] extends `${string}?` ? Name : never]?: ValueOf<Schema[Name]>;
};

export type SchemaName = keyof typeof REALM_SCHEMAS;
export type RealmModel<Name extends SchemaName> = Entity<(typeof REALM_SCHEMAS)[Name]>;

export type RecentlySearchedFlightModel = RealmModel<'RecentlySearchedFlight'>;
export type RecentlySearchedFlightWithPassengersModel = RealmModel<'RecentlySearchedFlightWithPassengers'>;
