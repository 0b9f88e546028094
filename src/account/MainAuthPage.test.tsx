import {NavigationContainerRefContext} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react';
import type {ComponentProps, ContextType} from 'react';
import {Provider} from 'react-redux';
import {playSandbox} from '../../tools/jest/playSandbox';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import {setOnboardingStatus} from '../core/store/authSlice';
import MainAuthPage from './MainAuthPage';

test('each way in is taken first, then reported with where it leads', async () => {
  const log: unknown[] = [];
  const {store} = playSandbox();
  store.dispatch(setOnboardingStatus());
  reportEventsTo((name, args) => log.push([name, ...args]));
  // Keeps only the type and the address of an action. A reset carries no `params`, hence the
  // undefined in the last check.
  const dispatch = ({type, payload}: {type: string; payload: {params?: {url: string}}}) =>
    log.push([type, payload.params?.url]);
  const navigation = {dispatch, isFocused: () => true, addListener: () => () => {}};
  render(
    <NavigationContainerRefContext
      value={navigation as unknown as ContextType<typeof NavigationContainerRefContext>}
    >
      <Provider store={store}>
        <MainAuthPage navigation={{} as ComponentProps<typeof MainAuthPage>['navigation']} />
      </Provider>
    </NavigationContainerRefContext>,
  );
  fireEvent.click(await screen.findByRole('button', {name: 'Log in or register'}));
  // The address is built at run time, so it is taken from the first entry and then expected
  // unchanged in the reported event.
  const [[, url]] = log as [[string, string]];
  expect(url).toContain('/authorize?');
  expect(log).toEqual([
    ['NAVIGATE', url],
    ['selectButtonEvent', 'Log in or register', url, undefined, 'log in / register'],
  ]);

  // Emptied in place, because the reporter and `dispatch` hold on to this very array.
  log.length = 0;
  fireEvent.click(screen.getByRole('button', {name: 'Continue as a guest'}));
  expect(store.getState().auth.tokens.isGuestUser).toBe(true);
  expect(log).toContainEqual([
    'selectButtonEvent',
    'Continue as a guest',
    undefined,
    undefined,
    'continue as guest',
  ]);
  // Unlike the log-in check, this one leaves the order open: the reset comes from an effect that
  // reacts to the store, not from the click handler.
  expect(log).toContainEqual(['RESET', undefined]);
});
