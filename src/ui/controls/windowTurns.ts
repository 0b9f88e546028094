import {useEffect, useState, useSyncExternalStore} from 'react';

/** A phone cannot open a window while another one is still leaving. */
const FAREWELL = 300;

type Turn = object;

let turns: readonly Turn[] = [];
const listeners = new Set<() => void>();

const change = (changed: readonly Turn[]) => {
  turns = changed;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Windows that are due at once open one after the other. Tells whether it is this one's turn. */
export const useWindowTurn = (isDue: boolean) => {
  const [turn] = useState<Turn>(() => ({}));
  const isFirst = useSyncExternalStore(subscribe, () => turns[0] === turn);
  useEffect(() => {
    if (!isDue) return;
    change([...turns, turn]);
    return () => {
      // One that has not been seen yet has nothing to wait for.
      const leave = () => change(turns.filter((_, index) => index !== turns.indexOf(turn)));
      if (turns[0] === turn) setTimeout(leave, FAREWELL);
      else leave();
    };
  }, [isDue, turn]);
  return isDue && isFirst;
};
