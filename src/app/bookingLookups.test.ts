import 'fake-indexeddb/auto';
import {waitFor} from '@testing-library/react';
import {getFlightDates} from '../../sandbox/bookings';
import type {NextAnswer} from '../../sandbox/world';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getLogoutUserStoredCheckInFromBookingReferance} from '../checkin/checkInSlice';
import {findFlights} from '../checkin/findFlights';
import {resetTokenForPublicDataWithBookingReference} from '../core/store/authActions';
import {getFlightRecommendationsFromAPI} from '../home/nextBestActionSlice';
import {findBooking} from '../trips/findBooking';
import {getLogoutUserStoredTripFromApiWithBookingReferance} from '../trips/myTripsSlice';
import {searchBooking} from '../trips/shared/lookup/bookingLookup';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const keyOf = (reference: string) => {
  const booking = app.world.bookings.find(booking => booking.reference === reference);
  if (!booking) throw new Error(`No booking ${reference}`);
  return {
    bookingReference: reference,
    lastName: booking.passengers[0]?.lastName ?? '',
    flightDate: getFlightDates(booking).at(-1) ?? '',
  };
};
const search = (
  way: typeof findBooking,
  reference = 'OW2T9P',
  others = {},
  {signal} = new AbortController(),
) => app.store.dispatch(searchBooking(way, {...keyOf(reference), ...others}, signal));
/** All that a guest has: the key of the booking, with its trips and flights. */
const getKept = () => {
  const {myTrips, checkIn} = app.store.getState();
  return [myTrips.tripWillBeStored, myTrips.logoutUserStoredTrip, checkIn.logoutUserStoredCheckInData];
};
const loadKept = async () => {
  const {dispatch, getState} = app.store;
  await dispatch(getLogoutUserStoredTripFromApiWithBookingReferance());
  await dispatch(getLogoutUserStoredCheckInFromBookingReferance(getState().myTrips.tripWillBeStored));
};
const getFound = () =>
  app.store
    .getState()
    .myTrips.myTripsWithBookingReference.data.upcomingTrips.map(trip => trip.bookingReference);

const NOT_FOUND = {dialog: 'bookingNotFound', reportedAs: 'bookingNotFound'};
const LOADING_FAILED = {dialog: 'loadingFailed', reportedAs: 'loadingFailed'};
const TOKEN = '/token-exchange';
const POST = 'POST';

describe.each([
  {name: 'trips', way: findBooking, list: '/my/bookings'},
  {name: 'the check-in', way: findFlights, list: '/check-in/v1/my/flights'},
])('a guest who searches for $name', ({way, list}) => {
  test.each<{name: string; answer?: Partial<NextAnswer>; typed?: object; failure?: object}>([
    {name: 'keeps the booking that is found'},
    {name: 'hears that there is none of that name', typed: {lastName: 'Nobody'}, failure: NOT_FOUND},
    {name: 'hears the same without any name', typed: {lastName: ''}, failure: NOT_FOUND},
    {name: 'hears the same from the list', answer: {path: list, status: 400}, failure: NOT_FOUND},
    {name: 'can try again when no key is given', answer: {path: TOKEN, status: 500}, failure: LOADING_FAILED},
    {name: 'can try again when the list is down', answer: {path: list, status: 500}, failure: LOADING_FAILED},
    {
      name: 'can try again when the token is refused',
      answer: {path: list, status: 403},
      failure: LOADING_FAILED,
    },
  ])('$name, and loses nothing by a search that finds nothing', async ({answer, typed, failure}) => {
    app.lookUp('MD5X8Q');
    await loadKept();
    const before = getKept();
    if (answer) app.world.nextAnswers.push({...answer, count: 1} as NextAnswer);
    expect(await search(way, 'OW2T9P', typed)).toEqual(failure);
    if (failure) expect(getKept()).toEqual(before);
    else expect(getKept()[0]).toEqual(keyOf('OW2T9P'));
    await loadKept();
    expect(app.store.getState().myTrips.logoutUserStoredTrip.data.upcomingTrips).toMatchObject([
      {bookingReference: failure ? 'MD5X8Q' : 'OW2T9P'},
    ]);
    expect(app.store.getState().error.error).toBeUndefined();
  });

  test('keeps nothing of a search that was left', async () => {
    app.lookUp('MD5X8Q');
    const before = getKept();
    const left = new AbortController();
    const late = search(way, 'OW2T9P', {}, left);
    left.abort();
    await late;
    expect(getKept()).toEqual(before);
    expect(getFound()).toEqual([]);
  });

  test('is not told that there is no booking when nobody was asked', async () => {
    const {fetch} = globalThis;
    globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
    expect(await search(way)).toEqual(LOADING_FAILED);
    globalThis.fetch = fetch;
    expect(await search(way)).toBeUndefined();
  });
});

