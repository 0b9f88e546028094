import {useEffect, useState} from 'react';
import {isGivenDatePast} from '../../common/dates';
import {BOUND_TYPE} from '../../common/enums';
import {useAppSelector} from '../../core/store/hooks';
import type {SessionDTO} from '../../shopping/shoppingSlice';

/** The way that is shown: the one that was asked for, else the next one to be flown, until somebody chooses. */
export const useShownBound = (
  {bookingReference, outboundFlight, inboundFlight}: Partial<SessionDTO>,
  askedId?: string,
) => {
  const selectedId = useAppSelector(({myTrips}) => myTrips.selectedTrip.flightId);
  const [chosen, setBound] = useState<BOUND_TYPE>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another booking opens with its own.
  useEffect(() => setBound(undefined), [bookingReference]);
  const flightId = askedId ?? selectedId;
  // Somebody at the gate of a late flight needs its pass, and not the one for the way back.
  const hasLanded = isGivenDatePast(outboundFlight?.scheduledTimeArrival ?? '');
  const next = inboundFlight && hasLanded ? inboundFlight : outboundFlight;
  const shown =
    [outboundFlight, inboundFlight].find(flight => flight && flight.flightId === flightId) ?? next;
  const first = shown === inboundFlight ? BOUND_TYPE.INBOUND : BOUND_TYPE.OUTBOUND;
  // The way back may be cancelled while somebody looks at it.
  return {bound: inboundFlight ? (chosen ?? first) : BOUND_TYPE.OUTBOUND, setBound};
};
