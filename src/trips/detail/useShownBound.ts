import {useEffect, useState} from 'react';
import {BOUND_TYPE} from '../../common/enums';
import {useAppSelector} from '../../core/store/hooks';

/** The way that is shown: the one that was asked for, else the next one to be flown, until somebody chooses. */
export const useShownBound = (flightId?: string) => {
  const {data, isLoading} = useAppSelector(({shopping}) => shopping.session);
  const {outboundFlight, inboundFlight} = data;
  const [chosen, setBound] = useState<BOUND_TYPE>();
  useEffect(() => {
    if (isLoading) setBound(undefined);
  }, [isLoading]);
  const isInboundNext = flightId
    ? inboundFlight?.flightId === flightId
    : Boolean(inboundFlight && outboundFlight?.isFlightDeparted);
  const bound = chosen ?? (isInboundNext ? BOUND_TYPE.INBOUND : BOUND_TYPE.OUTBOUND);
  return {bound, setBound};
};
