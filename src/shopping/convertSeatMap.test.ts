/*
 * Runs the seat map conversion on small hand-made answers and compares the result with what should
 * be drawn. The builders fill in just the fields a case needs, so everything else falls to the
 * defaults of the converter. The last test feeds the rows of a converted map into the step that
 * joins seat assignments to passengers.
 */
import {SeatStatusEnum, SeatTypeEnum} from '../common/seatTypes';
import {convertSeatMapToDto, EMPTY_SEAT_MAP, fillSelectedSeatsWithPassengers} from './convertSeatMap';
import type {Seat, SeatLegend, SeatsEnvelope} from './wire/seats';

/**
 * The cast lets a seat go without status, type or price, which the converter has to fill in.
 */
const seat = (seatReference: string, x: number, y: number, state: Partial<Seat> = {}) =>
  ({seatReference, seatPosition: {x, y}, ...state}) as Seat;

const convert = (seats: Seat[], legend?: SeatLegend[]) =>
  convertSeatMapToDto({data: {flightId: 'F1', aircraftType: '737', seats, legend}});

const getReferences = (row: {reference: string}[] = []) => row.map(({reference}) => reference);

test('a cabin is laid out in rows, with its aisle between two distant seats', () => {
  const letters = ['A', 'B', 'C', 'D', 'E', 'F'];
  // C at 6 and D at 10 are 4 apart, so an aisle is expected halfway, at 8.
  const xs = [2, 4, 6, 10, 12, 14];
  const row12 = letters.map((letter, index) => seat(`12${letter}`, xs[index] ?? 0, 7));
  // 99X has y 0, which counts as no place: it is absent from the rows by y and from the minimum,
  // yet row 99 exists through its reference.
  const map = convert([...row12, seat('2C', 6, 1), seat('2A', 2, 1), seat('99X', 2, 0)]);
  expect(map.seatLetterAndXCoordinates).toEqual([
    {letter: 'A', x: 2},
    {letter: 'B', x: 4},
    {letter: 'C', x: 6},
    {letter: '', x: 8},
    {letter: 'D', x: 10},
    {letter: 'E', x: 12},
    {letter: 'F', x: 14},
  ]);
  expect(map).toMatchObject({minXCoordinate: 2, maxXCoordinate: 14, minYCoordinate: 1, maxYCoordinate: 7});
  expect(Object.keys(map.yCoordinateToSeatRowMap)).toEqual(['1', '7']);
  expect(getReferences(map.yCoordinateToSeatRowMap[1])).toEqual(['2A', '2C']);
  expect(Object.keys(map.rowNumberToSeatRowMap)).toEqual(['2', '12', '99']);
});

// Both rows have three seats. Whole-number keys are listed in ascending order, so the row at y 1
// wins although the one at y 9 was given first. Its letters stay C, B, A, while the drawn row is
// sorted by x.
test('the letters come from the first of the longest rows, as the service lists it', () => {
  const map = convert([
    ...['9K', '9L', '9M'].map((reference, index) => seat(reference, 2 + 2 * index, 9)),
    ...['1C', '1B', '1A'].map((reference, index) => seat(reference, 6 - 2 * index, 1)),
  ]);
  expect(map.seatLetterAndXCoordinates.map(({letter}) => letter).join('')).toBe('CBA');
  expect(getReferences(map.yCoordinateToSeatRowMap[1])).toEqual(['1A', '1B', '1C']);
});

test('the legend has one line for each type of seat, the dearest first', () => {
  const line = (seatType: SeatLegend['seatType'], lowest: number | undefined, highest: number) => ({
    seatType,
    lowestPrice: lowest === undefined ? undefined : {amount: lowest, currency: 'EUR'},
    highestPrice: {amount: highest, currency: 'EUR'},
  });
  const {legend} = convert(
    [seat('1A', 2, 1)],
    [
      line('Standard', 10, 20),
      line('StandardUpfront', 8, 25),
      line('ExtraLegSpace', 30, 30),
      line('FirstRow', 5, 9),
      line('FirstRow', undefined, 9),
    ],
  );
  // Two wire types share REGULAR: its highest is max(20, 25) and its lowest min(10, 8). A missing
  // lowest price counts as 0, which beats the 5 of the other FIRST_ROW line.
  expect(
    legend.map(({type, lowestPrice, highestPrice}) => [type, lowestPrice.amount, highestPrice.amount]),
  ).toEqual([
    [SeatTypeEnum.LEGROOM, 30, 30],
    [SeatTypeEnum.REGULAR, 8, 25],
    [SeatTypeEnum.FIRST_ROW, 0, 9],
  ]);
});

test.each<{name: string; answer: SeatsEnvelope}>([
  {name: 'no data', answer: {}},
  {name: 'no list of seats', answer: {data: {flightId: 'F1', aircraftType: ''} as SeatsEnvelope['data']}},
])('an answer with $name gives an empty map, one with an empty list none', ({answer}) => {
  expect(convertSeatMapToDto(answer)).toEqual(EMPTY_SEAT_MAP);
  // An empty list leaves no row to take bounds from.
  expect(() => convert([])).toThrow();
});

test('who sits where is found by the reference of the seat', () => {
  const {rowNumberToSeatRowMap} = convert([seat('12A', 2, 1, {seatStatus: 'ReservedForPNR'})]);
  const passengers = [{passengerNumber: 1, firstName: 'Noor'}];
  const assigned = fillSelectedSeatsWithPassengers(
    rowNumberToSeatRowMap,
    [
      {passengerNumber: 1, seatReference: '12A'},
      {passengerNumber: 1, seatReference: '13A'},
      {passengerNumber: 2, seatReference: '12A'},
    ],
    passengers,
    'F1',
  );
  expect(assigned).toMatchObject([
    {
      flightId: 'F1',
      assignedPassenger: {firstName: 'Noor'},
      assignedSeat: {reference: '12A', status: SeatStatusEnum.OTHER, type: SeatTypeEnum.NON_EXISTENT},
    },
    {flightId: 'F1', assignedPassenger: {firstName: 'Noor'}},
    {flightId: 'F1', passengerNumber: 2},
  ]);
  // Row 13 does not exist, so the passenger is known but the seat is not.
  expect(assigned[1]?.assignedSeat).toBeUndefined();
  // An unknown passenger ends the join early, even though seat 12A exists.
  expect(assigned[2]).not.toHaveProperty('assignedPassenger');
});
