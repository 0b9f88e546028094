import {MIDDLE_DASH, SPACE} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {useAppSelector} from '../../core/store/hooks';
import type {Bound} from './productChoices';

type Texts = Record<`${'out' | 'in'}boundFlight${'' | 'TotalPrice'}`, string>;

/** What the flight out and the flight back are called. */
export const useBoundTexts = (texts: Texts) => {
  const inbound = useAppSelector(({shopping}) => shopping.session.data.inboundFlight);
  return ({flight}: Bound) => {
    const isInbound = flight.flightId === inbound?.flightId;
    return {
      title: isInbound ? texts.inboundFlight : texts.outboundFlight,
      totalText: isInbound ? texts.inboundFlightTotalPrice : texts.outboundFlightTotalPrice,
      iconName: isInbound ? IconsCatalog.InboundFlight : IconsCatalog.OutboundFlight,
      route: [flight.departureAirportCode, flight.arrivalAirportCode]
        .filter(Boolean)
        .join(`${SPACE}${MIDDLE_DASH}${SPACE}`),
    };
  };
};
