import type {SeatDTO, SeatMapDTO} from '../../shopping/shoppingSlice';

/** How a cabin is put together, from its walls to each place in a row. */

const isWingRow = (seats: readonly SeatDTO[]) => seats.some(({properties}) => properties.isWingSeat);

const isEmergencyExitRow = (seats: readonly SeatDTO[]) =>
  seats.some(({properties}) => properties.isEmergencyExit);

/** As it is written on the seats: "012" keeps its zero. */
export const getRowNumber = ([seat]: readonly SeatDTO[]) => /\d+/.exec(seat?.reference ?? '')?.[0] ?? '';

export type Place = {
  x: number;
  /** How many narrow columns without a letter lie before it. */
  gaps: number;
  /** None in the aisle. */
  letter: string;
  /** None where the row lacks one. */
  seat?: SeatDTO;
};

/** From left to right. */
export const getPlaces = (
  {minXCoordinate, maxXCoordinate, seatLetterAndXCoordinates}: SeatMapDTO,
  seats: readonly SeatDTO[] = [],
): Place[] => {
  const letters = new Map(seatLetterAndXCoordinates.map(({letter, x}) => [x, letter]));
  const places: Place[] = [];
  let gaps = 0;
  for (let x = minXCoordinate; x <= maxXCoordinate; x++) {
    const seat = seats.find(({position}) => position.x === x);
    const letter = letters.get(x);
    if (!seat && letter === undefined) gaps += 1;
    else {
      places.push({x, gaps, letter: letter ?? '', seat});
      gaps = 0;
    }
  }
  return places;
};

type Piece = {isWing: boolean};
type EmptyPiece = Piece & {kind: 'empty'};
type ExitPiece = Piece & {kind: 'exit'};
export type RowPiece = Piece & {
  kind: 'row';
  places: Place[];
  rowNumber: string;
  /** The wing begins here. */
  isWingStart: boolean;
};
export type CabinPiece = EmptyPiece | ExitPiece | RowPiece;

/** The rows from front to back, with the exits and the gaps between them. */
export const getCabinPieces = (seatMap: SeatMapDTO): CabinPiece[] => {
  const {yCoordinateToSeatRowMap: rows, minYCoordinate, maxYCoordinate} = seatMap;
  const pieces: CabinPiece[] = [];
  let gap: CabinPiece[] = [];
  let isAfterWing = false;
  for (let y = minYCoordinate; y <= maxYCoordinate; y++) {
    const seats = rows[y];
    if (!seats) {
      gap.push({kind: 'empty', isWing: isAfterWing});
      continue;
    }
    const isWing = isWingRow(seats);
    if (isEmergencyExitRow(seats)) gap.splice(Math.floor(gap.length / 2), 0, {kind: 'exit', isWing});
    pieces.push(...gap, {
      kind: 'row',
      isWing,
      isWingStart: isWing && !isAfterWing,
      places: getPlaces(seatMap, seats),
      rowNumber: getRowNumber(seats),
    });
    gap = [];
    isAfterWing = isWing;
  }
  return pieces;
};
