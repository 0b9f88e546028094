import 'fake-indexeddb/auto';
import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react';
import {finishCheckIn} from '../../../sandbox/checkIn';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {reportEventsTo} from '../../analytics/useAnalyticsEvents';
import {getCheckInFromApi} from '../../checkin/checkInSlice';
import {getLocaleOfTag} from '../../common/localeTags';
import {CODENAMES} from '../../content/access/repositories';
import type {WebViewParams} from '../../core/navigation/RootParamList';
import {checkInFinished} from '../../core/store/featureActions';
import {useAppSelector} from '../../core/store/hooks';
import {setLocale} from '../../core/store/localizationSlice';
import {setSelectedTrip} from '../../trips/myTripsSlice';
import type {UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';
import {getFlightRecommendationsFromAPI} from '../nextBestActionSlice';
import {getRecommendedPage} from './recommendedPage';
import {UpcomingFlight} from './UpcomingFlight';
import {getUpcomingFlightAction, useUpcomingFlight} from './useUpcomingFlight';

const pass = {checkInStatus: 'CheckedIn', boardingpassAvailability: 'Available'};
const kept = {checkInStatus: 'CheckedIn', boardingpassAvailability: 'Restricted'};
const allowed = {checkInStatus: 'Allowed', boardingpassAvailability: 'NotAvailable'};

test.each([
  ['nobody has checked in', {isCheckInOpen: false}, [allowed], 'manageBooking'],
  ['check-in is open', {isCheckInOpen: true}, [pass, allowed], 'checkIn'],
  ['check-in is open for nobody', {isCheckInOpen: true}, [], 'checkIn'],
  ['all have a pass', {isCheckInOpen: true}, [pass, pass], 'boardingPass'],
  ['all have checked in without a pass', {isCheckInOpen: true}, [kept], 'manageBooking'],
  ['check-in has closed for some', {isCheckInOpen: false}, [kept, allowed], 'boardingPass'],
  ['check-in has closed without a pass', {isCheckInOpen: false}, [kept, kept], 'manageBooking'],
  ['all is paid', {isCheckInOpen: true, paymentStatus: 'PAID'}, [allowed], 'checkIn'],
  ['something is due', {isCheckInOpen: true, paymentStatus: 'Pending'}, [pass], 'manageBooking'],
])('when %s there is one thing to do', (_, flight, passengers, action) => {
  const {result} = renderHook(() => useUpcomingFlight(passengers));
  expect(getUpcomingFlightAction(flight, result.current)).toBe(action);
});

test.each([
  ['/{{locale}}/{{locale}}?b={{recordLocator}}', '/nl-NL/{{locale}}?b=A%26B', true],
  ['@evil.example/', '@evil.example/', false],
  ['.evil.example/', '.evil.example/', false],
])('the link %s is a page of the site or gets no token', (link, path, isOwn) => {
  const page = getRecommendedPage(link, {languageTag: 'nl-NL', bookingNumber: 'A&B'});
  expect(page).toEqual({url: expect.stringMatching(/^https?:/), isOwn});
  expect(page?.url.endsWith(path)).toBe(true);
});

/** What the service leaves out of the flight. */
let untold: Partial<UpcomingFlightDTO> = {};
beforeEach(() => {
  untold = {};
});

const Home = () => {
  const item = useAppSelector(({nextBestAction}) => nextBestAction.data.upcomingFlight);
  return item && <UpcomingFlight item={{...item, ...untold}} />;
};

const DEVICE = {recentlySearchedFlights: [], appDeviceId: '', krId: ''};

const open = async (bookingReference: string, lostTexts?: string) => {
  const app = playSandbox();
  if (lostTexts) app.world.nextAnswers.push({path: lostTexts, status: 500});
  const events: unknown[][] = [];
  reportEventsTo((name, values) => events.push([name, ...values]));
  app.store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  await app.signIn();
  app.world.bookingOnHome = bookingReference;
  await app.store.dispatch(getFlightRecommendationsFromAPI(DEVICE));
  const screens = drawScreens(app.store, {home: Home});
  await screen.findByTestId('upcoming-flight-details');
  const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', {name})));
  const getTarget = () => {
    const {name, params} = screens.navigation.getRootState()?.routes.at(-1) ?? {};
    return [name, (params as {screen?: string} | undefined)?.screen];
  };
  return {...app, ...screens, events, press, getTarget};
};

test.each([
  ['RT7M4K', 'Choose your seat', 'reserve-seat'],
  ['RT7M4K', 'Add hold luggage', 'manage-booking/add-hold-luggage'],
  ['RT7M4K', 'Add a cabin bag', 'manage-booking/add-cabin-luggage'],
  ['RT7M4K', 'Manage booking', 'manage-booking/booking-detail'],
  ['PY8D5F', 'Get through security faster', 'manage-booking/booking-detail'],
])('of %s, "%s" leads to %s', async (reference, name, target) => {
  const {press, getTarget, store} = await open(reference);
  await press(name);
  expect(getTarget()).toEqual(['manage-booking', target]);
  expect(store.getState().myTrips.selectedTrip.bookingReference).toBe(reference);
});

test('an extra is sold to the booking of its card', async () => {
  const other = {bookingReference: 'OW2T9P', departureAirportCode: 'AMS', arrivalAirportCode: 'LIS'};
  untold = {departureAirportCode: ''};
  const {press, getTarget, store} = await open('RT7M4K');
  act(() => void store.dispatch(setSelectedTrip(other)));
  await press('Choose your seat');
  expect(getTarget()).toEqual(['manage-booking', 'reserve-seat']);
  expect(store.getState().myTrips.selectedTrip.bookingReference).toBe('RT7M4K');
});

test('an extra of the site opens there, and its press is told to whoever recommended it', async () => {
  const {press, navigation, sent, events} = await open('RT7M4K');
  await press('Bring your sports gear');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('web-view'));
  const {header, ...page} = (navigation.getCurrentRoute()?.params ?? {}) as WebViewParams;
  expect(page).toEqual({
    url: expect.stringMatching(/\/en-EU\/my-korbelund\/bookings\/RT7M4K\/special-luggage$/),
    title: 'Bring your sports gear',
  });
  expect(await header).toEqual({Authorization: expect.stringMatching(/^Bearer ./)});
  expect(sent.filter(({url}) => url.endsWith('/feedback'))).toHaveLength(1);
  const told = events.filter(([name]) => name === 'ancillaryRecommenderEvent');
  expect(told).toHaveLength(6);
  expect(told.at(-1)).toEqual(['ancillaryRecommenderEvent', 'selected', 'recommendation_sports_equipment']);
});

