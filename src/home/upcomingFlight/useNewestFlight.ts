import {useMemo} from 'react';
import {useOwnFlights} from '../../checkin/shared/useOwnFlights';
import {useAppSelector} from '../../core/store/hooks';
import {mapPassengerToDTO, type UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';

/**
 * The next flight, with who has checked in by now. Its other pages may have heard of that later than home did, and
 * without a network home would go on asking for it.
 */
export const useNewestFlight = (flight: UpcomingFlightDTO): UpcomingFlightDTO => {
  const toldAt = useAppSelector(({nextBestAction}) => nextBestAction.data.toldAt ?? 0);
  const {checkInOpenData, flightActiveData} = useOwnFlights();
  return useMemo(() => {
    const newer = [...checkInOpenData, ...flightActiveData].find(
      other =>
        other.bookingReference === flight.bookingReference &&
        other.flightId === flight.flightId &&
        other.toldAt > toldAt,
    );
    return newer ? {...flight, passengers: newer.passengers.map(mapPassengerToDTO)} : flight;
  }, [flight, toldAt, checkInOpenData, flightActiveData]);
};
