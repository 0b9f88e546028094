// Times stay the texts that they are: each tells the time of its airport.

/** "BeforeCheckIn", "Boarded", "NoShow" and others; only this one makes a difference here. */
export type LiftStatus = 'CheckedIn' | (string & {});

type Price = {amount?: number; currencyCode?: string};

export type PassengerInfo = {count?: number; hasSeatAssignment?: boolean; liftStatus: LiftStatus};

export type FlightInfo = {
  flightId: string;
  departureAirportCode: string;
  arrivalAirportCode: string;
  carrierCode: string;
  flightNumber: number;
  scheduledTimeDeparture: string;
};

/** A flight of the day, the booked one included. */
export type Fare = FlightInfo & {
  journeyKey: string;
  fareKey: string;
  scheduledTimeArrival: string;
  /** As in "01:20". */
  flightDuration: string;
  aircraftType: string;
  /** The one that is booked. */
  isSelected: boolean;
  isAvailable: boolean;
  unavailableReason?: string;
  availabilityCount: number;
  price?: {baseFare?: Price; taxFeeTotal?: Price};
};

export type FlightAvailability = {
  inTimeWindow?: boolean;
  isEligible?: boolean;
  flightInfo: FlightInfo;
  passengerInfo?: PassengerInfo;
  fares?: Fare[];
};

export type BookingAvailability = {outbound?: FlightAvailability; inbound?: FlightAvailability};
export type FlyAheadAvailabilityEnvelope = {data?: BookingAvailability};

export type FlightMoveKeys = Pick<Fare, 'journeyKey' | 'fareKey'>;
export type MoveFlightsRequest = {outbound?: FlightMoveKeys; inbound?: FlightMoveKeys};