describe('a customer', () => {
  const getAccounts = (reference: string) =>
    app.world.bookings.find(booking => booking.reference === reference)?.accounts;
  beforeEach(() => app.signIn('bram.jansen'));

  test('adds a booking, and sees nothing of a search that was left', async () => {
    const left = new AbortController();
    app.world.nextAnswers.push({method: 'GET', path: '/my/bookings/OW2T9P', delay: 80, count: 1});
    const late = search(findBooking, 'OW2T9P', {}, left);
    left.abort();
    expect(await search(findBooking, 'DR6H2N')).toBeUndefined();
    await late;
    for (const reference of ['OW2T9P', 'DR6H2N']) expect(getAccounts(reference)).toContain('bram.jansen');
    expect(getFound()).toEqual(['DR6H2N']);
    expect(getKept()[0]).toMatchObject({bookingReference: ''});
  });

  test.each([
    {name: 'is refused', method: POST, status: 404, failure: NOT_FOUND, calls: 1},
    {name: 'nobody can add now', method: POST, status: 503, failure: LOADING_FAILED, calls: 1},
    {name: 'nobody has time to add', method: POST, status: 429, failure: LOADING_FAILED, calls: 1},
    {name: 'cannot be read', method: 'GET', status: 500, failure: LOADING_FAILED, calls: 2},
  ])('hears of a booking that $name', async ({method, status, failure, calls}) => {
    app.world.nextAnswers.push({method, path: '/my/bookings', status, count: 1});
    expect(await search(findBooking)).toEqual(failure);
    expect(app.sent.filter(({url}) => url.includes('/my/bookings'))).toHaveLength(calls);
  });

  test('finds flights for the check-in only with the booking in the account', async () => {
    app.world.nextAnswers.push({method: POST, path: '/my/bookings', status: 500, count: 1});
    expect(await search(findFlights)).toEqual({dialog: 'loadingFailed', reportedAs: 'bookingNotFound'});
    expect(await search(findFlights)).toBeUndefined();
    expect(getAccounts('OW2T9P')).toContain('bram.jansen');
  });
});

test('a flight that is boarding is found for the check-in, too', async () => {
  expect(await search(findFlights, 'AC3L7V')).toBeUndefined();
});

test.each<{name: string; read: () => unknown}>([
  {name: 'my trips', read: () => app.store.dispatch(getLogoutUserStoredTripFromApiWithBookingReferance())},
  {
    name: 'the check-in',
    read: () => app.store.dispatch(getLogoutUserStoredCheckInFromBookingReferance(keyOf('GF3W7B'))),
  },
  {
    name: 'home',
    read: () =>
      app.store.dispatch(
        getFlightRecommendationsFromAPI({recentlySearchedFlights: [], appDeviceId: '', krId: ''}),
      ),
  },
])('a guest who sees in $name that a flight was moved to another day keeps the booking', async ({read}) => {
  app.lookUp('GF3W7B');
  await read();
  const flight = app.world.bookings.find(({reference}) => reference === 'GF3W7B')?.flights[0];
  Object.assign(flight ?? {}, {scheduledTimeDeparture: '2031-03-08T23:30:00-05:00'});
  await read();
  await waitFor(() => expect(getKept()[0]).toEqual(keyOf('GF3W7B')));
  app.store.dispatch(resetTokenForPublicDataWithBookingReference());
  await loadKept();
  expect(getKept()[1]).toMatchObject({data: {upcomingTrips: [{bookingReference: 'GF3W7B'}]}});
});

test('a guest who has flown out keeps the key of the booking, which only the way back is left of', async () => {
  app.lookUp('RT7M4K');
  const [before] = getKept();
  const [outbound, inbound] = app.world.bookings.find(({reference}) => reference === 'RT7M4K')?.flights ?? [];
  const time = inbound?.scheduledTimeDeparture;
  Object.assign(inbound ?? {}, {checkInOpenTime: time, checkInClosedTime: time});
  app.world.clockOffset = Date.parse(outbound?.flightActiveUntil ?? '') - Date.now() + 60_000;
  await loadKept();
  const {upcomingData} = app.store.getState().checkIn.logoutUserStoredCheckInData;
  expect(upcomingData.map(({flightId}) => flightId)).toEqual([inbound?.flightId]);
  await loadKept();
  expect(getKept()[0]).toEqual(before);
});
