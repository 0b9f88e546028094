import {MANAGE_BOOKING_PATHS} from '../../common/routeNames';
import type {ManageBookingParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreen} from './lazyScreen';

const Stack = createStackNavigator<ManageBookingParamList>();

const BookingDetail = lazyScreen(
  MANAGE_BOOKING_PATHS.BOOKING_DETAIL,
  () => import('../../trips/detail/BookingDetail'),
);
const AddCabinLuggageScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE,
  () => import('../../ancillaries/addOns/AddCabinLuggageScreen'),
);
const AddLoungeAccessScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.ADD_LOUNGE,
  () => import('../../ancillaries/addOns/AddLoungeAccessScreen'),
);
const ReserveSeatPage = lazyScreen(
  MANAGE_BOOKING_PATHS.RESERVE_SEAT,
  () => import('../../ancillaries/seats/ReserveSeatPage'),
);
const AddHoldLuggage = lazyScreen(
  MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE,
  () => import('../../ancillaries/addOns/AddHoldLuggage'),
);
const PaymentMethodsScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.PAYMENT,
  () => import('../../payment/PaymentMethodsScreen'),
);
const IdealPaymentScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.IDEAL_PAYMENT,
  () => import('../../payment/IdealPaymentScreen'),
);
const CreditCardPaymentScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT,
  () => import('../../payment/CreditCardPaymentScreen'),
);
const PaymentStatusScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.PAYMENT_STATUS,
  () => import('../../payment/PaymentStatusScreen'),
);
const PaymentResult = lazyScreen(
  MANAGE_BOOKING_PATHS.PAYMENT_RESULT,
  () => import('../../payment/PaymentResult'),
);
const BoardingPass = lazyScreen(
  MANAGE_BOOKING_PATHS.BOARDING_PASS,
  () => import('../../checkin/BoardingPass'),
);
const SearchBooking = lazyScreen(
  MANAGE_BOOKING_PATHS.SEARCH_BOOKING,
  () => import('../../trips/SearchBooking'),
);
const BookingManuallyShownPage = lazyScreen(
  MANAGE_BOOKING_PATHS.BOOKING_MANUALLY_SHOWN,
  () => import('../../trips/BookingManuallyShownPage'),
);
const OutstandingPaymentScreen = lazyScreen(
  MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT,
  () => import('../../payment/OutstandingPaymentScreen'),
);
const LoungePromotion = lazyScreen(
  MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION,
  () => import('../../ancillaries/addOns/LoungePromotion'),
);

const ManageBookingRoutes = () => (
  <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={layOutScreen}>
    <Stack.Screen name={MANAGE_BOOKING_PATHS.BOOKING_DETAIL} component={BookingDetail} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE} component={AddCabinLuggageScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.ADD_LOUNGE} component={AddLoungeAccessScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.RESERVE_SEAT} component={ReserveSeatPage} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE} component={AddHoldLuggage} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.PAYMENT} component={PaymentMethodsScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.IDEAL_PAYMENT} component={IdealPaymentScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT} component={CreditCardPaymentScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.PAYMENT_STATUS} component={PaymentStatusScreen} />
    <Stack.Screen
      name={MANAGE_BOOKING_PATHS.PAYMENT_RESULT}
      component={PaymentResult}
      // Below lies the page that waited for the payment.
      options={{gestureEnabled: false}}
    />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.BOARDING_PASS} component={BoardingPass} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.SEARCH_BOOKING} component={SearchBooking} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.BOOKING_MANUALLY_SHOWN} component={BookingManuallyShownPage} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT} component={OutstandingPaymentScreen} />
    <Stack.Screen name={MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION} component={LoungePromotion} />
  </Stack.Navigator>
);

export default ManageBookingRoutes;
