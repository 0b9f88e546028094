import {useEffect, useState} from 'react';
import {shallowEqual} from 'react-redux';
import {useAppSelector} from '../../core/store/hooks';
import {getShownBooking} from '../../shopping/shoppingSlice';

/** In milliseconds. Some networks of airports answer nothing, and a call gives up only after half a minute. */
const PATIENCE = 3000;

/** The selected booking. Who has seen it before keeps it in sight until an answer comes. */
export const useShownBooking = () => {
  const isHeard = useAppSelector(({shopping: {session}}) => Boolean(session.data.sessionId || session.error));
  const [isLate, setIsLate] = useState(false);
  // What has been on the page stays there while it is asked for anew.
  if (isHeard && !isLate) setIsLate(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return useAppSelector(
    ({shopping, myTrips}) => getShownBooking(shopping, myTrips.selectedTrip, isLate),
    shallowEqual,
  );
};
