import 'fake-indexeddb/auto';
import {fireEvent, screen} from '@testing-library/react';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {setLocale} from '../core/store/localizationSlice';
import {ensureSessionExists} from '../shopping/shoppingSlice';
import {INITIAL_SELECTED_TRIP, setSelectedTrip} from '../trips/myTripsSlice';
import OutstandingPaymentScreen from './OutstandingPaymentScreen';

test.each([
  {when: 'at once', isRested: false},
  {when: 'after hours of rest', isRested: true},
])('who hears nothing of a debt $when can ask again', async ({isRested}) => {
  const {store, signIn, world} = playSandbox();
  store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  await signIn();
  const trip = {...INITIAL_SELECTED_TRIP, bookingReference: 'PY8D5F'};
  store.dispatch(setSelectedTrip(trip));
  if (isRested) await store.dispatch(ensureSessionExists(trip));
  world.sessions = [];
  world.nextAnswers.push({path: '/shopping/', method: 'POST', status: 503});
  drawScreens(store, {'manage-booking-entry': OutstandingPaymentScreen});
  const tryAgain = await screen.findByRole('button', {name: 'Try again'}, {timeout: 4000});
  world.nextAnswers = [];
  fireEvent.click(tryAgain);
  await screen.findByText('€45.95');
});

test('who is not told the amount of a debt can ask again', async () => {
  const {store, signIn} = playSandbox();
  store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  await signIn();
  store.dispatch(setSelectedTrip({...INITIAL_SELECTED_TRIP, bookingReference: 'PY8D5F'}));
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const answer = await send(...request);
    const text = (await answer.text()).replace(/"balanceDue":[\d.]+/g, '"balanceDue":null');
    return new Response(text || null, answer);
  };
  drawScreens(store, {'manage-booking-entry': OutstandingPaymentScreen});
  const tryAgain = await screen.findByRole('button', {name: 'Try again'}, {timeout: 4000});
  globalThis.fetch = send;
  fireEvent.click(tryAgain);
  await screen.findByText('€45.95');
});
