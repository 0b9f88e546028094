import {type RouteProp, useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {useForm} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {DEFAULT_LANGUAGE_CODE} from '../common/localeTags';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {formatKontentAIHTMLContent} from '../content/elements/contentTexts';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import type {PaymentParams} from '../core/navigation/RootParamList';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {Spinner} from '../ui/components/loading/Spinner';
import {Page} from '../ui/components/pages/Page';
import {useTryAgain} from '../ui/controls/buttons/useTryAgain';
import {LoadingFailed} from './LoadingFailed';
import {
  FormGeneralConditionsCheckBox,
  PaymentMethodsScreenFieldsEnum,
} from './methods/FormGeneralConditionsCheckBox';
import {PaymentMethodContainer} from './methods/PaymentMethodContainer';
import {NothingDue} from './NothingDue';
import {PaymentBar} from './PaymentBar';
import {PAYMENT_METHODS} from './paymentMethods';
import {
  askWhatIsDue,
  getPaymentMethodsFromApi,
  payWithIdealApi,
  resetPaymentFromStore,
  setPaymentTypeToStore,
} from './paymentSlice';
import {usePay} from './usePay';

type Props = {route: RouteProp<{[name: string]: PaymentParams | undefined}>};

/** Where every payment for a booking begins: what is due, and how the traveller wants to pay. */
const PaymentMethodsScreen = ({route: {params}}: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const texts = useTexts('payment');
  const {dialogs, selectPaymentMethod, totalPriceArea, condition, paymentAccessibility} = texts.data;
  const paymentMethods = useAppSelector(({payment}) => payment.paymentMethods);
  const paymentInit = useAppSelector(({payment}) => payment.paymentInit);
  const due = useAppSelector(({payment}) => payment.paymentStatus.due);
  const money = useAppSelector(({shopping}) => shopping.session.data.financialSummary);
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  const {selectedPaymentType} = paymentInit;
  const {control, handleSubmit} = useForm({defaultValues: {generalConditions: false}});
  const [isMethodMissing, setIsMethodMissing] = useState(false);
  const {pay, payAgain} = usePay(dialogs.progress);

  const load = useCallback(() => {
    dispatch(resetPaymentFromStore());
    dispatch(askWhatIsDue());
    dispatch(getPaymentMethodsFromApi());
  }, [dispatch]);
  useFocusEffect(load);

  // What is left of a payment says nothing about the next thing that is bought.
  useEffect(() => () => void dispatch(resetPaymentFromStore()), [dispatch]);

  const tryAgain = useTryAgain(paymentInit.error === undefined ? load : payAgain);

  const goOn = () => {
    if (!selectedPaymentType) setIsMethodMissing(true);
    else if (selectedPaymentType === PAYMENT_METHODS.ideal) pay(payWithIdealApi({}));
    else if (selectedPaymentType === PAYMENT_METHODS.card)
      goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {
        screen: MANAGE_BOOKING_PATHS.CREDIT_CARD_PAYMENT,
      });
  };

  const isLoading = paymentMethods.isLoading || !due;
  const hasFailed =
    due?.kind === 'unknown' || [paymentMethods.error, paymentInit.error].some(error => error !== undefined);
  const isReady = !isLoading && !hasFailed && due.kind === 'due';
  return (
    <Page
      texts={texts}
      title={texts.data.header}
      bodyStyle={hasFailed && styles.failure}
      footer={
        isReady && (
          <PaymentBar
            texts={totalPriceArea}
            price={{amount: money?.balanceDue, currency: money?.currency}}
            shownAmount={params?.shownAmount}
            buttonLabel={totalPriceArea.continue}
            onPress={handleSubmit(goOn)}
          />
        )
      }
    >
      {isLoading && <Spinner text={texts.data.loading} />}
      {!isLoading && hasFailed && <LoadingFailed {...tryAgain} texts={dialogs.failedToLoad} />}
      {isReady && (
        <View>
          <PaymentMethodContainer
            title={selectPaymentMethod.title}
            paymentMethods={paymentMethods.methods}
            selectedPaymentMethod={selectedPaymentType}
            handlePaymentMethodSelect={method => {
              dispatch(setPaymentTypeToStore(method));
              setIsMethodMissing(false);
            }}
            paymentMethodSectionDto={selectPaymentMethod}
            paymentAccessibilityDTO={paymentAccessibility}
            isErrorVisible={isMethodMissing}
            errorLabel={totalPriceArea.pleaseSelectAPaymentMethod}
          />
          {selectedPaymentType && (
            <FormGeneralConditionsCheckBox
              control={control}
              name={PaymentMethodsScreenFieldsEnum.GENERAL_CONDITIONS}
              defaultValue={false}
              requiredString={condition.error}
              html={formatKontentAIHTMLContent(condition.text, languageTag || DEFAULT_LANGUAGE_CODE)}
            />
          )}
        </View>
      )}
      <NothingDue texts={texts.data} />
    </Page>
  );
};

// A failure brings its own margin.
const styles = StyleSheet.create({failure: {padding: 0}});

export default PaymentMethodsScreen;
