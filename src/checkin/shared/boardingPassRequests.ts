import {convertDateToSpecificFormat, DEFAULT_BBL_DATE_FORMAT} from '../../common/dates';
import {EMPTY_STRING} from '../../common/general';
import type {BoardingPassRequest} from '../boardingPassSlice';
import type {CheckInPassenger} from '../checkInApi';
import type {CheckInFlightDTO} from '../convertCheckInFlights';

/** Other services than the check-in write the same words without promising them. */
type Passenger = Omit<CheckInPassenger, 'checkInStatus' | 'boardingpassAvailability'> &
  Record<'checkInStatus' | 'boardingpassAvailability', string>;

type Flight = Pick<CheckInFlightDTO, 'bookingReference' | 'flightId' | 'scheduledTimeDeparture'> & {
  passengers: readonly Passenger[];
};

/** Of those who have checked in: whose pass is ready, or everybody whose pass is not kept back. */
const OFFERS = {
  available: ({boardingpassAvailability}: Passenger) => boardingpassAvailability === 'Available',
  unrestricted: ({boardingpassAvailability}: Passenger) => boardingpassAvailability !== 'Restricted',
};

/** Whose boarding passes of a flight the viewer shows, for `setBoardingPassRequestArray`. */
export const createBoardingPassRequests = (
  {bookingReference, flightId, scheduledTimeDeparture, passengers}: Flight,
  isLoggedIn: boolean,
  offer: keyof typeof OFFERS = 'available',
): BoardingPassRequest[] =>
  passengers
    .filter(({checkInStatus}) => checkInStatus === 'CheckedIn')
    .filter(OFFERS[offer])
    .map(({passengerNumber, firstName = EMPTY_STRING, lastName = EMPTY_STRING}) => ({
      bookingReference,
      flightId,
      passengerNumber,
      firstName,
      lastName,
      flightDate: convertDateToSpecificFormat(scheduledTimeDeparture, DEFAULT_BBL_DATE_FORMAT),
      isLoggedIn,
    }));
