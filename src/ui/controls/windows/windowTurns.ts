import {useEffect, useState, useSyncExternalStore} from 'react';

/** A phone cannot open a window while another one is still leaving. */
const FAREWELL = 300;

type Turn = object;

/** Stands first while a window leaves. */
const FAREWELL_TURN: Turn = {};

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
  const [turn, setTurn] = useState<Turn>();
  const isFirst = useSyncExternalStore(subscribe, () => turns[0] === turn);
  useEffect(() => {
    if (!isDue) return;
    // One that comes back while it still leaves has to wait for itself.
    const turn: Turn = {};
    setTurn(turn);
    change([...turns, turn]);
    return () => {
      const [first, ...others] = turns;
      // One that has not been seen yet has nothing to wait for.
      if (first !== turn) return change(turns.filter(other => other !== turn));
      change([FAREWELL_TURN, ...others]);
      setTimeout(() => change(turns.slice(1)), FAREWELL);
    };
  }, [isDue]);
  return isDue && turn !== undefined && isFirst;
};

export const useIsWindowLeaving = () => useSyncExternalStore(subscribe, () => turns[0] === FAREWELL_TURN);

export const isAnyWindowOpen = () => turns.some(turn => turn !== FAREWELL_TURN);
