import {useMemo} from 'react';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {useAppReturn} from '../platform/useAppReturn';
import {createBoardingPassRequests} from './shared/boardingPassRequests';
import {readOwnFlights, useOwnFlights} from './shared/useOwnFlights';

/**
 * The passes that were asked for, by passenger. Behind them come those of whoever has checked in since, as on the
 * other phone of a couple: what is on the screen never makes place for them.
 */
export const usePassRequests = () => {
  const dispatch = useAppDispatch();
  const asked = useAppSelector(({boardingPass}) => boardingPass.boardingPassRequestArray);
  const {checkInOpenData, flightActiveData} = useOwnFlights();
  useAppReturn(() => void dispatch(readOwnFlights()));

  const requests = useMemo(
    () => [...asked].sort((one, other) => one.passengerNumber - other.passengerNumber),
    [asked],
  );
  return useMemo(() => {
    const [first] = requests;
    const flight = [...checkInOpenData, ...flightActiveData].find(
      ({bookingReference, flightId}) =>
        bookingReference === first?.bookingReference && flightId === first.flightId,
    );
    if (!first || !flight) return requests;
    const numbers = requests.map(({passengerNumber}) => passengerNumber);
    const added = createBoardingPassRequests(flight, first.isLoggedIn).filter(
      ({passengerNumber}) => !numbers.includes(passengerNumber),
    );
    return added.length ? [...requests, ...added] : requests;
  }, [requests, checkInOpenData, flightActiveData]);
};
