import 'fake-indexeddb/auto';
import {act} from '@testing-library/react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {INITIAL_BOOKING_DETAIL_DTO} from '../../content/pages/bookingDetail';
import {INITIAL_PAYMENT_DTO} from '../../content/pages/payment';
import {useAppSelector} from '../../core/store/hooks';
import type {RootState} from '../../core/store/RootState';
import {clearShopping, createSessionFromApi, getShownBooking} from '../../shopping/shoppingSlice';
import {getSheetIds} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {INITIAL_SELECTED_TRIP} from '../myTripsSlice';
import {PaymentState} from './PaymentState';

const selectedTrip = {...INITIAL_SELECTED_TRIP, bookingReference: 'PY8D5F'};
const getBooking = ({shopping}: RootState) => getShownBooking(shopping, selectedTrip, true);

const Booking = () => (
  <PaymentState
    session={useAppSelector(getBooking)}
    texts={INITIAL_BOOKING_DETAIL_DTO}
    pendingTexts={INITIAL_PAYMENT_DTO.pendingPaymentSSRInfoAreaKontent}
  />
);

test('who owes something is asked for it once that is read anew: it may have been paid since', async () => {
  const {store, signIn} = playSandbox();
  await signIn();
  const open = () => store.dispatch(createSessionFromApi({selectedTrip, isSearchWithLoginToken: true}));
  await open();
  store.dispatch(clearShopping());
  drawScreens(store, {'manage-booking-entry': Booking});
  expect(getBooking(store.getState()).isOutstandingPaymentExist).toBe(true);
  expect(getSheetIds()).toEqual([]);
  await act(open);
  expect(getSheetIds()).toEqual([BottomSheetType.OUTSTANDING_PAYMENT]);
});
