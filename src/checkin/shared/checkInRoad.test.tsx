import {act, waitFor} from '@testing-library/react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {getFlyAheadAvailabilityFromApi} from '../../ancillaries/flyAheadSlice';
import {getLocaleOfTag} from '../../common/localeTags';
import {goTo} from '../../core/navigation/goTo';
import type {WebViewParams} from '../../core/navigation/RootParamList';
import {setLocale} from '../../core/store/localizationSlice';
import {getAllRemoteConfigs} from '../../core/store/remoteConfigSlice';
import {INITIAL_SELECTED_TRIP, type SelectedTrip, setSelectedTrip} from '../../trips/myTripsSlice';
import {useFreeChange} from '../before/useFreeChange';
import {useCheckInLuggage} from './useCheckInLuggage';
import {useWebCheckIn} from './useWebCheckIn';

const onLuggageCheckComplete = jest.fn();
const onError = jest.fn();
let road: ReturnType<typeof useCheckInLuggage>;
let openWebCheckIn: ReturnType<typeof useWebCheckIn>;
const CheckInTab = () => {
  road = useCheckInLuggage({onLuggageCheckComplete, onError});
  openWebCheckIn = useWebCheckIn();
  return null;
};

const BeforeCheckIn = () => {
  useFreeChange();
  return null;
};

let app: ReturnType<typeof playSandbox>;
let screens: ReturnType<typeof drawScreens>;
beforeEach(() => {
  jest.clearAllMocks();
  app = playSandbox();
  screens = drawScreens(app.store, {'check-in-entry': CheckInTab, 'check-in': BeforeCheckIn});
});

const trip = (bookingReference: string): SelectedTrip => ({...INITIAL_SELECTED_TRIP, bookingReference});
const press = (reference: string) => act(() => road.startCheckIn(trip(reference)));
const answerNext = (path: string, method: string) =>
  app.world.nextAnswers.push({path, method, status: 500, count: 1});
const DETAILS = 'include=financialSummary,loungeProducts';

test.each([
  {reference: 'OW2T9P', decision: {payment: undefined, areAddOnsAvailable: true}},
  // The flight out has gone, and on the one back everybody has the heaviest bag.
  {reference: 'MD5X8Q', decision: {payment: undefined, areAddOnsAvailable: false}},
  {reference: 'PY8D5F', decision: {payment: 'outstanding', areAddOnsAvailable: true}},
  {reference: 'PP2G6S', decision: {payment: 'pending', areAddOnsAvailable: true}},
])('a press for $reference is decided once', async ({reference, decision}) => {
  await app.signIn();
  await press(reference);
  expect(onLuggageCheckComplete.mock.calls).toEqual([[decision, trip(reference)]]);
  expect(road.isCheckInPending).toBe(false);
  expect(app.store.getState().shopping.productAvailability.holdLuggage.data).toEqual({});
});

test.each([
  {way: 'out', place: 0, areAddOnsAvailable: false},
  {way: 'back', place: 1, areAddOnsAvailable: true},
])(
  'who has everything for the way out and presses for the way $way is offered: $areAddOnsAvailable',
  async ({place, areAddOnsAvailable}) => {
    await app.signIn();
    const {flights = []} = app.world.bookings.find(({reference}) => reference === 'VB6N3H') ?? {};
    flights[0]?.places[0]?.products.push('CLUG', '5B40', 'LOUG');
    await act(() => road.startCheckIn({...trip('VB6N3H'), flightId: flights[place]?.flightId}));
    expect(onLuggageCheckComplete.mock.lastCall?.[0]).toEqual({payment: undefined, areAddOnsAvailable});
  },
);

test('a press that fails says what failed, and the next one is a new try', async () => {
  await app.signIn();
  answerNext('/sessions?', 'POST');
  await press('OW2T9P');
  answerNext(DETAILS, 'GET');
  await press('OW2T9P');
  expect(onError.mock.calls.map(([failure]) => failure)).toEqual(['session', 'availability']);
  expect(road.isCheckInPending).toBe(false);
  await press('OW2T9P');
  expect(onLuggageCheckComplete).toHaveBeenCalledTimes(1);
});

