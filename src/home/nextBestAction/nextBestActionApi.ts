/** What the next-best-action service speaks, as far as the app reads it. Any field of an answer may be missing. */

export type FlightRequest = {
  departureAirportCode: string;
  arrivalAirportCode: string;
  /** As "yyyy-MM-dd". */
  departureDate: string;
};
export type FlightSearchRequest = {outboundFlight: FlightRequest; inboundFlight?: FlightRequest};

export type FlightRecommendationsRequest = {
  countryCode: string;
  flightSearches: FlightSearchRequest[];
  channel: 'Mobile';
  maxOffers: number;
  marketingTrackingId: string;
  deviceId: string;
};

export type OfferedFlight = {
  departureAirportCode?: string;
  arrivalAirportCode?: string;
  /** With the offset of the airport. */
  departureDateTime?: string;
  communicationFare?: number;
};

/** By what the service knows an offer again. */
export type OfferMetaData = {
  channel?: string;
  contextName?: string;
  direction?: string;
  group?: string;
  interactionId?: string;
  issue?: string;
  name?: string;
  rank?: number;
  subjectId?: string;
};

type Offer = {
  flightOffer?: {outboundFlight?: OfferedFlight; inboundFlight?: OfferedFlight};
  ancillaryOffer?: {name?: string; treatment?: string; metaData?: OfferMetaData};
  /** The item of the CMS that describes the extra. */
  contentItem?: {contentItemId?: string};
};

export type UpcomingPassenger = {
  passengerNumber?: number;
  checkInStatus?: string;
  boardingpassAvailability?: string;
  firstName?: string;
  lastName?: string;
};

export type UpcomingFlight = {
  departureAirportCode?: string;
  arrivalAirportCode?: string;
  flightId?: string;
  carrierCode?: string;
  flightNumber?: number;
  scheduledTimeDeparture?: string;
  scheduledTimeArrival?: string;
  flightActiveUntil?: string;
  checkInOpenTime?: string;
  checkInClosedTime?: string;
  isCheckInOpen?: boolean;
  bookingReference?: string;
  displayBookingReference?: string;
  paymentStatus?: string;
  passengers?: UpcomingPassenger[];
  isEligibleForFlyAhead?: boolean;
};

export type Placement = {
  placementId?: string;
  offerType?: string;
  offers?: Offer[];
  upcomingFlight?: UpcomingFlight;
};

export type FlightRecommendationsResponse = {data?: Placement[]};

export type RecommendationFeedbackRequest = OfferMetaData & {outcome: 'Clicked'};
