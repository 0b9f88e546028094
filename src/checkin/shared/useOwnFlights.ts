import {useMemo} from 'react';
import {useAppSelector} from '../../core/store/hooks';
import type {AppDispatch, RootState} from '../../core/store/RootState';
import {
  type CheckInListState,
  getCheckInFromApi,
  getLogoutUserStoredCheckInFromBookingReferance,
} from '../checkInSlice';
import {moveFlightsOn} from '../convertCheckInFlights';
import {useTimetable} from './useTimetable';

/** Asks for the flights of who is there: of the account, or of the booking that a guest keeps. */
export const readOwnFlights = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const {auth, myTrips} = getState();
  const {tripWillBeStored} = myTrips;
  if (auth.tokens.isLoggedIn) dispatch(getCheckInFromApi());
  else if (tripWillBeStored.flightDate)
    dispatch(getLogoutUserStoredCheckInFromBookingReferance(tripWillBeStored));
};

/** These flights, as they stand now. */
export const useOwnFlights = (): CheckInListState => {
  const list = useAppSelector(({auth, checkIn}) =>
    auth.tokens.isLoggedIn ? checkIn.checkIn : checkIn.logoutUserStoredCheckInData,
  );
  const {checkInOpenData, upcomingData, flightActiveData} = list;
  const flights = [...checkInOpenData, ...upcomingData, ...flightActiveData];
  const moves = useTimetable(flights);
  // Each visit reads them anew, which is a new list even without an answer.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the flights are those of the list.
  return useMemo(() => {
    const {openData, ...others} = moveFlightsOn(flights);
    return {...list, ...others, checkInOpenData: openData};
  }, [list, moves]);
};
