import 'fake-indexeddb/auto';
import {act, cleanup, fireEvent, screen, waitFor, within} from '@testing-library/react';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {enrollDevice, getDeviceInformation} from '../account/deviceInformationSlice';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import {getLocaleOfTag} from '../common/localeTags';
import {KontentAICache} from '../content/access/KontentAICache';
import {goTo} from '../core/navigation/goTo';
import {resetTokensForPrivateData} from '../core/store/authActions';
import {setLocale} from '../core/store/localizationSlice';
import HomePage from './HomePage';

let app: ReturnType<typeof playSandbox>;
let events: unknown[][];

const open = async () => {
  const screens = drawScreens(app.store, {home: HomePage});
  await screen.findByLabelText('Where would you like to go?');
  const countAsked = (path: string) =>
    app.world.requests.filter(request => request.path.endsWith(path)).length;
  return {...screens, countAsked};
};
const getRecommended = () => screen.findAllByTestId('homepage-next-best-action-flight-container');
const find = (testId: string) => screen.findByTestId(testId);

beforeEach(() => {
  app = playSandbox();
  app.store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  events = [];
  reportEventsTo((name, values) => events.push([name, ...values]));
});

test('a customer is greeted, until they sign out', async () => {
  await app.signIn('camille.moreau');
  await open();
  await screen.findByText('Hi Camille');
  act(() => void app.store.dispatch(resetTokensForPrivateData()));
  screen.getByLabelText('Korbelund');
  expect(screen.queryByText('Hi Camille')).toBeNull();
});

test('a campaign shows its fare in two words, and opens its page', async () => {
  app.world.nextAnswers.push({
    path: '/communication-fares',
    status: 200,
    json: {data: [{fare: 48.2}]},
    count: 1,
  });
  const {navigation, getScreen} = await open();
  const [campaign] = screen.getAllByTestId('navigator-image-card-touchable') as [HTMLElement];
  await waitFor(() =>
    expect(within(campaign).getByTestId('navigator-image-card-badge-text').textContent).toBe('From €49'),
  );
  fireEvent.click(campaign);
  expect(getScreen()).toBe('web-view');
  const url = expect.stringMatching(/\/offers\/greek-islands$/);
  expect(navigation.getCurrentRoute()?.params).toEqual({url, title: ''});
  expect(events).toContainEqual([
    'selectButtonEvent',
    'Off to the Greek islands',
    url,
    undefined,
    'campaign carousel',
  ]);
});

test('the fares are asked for once when home is drawn anew', async () => {
  const {countAsked} = await open();
  await waitFor(() => expect(countAsked('/communication-fares')).toBe(3));
  cleanup();
  KontentAICache.getInstance().clear();
  await open();
  await waitFor(() => expect(countAsked('/communication-fares')).toBe(6));
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(countAsked('/communication-fares')).toBe(6);
});

test('the search opens empty', async () => {
  const {navigation, getScreen} = await open();
  fireEvent.click(await find('search-button-touchable-opacity'));
  expect(getScreen()).toBe('booking-entry');
  expect(navigation.getCurrentRoute()?.params).toEqual({resetFields: true});
});

test('flights are recommended as soon as the device is known, and again on each return', async () => {
  const {navigation, countAsked} = await open();
  expect(countAsked('/recommendations')).toBe(0);
  await act(async () => {
    await app.store.dispatch(enrollDevice());
  });
  await getRecommended();
  const getViewed = () =>
    events.filter(([name, action]) => name === 'recommenderBlockEvent' && action === 'viewed');
  expect(getViewed()).toHaveLength(2);

  act(() => goTo(navigation, 'main', {screen: 'more'}));
  act(() => goTo(navigation, 'main', {screen: 'home'}));
  await waitFor(() => expect(countAsked('/recommendations')).toBe(2));
  expect(getViewed()).toHaveLength(4);
  expect(countAsked('/items/homescreen')).toBe(1);
});

test('a recommended flight opens the shop for one adult', async () => {
  await app.store.dispatch(enrollDevice());
  const {navigation, getScreen} = await open();
  const [first] = (await getRecommended()) as [HTMLElement];
  fireEvent.click(within(first).getByRole('button', {name: 'Book, Amsterdam – Barcelona'}));
  await waitFor(() => expect(getScreen()).toBe('web-view'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    url: expect.stringMatching(/&ds=AMS&as=BCN&r=true&od=.*&id=.*&ap=1&cp=0&ip=0$/),
  });
});

test('a customer gets recommendations once the record of the device knows them, or has failed', async () => {
  await app.signIn('camille.moreau');
  const {countAsked} = await open();
  await act(async () => {
    await app.store.dispatch(enrollDevice());
  });
  expect(countAsked('/recommendations')).toBe(0);
  app.world.nextAnswers.push({path: '/devices/', status: 500, count: 1});
  await act(async () => {
    await app.store.dispatch(getDeviceInformation());
  });
  await getRecommended();
});

test('who travels soon is offered no other flight', async () => {
  app.world.nextAnswers.push({
    path: '/v2/recommendations',
    status: 200,
    json: {
      data: [
        {
          placementId: 'Destinations',
          offerType: 'flight_recommendations_SDI',
          upcomingFlight: {
            bookingReference: 'RT7M4K',
            departureAirportCode: 'AMS',
            arrivalAirportCode: 'FAO',
          },
          offers: [{flightOffer: {outboundFlight: {departureAirportCode: 'AMS', arrivalAirportCode: 'OPO'}}}],
        },
      ],
    },
  });
  await open();
  await act(async () => {
    await app.store.dispatch(enrollDevice());
  });
  await waitFor(() => expect(app.store.getState().nextBestAction.data.upcomingFlight).toBeDefined());
  await find('homepage-next-best-action-empty-container');
});