test('check-in goes on with what can be added, and says where it failed', async () => {
  const {press, getTarget, world, navigation} = await open('OW2T9P');
  world.nextAnswers.push({path: '/sessions?', method: 'POST', status: 500, count: 1});
  await press('Check in');
  await waitFor(() => expect(getTarget()).toEqual(['manage-booking', 'manage-booking/booking-detail']));
  act(() => navigation.goBack());
  world.nextAnswers.push({path: '?include=financialSummary', status: 500, count: 1});
  await press('Check in');
  await screen.findByText('Check-in didn’t start');
  await press('Try again');
  await waitFor(() => expect(getTarget()[0]).toBe('check-in'));
});

test('without its texts a check-in ends on the airline’s page', async () => {
  const {press, navigation, store} = await open('CN9K4T', CODENAMES.CHECK_IN);
  await waitFor(() => expect(store.getState().kontentAI.checkIn.error).toBeDefined());
  await press('Check in');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('web-view'));
  const {onUrlChange} = (navigation.getCurrentRoute()?.params ?? {}) as WebViewParams;
  act(() => onUrlChange?.('http://sandbox/en-EU/my-korbelund/check-in/BoardingPasses/CN9K4T'));
  expect(navigation.getCurrentRoute()?.name).toBe('web-view');
});

test('the boarding passes are those of who has checked in', async () => {
  const {press, getTarget, store} = await open('MD5X8Q');
  await press('View boarding pass');
  expect(getTarget()).toEqual(['manage-booking', 'manage-booking/boarding-pass']);
  const requests = store.getState().boardingPass.boardingPassRequestArray;
  expect(requests[0]).toMatchObject({bookingReference: 'MD5X8Q', isLoggedIn: true, passengerNumber: 1});
});

test('home asks nobody to check in whom another page knows to have a boarding pass', async () => {
  const {world, store} = await open('CN9K4T');
  screen.getByRole('button', {name: 'Check in'});
  const booking = world.bookings.find(({reference}) => reference === 'CN9K4T');
  if (booking) finishCheckIn(world, booking, booking.flights[0]?.flightId ?? '', [1, 2]);
  await act(() => store.dispatch(getCheckInFromApi()));
  screen.getByRole('button', {name: 'View boarding pass'});
});

test.each([
  {name: 'has the passes that another page knows of', isRead: true},
  {name: 'asks nobody for it again', isRead: false},
])('after a check-in that home cannot hear of the next flight $name', async ({isRead}) => {
  const {world, store} = await open('CN9K4T');
  // As it was before.
  await act(() => store.dispatch(getCheckInFromApi()));
  const booking = world.bookings.find(({reference}) => reference === 'CN9K4T');
  if (booking) finishCheckIn(world, booking, booking.flights[0]?.flightId ?? '', [1, 2]);
  act(() => void store.dispatch(checkInFinished('CN9K4T')));
  screen.getByTestId('upcoming-flight-skeleton');
  if (isRead) await act(() => store.dispatch(getCheckInFromApi()));
  const isPassShown = () => screen.queryByRole('button', {name: 'View boarding pass'}) !== null;
  expect(isPassShown()).toBe(isRead);
  world.nextAnswers.push({path: '/recommendations', status: 503});
  await act(() => store.dispatch(getFlightRecommendationsFromAPI(DEVICE)));
  expect(isPassShown()).toBe(isRead);
  expect(screen.queryByRole('button', {name: 'Check in'})).toBeNull();
  expect(screen.queryByTestId('upcoming-flight-skeleton')).toBeNull();
});

test('after a check-in that home cannot hear of, whoever had a boarding pass before still has it there', async () => {
  const {world, store} = await open('OW2T9P');
  screen.getByRole('button', {name: 'Check in'});
  act(() => void store.dispatch(checkInFinished('OW2T9P')));
  screen.getByRole('button', {name: 'View boarding pass'});
  world.nextAnswers.push({path: '/recommendations', status: 503});
  await act(() => store.dispatch(getFlightRecommendationsFromAPI(DEVICE)));
  screen.getByRole('button', {name: 'View boarding pass'});
  expect(screen.queryByRole('button', {name: 'Check in'})).toBeNull();
});

test('folded up the card names the destination, and has nothing to press but itself', async () => {
  const {press} = await open('RT7M4K');
  await press(screen.getByTestId('upcoming-flight-header').getAttribute('aria-label') ?? '');
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByTestId('upcoming-flight-header').textContent).toContain('Barcelona');
});