test('after hours of rest one press is enough', async () => {
  await app.signIn();
  await press('OW2T9P');
  app.world.sessions = [];
  await press('OW2T9P');
  expect([onLuggageCheckComplete.mock.calls.length, onError.mock.calls.length]).toEqual([2, 0]);
});

test('who has looked at other flights hears anew, before the check-in, whether one can be taken', async () => {
  await app.signIn();
  const {dispatch, getState} = app.store;
  await dispatch(getAllRemoteConfigs());
  await press('OW2T9P');
  const {sessionId = ''} = getState().shopping.session.data;
  await act(() => dispatch(getFlyAheadAvailabilityFromApi({sessionId, shouldIncludeParams: true})));
  const isOffered = () => getState().flyAhead.data.outbound?.isEligible;
  expect(isOffered()).toBe(true);
  const [flight] = app.world.bookings.find(({reference}) => reference === 'OW2T9P')?.flights ?? [];
  if (flight) flight.checkInClosedTime = new Date().toISOString();
  act(() => goTo(screens.navigation, 'check-in'));
  await waitFor(() => expect(isOffered()).toBe(false));
});

test.each([
  {name: 'another booking is selected', change: () => app.store.dispatch(setSelectedTrip(trip('RT7M4K')))},
  {name: 'its screen is left', change: () => screens.navigation.navigate('main', {screen: 'more'} as never)},
])('a press ends when $name meanwhile', async ({change}) => {
  await app.signIn();
  let pressed: Promise<void> | undefined;
  act(() => {
    pressed = road.startCheckIn(trip('OW2T9P'));
  });
  expect(road.isCheckInPending).toBe(true);
  act(() => void change());
  expect(road.isCheckInPending).toBe(false);
  await act(() => pressed);
  expect(onLuggageCheckComplete).not.toHaveBeenCalled();
});

test.each([
  {name: 'a customer', tag: 'nl-NL', isGuest: false},
  {name: 'a guest', tag: 'fr-FR', isGuest: true},
  {name: 'a guest in England', tag: 'en-EU', isGuest: true},
])('$name checks in on the site, and all services know', async ({tag, isGuest}) => {
  act(() => void app.store.dispatch(setLocale(getLocaleOfTag(tag))));
  if (isGuest) app.lookUp('OW2T9P');
  else await app.signIn();
  await press('OW2T9P');
  const onFinished = jest.fn();
  const open = () => openWebCheckIn('OW2T9P', {title: 'Check in', onFinished});
  // With an impatient finger.
  act(() => {
    open();
    open();
  });
  expect(screens.navigation.getRootState()?.routes.map(({name}) => name)).toEqual(['main', 'web-view']);
  const params = (screens.navigation.getCurrentRoute()?.params ?? {}) as WebViewParams;
  const {url = '', header, onUrlChange} = params;

  const asForm = {'content-type': 'application/x-www-form-urlencoded'};
  const first = await fetch(url, {headers: await header, redirect: 'manual'});
  const page = new URL(first.headers.get('location') ?? '', url).href;
  const cookie = first.headers.get('set-cookie')?.split(';')[0] ?? '';
  expect(await (await fetch(page, {headers: {cookie}})).text()).toContain('Mila Jansen');
  const [flight] = app.world.bookings.find(({reference}) => reference === 'OW2T9P')?.flights ?? [];
  const send = (fields: Record<string, string>) =>
    fetch(page, {
      method: 'POST',
      headers: {...asForm, cookie},
      body: `${new URLSearchParams(fields)}`,
    });
  const passenger = `${flight?.flightId} 2`;
  expect((await send({passenger})).status).toBe(200);
  expect(flight?.places[1]?.checkInStatus).toBe('Allowed');

  const end = (await send({passenger, agreed: 'on'})).headers.get('location') ?? '';
  for (const address of [url, page, new URL(end, url).href]) onUrlChange?.(address);
  expect(onFinished).toHaveBeenCalledTimes(1);
  expect(flight?.places[1]).toMatchObject({
    checkInStatus: 'CheckedIn',
    boardingpassAvailability: 'Available',
  });
});
