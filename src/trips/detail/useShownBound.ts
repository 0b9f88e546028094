import {isGivenDatePast} from '../../common/dates';
import {BOUND_TYPE} from '../../common/enums';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import type {SessionDTO} from '../../shopping/shoppingSlice';
import {setSelectedTrip} from '../myTripsSlice';

/** The way that is shown: the one that was asked for or chosen, else the next one to be flown. */
export const useShownBound = ({outboundFlight, inboundFlight}: Partial<SessionDTO>) => {
  const dispatch = useAppDispatch();
  const trip = useAppSelector(({myTrips}) => myTrips.selectedTrip);
  // Somebody at the gate of a late flight needs its pass, and not the one for the way back.
  const hasLanded = isGivenDatePast(outboundFlight?.scheduledTimeArrival ?? '');
  const next = inboundFlight && hasLanded ? inboundFlight : outboundFlight;
  const shown =
    [outboundFlight, inboundFlight].find(flight => flight && flight.flightId === trip.flightId) ?? next;
  return {
    bound: inboundFlight && shown === inboundFlight ? BOUND_TYPE.INBOUND : BOUND_TYPE.OUTBOUND,
    // Kept with the trip: whoever comes back from a purchase for this flight sees it again.
    setBound: (bound: BOUND_TYPE) =>
      dispatch(
        setSelectedTrip({
          ...trip,
          flightId: (bound === BOUND_TYPE.INBOUND ? inboundFlight : outboundFlight)?.flightId,
        }),
      ),
  };
};
