import {useEffect, useState} from 'react';
import {shallowEqual} from 'react-redux';
import {useAppSelector} from '../../core/store/hooks';
import {getShownBooking} from '../../shopping/shoppingSlice';

/** In milliseconds. Some networks of airports answer nothing, and a call gives up only after half a minute. */
const PATIENCE = 3000;

/** The selected booking. Who has seen it before keeps it in sight until an answer comes. */
export const useShownBooking = () => {
  const isAnswered = useAppSelector(({shopping}) => Boolean(shopping.session.data.sessionId));
  const hasFailed = useAppSelector(({shopping}) => Boolean(shopping.session.error));
  const [isLate, setIsLate] = useState(false);
  // It stays late while it is asked for again.
  const isStillLate = !isAnswered && (isLate || hasFailed);
  if (isStillLate !== isLate) setIsLate(isStillLate);
  useEffect(() => {
    if (isAnswered) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isAnswered]);
  return useAppSelector(
    ({shopping, myTrips}) => getShownBooking(shopping, myTrips.selectedTrip, isLate),
    shallowEqual,
  );
};
