/*
 * Checks how the cabin is cut into pieces and how the places of a row are laid out. Small
 * descriptions of rows are turned into a seat map, and sketch writes the resulting pieces as one
 * line of text, so that order, exits and wing can be compared at a glance.
 */
import type {SeatDTO, SeatMapDTO} from '../../shopping/shoppingSlice';
import {getCabinPieces, getPlaces} from './cabin';

type Row = {y: number; isWing?: boolean; isExit?: boolean; letters?: string};

/**
 * Columns lie 2 apart, and the one without a letter is the aisle.
 */
const COLUMNS = [
  {letter: 'A', x: 2},
  {letter: 'B', x: 4},
  {letter: '', x: 6},
  {letter: 'C', x: 8},
];

/**
 * The reference is a zero, the row and the letter: y 10 with "AC" gives 010A and 010C, which is
 * why the sketches speak of row 010.
 */
const createSeats = ({y, isWing = false, isExit = false, letters = 'ABC'}: Row) =>
  Array.from(letters, letter => {
    const {x} = COLUMNS.find(column => column.letter === letter) ?? {};
    const properties = {isWingSeat: isWing, isEmergencyExit: isExit};
    return {reference: `0${y}${letter}`, position: {x, y}, properties} as SeatDTO;
  });

/**
 * The lowest and highest y are taken from the first and last row, so rows have to be given in
 * ascending order.
 */
const createMap = (rows: Row[]) =>
  ({
    yCoordinateToSeatRowMap: Object.fromEntries(rows.map(row => [row.y, createSeats(row)])),
    minYCoordinate: rows[0]?.y,
    maxYCoordinate: rows.at(-1)?.y,
    seatLetterAndXCoordinates: COLUMNS,
    minXCoordinate: 2,
    maxXCoordinate: 8,
  }) as SeatMapDTO;

/** The number of a row, "exit" or "–" for a gap; in brackets beside the wing, which begins at "<". */
const sketch = (rows: Row[]) =>
  getCabinPieces(createMap(rows))
    .map(piece => {
      const text = {empty: '–', exit: 'exit', row: piece.kind === 'row' ? piece.rowNumber : ''}[piece.kind];
      if (!piece.isWing) return text;
      return piece.kind === 'row' && piece.isWingStart ? `<${text})` : `(${text})`;
    })
    .join(' ');

// Rows 10 and 13 leave 11 and 12 empty, and the exit of 13 falls between these two. Between 10 and
// 12 there is a single gap, and the exit goes before it.
test.each([
  {name: 'in the middle of a gap', rows: [{y: 10}, {y: 13, isExit: true}], cabin: '010 – exit – 013'},
  {name: 'before a gap of one', rows: [{y: 10}, {y: 12, isExit: true}], cabin: '010 exit – 012'},
  {
    name: 'between two rows that follow each other, both with a door',
    rows: [
      {y: 12, isExit: true},
      {y: 13, isExit: true},
    ],
    cabin: 'exit 012 exit 013',
  },
  {
    name: 'over the wing, which still begins at its row',
    rows: [{y: 8}, {y: 10, isWing: true, isExit: true}],
    cabin: '08 (exit) – <010)',
  },
])('an exit lies $name', ({rows, cabin}) => {
  expect(sketch(rows)).toBe(cabin);
});

test('the wing goes on beside a gap behind it, and begins anew after another row', () => {
  // The gap at 2 and the one at 4 follow a wing row and lie beside the wing; the one at 6 follows
  // row 5 and does not, so row 7 starts a new wing.
  const rows = [{y: 1, isWing: true}, {y: 3, isWing: true}, {y: 5}, {y: 7, isWing: true}];
  expect(sketch(rows)).toBe('<01) (–) (03) (–) 05 – <07)');
});

test('a row that lacks a seat keeps its place, beside the aisle', () => {
  // Row 2 has no B: its place is still there, without a seat, and C keeps its gap of 1.
  const map = createMap([{y: 1}, {y: 2, letters: 'AC'}]);
  expect(
    getPlaces(map, map.yCoordinateToSeatRowMap[2]).map(({letter, gaps, seat}) => [
      letter,
      gaps,
      seat?.reference,
    ]),
  ).toEqual([
    ['A', 0, '02A'],
    ['B', 1, undefined],
    ['', 1, undefined],
    ['C', 1, '02C'],
  ]);
});
