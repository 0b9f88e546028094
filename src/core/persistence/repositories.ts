import {getToday} from '../../common/dates';
import {RealmRepository} from './RealmRepository';
import type {RecentlySearchedFlightModel, RecentlySearchedFlightWithPassengersModel} from './realmModels';

const ROUTE_AND_DATES = [
  'departureAirportCode',
  'arrivalAirportCode',
  'outboundFlightDate',
  'inboundFlightDate',
] as const;

type RouteAndDates = Pick<RecentlySearchedFlightModel, (typeof ROUTE_AND_DATES)[number]>;

class SearchedFlightRepository<
  Name extends 'RecentlySearchedFlight' | 'RecentlySearchedFlightWithPassengers',
> extends RealmRepository<Name> {
  protected findSameFlights(flight: RouteAndDates) {
    return this.find(
      this.createQueryWithAndStatement(ROUTE_AND_DATES),
      ROUTE_AND_DATES.map(name => flight[name]),
    );
  }
}

export class RecentlySearchedFlightRepository extends SearchedFlightRepository<'RecentlySearchedFlight'> {
  constructor() {
    super('RecentlySearchedFlight');
  }

  checkDuplicateExists(flight: RouteAndDates) {
    return this.findSameFlights(flight);
  }
}

export class RecentlySearchedFlightWithPassengersRepository extends SearchedFlightRepository<'RecentlySearchedFlightWithPassengers'> {
  constructor() {
    super('RecentlySearchedFlightWithPassengers');
  }

  /** Flights can still be found for the current day. */
  getAlreadyDepartedFlights() {
    return this.find('outboundFlightDate < $0', [getToday()]);
  }

  /** Infants do not count, nor how adults and children are split. */
  async checkDuplicateExists(
    flight: RouteAndDates & Pick<RecentlySearchedFlightWithPassengersModel, 'adultAndChildCount'>,
  ) {
    const flights = await this.findSameFlights(flight);
    return flights.filter(({adultAndChildCount}) => adultAndChildCount === flight.adultAndChildCount);
  }
}

export class DestinationsAirportRepository extends RealmRepository<'DestinationsAirport'> {
  constructor() {
    super('DestinationsAirport');
  }
}

export class DestinationsRouteRepository extends RealmRepository<'DestinationsRoute'> {
  constructor() {
    super('DestinationsRoute');
  }
}

export class DestinationsCityRepository extends RealmRepository<'DestinationsCity'> {
  constructor() {
    super('DestinationsCity');
  }
}
