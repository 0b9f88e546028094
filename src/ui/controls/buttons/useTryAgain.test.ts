/*
 * Takes `useTryAgain` through its three presses, the rest and the return of the button, on fake
 * timers.
 */
import {act, renderHook} from '@testing-library/react';
import {useTryAgain} from './useTryAgain';

test('takes three presses, rests, and takes the next ones', () => {
  jest.useFakeTimers();
  const tryAgain = jest.fn();
  const {result} = renderHook(() => useTryAgain(tryAgain));
  for (let press = 0; press < 3; press += 1) {
    expect(result.current.isButtonDisabled).toBe(false);
    // Each press has its own `act`, so the next one gets a handler that knows the new count.
    act(result.current.handleTryAgain);
  }
  expect([tryAgain.mock.calls.length, result.current.isButtonDisabled]).toEqual([3, true]);
  act(() => jest.advanceTimersByTime(10_000));
  expect(result.current.isButtonDisabled).toBe(false);
});
