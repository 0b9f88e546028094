import type {NavigationContainerRef} from '@react-navigation/native';
import {getCheckInFlightsForBooking} from '../../checkin/checkInSlice';
import {EMPTY_STRING} from '../../common/general';
import {
  BOTTOM_TAB_PATHS,
  MAIN_PATHS,
  MANAGE_BOOKING_PATHS,
  SUBROUTED_MAIN_PATHS,
} from '../../common/routeNames';
import {isAtTabs, isPaymentUnderWay} from '../../core/navigation/admission';
import {goTo} from '../../core/navigation/goTo';
import type {OfferParams, RootParamList} from '../../core/navigation/RootParamList';
import {getStore} from '../../core/store/connectedStore';
import {resetPaymentFromStore} from '../../payment/paymentSlice';
import type {PushMessage} from '../../platform/pushMessages.types';
import {giveUpSession} from '../../shopping/shared/giveUpSession';
import {createDeeplinkSessionFromApi, getOpenSession} from '../../shopping/shoppingSlice';
import {setSelectedTrip} from '../../trips/myTripsSlice';
import {OfferCategory} from './deeplink';
import {type Offer, readMessageTarget} from './readMessage';
import {validateDeeplinkNavigation} from './validateDeeplinkNavigation';

type Navigation = NavigationContainerRef<RootParamList>;

const {MAIN, MANAGE_BOOKING} = SUBROUTED_MAIN_PATHS;
const {HOME, MANAGE_BOOKING_ENTRY} = BOTTOM_TAB_PATHS;
const {BOOKING_DETAIL, PAYMENT_RESULT} = MANAGE_BOOKING_PATHS;

const PRODUCT_SCREENS = {
  [OfferCategory.SEAT_SELECTION]: MANAGE_BOOKING_PATHS.RESERVE_SEAT,
  [OfferCategory.HOLD_LUGGAGE]: MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE,
  [OfferCategory.CABIN_LUGGAGE]: MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE,
};

const openBooking = (navigation: Navigation, bookingRef: string, flightId: string) => {
  const {auth, myTrips} = getStore().getState();
  // A guest holds the key of one booking only.
  if (auth.tokens.isLoggedIn || myTrips.tripWillBeStored.bookingReference === bookingRef)
    goTo(navigation, MANAGE_BOOKING, {screen: BOOKING_DETAIL, params: {bookingRef, flightId}});
};

/** Opens what is offered where it can still be had, else the booking, else nothing. */
const openOffer = async (navigation: Navigation, {category, bookingReference, flightId}: Offer) => {
  const {getState, dispatch} = getStore();
  if (!getState().auth.tokens.isLoggedIn) return;
  const [opened, asked] = await Promise.all([
    dispatch(createDeeplinkSessionFromApi({bookingReference, isLoggedIn: true, flightId})),
    dispatch(getCheckInFlightsForBooking(bookingReference)),
  ]);
  // Whoever has gone on, also to another message, or has signed out is not called back.
  const isAwaited = getOpenSession(getState().shopping, bookingReference);
  if (navigation.getCurrentRoute()?.name !== MANAGE_BOOKING_ENTRY || !isAwaited) return;
  if (!createDeeplinkSessionFromApi.fulfilled.match(opened)) return;
  if (!getCheckInFlightsForBooking.fulfilled.match(asked)) return;
  const {openData, upcomingData, flightActiveData} = asked.payload;
  const flights = [...openData, ...upcomingData, ...flightActiveData];
  const [first] = flights;
  if (!first) return;
  const {outboundFlight, inboundFlight, displayBookingReference} = opened.payload;
  // Check-in may not know the second flight of a booking yet.
  const offered = [outboundFlight, inboundFlight].find(flight => flight?.flightId === flightId);
  dispatch(
    setSelectedTrip({
      bookingReference,
      displayBookingReference,
      departureAirportCode: offered?.departureAirportCode ?? first.departureStationCode,
      arrivalAirportCode: offered?.arrivalAirportCode ?? first.arrivalStationCode,
    }),
  );
  const {shouldNavigateToProductScreen, tabToSelect} = validateDeeplinkNavigation(
    category,
    opened.payload,
    flights,
    flightId,
  );
  const params: OfferParams = {bookingRef: bookingReference, flightId, preselectedTab: tabToSelect};
  const booking = {name: BOOKING_DETAIL, params};
  const product = {name: PRODUCT_SCREENS[category], params};
  navigation.navigate(MANAGE_BOOKING, {
    state: {routes: shouldNavigateToProductScreen ? [booking, product] : [booking]},
  });
};

/** Of several messages only the newest leads on from the tabs. */
let newest: PushMessage | undefined;

/** Leads to what a message is about, by way of its tab: whatever cannot be opened ends there. */
export const followMessage = async (navigation: Navigation, message: PushMessage) => {
  const target = readMessageTarget(message);
  if (!target) return;
  if (isPaymentUnderWay(navigation)) {
    const isPaid = navigation.getCurrentRoute()?.name === PAYMENT_RESULT;
    const {dispatch} = getStore();
    dispatch(resetPaymentFromStore());
    dispatch(giveUpSession());
    if (!isPaid) return goTo(navigation, MAIN, {screen: MANAGE_BOOKING_ENTRY});
  }
  newest = message;
  const isAboutTrips = target.to !== 'home' && target.to !== 'page';
  goTo(navigation, MAIN, {screen: isAboutTrips ? MANAGE_BOOKING_ENTRY : HOME});
  // What was open has to hear that it is left: a booking lets go of its session then, and a tab reads anew for who comes
  // back. A tab that is covered in the same moment does not hear it.
  await new Promise<void>(resolve => setTimeout(resolve));
  // Android lets no time pass in an app that nobody looks at: whoever comes back to it may have followed a link by now.
  if (newest !== message || !isAtTabs(navigation)) return;
  if (target.to === 'page') goTo(navigation, MAIN_PATHS.WEB_VIEW, {url: target.url, title: EMPTY_STRING});
  if (target.to === 'booking') openBooking(navigation, target.bookingRef, target.flightId);
  if (target.to === 'offer') await openOffer(navigation, target);
};
