import {useState} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {keepEqual} from '../../core/store/keepEqual';
import {useAppReturn} from '../../platform/useAppReturn';
import {createBoardingPassRequests} from '../shared/boardingPassRequests';
import {readOwnFlights, useOwnFlights} from '../shared/useOwnFlights';

/**
 * The passes that were asked for, by passenger. Behind them come those of whoever has checked in since, as on the
 * other phone of a couple: what is on the screen never makes place for them.
 */
export const usePassRequests = () => {
  const dispatch = useAppDispatch();
  const asked = useAppSelector(({boardingPass}) => boardingPass.boardingPassRequestArray);
  const {checkInOpenData, flightActiveData} = useOwnFlights();
  useAppReturn(() => void dispatch(readOwnFlights()));

  const requests = [...asked].sort((one, other) => one.passengerNumber - other.passengerNumber);
  const [first] = requests;
  const numbers = requests.map(({passengerNumber}) => passengerNumber);
  const added = [...checkInOpenData, ...flightActiveData]
    .filter(
      ({bookingReference, flightId}) =>
        bookingReference === first?.bookingReference && flightId === first.flightId,
    )
    .flatMap(flight => createBoardingPassRequests(flight, Boolean(first?.isLoggedIn)))
    .filter(({passengerNumber}) => !numbers.includes(passengerNumber));
  // Flights that are read anew, and say the same, load no pass again.
  const [kept, keep] = useState(requests);
  const all = keepEqual(kept, [...requests, ...added]);
  if (all !== kept) keep(all);
  return all;
};
