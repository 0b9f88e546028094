import {NavigationContainerRefContext} from '@react-navigation/native';
import {act, cleanup, fireEvent, render, screen, waitFor} from '@testing-library/react';
import type {ContextType} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {issueCode} from '../../sandbox/services/identity';
import {playSandbox} from '../../tools/jest/playSandbox';
import type {WebViewParams} from '../core/navigation/RootParamList';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {setUserAsGuest} from '../core/store/authSlice';
import {setError, type TokenError} from '../core/store/errorSlice';
import {tellFirstScreen} from '../platform/firstScreen';
import {showSheet} from '../ui/controls/windows/bottomSheets';
import {GeneralErrorHandler} from './GeneralErrorHandler';
import {AllSheets} from './sheets/AllSheets';

const {ACCESS, BBL, DEVICE} = TOKEN_TYPE;

const metrics = {
  frame: {x: 0, y: 0, width: 400, height: 800},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

type Sent = {payload: {name: string; params: WebViewParams}};

const open = async ({areTextsMissing = false, currentRoute = 'home'} = {}) => {
  const app = playSandbox();
  if (areTextsMissing) app.world.nextAnswers.push({path: '/cms/', status: 500});
  const actions: Sent[] = [];
  const root = {dispatch: (action: Sent) => actions.push(action)};
  const drawAt = (currentRoute: string) => (
    <NavigationContainerRefContext
      value={root as unknown as ContextType<typeof NavigationContainerRefContext>}
    >
      <Provider store={app.store}>
        <SafeAreaProvider initialMetrics={metrics}>
          <AllSheets />
          <GeneralErrorHandler currentRoute={currentRoute} />
        </SafeAreaProvider>
      </Provider>
    </NavigationContainerRefContext>
  );
  const {rerender} = render(drawAt(currentRoute));
  act(tellFirstScreen);
  const getTexts = () => app.store.getState().kontentAI.tokenErrors;
  await waitFor(() => expect(getTexts().data.deviceErrorTitle || getTexts().error).toBeTruthy());
  jest.useFakeTimers();
  const refuse = (error: Partial<TokenError>) =>
    act(() => void app.store.dispatch(setError({code: 401, message: '', tokenType: ACCESS, ...error})));
  return {...app, actions, refuse, goTo: (route: string) => rerender(drawAt(route))};
};

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
const buttons = () => screen.queryAllByRole('button').map(button => button.getAttribute('aria-label'));
const home = expect.objectContaining({
  type: 'RESET',
  payload: expect.objectContaining({
    routes: [expect.objectContaining({name: 'main', state: {routes: [{name: 'home', params: undefined}]}})],
  }),
});

afterEach(() => {
  cleanup();
  jest.runOnlyPendingTimers();
});

test.each([
  {error: {tokenType: DEVICE}, title: 'The app can’t continue', shown: []},
  {error: {tokenType: ACCESS, isPaymentError: true}, title: /your payment/, shown: ['Go to Home']},
  {error: {tokenType: ACCESS}, title: /logged out/, shown: ['Log in', 'Continue as a guest']},
  {error: {tokenType: BBL, code: 403}, title: /Look up/, shown: ['Log in', 'Continue as a guest']},
])('$error is told as $title', async ({error, title, shown}) => {
  const {refuse} = await open();
  refuse(error);
  pass(1000);
  expect(screen.getByRole('heading', {name: title})).toBeTruthy();
  expect(buttons()).toEqual(shown);
});

test('open sheets leave at once, and a second refusal starts the wait again', async () => {
  const {refuse} = await open();
  const onClose = jest.fn();
  act(() => showSheet('outstandingPayment', {title: 'To pay', description: '', buttonLabel: 'Pay', onClose}));
  expect(screen.getByRole('heading', {name: 'To pay'})).toBeTruthy();
  refuse({tokenType: BBL});
  pass(600);
  expect(onClose).toHaveBeenCalledTimes(1);
  refuse({tokenType: ACCESS});
  pass(999);
  expect(buttons()).toEqual([]);
  pass(1);
  expect(screen.getByRole('heading', {name: /logged out/})).toBeTruthy();
});

test('log in opens the log-in page over home, whose code signs in once and leads home', async () => {
  const {refuse, actions, world, store, sent} = await open();
  refuse({});
  pass(1000);
  press('Log in');
  expect(buttons()).toEqual([]);
  const [below, page] = actions;
  expect(below).toEqual(home);
  const {name, params} = page?.payload ?? {};
  expect([name, params?.title]).toEqual(['web-view', 'Log In']);
  expect(params?.url).toMatch(/\/authorize\?p=.*&ui_locales=en-EU&/);

  const redirect = `korbelundapp://auth.code/?code=${issueCode(world, 'sanne.devries')}`;
  params?.onUrlChange?.('https://identity.example/');
  params?.onUrlChange?.(redirect);
  params?.onUrlChange?.(redirect);
  expect(actions.slice(2)).toEqual([home]);
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(store.getState().auth.tokens.isLoggedIn).toBe(true);
  expect(sent.filter(({url}) => url.includes('/identity/token'))).toHaveLength(1);
});

test('a guest goes on at home, without the booking', async () => {
  const {refuse, actions, store, lookUp} = await open();
  lookUp();
  refuse({tokenType: BBL});
  pass(1000);
  press('Continue as a guest');
  const {auth, error, myTrips} = store.getState();
  expect([auth.tokens.isGuestUser, error.error, myTrips.tripWillBeStored.bookingReference]).toEqual([
    true,
    undefined,
    '',
  ]);
  expect(actions).toEqual([home]);
});

test.each(['init', 'auth/maintenance-page', 'auth/update-info'])(
  'nothing leads past "%s": the dialog waits until the user is through',
  async currentRoute => {
    const {refuse, goTo} = await open({currentRoute});
    refuse({});
    pass(60_000);
    expect(buttons()).toEqual([]);
    goTo('home');
    pass(999);
    expect(buttons()).toEqual([]);
    pass(1);
    expect(buttons()).toHaveLength(2);
  },
);

test.each([
  {
    name: 'went on as a guest',
    choose: ({store}: ReturnType<typeof playSandbox>) => store.dispatch(setUserAsGuest()),
  },
  {name: 'signed in again', choose: ({signIn}: ReturnType<typeof playSandbox>) => signIn()},
])('who $name while the dialog waited is not asked', async ({choose}) => {
  const {refuse, goTo, ...app} = await open({currentRoute: 'init'});
  refuse({});
  await act(async () => {
    await Promise.all([choose(app), jest.advanceTimersByTimeAsync(100)]);
  });
  goTo('home');
  pass(2000);
  expect(buttons()).toEqual([]);
});

test('texts that did not come are asked for again, and waited for', async () => {
  const {refuse, world} = await open({areTextsMissing: true});
  world.nextAnswers = [{path: '/cms/', delay: 5000}];
  refuse({});
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(buttons()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(buttons()).toEqual(['Log in', 'Continue as a guest']);
});

test('without texts there is still a way out', async () => {
  const {refuse, actions, store} = await open({areTextsMissing: true});
  refuse({});
  await act(() => jest.advanceTimersByTimeAsync(2000));
  press('OK');
  expect(store.getState().error.error).toBeUndefined();
  expect(actions).toEqual([home]);
});
