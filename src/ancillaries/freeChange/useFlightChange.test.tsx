import 'fake-indexeddb/auto';
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {getCheckInFromApi} from '../../checkin/checkInSlice';
import {BOUND_TYPE} from '../../common/enums';
import {getAllRemoteConfigs} from '../../core/store/remoteConfigSlice';
import {clearShopping, ensureSessionExists} from '../../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../../trips/myTripsSlice';
import {Text} from '../../ui/controls/texts/Text';
import type {FlyAheadFareDTO} from '../convertFlyAhead';
import {getFlyAheadAvailabilityFromApi, setSelectedBound} from '../flyAheadSlice';
import {useFlightChange} from './useFlightChange';

let fare: FlyAheadFareDTO;
const Flights = () => {
  const {changeFlight, failure, isRefused} = useFlightChange();
  return (
    <Text
      text={isRefused ? 'Somebody was faster' : failure ? 'Nobody knows' : 'Change flight'}
      onPress={() => changeFlight({bound: BOUND_TYPE.OUTBOUND, fare})}
    />
  );
};

const open = async () => {
  const app = playSandbox();
  await app.signIn();
  const {dispatch} = app.store;
  await dispatch(getAllRemoteConfigs());
  const openBooking = (bookingReference: string) => {
    const trip = {...INITIAL_SELECTED_TRIP, bookingReference};
    dispatch(setSelectedTrip(trip));
    return dispatch(ensureSessionExists(trip)).unwrap();
  };
  const {sessionId = ''} = await openBooking('OW2T9P');
  const {outbound} = await dispatch(
    getFlyAheadAvailabilityFromApi({sessionId, shouldIncludeParams: true}),
  ).unwrap();
  const free = outbound?.fares?.find(({isAvailable, isSelected}) => isAvailable && !isSelected);
  if (!outbound || !free) throw new Error('No other flight');
  fare = free;
  dispatch(setSelectedBound({type: BOUND_TYPE.OUTBOUND, flight: outbound}));
  await dispatch(getCheckInFromApi());
  const screens = drawScreens(app.store, {profile: Flights});
  act(() => screens.navigation.navigate('profile'));
  const booking = app.world.bookings.find(({reference}) => reference === 'OW2T9P');
  const old = booking?.flights[0]?.flightId;
  return {
    ...app,
    ...screens,
    openBooking,
    hasOldFlight: () => booking?.flights[0]?.flightId === old,
    /** Where its boarding pass is. */
    isOldFlightKnown: () =>
      app.store.getState().checkIn.checkIn.checkInOpenData.some(({flightId}) => flightId === old),
    getOpenBookings: () => app.world.sessions.map(({bookingReference}) => bookingReference),
  };
};

test('who leaves after a change that nobody heard of keeps the old flight, and no open session', async () => {
  const {world, navigation, hasOldFlight, isOldFlightKnown, getOpenBookings} = await open();
  world.nextAnswers.push(
    {path: '/move', method: 'POST', status: 504, isDone: true, count: 1},
    {path: '/check-in/', status: 503},
  );
  fireEvent.click(screen.getByText('Change flight'));
  await screen.findByText('Nobody knows');
  expect(getOpenBookings()).toEqual(['OW2T9P']);
  act(() => navigation.goBack());
  await waitFor(() => expect(getOpenBookings()).toEqual([]));
  expect([hasOldFlight(), isOldFlightKnown()]).toEqual([true, true]);
});

test.each([
  {status: 409, told: 'Somebody was faster'},
  // The whole app tells of a refused token.
  {status: 403, told: 'Nobody knows'},
])('a change that is answered with $status says: $told', async ({status, told}) => {
  const {world} = await open();
  world.nextAnswers.push({path: '/move', method: 'POST', status, count: 1});
  fireEvent.click(screen.getByText('Change flight'));
  await screen.findByText(told);
});

test.each([
  {what: 'is changed', status: undefined, isKept: false},
  {what: 'is refused', status: 409, isKept: true},
])(
  'the flight $what while a message leads to another booking, which stays as it is',
  async ({status, isKept}) => {
    const {world, store, sent, navigation, openBooking, getOpenBookings, ...app} = await open();
    world.nextAnswers.push(
      {path: '/move', delay: 200, count: 1},
      {path: '/payment/', status, count: 1},
      {path: '/check-in/', status: 503},
    );
    fireEvent.click(screen.getByText('Change flight'));
    await waitFor(() => expect(sent.some(({url}) => url.includes('/move'))).toBe(true));
    act(() => navigation.reset({routes: [{name: 'main'}]}));
    // Its page has one open without looking what is still under way.
    store.dispatch(clearShopping());
    const {sessionId} = await act(() => openBooking('RT7M4K'));
    await waitFor(() => expect(getOpenBookings()).toEqual(['RT7M4K']));
    expect([app.hasOldFlight(), app.isOldFlightKnown()]).toEqual([isKept, isKept]);
    expect(store.getState().shopping.session.data.sessionId).toBe(sessionId);
  },
);
