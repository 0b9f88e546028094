import type {SessionDTO} from '../../shopping/shoppingSlice';
import type {SelectedTrip} from '../../trips/myTripsSlice';

/** For which flight of the open booking somebody checks in: the one that was pressed, else the next to leave. */
export const getPressedDirection = (
  {outboundFlight, inboundFlight}: Partial<SessionDTO>,
  {flightId}: SelectedTrip,
) => {
  if (!inboundFlight || outboundFlight?.flightId === flightId) return 'outboundFlight';
  const isBack = inboundFlight.flightId === flightId || outboundFlight?.isFlightDeparted;
  return isBack ? 'inboundFlight' : 'outboundFlight';
};
