import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch} from '../../core/store/hooks';
import {readOwnFlights, useOwnFlights} from './useOwnFlights';

/**
 * Leaves a page that leads to the check-in of a booking once that has closed, or everybody has done it on another
 * phone. The page below says so.
 */
export const useLeaveWhenClosed = (bookingReference: string) => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const {checkInOpenData, isSuccess} = useOwnFlights();
  useVisit(useCallback(() => void dispatch(readOwnFlights()), [dispatch]));
  const isOpen = checkInOpenData.some(
    flight =>
      flight.bookingReference === bookingReference &&
      flight.passengers.some(({checkInStatus}) => checkInStatus !== 'CheckedIn'),
  );
  const wasOpen = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOpen) wasOpen.current = true;
      else if (wasOpen.current && isSuccess) navigation.goBack();
    }, [navigation, isOpen, isSuccess]),
  );
};
