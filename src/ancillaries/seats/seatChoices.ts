import {SeatStatusEnum} from '../../common/seatTypes';
import type {SeatDTO, SelectedSeatWithPassengerDTO, SessionDTO} from '../../shopping/shoppingSlice';

/** Who sits where, while it is being chosen. Each change gives a new list, and keeps whom it does not concern. */

type Entries = readonly SelectedSeatWithPassengerDTO[];

export const isChosen = ({isSeatSelectAllowed, assignedSeat}: SelectedSeatWithPassengerDTO) =>
  Boolean(isSeatSelectAllowed && assignedSeat);

const unAssignSeats = (entries: Entries, isGivenUp: (entry: SelectedSeatWithPassengerDTO) => boolean) =>
  entries.map(entry => {
    if (!isGivenUp(entry)) return entry;
    const {seatReference: _reference, assignedSeat: _seat, ...others} = entry;
    return others;
  });

export const unAssignSeatByReference = (entries: Entries, reference: string) =>
  unAssignSeats(entries, ({seatReference}) => seatReference === reference);

/** What has been bought stays. */
export const unAssignChosenSeats = (entries: Entries) =>
  unAssignSeats(entries, ({isSeatSelectAllowed}) => Boolean(isSeatSelectAllowed));

/** What somebody else has taken meanwhile goes. */
export const keepFreeSeats = (entries: Entries) =>
  unAssignSeats(entries, entry => isChosen(entry) && entry.assignedSeat?.status !== SeatStatusEnum.AVAILABLE);

/** Whoever had the seat gives it up: a seat has one passenger, and a passenger one seat. */
export const assignSeatByPassengerNumber = (entries: Entries, passengerNumber: number, seat: SeatDTO) =>
  unAssignSeatByReference(entries, seat.reference).map(entry =>
    entry.passengerNumber === passengerNumber
      ? {...entry, seatReference: seat.reference, assignedSeat: seat}
      : entry,
  );

export const getTotalSeatPrice = (entries: Entries) =>
  entries.filter(isChosen).reduce((sum, {assignedSeat}) => sum + (assignedSeat?.price.amount ?? 0), 0);

/** Who gave up a seat is named without one: else it would be paid for. */
export const getSeatRequests = (entries: Entries) => {
  const requests = new Map<string, {passengerNumber: number; seatReference?: string}[]>();
  for (const {flightId, isSeatSelectAllowed, passengerNumber, seatReference} of entries) {
    if (!isSeatSelectAllowed) continue;
    const seat = seatReference ? {passengerNumber, seatReference} : {passengerNumber};
    requests.set(flightId, [...(requests.get(flightId) ?? []), seat]);
  }
  return Array.from(requests, ([flightId, seats]) => ({flightId, seats}));
};

/** The airline keeps it for the booking, which will have to pay for it. */
export const holdsUnpaidSeat = ({outboundFlight, inboundFlight}: Partial<SessionDTO>) =>
  [outboundFlight, inboundFlight].some(flight =>
    flight?.seats.some(({isSeatSelectAllowed, seatReference}) => isSeatSelectAllowed && seatReference),
  );
