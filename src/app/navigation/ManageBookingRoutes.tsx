import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {MANAGE_BOOKING_PATHS} from '../../common/routeNames';
import type {ManageBookingParamList} from '../../core/navigation/RootParamList';
import {createStackNavigator} from '../../platform/navigators';
import {layOutScreen} from './layOutScreen';
import {lazyScreens} from './lazyScreen';

const Stack = createStackNavigator<ManageBookingParamList>();

const screens = lazyScreens({
  [MANAGE_BOOKING_PATHS.BOOKING_DETAIL]: () => import('../../trips/detail/BookingDetail'),
  [MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE]: () => import('../../ancillaries/addOns/AddCabinLuggageScreen'),
  [MANAGE_BOOKING_PATHS.ADD_LOUNGE]: () => import('../../ancillaries/addOns/AddLoungeAccessScreen'),
  [MANAGE_BOOKING_PATHS.RESERVE_SEAT]: () => import('../../ancillaries/seats/ReserveSeatPage'),
  [MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE]: () => import('../../ancillaries/addOns/AddHoldLuggage'),
  [MANAGE_BOOKING_PATHS.PAYMENT]: () => import('../../payment/PaymentMethodsScreen'),
  [MANAGE_BOOKING_PATHS.IDEAL_PAYMENT]: () => import('../../payment/IdealPaymentScreen'),
  [MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT]: () => import('../../payment/CreditCardPaymentScreen'),
  [MANAGE_BOOKING_PATHS.PAYMENT_STATUS]: () => import('../../payment/PaymentStatusScreen'),
  [MANAGE_BOOKING_PATHS.PAYMENT_RESULT]: () => import('../../payment/PaymentResult'),
  [MANAGE_BOOKING_PATHS.BOARDING_PASS]: () => import('../../checkin/BoardingPass'),
  [MANAGE_BOOKING_PATHS.SEARCH_BOOKING]: () => import('../../trips/SearchBooking'),
  [MANAGE_BOOKING_PATHS.BOOKING_MANUALLY_SHOWN]: () => import('../../trips/BookingManuallyShownPage'),
  [MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT]: () => import('../../payment/OutstandingPaymentScreen'),
  [MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION]: () => import('../../ancillaries/addOns/LoungePromotion'),
});

const OPTIONS: Partial<Record<string, NativeStackNavigationOptions>> = {
  // Below lies the page that waited for the payment.
  [MANAGE_BOOKING_PATHS.PAYMENT_RESULT]: {gestureEnabled: false},
  // The page is dark up to the upper edge.
  [MANAGE_BOOKING_PATHS.BOARDING_PASS]: {statusBarStyle: 'light'},
};

const ManageBookingRoutes = () => (
  <Stack.Navigator
    screenOptions={({route}) => ({headerShown: false, ...OPTIONS[route.name]})}
    screenLayout={layOutScreen}
  >
    {screens.map(screen => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);

export default ManageBookingRoutes;
