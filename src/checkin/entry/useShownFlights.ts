import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {getCheckInFromApi, getLogoutUserStoredCheckInFromBookingReferance} from '../checkInSlice';

/** The flights of who is there: of the account, or of the booking that a guest keeps. Each visit asks for them anew. */
export const useShownFlights = () => {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const storedTrip = useAppSelector(({myTrips}) => myTrips.tripWillBeStored);
  const checkInData = useAppSelector(({checkIn}) =>
    isLoggedIn ? checkIn.checkIn : checkIn.logoutUserStoredCheckInData,
  );
  const load = useCallback(() => {
    if (isLoggedIn) dispatch(getCheckInFromApi());
    else if (storedTrip.flightDate) dispatch(getLogoutUserStoredCheckInFromBookingReferance(storedTrip));
  }, [dispatch, isLoggedIn, storedTrip]);
  const visit = useVisit();
  useFocusEffect(useCallback(() => visit(load, load), [visit, load]));
  return {isLoggedIn, checkInData, load};
};
