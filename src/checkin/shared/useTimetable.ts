import {useEffect, useReducer} from 'react';
import {useAppReturn} from '../../platform/useAppReturn';
import type {Timetable} from './moveOn';

/** In milliseconds. A timer that is set for more than some weeks ends at once. */
const LONGEST_WAIT = 86_400_000;

/** Draws anew whenever one of these flights has moved on, and counts how often. */
export const useTimetable = (flights: readonly Timetable[]) => {
  const [count, draw] = useReducer((count: number) => count + 1, 0);
  // A timer stands still while the phone sleeps.
  useAppReturn(draw);
  const moments = flights
    .flatMap(flight => [flight.checkInOpenTime, flight.checkInClosedTime, flight.flightActiveUntil])
    .map((time = '') => Date.parse(time));
  const next = Math.min(...moments.filter(moment => moment > Date.now()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each moment is followed by another.
  useEffect(() => {
    const timer = setTimeout(draw, Math.min(next - Date.now(), LONGEST_WAIT));
    return () => clearTimeout(timer);
  }, [next, count]);
  return count;
};
