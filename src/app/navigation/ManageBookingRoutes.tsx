import {MANAGE_BOOKING_PATHS} from '../../common/routeNames';
import type {ManageBookingParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {lazyScreen} from './lazyScreen';

const Stack = createStackNavigator<ManageBookingParamList>();

const BookingDetail = lazyScreen(() => import('../../trips/BookingDetail'));
const AddCabinLuggageScreen = lazyScreen(() => import('../../ancillaries/AddCabinLuggageScreen'));
const AddLoungeAccessScreen = lazyScreen(() => import('../../ancillaries/AddLoungeAccessScreen'));
const ReserveSeatPage = lazyScreen(() => import('../../ancillaries/ReserveSeatPage'));
const AddHoldLuggage = lazyScreen(() => import('../../ancillaries/AddHoldLuggage'));
const PaymentMethodsScreen = lazyScreen(() => import('../../payment/PaymentMethodsScreen'));
const IdealPaymentScreen = lazyScreen(() => import('../../payment/IdealPaymentScreen'));
const CreditCardPaymentScreen = lazyScreen(() => import('../../payment/CreditCardPaymentScreen'));
const PaymentStatusScreen = lazyScreen(() => import('../../payment/PaymentStatusScreen'));
const PaymentResult = lazyScreen(() => import('../../payment/PaymentResult'));
const BoardingPass = lazyScreen(() => import('../../checkin/BoardingPass'));
const SearchBooking = lazyScreen(() => import('../../trips/SearchBooking'));
const BookingManuallyShownPage = lazyScreen(() => import('../../trips/BookingManuallyShownPage'));
const OutstandingPaymentScreen = lazyScreen(() => import('../../payment/OutstandingPaymentScreen'));
const LoungePromotion = lazyScreen(() => import('../../ancillaries/LoungePromotion'));

const ManageBookingRoutes = () => (
  <Stack.Navigator screenOptions={{headerShown: false}}>
    <Stack.Screen name={MANAGE_BOOKING_PATHS.BOOKING_DETAIL} component={BookingDetail} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE} component={AddCabinLuggageScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.ADD_LOUNGE} component={AddLoungeAccessScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.RESERVE_SEAT} component={ReserveSeatPage} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE} component={AddHoldLuggage} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.PAYMENT} component={PaymentMethodsScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.IDEAL_PAYMENT} component={IdealPaymentScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT} component={CreditCardPaymentScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.PAYMENT_STATUS} component={PaymentStatusScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.PAYMENT_RESULT} component={PaymentResult} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.BOARDING_PASS} component={BoardingPass} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.SEARCH_BOOKING} component={SearchBooking} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.BOOKING_MANUALLY_SHOWN} component={BookingManuallyShownPage} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT} component={OutstandingPaymentScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION} component={LoungePromotion} />
  </Stack.Navigator>
);

export default ManageBookingRoutes;
