import {useMemo} from 'react';
import type {UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';

type Passengers = Pick<
  UpcomingFlightDTO['passengers'][number],
  'checkInStatus' | 'boardingpassAvailability'
>[];

const readPassengers = (passengers: Passengers = []) => {
  const checkedIn = passengers.filter(({checkInStatus}) => checkInStatus === 'CheckedIn').length;
  const hasPass = passengers.some(
    ({checkInStatus, boardingpassAvailability}) =>
      boardingpassAvailability === 'Available' ||
      (checkInStatus === 'Allowed' && boardingpassAvailability === 'NotAvailable'),
  );
  return {
    isBoardingPassCardVisible: checkedIn > 0 && hasPass,
    isAllPassengerCheckedIn: checkedIn > 0 && checkedIn === passengers.length,
  };
};

export const useUpcomingFlight = (passengers?: Passengers) =>
  useMemo(() => readPassengers(passengers), [passengers]);

/** Without a word about the payment there is nothing to pay. */
export const isPaymentCompleted = ({paymentStatus}: Pick<UpcomingFlightDTO, 'paymentStatus'>) =>
  (paymentStatus ?? 'paid').toLowerCase() === 'paid';

export type UpcomingFlightAction = 'manageBooking' | 'checkIn' | 'boardingPass';

/** The one thing to do next for a flight. */
export const getUpcomingFlightAction = (
  flight: Pick<UpcomingFlightDTO, 'paymentStatus' | 'isCheckInOpen'>,
  {isBoardingPassCardVisible, isAllPassengerCheckedIn}: ReturnType<typeof readPassengers>,
): UpcomingFlightAction => {
  if (!isPaymentCompleted(flight)) return 'manageBooking';
  if (flight.isCheckInOpen && !isAllPassengerCheckedIn) return 'checkIn';
  return isBoardingPassCardVisible ? 'boardingPass' : 'manageBooking';
};
