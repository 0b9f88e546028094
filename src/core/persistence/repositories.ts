import {RealmRepository} from './RealmRepository';

export class RecentlySearchedFlightRepository extends RealmRepository {
  constructor() {
    super('RecentlySearchedFlight');
  }
}

export class RecentlySearchedFlightWithPassengersRepository extends RealmRepository {
  constructor() {
    super('RecentlySearchedFlightWithPassengers');
  }
}

export class DestinationsAirportRepository extends RealmRepository {
  constructor() {
    super('DestinationsAirport');
  }
}

export class DestinationsRouteRepository extends RealmRepository {
  constructor() {
    super('DestinationsRoute');
  }
}

export class DestinationsCityRepository extends RealmRepository {
  constructor() {
    super('DestinationsCity');
  }
}
