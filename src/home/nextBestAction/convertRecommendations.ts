import {EMPTY_STRING} from '../../common/general';
import type {RouteAirportCodes, RouteDetailsMap} from '../../content/pages/routeDetails';
import {
  getUniqueRoutes,
  mapAirportNameFromAirportCode,
  mapImageUrlFromAirportCode,
  type RouteNames,
} from '../../search/recent/shared/nameRoutes';
import {NEXT_BEST_ACTION_ITEM_TYPE} from '../../search/recent/shared/nextBestActionItemType';
import type {
  OfferedFlight,
  OfferMetaData,
  Placement,
  UpcomingFlight,
  UpcomingPassenger,
} from './nextBestActionApi';

export type FlightOfferLegDTO = RouteAirportCodes &
  RouteNames & {
    /** With the offset of the airport. */
    departureDate?: string;
    fare?: number;
  };

export type FlightOfferDTO = {
  outboundFlight?: FlightOfferLegDTO;
  /** One way has none. */
  inboundFlight?: FlightOfferLegDTO;
  nextBestActionItemType: NEXT_BEST_ACTION_ITEM_TYPE.RECOMMENDATION;
};

export type UpcomingFlightDTO = Omit<
  UpcomingFlight,
  'bookingReference' | 'departureAirportCode' | 'arrivalAirportCode' | 'passengers'
> &
  RouteNames & {
    bookingReference: string;
    departureAirportCode: string;
    arrivalAirportCode: string;
    passengers: ReturnType<typeof mapPassengerToDTO>[];
  };

export type AncillaryOfferDTO = {
  name: string;
  treatment: string;
  contentItemId: string;
  metaData?: OfferMetaData;
};

type Answer = readonly Placement[] | undefined;

const PLACEMENT_CONSTANTS = {placementId: 'Destinations', offerType: 'flight_recommendations_SDI'};

const convertSingleOfferToDTO = ({
  departureAirportCode,
  arrivalAirportCode,
  departureDateTime,
  communicationFare,
}: OfferedFlight): FlightOfferLegDTO => ({
  departureAirportCode,
  arrivalAirportCode,
  departureDate: departureDateTime,
  fare: communicationFare,
});

const getLegs = ({outboundFlight, inboundFlight}: FlightOfferDTO) =>
  [outboundFlight, inboundFlight].filter(leg => leg !== undefined);

export const convertFlightRecommendationToDTOAndGetUniqueRoutes = (data: Answer) => {
  const placement = data?.find(
    ({placementId, offerType}) =>
      placementId === PLACEMENT_CONSTANTS.placementId && offerType === PLACEMENT_CONSTANTS.offerType,
  );
  const flightOffers = (placement?.offers ?? []).map(({flightOffer}): FlightOfferDTO => {
    const {outboundFlight, inboundFlight} = flightOffer ?? {};
    return {
      outboundFlight: outboundFlight && convertSingleOfferToDTO(outboundFlight),
      inboundFlight: inboundFlight && convertSingleOfferToDTO(inboundFlight),
      nextBestActionItemType: NEXT_BEST_ACTION_ITEM_TYPE.RECOMMENDATION,
    };
  });
  return {flightOffers, uniqueRoutes: getUniqueRoutes(flightOffers.flatMap(getLegs))};
};

export const mapPassengerToDTO = ({
  passengerNumber = 0,
  checkInStatus = EMPTY_STRING,
  boardingpassAvailability = EMPTY_STRING,
  firstName,
  lastName,
}: UpcomingPassenger) => ({passengerNumber, checkInStatus, boardingpassAvailability, firstName, lastName});

/** All that can be done for a flight is done in its booking: without one there is nothing to show. */
export const convertUpcomingFlightToDTO = (data: Answer) => {
  const {bookingReference, ...flight} = data?.[0]?.upcomingFlight ?? {};
  if (!bookingReference) return {upcomingFlight: undefined, uniqueRoutes: []};
  const {departureAirportCode = EMPTY_STRING, arrivalAirportCode = EMPTY_STRING, passengers = []} = flight;
  const upcomingFlight: UpcomingFlightDTO = {
    ...flight,
    bookingReference,
    departureAirportCode,
    arrivalAirportCode,
    // As on every other page, for as long as the editors tell nothing of the route.
    departureAirportName: departureAirportCode,
    arrivalAirportName: arrivalAirportCode,
    passengers: passengers.map(mapPassengerToDTO),
  };
  const hasRoute = departureAirportCode && arrivalAirportCode;
  return {upcomingFlight, uniqueRoutes: hasRoute ? getUniqueRoutes([upcomingFlight]) : []};
};

/** The extras of all placements, the best first. */
export const convertAncillaryOffersToDTO = (data: Answer = []): AncillaryOfferDTO[] =>
  data
    .flatMap(({offers = []}) => offers)
    .flatMap(({ancillaryOffer, contentItem}) => {
      if (!ancillaryOffer || !contentItem) return [];
      const {name = EMPTY_STRING, treatment = EMPTY_STRING, metaData} = ancillaryOffer;
      return [{name, treatment, contentItemId: contentItem.contentItemId ?? EMPTY_STRING, metaData}];
    })
    .sort((one, other) => (one.metaData?.rank ?? 0) - (other.metaData?.rank ?? 0));

/** Changes the flights themselves. */
export const nameRecommendedRoutes = (
  routes: RouteDetailsMap,
  flightOffers: readonly FlightOfferDTO[],
  upcomingFlight?: UpcomingFlightDTO,
) => {
  const flights = [...flightOffers.flatMap(getLegs), ...(upcomingFlight ? [upcomingFlight] : [])];
  for (const flight of flights) {
    mapAirportNameFromAirportCode(routes, flight);
    mapImageUrlFromAirportCode(routes, flight);
  }
};
