import {useEffect, useState} from 'react';
import {BOUND_TYPE} from '../../common/enums';
import {useAppSelector} from '../../core/store/hooks';

/** The way that is shown: the one that was asked for, else the next one to be flown, until somebody chooses. */
export const useShownBound = (askedId?: string) => {
  const selectedId = useAppSelector(({myTrips}) => myTrips.selectedTrip.flightId);
  const {data, isLoading} = useAppSelector(({shopping}) => shopping.session);
  const {outboundFlight, inboundFlight} = data;
  const [chosen, setBound] = useState<BOUND_TYPE>();
  useEffect(() => {
    if (isLoading) setBound(undefined);
  }, [isLoading]);
  const flightId = askedId ?? selectedId;
  const next = inboundFlight && outboundFlight?.isFlightDeparted ? inboundFlight : outboundFlight;
  const shown =
    [outboundFlight, inboundFlight].find(flight => flight && flight.flightId === flightId) ?? next;
  const bound = chosen ?? (shown && shown === inboundFlight ? BOUND_TYPE.INBOUND : BOUND_TYPE.OUTBOUND);
  return {bound, setBound};
};
