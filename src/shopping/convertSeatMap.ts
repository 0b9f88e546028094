/*
 * Turns the seat answer of one flight into a map that can be drawn, and joins seat assignments to
 * passengers and seats. Each wire seat is first converted with defaults for what it lacks; the
 * same seats are then grouped twice, by y coordinate for drawing and by row number for lookup. The
 * heads of the columns are read from the rows before these are sorted by x. A caller passes the
 * rows by number to the join afterwards, because the conversion itself leaves the list of selected
 * seats empty.
 */
import {convertSeatTypeToDto, SeatStatusEnum, type SeatTypeEnum} from '../common/seatTypes';
import {
  convertPassengerToDto,
  findPassenger,
  type PassengerDTO,
  type SeatAssignmentDTO,
} from './convertSession';
import type {Price} from './wire/money';
import type {Seat, SeatLegend, SeatPosition, SeatProperties, SeatsEnvelope} from './wire/seats';
import type {Passenger} from './wire/session';

export type SeatPriceDTO = {currency: string; amount: number};

export type SeatDTO = {
  /** The number of the row and the letter. */
  reference: string;
  /** What travellers read. */
  designator: string;
  /**
   * OTHER for a missing status and for any besides Open and Unavailable.
   */
  status: SeatStatusEnum;
  class: string;
  properties: SeatProperties;
  /**
   * Without one on the wire it is x 0, y 0, and a y of 0 keeps the seat out of the rows by y.
   */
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
  /**
   * The x bounds come from the heads of the columns, the y bounds from the rows that have a place.
   */
  minXCoordinate: number;
  maxXCoordinate: number;
  seatLetterAndXCoordinates: SeatLetterAndXCoordinate[];
  yCoordinateToSeatRowMap: Record<number, SeatDTO[]>;
  minYCoordinate: number;
  maxYCoordinate: number;
  /** The dearest first. */
  legend: SeatLegendDTO[];
  /**
   * Keyed by the digits in the reference, not by y: 12A at y 7 is in row 12 here and in row 7
   * above. A seat at y 0 is still found here.
   */
  rowNumberToSeatRowMap: Record<number, SeatDTO[]>;
  selectedSeatsWithPassengers: SelectedSeatWithPassengerDTO[];
};

/** The letter of an aisle. */
export const AISLE_SEAT_LETTER = '';
/** Two seats that are this far apart have an aisle between them. */
export const X_COORDINATE_STEP_AISLE = 4;

/**
 * Spreading this copies the top level alone, so its lists and records are shared by all empty maps
 * and must not be changed in place.
 */
export const EMPTY_SEAT_MAP: SeatMapDTO = {
  minXCoordinate: 0,
  maxXCoordinate: 0,
  seatLetterAndXCoordinates: [],
  yCoordinateToSeatRowMap: {},
  minYCoordinate: 0,
  maxYCoordinate: 0,
  legend: [],
  rowNumberToSeatRowMap: {},
  selectedSeatsWithPassengers: [],
};

const NO_PROPERTIES: SeatProperties = {
  isAisleSeat: false,
  isMiddleSeat: false,
  isWindowSeat: false,
  isWingSeat: false,
  isEmergencyExit: false,
  isFirstRow: false,
  hasExtraLegRoom: false,
  unaccompaniedMinorAllowed: false,
  childAllowed: false,
  infantAllowed: false,
};

const convertSeatPriceToDto = (price?: Price): SeatPriceDTO => ({
  currency: price?.currency ?? '',
  amount: price?.amount ?? 0,
});

const SEAT_STATUSES = new Map<Seat['seatStatus'] | undefined, SeatStatusEnum>([
  ['Open', SeatStatusEnum.AVAILABLE],
  ['Unavailable', SeatStatusEnum.UNAVAILABLE],
]);

const convertSeatToDto = (seat: Partial<Seat>): SeatDTO => ({
  reference: seat.seatReference ?? '',
  designator: seat.seatDesignator ?? '',
  status: SEAT_STATUSES.get(seat.seatStatus) ?? SeatStatusEnum.OTHER,
  class: seat.seatClass ?? '',
  properties: seat.seatProperties ?? NO_PROPERTIES,
  position: seat.seatPosition ?? {x: 0, y: 0},
  type: convertSeatTypeToDto(seat.seatType),
  price: convertSeatPriceToDto(seat.price),
});

/** One line for each type of seat, with the span of all its prices. */
const convertSeatLegendsToDto = (legend: readonly SeatLegend[] = []) => {
  const byType: Record<number, SeatLegendDTO> = {};
  for (const {seatType, ...prices} of legend) {
    const type = convertSeatTypeToDto(seatType);
    const highestPrice = convertSeatPriceToDto(prices.highestPrice);
    const lowestPrice = convertSeatPriceToDto(prices.lowestPrice);
    // The first line of a type has nothing to merge with, so its own prices stand in and max and
    // min leave them as they are.
    const {highestPrice: highest = highestPrice, lowestPrice: lowest = lowestPrice} = byType[type] ?? {};
    // Amounts are compared as plain numbers, and the currency stays that of the first line of the
    // type. Lines of 10 to 20 and 8 to 25 become 8 to 25.
    byType[type] = {
      type,
      highestPrice: {...highest, amount: Math.max(highest.amount, highestPrice.amount)},
      lowestPrice: {...lowest, amount: Math.min(lowest.amount, lowestPrice.amount)},
    };
  }
  return Object.values(byType).sort((one, other) => other.highestPrice.amount - one.highestPrice.amount);
};

