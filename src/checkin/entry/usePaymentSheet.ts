import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {useTexts} from '../../content/pages/useTexts';
import {goTo} from '../../core/navigation/goTo';
import {useHasFocus} from '../../core/navigation/useHasFocus';
import {useAppSelector} from '../../core/store/hooks';
import {showSheet} from '../../ui/controls/bottomSheets';
import {BottomSheetType} from '../../ui/controls/SheetPayloads';
import type {CheckInDecision} from '../shared/useCheckInLuggage';

type Payment = NonNullable<CheckInDecision['payment']>;

/**
 * Tells that a booking has to be paid before its check-in, as soon as the tab is on the screen. `abandon`
 * gives the booking up.
 */
export const usePaymentSheet = ({dialog}: CheckInPageDTO, abandon: () => void) => {
  const navigation = useNavigation();
  const {pendingPayment} = useTexts('payment').data;
  const hasFocus = useHasFocus();
  const selectedReference = useAppSelector(({myTrips}) => myTrips.selectedTrip.bookingReference);
  const [due, setDue] = useState<{payment: Payment; bookingReference: string}>();

  const show = useEffectEvent((payment: Payment) => {
    if (payment === 'pending') {
      const {title, text, button} = pendingPayment;
      const texts = {title, description: text, buttonLabel: button};
      showSheet(BottomSheetType.OUTSTANDING_PAYMENT, {...texts, pendingPayment: true, onClose: abandon});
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
  });
  useEffect(() => {
    if (!due || !hasFocus) return;
    setDue(undefined);
    // The traveller may be busy with another booking by now.
    if (due.bookingReference === selectedReference) show(due.payment);
  }, [due, hasFocus, selectedReference]);
  return (payment: Payment, bookingReference: string) => setDue({payment, bookingReference});
};
