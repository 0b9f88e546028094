import {type PropsWithChildren, type ReactNode, useEffect, useEffectEvent, useRef} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {
  getCurrentMonthAsString,
  getCurrentYear,
  isCurrentMonthGreaterThanExpiryMonth,
} from '../../common/dates';
import {EMPTY_STRING} from '../../common/general';
import type {InputFieldDTO} from '../../content/elements/generalItems';
import type {PaymentPageDTO} from '../../content/pages/payment';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {
  CARD_PAYMENT_METHOD_CODES,
  CARD_PAYMENT_METHOD_NAME_TO_CODE,
  DEFAULT_CARD_PAYMENT_METHOD_ICON_MAPPER,
} from '../paymentMethods';
import type {PaymentBrand} from '../wire/answers';
import {
  type CardFormValues,
  CreditCardInfoFieldsEnum,
  DEFAULT_CARD_CHECK_LENGTH,
  EMPTY_CARD,
  FIELDS,
  getCvcRules,
} from './cardForm';
import {FormCardBrandInput} from './FormCardBrandInput';
import {FormCardCvvInput} from './FormCardCvvInput';
import {FormCardHolderInput} from './FormCardHolderInput';
import {FormCardNumberInput} from './FormCardNumberInput';
import {FormExpirationMonthInput} from './FormExpirationMonthInput';
import {FormExpirationYearInput} from './FormExpirationYearInput';

const {CARD_NUMBER, CARD_BRAND, CARD_HOLDER_NAME, EXPIRY_MONTH, EXPIRY_YEAR, SECURITY_CODE} =
  CreditCardInfoFieldsEnum;

const toFieldTexts = ({label, placeholder, missing, invalid}: InputFieldDTO) => ({
  label,
  placeHolder: placeholder,
  requiredString: missing,
  minLengthString: invalid,
  maxLengthString: invalid,
});

const toOption = ({name = EMPTY_STRING, cardPaymentMethodCode = EMPTY_STRING}: PaymentBrand) => ({
  value: name,
  label:
    CARD_PAYMENT_METHOD_CODES[cardPaymentMethodCode] ??
    CARD_PAYMENT_METHOD_NAME_TO_CODE[name] ??
    EMPTY_STRING,
  logo: DEFAULT_CARD_PAYMENT_METHOD_ICON_MAPPER[name],
});

/** In this year the months before this one are over. */
const isMonthOver = ({expiryYear, expiryMonth}: Partial<CardFormValues>) =>
  Number(expiryYear) === getCurrentYear() && isCurrentMonthGreaterThanExpiryMonth(Number(expiryMonth));

type Props = PropsWithChildren<{
  texts: PaymentPageDTO['creditCard'];
  paymentAccessibilityDto: PaymentPageDTO['paymentAccessibility'];
  /** Without the fee. */
  amountDue?: number;
  feeText?: string;
  /** Asks what kind of card it is, and what paying with it costs. */
  getPaymentDetails: (cardNumber: string) => void;
  resetPaymentDetails: () => void;
  /** The answer: one brand or several, the first of which is chosen. */
  paymentBrandDetails?: readonly PaymentBrand[];
  isPaymentDetailsError: boolean;
  /** What stands below the form. It gets what validates it and, when all is right, hands over the values. */
  buttonArea: (submit: (onValid: (values: CardFormValues) => void) => () => void) => ReactNode;
}>;

