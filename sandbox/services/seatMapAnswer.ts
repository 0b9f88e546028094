import type {Seat, SeatLegend, SeatsEnvelope} from '../../src/shopping/wire/seats';
import type {BookedFlight} from '../bookings';
import {isOnSale} from '../shopping/choices';
import {cabin, getTakenSeats} from '../shopping/seats';
import type {Opened} from '../shopping/sessions';
import {AIRCRAFT, euros} from './sessionAnswer';

/** Each kind of seat with what it costs here. What can't be had has no price. */
const describeLegend = (): SeatLegend[] =>
  Array.from(new Set(cabin.map(({type}) => type)), seatType => {
    const prices = cabin.filter(({type}) => type === seatType).map(({price}) => price);
    return {
      seatType,
      ...(seatType !== 'Unavailable' && {
        lowestPrice: euros(Math.min(...prices)),
        highestPrice: euros(Math.max(...prices)),
      }),
    };
  });

/** A seat that is only chosen is still open, so that it can be given back and chosen again. */
export const describeSeats = ({world}: Opened, flight: BookedFlight, isOpenOnly: boolean): SeatsEnvelope => {
  const taken = getTakenSeats(world, flight.flightId);
  const isOver = !isOnSale(world, flight);
  const seats = cabin.map(({reference, type, price, position, properties}): Seat => {
    const holder = flight.places.findIndex(({seat}) => seat === reference);
    const seatStatus =
      holder >= 0 ? 'ReservedForPNR' : isOver || taken.has(reference) ? 'Unavailable' : 'Open';
    return {
      seatReference: reference,
      seatDesignator: reference,
      seatKey: `${flight.flightId}-${reference}`,
      seatStatus,
      seatClass: 'Y',
      seatProperties: properties,
      seatPosition: position,
      seatType: type,
      price: euros(price),
      passengers: holder >= 0 ? [{passengerNumber: holder + 1, seatStatus}] : [],
    };
  });
  return {
    data: {
      flightId: flight.flightId,
      aircraftType: AIRCRAFT,
      seats: isOpenOnly ? seats.filter(({seatStatus}) => seatStatus === 'Open') : seats,
      legend: describeLegend(),
    },
  };
};
