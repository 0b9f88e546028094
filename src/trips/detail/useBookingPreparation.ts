import {useCallback, useEffect} from 'react';
import {clearSelectedBound} from '../../ancillaries/flyAheadSlice';
import type {BookingDetailParams} from '../../core/navigation/RootParamList';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {clearShopping} from '../../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../myTripsSlice';
import {prepareBooking} from './prepareSession';

/** Selects the booking that the page was opened with, and reads it anew with each visit. */
export const useBookingPreparation = ({bookingRef, flightId}: BookingDetailParams) => {
  const dispatch = useAppDispatch();
  const selectedReference = useAppSelector(({myTrips}) => myTrips.selectedTrip.bookingReference);
  const storedReference = useAppSelector(({myTrips}) => myTrips.tripWillBeStored.bookingReference);
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);

  useEffect(() => {
    if (bookingRef)
      dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference: bookingRef, flightId}));
  }, [dispatch, bookingRef, flightId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: for another person all is read anew.
  const read = useCallback(() => {
    // Whoever is back from the other flights hears anew whether one can be taken.
    dispatch(clearSelectedBound());
    dispatch(prepareBooking(selectedReference, flightId));
  }, [dispatch, selectedReference, flightId, storedReference, isLoggedIn]);
  useVisit(read);

  useEffect(
    () => () => {
      dispatch(clearShopping());
    },
    [dispatch],
  );
};
