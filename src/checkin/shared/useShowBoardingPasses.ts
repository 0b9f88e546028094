/*
 * The function that the hook returns builds boarding pass requests from a flight, puts them in the
 * store and then moves to the viewer. The store is what links the two steps, since the route names
 * nothing but the screen.
 */
import {useNavigation} from '@react-navigation/native';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {goTo} from '../../core/navigation/goTo';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {setBoardingPassRequestArray} from '../boardingPassSlice';
import {createBoardingPassRequests} from './boardingPassRequests';

type Flight = Parameters<typeof createBoardingPassRequests>[0];
type Offer = Parameters<typeof createBoardingPassRequests>[2];

/** Opens the viewer with the boarding passes of a flight. */
export const useShowBoardingPasses = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  return (flight: Flight, offer?: Offer) => {
    // Must come before goTo, so that the requests are in the store by the time the viewer reads
    // them.
    dispatch(setBoardingPassRequestArray(createBoardingPassRequests(flight, isLoggedIn, offer)));
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.BOARDING_PASS});
  };
};
