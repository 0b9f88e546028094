import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {EMPTY_STRING} from '../../common/general';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import type {PaymentPageDTO} from '../../content/pages/payment';
import {goTo} from '../../core/navigation/goTo';
import {useHasFocus} from '../../core/navigation/useHasFocus';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {readWhatIsDue} from '../../payment/paymentSlice';
import {isLive, type SessionDTO} from '../../shopping/shoppingSlice';
import {SSRInfoAreaTemplates} from '../../ui/components/productAreas/SSRInfoAreaTemplates';
import {hideSheet, showSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {makeStyles} from './BookingDetail.styles';
import {prepareBooking} from './prepareSession';

/** In milliseconds. */
const ASKS_EVERY = 5000;

type Props = {
  session: Partial<SessionDTO>;
  texts: BookingDetailDTO;
  pendingTexts: PaymentPageDTO['pendingPaymentSSRInfoAreaKontent'];
};

/**
 * Says that a booking is not paid yet. Who owes something is asked for it on every visit, and whose payment is in
 * progress sees by itself how it ends.
 */
export const PaymentState = ({session, texts, pendingTexts}: Props) => {
  const styles = useStyles(makeStyles);
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useHasFocus();
  const {isOutstandingPaymentExist, isPendingPaymentExist} = session;
  const {sessionId = EMPTY_STRING, bookingReference = EMPTY_STRING} = session;
  // What was read earlier may have been paid since.
  const isCurrent = useAppSelector(({shopping}) => isLive(shopping, sessionId));

  const payNow = () =>
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.OUTSTANDING_PAYMENT});
  const askForPayment = useEffectEvent(() => {
    const {title, text, primaryButtonText} = texts.outstandingPaymentDialog;
    showSheet(BottomSheetType.OUTSTANDING_PAYMENT, {
      title,
      description: text,
      buttonLabel: primaryButtonText,
      onPressButton: payNow,
    });
  });
  const askBank = useEffectEvent(async () => {
    const {kind} = await dispatch(readWhatIsDue());
    const isOver = kind !== 'pending' && kind !== 'unknown';
    // What was paid for belongs to the booking now.
    if (isOver && navigation.isFocused()) dispatch(prepareBooking(bookingReference));
  });
  useEffect(() => {
    if (!isFocused || !isPendingPaymentExist) return;
    const timer = setInterval(() => askBank(), ASKS_EVERY);
    return () => clearInterval(timer);
  }, [isFocused, isPendingPaymentExist]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a session that was read anew is asked anew.
  useEffect(() => {
    if (!isFocused || !isCurrent || !isOutstandingPaymentExist) return;
    askForPayment();
    return () => hideSheet(BottomSheetType.OUTSTANDING_PAYMENT);
  }, [isFocused, isCurrent, isOutstandingPaymentExist, sessionId]);

  return (
    <>
      {isOutstandingPaymentExist && (
        <View style={styles.card}>
          <SSRInfoAreaTemplates.OutstandingPayment
            data={texts.outstandingPaymentSSRInfoAreaKontent}
            onButtonPress={payNow}
          />
        </View>
      )}
      {isPendingPaymentExist && (
        <View style={styles.card}>
          <SSRInfoAreaTemplates.PendingPayment data={pendingTexts} />
        </View>
      )}
    </>
  );
};
