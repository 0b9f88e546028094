import 'fake-indexeddb/auto';
import {act, waitFor} from '@testing-library/react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {getFlyAheadAvailabilityFromApi} from '../../ancillaries/flyAheadSlice';
import {goTo} from '../../core/navigation/goTo';
import {getAllRemoteConfigs} from '../../core/store/remoteConfigSlice';
import {askInSession} from '../../shopping/shared/askInSession';
import {
  getSessionFinancialSummaryFromApi,
  getShownBooking,
  updateCabinLuggageProductToApi,
} from '../../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../myTripsSlice';
import {prepareBooking} from './prepareSession';
import {useBookingPreparation} from './useBookingPreparation';

const BookingPage = ({route}: {route: {params: {bookingRef?: string}}}) => {
  useBookingPreparation(route.params);
  return null;
};

test('who has gone on to another booking gets no session for the first', async () => {
  const app = playSandbox();
  await app.signIn();
  const {dispatch, getState} = app.store;
  const select = (bookingReference: string) => {
    dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference}));
    return dispatch(prepareBooking(bookingReference));
  };
  await select('RT7M4K');
  // After hours of rest it has to be opened again, and the line is slow.
  app.world.sessions = [];
  app.world.nextAnswers.push({path: '/sessions/', delay: 100, count: 1});
  await Promise.all([select('RT7M4K'), select('OW2T9P')]);
  expect(getState().shopping.session.data.bookingReference).toBe('OW2T9P');
  expect(app.world.sessions.map(({bookingReference}) => bookingReference)).toEqual(['OW2T9P']);
});

test.each([
  {how: 'in the list', second: {departureAirportCode: 'BCN', arrivalAirportCode: 'OPO'}},
  {how: 'by a message', second: {}},
  {how: 'on the same way a day later', second: {departureAirportCode: 'AMS', arrivalAirportCode: 'BCN'}},
])('who has two flights and is led $how to the second is not shown the first', async ({second}) => {
  const app = playSandbox();
  await app.signIn();
  const {dispatch, getState} = app.store;
  const {flights = []} = app.world.bookings.find(({reference}) => reference === 'SC4J8R') ?? {};
  Object.assign(flights[1] ?? {}, second);
  const select = (index: number, route: object) => {
    const {flightId} = flights[index] ?? {};
    dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference: 'SC4J8R', flightId, ...route}));
    return dispatch(prepareBooking('SC4J8R'));
  };
  const getShown = () => getShownBooking(getState().shopping, getState().myTrips.selectedTrip).outboundFlight;
  await select(0, {departureAirportCode: 'AMS', arrivalAirportCode: 'BCN'});
  expect(getShown()?.arrivalAirportCode).toBe('BCN');
  app.world.nextAnswers.push({path: '/sessions', status: 503});
  await select(1, second);
  expect(getState().shopping.session.error).toBeDefined();
  // At a gate without a network: what told of the first told of the second, too.
  expect(getShown()?.flightId).toBe(flights[1]?.flightId);
});

test.each([
  {news: 'that it was forgotten', isForgotten: true},
  {news: 'from before', isForgotten: false},
])('what is bought on a page above stays when the booking hears late news $news', async ({isForgotten}) => {
  const app = playSandbox();
  await app.signIn();
  const {dispatch, getState} = app.store;
  const trip = {...INITIAL_SELECTED_TRIP, bookingReference: 'RT7M4K'};
  dispatch(setSelectedTrip(trip));
  await dispatch(prepareBooking(trip.bookingReference));
  await waitFor(() => expect(getState().flyAhead.isLoading).toBe(false));
  const {flightId = ''} = getState().shopping.session.data.outboundFlight ?? {};
  if (isForgotten) app.world.sessions = [];

  const {fetch} = globalThis;
  let deliver: (() => void) | undefined;
  globalThis.fetch = async request => {
    const answer = await fetch(request);
    if (!deliver && /include=flights/.test((request as Request).url))
      await new Promise<void>(resolve => {
        deliver = resolve;
      });
    return answer;
  };
  const visit = dispatch(prepareBooking(trip.bookingReference));
  await waitFor(() => expect(deliver).toBeDefined());
  const buy = async (sessionId: string) => {
    const products = [{flightId, code: 'CLUG', passengerNumbers: [1]}];
    await dispatch(updateCabinLuggageProductToApi({sessionId, products})).unwrap();
    await dispatch(getSessionFinancialSummaryFromApi(sessionId));
  };
  await dispatch(askInSession(trip, buy));
  deliver?.();
  await visit;
  expect(getState().shopping.session.data.financialSummary?.balanceDue).toBe(25);
});

