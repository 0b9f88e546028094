import 'fake-indexeddb/auto';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getRouteDetails} from '../content/pages/getRouteDetails';
import {httpService} from '../core/net/httpService';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {resetTokensForPrivateData} from '../core/store/authActions';
import {
  getBookingFromApiWithBookingReferance,
  getLogoutUserStoredTripFromApiWithBookingReferance,
  getMyTripsFromApi,
  INITIAL_STATE_MY_TRIPS_SLICE,
  MY_BOOKINGS,
} from './myTripsSlice';
import type {MyTripsDTO} from './shared/convertMyTrips';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const getState = () => app.store.getState().myTrips;
const answer = (status: number, json?: object) =>
  app.world.nextAnswers.push({path: '/my/bookings', status, json, count: 1});
const list = ({upcomingTrips, pastTrips}: MyTripsDTO) =>
  [upcomingTrips, pastTrips].map(trips => trips.map(({bookingReference}) => bookingReference).join(' '));
const DAY = 86_400_000;

test('a customer has all bookings of the account, with the names of their airports', async () => {
  await app.signIn();
  const loading = app.store.dispatch(getMyTripsFromApi());
  expect(getState().myTrips.isMyTripsLoading).toBe(true);
  await loading;
  const {data, ...others} = getState().myTrips;
  expect(others).toEqual({isMyTripsLoading: false, isSuccess: true});
  expect(list(data)).toEqual(['AC3L7V MD5X8Q SC4J8R CN9K4T VB6N3H OW2T9P PP2G6S PY8D5F RT7M4K', 'SC4J8R']);
  expect(data.upcomingTrips[0]?.flights[0]?.arrivalAirportName).toBe('Porto');
  // A list that comes back the same is the same, so nothing is drawn again.
  await app.store.dispatch(getMyTripsFromApi());
  expect(getState().myTrips.data).toBe(data);
});

test.each([
  {name: 'a service that is down', status: 500, json: undefined},
  {name: 'an answer that is no list', status: 200, json: {data: {}}},
])('$name is a failure while there are no trips, and takes none away', async ({status, json}) => {
  await app.signIn();
  answer(status, json);
  await app.store.dispatch(getMyTripsFromApi());
  expect(getState().myTrips).toMatchObject({isMyTripsLoading: false, error: expect.anything()});
  await app.store.dispatch(getMyTripsFromApi());
  const before = getState().myTrips;
  expect(before.error).toBeUndefined();
  answer(status, json);
  await app.store.dispatch(getMyTripsFromApi());
  expect(getState().myTrips).toMatchObject({isMyTripsLoading: false, data: before.data, isSuccess: true});
});

test('names that do not come are no failure, and are there once they come', async () => {
  await app.signIn();
  app.world.nextAnswers.push({path: '/cms', status: 500});
  await app.store.dispatch(getMyTripsFromApi());
  const [flight] = getState().myTrips.data.upcomingTrips[0]?.flights ?? [];
  expect(flight).toMatchObject({arrivalAirportCode: 'OPO', arrivalAirportName: ''});
  app.world.nextAnswers.length = 0;
  await app.store.dispatch(getRouteDetails([{...flight}]));
  expect(getState().myTrips.data.upcomingTrips[0]?.flights[0]).toEqual({
    ...flight,
    departureAirportName: 'Amsterdam',
    arrivalAirportName: 'Porto',
  });
});

test('a lost answer for one route leaves all others their names', async () => {
  await app.signIn();
  app.world.nextAnswers.push({path: 'airport_vce', status: 500, delay: 100});
  await app.store.dispatch(getMyTripsFromApi());
  const nameless = getState()
    .myTrips.data.upcomingTrips.flatMap(({flights}) => flights)
    .filter(({arrivalAirportName}) => !arrivalAirportName);
  expect(nameless.map(({arrivalAirportCode}) => arrivalAirportCode)).toEqual(['VCE', 'AMS']);
});

test('nobody sees the trips of who was signed in before', async () => {
  await app.signIn();
  app.world.nextAnswers.push({path: '/my/bookings', delay: 50, count: 1});
  const late = app.store.dispatch(getMyTripsFromApi());
  app.store.dispatch(resetTokensForPrivateData());
  await app.signIn('bram.jansen');
  await app.store.dispatch(getMyTripsFromApi());
  await late;
  expect(getState().myTrips.data).toEqual(INITIAL_STATE_MY_TRIPS_SLICE.myTrips.data);
});

test('a customer whose token is refused twice is signed out', async () => {
  await app.signIn();
  app.world.nextAnswers.push({path: '/my/bookings', status: 401});
  await app.store.dispatch(getMyTripsFromApi());
  expect(app.store.getState().auth.tokens.isLoggedIn).toBe(false);
  expect(getState()).toEqual(INITIAL_STATE_MY_TRIPS_SLICE);
});

describe('the booking of a guest', () => {
  const load = () => app.store.dispatch(getLogoutUserStoredTripFromApiWithBookingReferance());

  test('is kept until its last flight is over, and shown once more then', async () => {
    app.lookUp('MD5X8Q');
    await load();
    expect(list(getState().logoutUserStoredTrip.data)).toEqual(['MD5X8Q', '']);
    expect(getState().tripWillBeStored.bookingReference).toBe('MD5X8Q');
    for (const booking of app.world.bookings)
      for (const flight of booking.flights)
        flight.flightActiveUntil = new Date(Date.now() - DAY).toISOString();
    await load();
    expect(list(getState().logoutUserStoredTrip.data)).toEqual(['', 'MD5X8Q']);
    expect(getState().tripWillBeStored.bookingReference).toBe('');
  });

  test('is not forgotten for the answer about the one before', async () => {
    app.lookUp('MD5X8Q');
    app.world.nextAnswers.push({path: '/my/bookings', status: 200, json: {data: []}, delay: 50, count: 1});
    const late = load();
    await new Promise(resolve => setTimeout(resolve, 20));
    app.lookUp('OW2T9P');
    await load();
    await late;
    expect(list(getState().logoutUserStoredTrip.data)).toEqual(['OW2T9P', '']);
    expect(getState().tripWillBeStored.bookingReference).toBe('OW2T9P');
  });

  test('stays when nobody can read what the service says about it', async () => {
    app.lookUp();
    answer(200, {data: {}});
    await load();
    expect(getState().logoutUserStoredTrip.error).toBeDefined();
    expect(getState().tripWillBeStored.bookingReference).toBe('RT7M4K');
  });
});

describe('a look-up', () => {
  test('finds one booking out of an account, which others can be added to', async () => {
    await app.signIn('bram.jansen');
    const ask = (bookingReference: string) =>
      app.store.dispatch(getBookingFromApiWithBookingReferance({bookingReference}));
    expect((await ask('DR6H2N')).payload).toEqual({status: 404});
    const {passengers = [], flights = []} =
      app.world.bookings.find(({reference}) => reference === 'DR6H2N') ?? {};
    const added = await httpService.post(
      MY_BOOKINGS,
      {
        bookingReference: 'DR6H2N',
        lastName: passengers[0]?.lastName,
        flightDate: flights[0]?.scheduledTimeDeparture.slice(0, 10),
      },
      {specificTokenType: TOKEN_TYPE.ACCESS},
    );
    expect(added).toMatchObject({status: 200, data: {data: {bookingReference: 'DR6H2N'}}});
    await ask('DR6H2N');
    expect(list(getState().myTripsWithBookingReference.data)).toEqual(['DR6H2N', '']);
    answer(200, {});
    expect((await ask('DR6H2N')).payload).toEqual({status: 200});
  });
});
