import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {getFlyAheadAvailabilityFromApi} from '../../ancillaries/flyAheadSlice';
import {EMPTY_STRING} from '../../common/general';
import {getRouteDetails} from '../../content/pages/getRouteDetails';
import type {BookingDetailParams} from '../../core/navigation/RootParamList';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {useNetworkReturn} from '../../platform/useNetworkReturn';
import {clearShopping} from '../../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../myTripsSlice';
import {prepareBooking} from './prepareSession';

/** Selects the booking that the page was opened with, and reads it anew whenever somebody comes to the page. */
export const useBookingPreparation = ({bookingRef, flightId}: BookingDetailParams) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const visit = useVisit();
  const selectedReference = useAppSelector(({myTrips}) => myTrips.selectedTrip.bookingReference);
  const storedReference = useAppSelector(({myTrips}) => myTrips.tripWillBeStored.bookingReference);
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const {sessionId, outboundFlight, inboundFlight} = useAppSelector(({shopping}) => shopping.session.data);
  const isSessionLoading = useAppSelector(({shopping}) => shopping.session.isLoading);

  useEffect(() => {
    if (bookingRef) dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference: bookingRef}));
  }, [dispatch, bookingRef]);

  useFocusEffect(
    // For another person all is read anew.
    useCallback(
      () =>
        visit(`${selectedReference} ${storedReference} ${isLoggedIn}`, () =>
          dispatch((_, getState) => {
            // Just selected by the effect above: it is drawn, and read, in a moment.
            if (getState().myTrips.selectedTrip.bookingReference === selectedReference)
              dispatch(prepareBooking());
          }),
        ),
      [visit, dispatch, selectedReference, storedReference, isLoggedIn],
    ),
  );

  useNetworkReturn(() =>
    dispatch((_, getState) => {
      if (getState().shopping.session.error && navigation.isFocused()) dispatch(prepareBooking());
    }),
  );

  // Whoever comes back has the session read anew, and this after it.
  useEffect(() => {
    if (sessionId && !isSessionLoading && navigation.isFocused())
      dispatch(getFlyAheadAvailabilityFromApi({sessionId}));
  }, [dispatch, navigation, sessionId, isSessionLoading]);

  useEffect(() => {
    const flights = [outboundFlight, inboundFlight].flatMap(flight => flight ?? []);
    if (!flights.length) return;
    dispatch(
      getRouteDetails(
        flights.map(({departureAirportCode, arrivalAirportCode}) => ({
          departureAirportCode,
          arrivalAirportCode,
        })),
      ),
    );
    const chosen = flights.find(flight => flight.flightId === flightId);
    if (!chosen) return;
    const {departureAirportCode = EMPTY_STRING, arrivalAirportCode = EMPTY_STRING} = chosen;
    dispatch((_, getState) => {
      const {selectedTrip} = getState().myTrips;
      dispatch(setSelectedTrip({...selectedTrip, departureAirportCode, arrivalAirportCode}));
    });
  }, [dispatch, outboundFlight, inboundFlight, flightId]);

  useEffect(
    () => () => {
      dispatch(clearShopping());
    },
    [dispatch],
  );
};
