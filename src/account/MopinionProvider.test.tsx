/*
 * Runs the provider's hook on fake timers and checks which of waiting, failed and closed a request
 * for a form ends in. openApp gives each test the steps it needs: ask, let time pass, and compare
 * the two flags.
 */
import {act, fireEvent, renderHook, screen} from '@testing-library/react';
import {playSandbox} from '../../tools/jest/playSandbox';
import './feedback/FeedbackForm';
import {MopinionProvider, useMopinion} from './MopinionProvider';

jest.mock('../platform/webView', () => ({WebView: () => null}));

const openApp = () => {
  playSandbox();
  const {result} = renderHook(useMopinion, {wrapper: MopinionProvider});
  return {
    result,
    ask: (name = 'unknown') =>
      act(() => {
        result.current.triggerEvent(name);
      }),
    wait: (time: number) =>
      act(() => {
        jest.advanceTimersByTime(time);
      }),
    expectState: (mopinionLoading: boolean, mopinionError: boolean) =>
      expect(result.current).toMatchObject({mopinionLoading, mopinionError}),
  };
};

beforeEach(() => jest.useFakeTimers());

// The second request at 2000 ms does not start the clock anew: at 2999 ms it still loads, at 3000
// ms it has failed. closeError changes nothing while a form is awaited.
test('a form has three seconds to come, also when it is asked for again', () => {
  const {result, ask, wait, expectState} = openApp();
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
});

test('a form that comes later does not open over what the traveller does by then', async () => {
  const {result, ask, wait, expectState} = openApp();
  // Each fetch puts its own resolver here, so a call answers the latest request.
  let answer = () => {};
  globalThis.fetch = () =>
    new Promise(resolve => {
      answer = () => resolve({ok: true, json: async () => ({form: 'about:blank#form'})} as Response);
    });
  ask();
  await act(async () => answer());
  fireEvent.click(await screen.findByRole('button', {name: 'Close'}));
  ask();
  wait(3000);
  act(() => result.current.closeError());
  // The answer comes after the error was closed, so the request is no longer waiting and the form
  // is dropped.
  await act(async () => answer());
  expectState(false, false);
  expect(screen.queryByRole('button', {name: 'Close'})).toBeNull();
});
