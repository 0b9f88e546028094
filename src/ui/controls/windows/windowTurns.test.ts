/*
 * Checks that a window asked for again at once stays shut for the 300 ms its earlier turn takes to
 * leave.
 */
import {act, renderHook} from '@testing-library/react';
import {useWindowTurn} from './windowTurns';

test('a window that comes back at once waits until it has left', () => {
  jest.useFakeTimers();
  const {result, rerender} = renderHook(useWindowTurn, {initialProps: true});
  expect(result.current).toBe(true);
  rerender(false);
  rerender(true);
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(300));
  expect(result.current).toBe(true);
});
