import 'fake-indexeddb/auto';
import {fireEvent, screen} from '@testing-library/react';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {setLocale} from '../core/store/localizationSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../trips/myTripsSlice';
import OutstandingPaymentScreen from './OutstandingPaymentScreen';

test('who hears nothing of a debt can ask again', async () => {
  const {store, signIn, world} = playSandbox();
  store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  await signIn();
  store.dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference: 'PY8D5F'}));
  world.nextAnswers.push({path: '/shopping/', status: 503});
  drawScreens(store, {'manage-booking-entry': OutstandingPaymentScreen});
  const tryAgain = await screen.findByRole('button', {name: 'Try again'}, {timeout: 4000});
  world.nextAnswers = [];
  fireEvent.click(tryAgain);
  await screen.findByText('€45.95');
});
