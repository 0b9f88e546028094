// What analytics reads of the records of the features above it: theirs hold more.

type Amount = {amount?: number};

export type ReportedPassenger = {passengerType?: string; infant?: object};

export type ReportedFlight = {
  departureAirportCode?: string;
  arrivalAirportCode?: string;
  flightNumber?: number | string;
  carrierCode?: string;
  scheduledTimeDeparture?: string;
  reservedFare?: {
    fareClass?: string;
    fareCode?: string;
    brandedFare?: string;
    cabinClass?: string;
    baseFare?: Amount;
  };
  seats?: {
    /** The `value` is the number of the seat. */
    passengerBoughtProduct?: {code?: string; value?: number | string; price?: Amount};
    isSeatSelectAllowed?: boolean;
  }[];
  productAvailability?: {category?: string; products?: {code?: string}[]}[];
};

/** A booking that is open for changes. */
export type ReportedSession = {
  bookingReference?: string;
  passengers?: ReportedPassenger[];
  outboundFlight?: ReportedFlight;
  inboundFlight?: ReportedFlight;
  financialSummary?: {balanceDue?: number; total?: number};
};

type ReportedProduct = {code?: string; isSelected?: boolean; isBought?: boolean; price?: Amount};
type ProductsOfFlight = {passengers?: {products?: ReportedProduct[]}[]};

/** What can be bought of one kind of luggage. Empty until it is loaded. */
export type ReportedAvailability = {outboundFlight?: ProductsOfFlight; inboundFlight?: ProductsOfFlight};

/** The flight that somebody changes to for free. */
export type ReportedFare = {
  departureAirportCode?: string;
  arrivalAirportCode?: string;
  carrierCode?: string;
  flightNumber?: number | string;
  scheduledTimeDeparture?: string;
  fareKey?: string;
  price?: {baseFare?: Amount & {currencyCode?: string}};
};
