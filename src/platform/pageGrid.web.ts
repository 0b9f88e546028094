import type {KeyboardEvent} from 'react';
import type {PageGrid} from './pageGrid.types';

export const pageGrid: PageGrid = {
  keys: take => ({
    onKeyDown: (event: KeyboardEvent) => {
      const isShortcut = event.altKey || event.ctrlKey || event.metaKey;
      if (!isShortcut && take(event.key)) event.preventDefault();
    },
  }),
  grid: titleId => ({role: 'grid', 'aria-labelledby': titleId}),
  row: {role: 'row'},
  cell: {role: 'gridcell'},
  button: isReached => ({tabIndex: isReached ? 0 : -1}),
};