test.each([
  {person: 'a customer', isGuest: false},
  {person: 'a guest', isGuest: true},
])('$person whom a message leads to a booking works on that one, also after a failure', async ({isGuest}) => {
  const app = playSandbox();
  if (isGuest) app.lookUp('OW2T9P');
  else await app.signIn();
  const {dispatch, getState} = app.store;
  dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference: 'RT7M4K'}));
  app.world.nextAnswers.push({path: '/sessions', method: 'POST', status: 500, count: 1});
  const {navigation} = drawScreens(app.store, {'manage-booking': BookingPage});
  act(() => navigation.navigate('manage-booking', {bookingRef: 'OW2T9P'} as never));
  await waitFor(() => expect(getState().shopping.session.error).toBeDefined());

  act(() => void dispatch(prepareBooking('OW2T9P')));
  await waitFor(() => expect(getState().shopping.session.data.bookingReference).toBe('OW2T9P'));
  expect(getState().myTrips.selectedTrip.bookingReference).toBe('OW2T9P');
  expect(app.world.sessions.map(({bookingReference}) => bookingReference)).toEqual(['OW2T9P']);

  // The check-in tab gives a booking up like this.
  app.sent.length = 0;
  dispatch(setSelectedTrip(INITIAL_SELECTED_TRIP));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(app.sent.filter(({method}) => method === 'POST')).toEqual([]);
});

test('of a journey on which the traveller changes planes a message opens the flight that it is about', async () => {
  const app = playSandbox();
  await app.signIn();
  const {flights = []} = app.world.bookings.find(({reference}) => reference === 'SC4J8R') ?? {};
  const {navigation} = drawScreens(app.store, {'manage-booking': BookingPage});
  const getShown = () => app.store.getState().shopping.session.data.outboundFlight?.flightId;
  for (const {flightId} of [...flights, ...flights]) {
    act(() => goTo(navigation, 'manage-booking', {bookingRef: 'SC4J8R', flightId} as never));
    await waitFor(() => expect(getShown()).toBe(flightId));
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
    expect(getShown()).toBe(flightId);
  }
});

test('who has looked at other flights hears anew, back at the booking, whether one can be taken', async () => {
  const app = playSandbox();
  await app.signIn();
  const {dispatch, getState} = app.store;
  await dispatch(getAllRemoteConfigs());
  const {navigation} = drawScreens(app.store, {'manage-booking': BookingPage});
  const isOffered = () => getState().flyAhead.data.outbound?.isEligible;
  act(() => navigation.navigate('manage-booking', {bookingRef: 'OW2T9P'} as never));
  await waitFor(() => expect(isOffered()).toBe(true));

  act(() => navigation.navigate('web-view'));
  const {sessionId = ''} = getState().shopping.session.data;
  await act(() => dispatch(getFlyAheadAvailabilityFromApi({sessionId, shouldIncludeParams: true})));
  const [flight] = app.world.bookings.find(({reference}) => reference === 'OW2T9P')?.flights ?? [];
  if (flight) flight.checkInClosedTime = new Date().toISOString();
  act(() => navigation.goBack());
  await waitFor(() => expect(isOffered()).toBe(false));
});

test('a booking whose flight was changed since the message stays open, and in sight without a network', async () => {
  const app = playSandbox();
  await app.signIn();
  const {dispatch, getState} = app.store;
  const trip = {...INITIAL_SELECTED_TRIP, bookingReference: 'RT7M4K', flightId: 'gone'};
  dispatch(setSelectedTrip(trip));
  await dispatch(prepareBooking(trip.bookingReference));
  const {sessionId} = getState().shopping.session.data;
  await dispatch(prepareBooking(trip.bookingReference));
  expect(getState().shopping.session.data.sessionId).toBe(sessionId);
  app.world.sessions = [];
  app.world.nextAnswers.push({path: '/sessions', method: 'POST', status: 503});
  await dispatch(prepareBooking(trip.bookingReference));
  expect(getShownBooking(getState().shopping, trip).outboundFlight).toBeDefined();
});
