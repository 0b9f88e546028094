/*
 * Checks, with a faked clock, that a return to the app sets the timer anew.
 */
import {act, renderHook} from '@testing-library/react';
import {show} from '../../../tools/jest/appVisits';
import {useTimetable} from './useTimetable';

test('whoever wakes the phone just before a check-in opens sees it open', () => {
  jest.useFakeTimers({now: new Date('2026-12-24T06:00:00Z')});
  const flight = {checkInOpenTime: '2026-12-24T09:00:00Z'};
  const {result} = renderHook(() => useTimetable([flight]));
  show('hidden');
  // Time goes on without the timers.
  jest.setSystemTime(new Date('2026-12-24T08:55:00Z'));
  show('visible');
  const before = result.current;
  // From 08:55:00, 299 seconds lead to 08:59:59, when nothing may happen yet; one more second
  // reaches the opening.
  act(() => jest.advanceTimersByTime(299_000));
  expect(result.current).toBe(before);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(before + 1);
});
