import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useMemo, useState} from 'react';
import {EXTENDED_ROUTE_NAME_FOR_ANALYTICS as VIEW} from '../../analytics/screens';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {useTimetable} from '../../checkin/shared/useTimetable';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {getLogoutUserStoredTripFromApiWithBookingReferance, getMyTripsFromApi} from '../myTripsSlice';
import {sortTrips} from '../shared/convertMyTrips';
import {useManageBooking} from '../shared/useManageBooking';
import {SegmentedButtonKeyEnum} from './SegmentedButtonKeyEnum';

const {Upcoming, Past} = SegmentedButtonKeyEnum;

const VIEWS = {
  member: {[Upcoming]: VIEW.MANAGE_BOOKING_ENTRY_UPCOMING, [Past]: VIEW.MANAGE_BOOKING_ENTRY_PAST},
  guest: {
    [Upcoming]: VIEW.MANAGE_BOOKING_ENTRY_UPCOMING_SIGNUP_OR_SIGNIN,
    [Past]: VIEW.MANAGE_BOOKING_ENTRY_PAST_SIGNUP_OR_SIGNIN,
  },
};

/** The trips of who is there: of the account, or the one that a guest keeps. Each visit asks for them anew. */
export const useShownTrips = () => {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const storedTrip = useAppSelector(({myTrips}) => myTrips.tripWillBeStored);
  const list = useAppSelector(({myTrips}) => (isLoggedIn ? myTrips.myTrips : myTrips.logoutUserStoredTrip));
  const known = [...list.data.upcomingTrips, ...list.data.pastTrips];
  const moves = useTimetable(known.flatMap(({flights}) => flights));
  // Each visit reads them anew, which is a new list even without an answer: what was to come may be over.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the trips are those of the list.
  const trips = useMemo(() => sortTrips(known), [list, moves]);
  const hasStoredTrip = useManageBooking().isStoredTripExist(storedTrip);

  // The key counts too: another booking is another question.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  const load = useCallback(() => {
    if (isLoggedIn) dispatch(getMyTripsFromApi());
    else if (hasStoredTrip) dispatch(getLogoutUserStoredTripFromApiWithBookingReferance());
  }, [dispatch, isLoggedIn, hasStoredTrip, storedTrip]);
  useVisit(load);

  return {
    isLoggedIn,
    hasStoredTrip,
    trips,
    // What is there stays in reach while it is read anew.
    isLoading: list.isMyTripsLoading && trips.upcomingTrips.length + trips.pastTrips.length === 0,
    error: list.error,
    load,
  };
};

/** The chosen part of the list. Each sight of it is reported. */
export const useTripSegment = () => {
  const dispatch = useAppDispatch();
  const {screenViewEvent} = useAnalyticsEvents();
  const [segment, setSegment] = useState(Upcoming);
  // Whoever comes back, with a new booking perhaps, looks for what is to come.
  useFocusEffect(useCallback(() => () => setSegment(Upcoming), []));
  useFocusEffect(
    useCallback(() => {
      // Signing in or out alone is no new sight.
      dispatch((_, getState) =>
        screenViewEvent(VIEWS[getState().auth.tokens.isLoggedIn ? 'member' : 'guest'][segment]),
      );
    }, [dispatch, screenViewEvent, segment]),
  );
  return [segment, setSegment] as const;
};
