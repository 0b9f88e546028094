import type {SeatDTO} from '../../shopping/shoppingSlice';
import {useReachedCell} from '../../ui/components/calendar/useReachedCell';

type Rows = readonly (readonly SeatDTO[])[];

const findNearest = (row: readonly SeatDTO[], {position: {x}}: SeatDTO) =>
  [...row].sort((one, other) => Math.abs(one.position.x - x) - Math.abs(other.position.x - x))[0];

/** From a seat, in a row, to another one. */
const MOVES: Partial<Record<string, (rows: Rows, row: number, seat: SeatDTO) => SeatDTO | undefined>> = {
  ArrowLeft: (rows, row, seat) => rows[row]?.[rows[row].indexOf(seat) - 1],
  ArrowRight: (rows, row, seat) => rows[row]?.[rows[row].indexOf(seat) + 1],
  ArrowUp: (rows, row, seat) => findNearest(rows[row - 1] ?? [], seat),
  ArrowDown: (rows, row, seat) => findNearest(rows[row + 1] ?? [], seat),
  Home: rows => rows[0]?.[0],
  End: rows => rows.at(-1)?.[0],
};

/** The tab key comes to one seat of the cabin, and arrow keys go on to those that can be had. */
export const useReachedSeat = (
  /** Without the seats that can't be had, and the rows that have no others. */
  rows: Rows,
) => {
  const {reachedId, reachedCell, moveTo} = useReachedCell();
  const row = Math.max(
    0,
    rows.findIndex(seats => seats.some(({reference}) => reference === reachedId)),
  );
  const seat = rows[row]?.find(({reference}) => reference === reachedId) ?? rows[row]?.[0];
  return {
    reachedSeat: seat?.reference,
    reachedCell,
    moveWith: (key: string) => {
      const move = MOVES[key];
      const next = move && seat && move(rows, row, seat);
      if (next) moveTo(next.reference);
      return move !== undefined;
    },
  };
};
