import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {useCheckInLuggage} from '../../checkin/shared/useCheckInLuggage';
import {useWebCheckIn} from '../../checkin/shared/useWebCheckIn';
import {COMPONENT_ID} from '../../common/componentIds';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {BOTTOM_TAB_PATHS, CHECK_IN_PATHS, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {goTo} from '../../core/navigation/goTo';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {getStore} from '../../core/store/connectedStore';
import {useAppDispatch} from '../../core/store/hooks';
import {clearShopping} from '../../shopping/shoppingSlice';

const report = (id: string) => analyticsEvents.selectButtonEvent(id, undefined, undefined, id);

/** The way from the check-in button of a booking to the page that says that it is done, and back. */
export const useBookingCheckIn = ({mainSection, checkInDto}: BookingDetailDTO) => {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const {resetStackToBookingDetail} = useNavigationUtils();
  const openWebCheckIn = useWebCheckIn();

  const goBackToBooking = () => {
    dispatch(clearShopping());
    report(COMPONENT_ID.checkIn.VIEW_BOOKING_DETAILS);
    resetStackToBookingDetail(false);
  };
  const goHome = () => {
    goTo(navigation, SUBROUTED_MAIN_PATHS.MAIN, {screen: BOTTOM_TAB_PATHS.HOME});
    report(COMPONENT_ID.checkIn.GO_TO_HOMEPAGE);
  };
  const showSuccess = () => {
    const {title, text, primaryButtonText, secondaryButtonText} = checkInDto.dialog.checkInConfirmation;
    goTo(navigation, SUBROUTED_MAIN_PATHS.MAIN, {screen: BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY});
    goTo(navigation, MAIN_PATHS.COMMON_SUCCESS, {
      header: title,
      title,
      details: text,
      customOnGoBack: goBackToBooking,
      primaryButtonConfig: {label: primaryButtonText, onPress: goBackToBooking},
      secondaryButtonConfig: {label: secondaryButtonText, onPress: goHome},
    });
  };

  const {startCheckIn, isCheckInPending} = useCheckInLuggage({
    onLuggageCheckComplete: ({payment, areAddOnsAvailable}, {bookingReference}) => {
      // The page itself says what is owed.
      if (payment) return;
      if (!areAddOnsAvailable) {
        openWebCheckIn(bookingReference, {title: mainSection.checkInButton, onFinished: showSuccess});
        return;
      }
      const {languageTag} = getStore().getState().localization.locale.data;
      goTo(navigation, SUBROUTED_MAIN_PATHS.CHECK_IN, {
        screen: CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE,
        params: {bookingRef: bookingReference, languageCode: languageTag || DEFAULT_LANGUAGE_CODE},
      });
    },
  });

  const pressCheckIn = () => {
    report(COMPONENT_ID.myTrips.CHECK_IN_BUTTON);
    startCheckIn(getStore().getState().myTrips.selectedTrip);
  };
  return {pressCheckIn, isCheckInPending};
};