/** 0 without one. */
const extractRowNumberFromSeatReference = (reference = '') => Number(/\d+/.exec(reference)?.[0] ?? 0);

/**
 * 12A gives A. One Y is dropped as well, so 12YA also gives A.
 */
const extractSeatLetterFromSeatReference = (reference: string) =>
  reference.replace(/\d+/, '').replace('Y', '');

type Rows = Record<number, SeatDTO[]>;

/** Leaves out what has no number. */
const groupByNumber = (seats: readonly SeatDTO[], getNumber: (seat: SeatDTO) => number) => {
  const rows: Rows = {};
  for (const seat of seats) {
    const number = getNumber(seat);
    // Skips 0, and NaN too.
    if (!number) continue;
    rows[number] ??= [];
    rows[number].push(seat);
  }
  return rows;
};

/** A seat without a place stays where it is. */
const sortByX = (rows: Rows): Rows =>
  Object.fromEntries(
    Object.entries(rows).map(([number, row]) => [
      number,
      [...row].sort(({position: one}, {position: other}) => (one.x && other.x ? one.x - other.x : 0)),
    ]),
  );

/** Read from the longest row, in the order of the service. */
const extractSeatLetters = (rows: Rows) => {
  // The sort is stable, so of equally long rows the one with the lowest y wins. Without rows the
  // default gives no letters instead of a failure.
  const [longest = []] = Object.values(rows).sort((one, other) => other.length - one.length);
  const letters: SeatLetterAndXCoordinate[] = [];
  const add = (letter: string, x: number) => {
    // Keeps the first x of a letter. Aisles are pushed past this check, since they share one
    // letter and a second aisle would otherwise be lost.
    if (!letters.some(known => known.letter === letter)) letters.push({letter, x});
  };
  for (const [index, {reference, position}] of longest.entries()) {
    const {x} = position;
    // Looks at the seat listed just before; the first seat has none, so no aisle precedes it. With
    // seats at 6 and 10 the aisle lands on 8, and it must be added before the seat to keep the
    // columns in order.
    if (longest[index - 1]?.position.x === x - X_COORDINATE_STEP_AISLE)
      letters.push({letter: AISLE_SEAT_LETTER, x: x - X_COORDINATE_STEP_AISLE / 2});
    add(extractSeatLetterFromSeatReference(reference), x);
  }
  return letters;
};

export const convertSeatMapToDto = ({data}: SeatsEnvelope): SeatMapDTO => {
  // Converted before the check on seats, so an answer without seats still keeps its legend.
  const legend = convertSeatLegendsToDto(data?.legend);
  if (!data?.seats) return {...EMPTY_SEAT_MAP, legend};
  const seats = data.seats.map(convertSeatToDto);
  const rows = groupByNumber(seats, ({position}) => position.y);
  const yCoordinates = Object.keys(rows).map(Number);
  // Without this, the minimum and maximum of nothing would be Infinity and -Infinity.
  if (!yCoordinates.length) throw new Error('No seat has a place');
  const letters = extractSeatLetters(rows);
  const xCoordinates = letters.map(({x}) => x);
  return {
    minXCoordinate: Math.min(...xCoordinates),
    maxXCoordinate: Math.max(...xCoordinates),
    seatLetterAndXCoordinates: letters,
    yCoordinateToSeatRowMap: sortByX(rows),
    minYCoordinate: Math.min(...yCoordinates),
    maxYCoordinate: Math.max(...yCoordinates),
    legend,
    rowNumberToSeatRowMap: sortByX(
      groupByNumber(seats, ({reference}) => extractRowNumberFromSeatReference(reference)),
    ),
    selectedSeatsWithPassengers: [],
  };
};

/**
 * Needs the rows by row number, not those by y. The number picks the row, then the whole reference
 * must match: 12A looks in row 12 for exactly 12A.
 */
export const findSeatInRowBySeatReference = (rows: Rows, seatReference: string) =>
  rows[extractRowNumberFromSeatReference(seatReference)]?.find(({reference}) => reference === seatReference);

/** Who sits where, with all that is known of both. */
export const fillSelectedSeatsWithPassengers = (
  rows: Rows,
  seats: readonly SeatAssignmentDTO[] | undefined,
  passengers: readonly Passenger[] | undefined,
  flightId: string,
): SelectedSeatWithPassengerDTO[] =>
  (seats ?? []).map(seat => {
    const passenger = findPassenger(passengers, seat.passengerNumber);
    // The seat is not looked up here, so the result has neither `assignedPassenger` nor
    // `assignedSeat`.
    if (!passenger) return {...seat, flightId};
    return {
      ...seat,
      flightId,
      assignedPassenger: convertPassengerToDto(passenger),
      assignedSeat: seat.seatReference ? findSeatInRowBySeatReference(rows, seat.seatReference) : undefined,
    };
  });
