import {useCallback} from 'react';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {readOwnFlights, useOwnFlights} from '../shared/useOwnFlights';

/** The flights of who is there. Each visit asks for them anew. */
export const useShownFlights = () => {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const storedTrip = useAppSelector(({myTrips}) => myTrips.tripWillBeStored);
  // biome-ignore lint/correctness/useExhaustiveDependencies: somebody else has other flights.
  const load = useCallback(() => dispatch(readOwnFlights()), [dispatch, isLoggedIn, storedTrip]);
  useVisit(load);
  const checkInData = useOwnFlights();
  const {checkInOpenData, upcomingData, flightActiveData, isLoading} = checkInData;
  const hasFlights = checkInOpenData.length + upcomingData.length + flightActiveData.length > 0;
  // What is there stays in reach while it is read anew.
  return {isLoggedIn, checkInData, isWaiting: isLoading && !hasFlights, load};
};
