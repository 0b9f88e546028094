import {type StoredTrip, setTripWillBeStored} from '../../core/store/featureActions';
import type {AppDispatch, RootState} from '../../core/store/RootState';

type Flight = {bookingReference?: string | null; scheduledTimeDeparture?: string};

const getDays = (flights: readonly Flight[], key: StoredTrip) =>
  flights
    .filter(({bookingReference}) => bookingReference === key.bookingReference)
    .flatMap(({scheduledTimeDeparture}) => scheduledTimeDeparture?.slice(0, 'yyyy-MM-dd'.length) ?? []);

/**
 * The day of a flight belongs to the key of a guest's booking. When the airline moves the flight to another day, the
 * old key opens nothing any more as soon as its token has run out. Wants all flights of the booking.
 */
export const followMovedFlights =
  (flights: readonly Flight[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {tripWillBeStored: key} = getState().myTrips;
    const days = getDays(flights, key);
    const [flightDate] = days;
    if (flightDate && !days.includes(key.flightDate)) dispatch(setTripWillBeStored({...key, flightDate}));
  };

/** Whether these flights, which may be only the next ones, look as if that of the key had been moved. */
export const mayHaveMoved = (flights: readonly Flight[], {myTrips: {tripWillBeStored: key}}: RootState) => {
  const days = getDays(flights, key);
  const isToCome = key.flightDate >= new Date().toISOString().slice(0, 'yyyy-MM-dd'.length);
  return isToCome && days.length > 0 && !days.includes(key.flightDate);
};
