export type PassengerCheckInStatus =
  'None' | 'Allowed' | 'FlightRestricted' | 'PassengerRestricted' | 'CheckedIn';
export type PassengerBoardingpassAvailability = 'None' | 'NotAvailable' | 'Available' | 'Restricted';

export type CheckInPassenger = {
  passengerNumber: number;
  checkInStatus: PassengerCheckInStatus;
  boardingpassAvailability: PassengerBoardingpassAvailability;
  firstName?: string;
  lastName?: string;
};

/** A flight that the bearer of a token can check in for. Each time is a text in the time of its airport. */
export type CheckInFlight = {
  flightId: string;
  bookingReference: string;
  displayBookingReference?: string;
  departureAirportCode: string;
  arrivalAirportCode: string;
  scheduledTimeDeparture: string;
  scheduledTimeArrival: string;
  /** Until then its boarding passes are shown. */
  flightActiveUntil?: string;
  carrierCode: string;
  flightNumber: number | string;
  checkInOpenTime?: string;
  checkInClosedTime?: string;
  isCheckInOpen?: boolean;
  passengers: CheckInPassenger[];
};

export type FlightListEnvelope = {data?: CheckInFlight[]};
