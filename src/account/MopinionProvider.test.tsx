import {act, renderHook} from '@testing-library/react';
import {playSandbox} from '../../tools/jest/playSandbox';
import {MopinionProvider, useMopinion} from './MopinionProvider';

test('a form has three seconds to come, also when it is asked for again', () => {
  jest.useFakeTimers();
  playSandbox();
  const {result} = renderHook(useMopinion, {wrapper: MopinionProvider});
  const ask = () =>
    act(() => {
      result.current.triggerEvent('unknown');
    });
  const wait = (time: number) =>
    act(() => {
      jest.advanceTimersByTime(time);
    });
  const expectState = (mopinionLoading: boolean, mopinionError: boolean) =>
    expect(result.current).toMatchObject({mopinionLoading, mopinionError});

  ask();
  wait(2000);
  ask();
  act(() => result.current.closeError());
  wait(999);
  expectState(true, false);
  wait(1);
  expectState(false, true);
  ask();
  expectState(true, false);
  wait(3000);
  act(() => result.current.closeError());
  expectState(false, false);
  jest.useRealTimers();
});
