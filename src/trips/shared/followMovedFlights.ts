import {setTripWillBeStored} from '../../core/store/featureActions';
import type {AppDispatch, RootState} from '../../core/store/RootState';

type Flight = {bookingReference?: string | null; scheduledTimeDeparture?: string};

/**
 * The day of a flight belongs to the key of a guest's booking. When the airline moves the flight to another day, the
 * old key opens nothing any more as soon as its token has run out.
 */
export const followMovedFlights =
  (flights: readonly Flight[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {tripWillBeStored: key} = getState().myTrips;
    const days = flights
      .filter(({bookingReference}) => bookingReference === key.bookingReference)
      .flatMap(({scheduledTimeDeparture}) => scheduledTimeDeparture?.slice(0, 'yyyy-MM-dd'.length) ?? []);
    const [flightDate] = days;
    if (flightDate && !days.includes(key.flightDate)) dispatch(setTripWillBeStored({...key, flightDate}));
  };
