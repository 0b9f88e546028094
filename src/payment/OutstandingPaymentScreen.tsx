import {useNavigation} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {PaymentStatusEnum} from '../common/enums';
import {COMMA_SEPARATOR_WITH_SPACE} from '../common/general';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {getKontentAITextWithParameter} from '../content/elements/contentTexts';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {useVisit} from '../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {setSelectedPaymentSession} from '../shopping/shoppingSlice';
import {Spinner} from '../ui/components/loading/Spinner';
import {Page} from '../ui/components/pages/Page';
import {TotalPriceArea} from '../ui/components/TotalPriceArea';
import {useTryAgain} from '../ui/controls/buttons/useTryAgain';
import {Text} from '../ui/controls/texts/Text';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import {LoadingFailed} from './LoadingFailed';
import {InvalidPaymentArea} from './methods/InvalidPaymentArea';
import {NothingDue} from './NothingDue';
import {askWhatIsDue, resetPaymentFromStore} from './paymentSlice';

/** What a booking owes, and which payments were declined. */
const OutstandingPaymentScreen = () => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const texts = useTexts('payment');
  const {dialogs, outstandingPayment, totalPriceArea, paymentAccessibility} = texts.data;
  const {data, isLoading} = useAppSelector(({shopping}) => shopping.session);
  const {financialSummary: money} = data;
  const {currency, balanceDue, incompletePayments = []} = money ?? {};
  const declined = incompletePayments.filter(
    ({paymentStatus}) => paymentStatus === PaymentStatusEnum.Declined,
  );
  const count = getKontentAITextWithParameter(paymentAccessibility.outstandingPaymentCount, {
    count_of_items: declined.length,
  });
  // It may have been paid since the booking was read.
  const trip = useAppSelector(({myTrips}) => myTrips.selectedTrip);
  const load = useCallback(() => void dispatch(askWhatIsDue(trip)), [dispatch, trip]);
  useVisit(load);
  const tryAgain = useTryAgain(load);
  const due = useAppSelector(({payment}) => payment.paymentStatus.due);
  const isWaiting = isLoading && !money;
  const hasFailed = !isLoading && balanceDue === undefined && due?.kind === 'unknown';
  // The answer says nothing about the next thing that is bought.
  useEffect(() => () => void dispatch(resetPaymentFromStore()), [dispatch]);
  const pay = () => {
    // Nothing is bought with it.
    dispatch(setSelectedPaymentSession(undefined));
    goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.PAYMENT});
  };
  return (
    <Page
      texts={texts}
      title={outstandingPayment.title}
      bodyStyle={hasFailed && styles.failure}
      footer={
        Boolean(currency && balanceDue) && (
          <TotalPriceArea
            description={outstandingPayment.amount}
            price={{amount: balanceDue, currency}}
            priceTextColor={text.system.error.highlighted}
            buttonLabel={totalPriceArea.continue}
            onPress={pay}
          />
        )
      }
    >
      {isWaiting && <Spinner />}
      {hasFailed && <LoadingFailed {...tryAgain} texts={dialogs.failedToLoad} />}
      {!isWaiting && !hasFailed && (
        <View style={styles.column}>
          <Text
            text={outstandingPayment.text}
            accessibilityLabel={[outstandingPayment.text, count].join(COMMA_SEPARATOR_WITH_SPACE)}
            presetV2={TypographyPresetsEnum.BodyMRegular}
          />
          <InvalidPaymentArea
            title={outstandingPayment.title}
            messageFormat={outstandingPayment.message}
            lastFailedPayments={declined}
          />
        </View>
      )}
      <NothingDue texts={texts.data} />
    </Page>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    column: {gap: spacing[SpacingPresetsEnum.SP6]},
    // It brings its own margin.
    failure: {padding: 0},
  });

export default OutstandingPaymentScreen;
