import {useNavigation} from '@react-navigation/native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {BOTTOM_TAB_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {goTo} from '../../core/navigation/goTo';
import {useLogIn} from '../../core/navigation/useLogIn';

const {MAIN, MANAGE_BOOKING} = SUBROUTED_MAIN_PATHS;

/** The ways to trips that are not in the list. */
export const useTripRoads = (logInTitle: string) => {
  const navigation = useNavigation();
  const openLogIn = useLogIn();
  return {
    logIn: () => {
      reportPress(logInTitle, COMPONENT_ID.myTrips.LOG_IN_REGISTER);
      openLogIn(logInTitle, () => goTo(navigation, MAIN, {screen: BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY}));
    },
    findBooking: () => {
      reportPress('more', COMPONENT_ID.myTrips.SEARCH_FOR_BOOKING);
      goTo(navigation, MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.SEARCH_BOOKING});
    },
  };
};
