import {useNavigation} from '@react-navigation/native';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {useTexts} from '../../content/pages/useTexts';
import {goTo} from '../../core/navigation/goTo';
import {showSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import type {CheckInDecision} from '../shared/useCheckInLuggage';

/** Tells that a booking has to be paid before its check-in. `abandon` gives the booking up. */
export const usePaymentSheet = ({dialog}: CheckInPageDTO, abandon: () => void) => {
  const navigation = useNavigation();
  const {pendingPayment} = useTexts('payment').data;
  return (payment: NonNullable<CheckInDecision['payment']>) => {
    if (payment === 'pending') {
      const {title, text, button} = pendingPayment;
      const texts = {title, description: text, buttonLabel: button};
      showSheet(BottomSheetType.OUTSTANDING_PAYMENT, {
        ...texts,
        pendingPayment: true,
        // It also closes when a message leads elsewhere, where another booking may be open.
        onClose: () => navigation.isFocused() && abandon(),
      });
      return;
    }
    const {title, text, primaryButtonText} = dialog.outstandingPayment;
    showSheet(BottomSheetType.OUTSTANDING_PAYMENT, {
      title,
      description: text,
      buttonLabel: primaryButtonText,
      onPressButton: () =>
        goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {
          screen: MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT,
        }),
    });
  };
};
