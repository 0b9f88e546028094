import 'fake-indexeddb/auto';
import {act, screen, waitFor} from '@testing-library/react';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {goTo} from '../core/navigation/goTo';
import {setLocale} from '../core/store/localizationSlice';
import CheckInManuallyShownPage from './CheckInManuallyShownPage';
import {getCheckInFromBookingReferance, setCheckInFormData} from './checkInSlice';

test('each visit tells who has checked in by now, also without an answer, and that the booking has gone', async () => {
  const {store, lookUp, world, sent} = playSandbox();
  store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  lookUp('GF3W7B');
  const trip = store.getState().myTrips.tripWillBeStored;
  await store.dispatch(getCheckInFromBookingReferance(trip));
  store.dispatch(setCheckInFormData(trip));
  const {navigation} = drawScreens(store, {'check-in': CheckInManuallyShownPage});
  act(() => goTo(navigation, 'check-in'));
  await screen.findByText('0 of 3 checked in');

  const visitAgain = () => {
    act(() => goTo(navigation, 'web-view'));
    act(() => navigation.goBack());
  };
  // The site has done it, and its answer was lost.
  const [place] = world.bookings.find(({reference}) => reference === 'GF3W7B')?.flights[0]?.places ?? [];
  Object.assign(place ?? {}, {checkInStatus: 'CheckedIn', boardingpassAvailability: 'Available'});
  visitAgain();
  await screen.findByText('1 of 3 checked in');

  world.nextAnswers.push({path: '/check-in/', status: 500});
  const before = sent.length;
  visitAgain();
  await waitFor(() => expect(sent.length).toBeGreaterThan(before));
  await waitFor(() => expect(store.getState().checkIn.checkInWithBookingReferance.isLoading).toBe(false));
  expect(screen.getByText('1 of 3 checked in')).toBeTruthy();

  world.nextAnswers = [];
  world.bookings = [];
  visitAgain();
  await screen.findByText('Booking not found');
});
