import {
  anything,
  flag,
  type Json,
  listOf,
  number,
  optional,
  plain,
  text,
  wireRecord,
} from '../../core/net/wireRecord';
import {Price} from './money';

/** The seats of a flight, and who sits where. */

/** What the service says of a seat. The app has an enumeration of this name for what it tells apart. */
export enum SeatStatusEnum {
  Open = 'Open',
  Unavailable = 'Unavailable',
  Reserved = 'Reserved',
  CheckedIn = 'CheckedIn',
  Restricted = 'Restricted',
  ReservedForPnr = 'ReservedForPNR',
}

export enum SeatType {
  Standard = 'Standard',
  StandardUpfront = 'StandardUpfront',
  Upfront = 'Upfront',
  ExtraLegSpace = 'ExtraLegSpace',
  FirstRow = 'FirstRow',
  Unavailable = 'Unavailable',
  Unmapped = 'Unmapped',
}

const seatStatus = plain<`${SeatStatusEnum}`>();
const seatType = plain<`${SeatType}`>();

export const SeatProperties = wireRecord({
  isAisleSeat: flag,
  isMiddleSeat: flag,
  isWindowSeat: flag,
  isWingSeat: flag,
  isEmergencyExit: flag,
  isFirstRow: flag,
  hasExtraLegRoom: flag,
  unaccompaniedMinorAllowed: flag,
  childAllowed: flag,
  infantAllowed: flag,
});

/** On the grid of the drawing: `x` across the cabin, `y` along it. */
export const SeatPosition = wireRecord({x: number, y: number});

export const PassengerSeatStatus = wireRecord({passengerNumber: number, seatStatus});

/** `seatReference` is the number of the row and the letter, `seatDesignator` what travellers read. */
export const Seat = wireRecord({
  seatReference: text,
  seatDesignator: text,
  seatKey: anything,
  seatStatus,
  seatClass: text,
  seatProperties: SeatProperties,
  seatPosition: SeatPosition,
  seatType,
  price: Price,
  passengers: listOf(PassengerSeatStatus),
});

export const SeatLegend = wireRecord({
  seatType,
  lowestPrice: optional(Price),
  highestPrice: optional(Price),
});

export const FlightSeatAvailability = wireRecord({
  flightId: text,
  aircraftType: anything,
  seats: listOf(Seat),
  legend: optional(listOf(SeatLegend)),
});
export const SeatsEnvelope = wireRecord({data: optional(FlightSeatAvailability)});

/** Where one passenger sits: without a reference nowhere yet. */
export const SelectedSeat = wireRecord({
  passengerNumber: number,
  seatKey: optional(anything),
  seatReference: optional(text),
  seatType: optional(seatType),
  seatDesignator: optional(text),
  isSeatSelectAllowed: optional(flag),
  isBought: optional(flag),
  price: optional(Price),
});

/** Without a reference the passenger gives the seat back. */
export const SelectSeatRequest = wireRecord({passengerNumber: number, seatReference: optional(text)});
export const SelectSeatsRequest = wireRecord({flightId: text, seats: listOf(SelectSeatRequest)});
export const UpdatePassengerSeatRequest = wireRecord({seatKey: optional(anything)});

export type Seat = Json<typeof Seat>;
export type SeatLegend = Json<typeof SeatLegend>;
export type SeatPosition = Json<typeof SeatPosition>;
export type SeatProperties = Json<typeof SeatProperties>;
export type SeatsEnvelope = Json<typeof SeatsEnvelope>;
export type SelectedSeat = Json<typeof SelectedSeat>;
export type SelectSeatsRequest = Json<typeof SelectSeatsRequest>;