/** The form for a card. What it holds goes with it. */
export const CreditCardInfo = ({
  texts,
  paymentAccessibilityDto,
  amountDue,
  feeText,
  getPaymentDetails,
  resetPaymentDetails,
  paymentBrandDetails: brands = [],
  isPaymentDetailsError,
  buttonArea,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {onScreenErrorEvent} = useAnalyticsEvents();
  const scroll = useRef<ScrollView>(null);
  const {control, handleSubmit, setValue, formState} = useForm({
    defaultValues: EMPTY_CARD,
    shouldFocusError: false,
  });
  const {errors, submitCount} = formState;
  const {cardNumber = EMPTY_STRING, cardBrand, expiryMonth, expiryYear} = useWatch({control});

  // Brand, fee and the rules of the code belong to the digits and the amount that they were asked for.
  const isKnown = cardNumber.length >= DEFAULT_CARD_CHECK_LENGTH;
  const kind = isKnown ? cardNumber.slice(0, DEFAULT_CARD_CHECK_LENGTH) : EMPTY_STRING;
  const askForDetails = useEffectEvent(() => {
    resetPaymentDetails();
    setValue(CARD_BRAND, EMPTY_STRING);
    if (isKnown) getPaymentDetails(cardNumber);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each kind of card and each amount.
  useEffect(() => askForDetails(), [kind, amountDue]);
  const hasChoice = isKnown && brands.length > 1;
  const brand = brands.find(({name}) => name === cardBrand) ?? brands[0];

  useEffect(() => {
    if (isMonthOver({expiryYear, expiryMonth})) setValue(EXPIRY_MONTH, getCurrentMonthAsString());
  }, [expiryYear, expiryMonth, setValue]);

  const submit = (onValid: (values: CardFormValues) => void) =>
    handleSubmit(values => onValid({...values, cardBrand: brand?.name ?? EMPTY_STRING}));
  const showFirstError = useEffectEvent(() => {
    const first = FIELDS.find(field => errors[field]);
    if (!first) return;
    // The code is the last field, and its message makes the form longer.
    if (first === SECURITY_CODE) scroll.current?.scrollToEnd();
    else scroll.current?.scrollTo({y: 0});
    onScreenErrorEvent({
      error_name: first,
      error_text: texts.cardNumber.missing,
      error_type: 'validation',
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each press.
  useEffect(() => showFirstError(), [submitCount]);

  return (
    <>
      <ScrollView
        ref={scroll}
        // Not "on-drag": a browser also scrolls by itself, to the field that somebody begins to type in.
        onScrollBeginDrag={Keyboard.dismiss}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        style={styles.page}
        contentContainerStyle={styles.form}
      >
        {children}
        <View style={styles.row}>
          <View style={styles.wide}>
            <FormCardNumberInput
              {...toFieldTexts(texts.cardNumber)}
              control={control}
              name={CARD_NUMBER}
              feeText={feeText}
              logo={isKnown && brands.length === 1 && brand ? toOption(brand).logo : undefined}
              isNarrow={hasChoice}
              onFocus={() => {
                if (isPaymentDetailsError) getPaymentDetails(cardNumber);
              }}
            />
          </View>
          {hasChoice && (
            <View style={styles.brand}>
              <FormCardBrandInput
                control={control}
                name={CARD_BRAND}
                paymentOptionsDropdownData={brands.map(toOption)}
                bottomSheetTitle={texts.cardType}
              />
            </View>
          )}
        </View>
        <FormCardHolderInput {...toFieldTexts(texts.name)} control={control} name={CARD_HOLDER_NAME} />
        <View
          role="group"
          aria-label={paymentAccessibilityDto.selectExpirationMonthAndYear}
          style={styles.row}
        >
          <View style={styles.wide}>
            <FormExpirationMonthInput
              {...toFieldTexts(texts.month)}
              control={control}
              name={EXPIRY_MONTH}
              year={expiryYear ?? EMPTY_STRING}
            />
          </View>
          <View style={styles.wide}>
            <FormExpirationYearInput {...toFieldTexts(texts.year)} control={control} name={EXPIRY_YEAR} />
          </View>
        </View>
        {getCvcRules(brand) && (
          <FormCardCvvInput
            {...toFieldTexts(texts.cvc)}
            control={control}
            name={SECURITY_CODE}
            brand={brand}
            accessibilityHint={paymentAccessibilityDto.cvvField}
          />
        )}
      </ScrollView>
      {buttonArea(submit)}
    </>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    page: {flex: 1},
    form: {gap: spacing[SpacingPresetsEnum.SP5], padding: spacing[SpacingPresetsEnum.SP6]},
    row: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP2]},
    wide: {flex: 1},
    brand: {width: '25%'},
  });
