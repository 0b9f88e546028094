import type {SeatStatusEnum, SeatTypeEnum} from '../common/seatTypes';
import type {PassengerDTO, SeatAssignmentDTO} from './convertSession';
import type {SeatPosition, SeatProperties} from './wire/seats';

export type SeatPriceDTO = {currency: string; amount: number};

export type SeatDTO = {
  /** The number of the row and the letter. */
  reference: string;
  /** What travellers read. */
  designator: string;
  status: SeatStatusEnum;
  class: string;
  properties: SeatProperties;
  position: SeatPosition;
  type: SeatTypeEnum;
  price: SeatPriceDTO;
};

export type SeatLegendDTO = {type: SeatTypeEnum; highestPrice: SeatPriceDTO; lowestPrice: SeatPriceDTO};

/** The head of a column. An aisle has no letter. */
export type SeatLetterAndXCoordinate = {letter: string; x: number};

export type SelectedSeatWithPassengerDTO = SeatAssignmentDTO & {
  flightId: string;
  assignedPassenger?: PassengerDTO;
  assignedSeat?: SeatDTO;
};

/** The seats of one flight as they are drawn. Rows are in ascending order, their seats from left to right. */
export type SeatMapDTO = {
  minXCoordinate: number;
  maxXCoordinate: number;
  seatLetterAndXCoordinates: SeatLetterAndXCoordinate[];
  yCoordinateToSeatRowMap: Record<number, SeatDTO[]>;
  minYCoordinate: number;
  maxYCoordinate: number;
  /** The dearest first. */
  legend: SeatLegendDTO[];
  rowNumberToSeatRowMap: Record<number, SeatDTO[]>;
  selectedSeatsWithPassengers: SelectedSeatWithPassengerDTO[];
};
