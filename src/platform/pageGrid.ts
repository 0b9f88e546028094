import type {PageGrid} from './pageGrid.types';

/** A phone finds the way between its elements itself, with a keyboard too. */
export const pageGrid: PageGrid = {
  keys: () => ({}),
  grid: () => ({}),
  row: {},
  cell: {},
  button: () => ({}),
};
