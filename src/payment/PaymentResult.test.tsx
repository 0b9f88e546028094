import 'fake-indexeddb/auto';
import {act} from '@testing-library/react';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import {ProductCategoryEnum} from '../common/enums';
import {setSelectedPaymentSession} from '../shopping/shoppingSlice';
import PaymentResult from './PaymentResult';

const {Seat, HoldLuggage, CabinLuggage, Lounge} = ProductCategoryEnum;

test.each([
  {what: 'a seat', bought: Seat, isReported: true},
  {what: 'a hold bag', bought: HoldLuggage, isReported: true},
  {what: 'a cabin bag', bought: CabinLuggage, isReported: true},
  {what: 'a lounge', bought: Lounge, isReported: false},
  {what: 'what the booking still owed', bought: undefined, isReported: false},
])('a payment for $what is reported as revenue: $isReported', async ({bought, isReported}) => {
  const {store} = playSandbox();
  const reported: unknown[] = [];
  reportEventsTo((name, args) => name === 'trackRevenue' && reported.push(args[1]));
  store.dispatch(setSelectedPaymentSession(bought));
  const {navigation} = drawScreens(store, {'manage-booking': PaymentResult});
  await act(async () => navigation.navigate('manage-booking', {} as never));
  expect(reported).toEqual(isReported ? [bought] : []);
});
