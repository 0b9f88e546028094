import {reportPress} from '../../analytics/reportPress';
import {useCheckInLuggage} from '../../checkin/shared/useCheckInLuggage';
import {useCheckInSuccess} from '../../checkin/shared/useCheckInSuccess';
import {useFailedCheckIn} from '../../checkin/shared/useFailedCheckIn';
import {useWebCheckIn} from '../../checkin/shared/useWebCheckIn';
import {COMPONENT_ID} from '../../common/componentIds';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {CHECK_IN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {goTo} from '../../core/navigation/goTo';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {getStore} from '../../core/store/connectedStore';
import {useAppDispatch} from '../../core/store/hooks';
import {clearShopping} from '../../shopping/shoppingSlice';

/** The way from the check-in button of a booking to the page that says that it is done, and back. */
export const useBookingCheckIn = ({mainSection, checkInDto}: BookingDetailDTO) => {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const {resetStackToBookingDetail} = useNavigationUtils();
  const openWebCheckIn = useWebCheckIn();
  const showSuccess = useCheckInSuccess();

  const viewBooking = () => {
    dispatch(clearShopping());
    resetStackToBookingDetail(false);
  };
  const onFinished = () =>
    showSuccess({texts: checkInDto.dialog.checkInConfirmation, viewBooking, isBackToBooking: true});

  const {startCheckIn, isCheckInPending} = useCheckInLuggage({
    onLuggageCheckComplete: ({payment, areAddOnsAvailable}, {bookingReference}) => {
      // The page itself says what is owed.
      if (payment) return;
      if (!areAddOnsAvailable) {
        openWebCheckIn(bookingReference, {title: mainSection.checkInButton, onFinished});
        return;
      }
      const {languageTag} = getStore().getState().localization.locale.data;
      goTo(navigation, SUBROUTED_MAIN_PATHS.CHECK_IN, {
        screen: CHECK_IN_PATHS.CHECK_IN_ASK_ADD_LUGGAGE,
        params: {bookingRef: bookingReference, languageCode: languageTag || DEFAULT_LANGUAGE_CODE},
      });
    },
    onError: () => tellFailure(),
  });
  const {tellFailure, failedModal} = useFailedCheckIn(checkInDto, startCheckIn);

  const pressCheckIn = (flightId?: string) => {
    reportPress(COMPONENT_ID.myTrips.CHECK_IN_BUTTON, COMPONENT_ID.myTrips.CHECK_IN_BUTTON);
    startCheckIn({...getStore().getState().myTrips.selectedTrip, flightId});
  };
  return {pressCheckIn, isCheckInPending, failedModal};
};
