import type {RecentlySearchedFlightModel} from '../../core/persistence/realmModels';
import {toDay} from '../../search/recent/shared/convertRecentSearches';
import type {FlightRequest, FlightSearchRequest} from './nextBestActionApi';

export const convertRecentlySearchedFlightToFlightSearchRequest = (
  searches: readonly RecentlySearchedFlightModel[],
): FlightSearchRequest[] =>
  searches.map(({departureAirportCode, arrivalAirportCode, outboundFlightDate, inboundFlightDate}) => {
    const outboundFlight: FlightRequest = {
      departureAirportCode,
      arrivalAirportCode,
      departureDate: toDay(outboundFlightDate),
    };
    if (!inboundFlightDate) return {outboundFlight};
    return {
      outboundFlight,
      inboundFlight: {
        departureAirportCode: arrivalAirportCode,
        arrivalAirportCode: departureAirportCode,
        departureDate: toDay(inboundFlightDate),
      },
    };
  });
