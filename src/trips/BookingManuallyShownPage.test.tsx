import 'fake-indexeddb/auto';
import {screen} from '@testing-library/react';
import {getFlightDates} from '../../sandbox/bookings';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {setLocale} from '../core/store/localizationSlice';
import BookingManuallyShownPage from './BookingManuallyShownPage';
import {findBooking} from './findBooking';

test('a flight that is over and the next one of the same month stand under one title', async () => {
  const {store, world} = playSandbox();
  store.dispatch(setLocale(getLocaleOfTag('en-EU')));
  const booking = world.bookings.find(({reference}) => reference === 'SC4J8R');
  const [flightDate = ''] = booking ? getFlightDates(booking) : [];
  const key = {bookingReference: 'SC4J8R', lastName: 'Silva', flightDate};
  await store.dispatch(findBooking.find(key, new AbortController().signal));
  drawScreens(store, {home: BookingManuallyShownPage});
  await screen.findByText('Porto');
  const titles = screen.getAllByTestId('my-trips-date-title-logged-in').map(({textContent}) => textContent);
  expect(titles).toEqual([...new Set(titles)]);
});
