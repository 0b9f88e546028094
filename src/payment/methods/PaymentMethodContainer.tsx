import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {LogoCatalog} from '../../common/LogoCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {PaymentPageDTO} from '../../content/pages/payment';
import {ErrorLine} from '../../ui/controls/fields/ErrorLine';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {PaymentMethodsDTO} from '../convertPayment';
import {PAYMENT_METHODS} from '../paymentMethods';
import {PaymentMethodCard} from './PaymentMethodCard';
import {usePaymentMethodContainer} from './usePaymentMethodContainer';

type Picture = Pick<ComponentProps<typeof PaymentMethodCard>, 'icon' | 'isLogo'>;

const PICTURES: Readonly<Partial<Record<string, Picture>>> = {
  [PAYMENT_METHODS.ideal]: {icon: LogoCatalog.IdealWero, isLogo: true},
  [PAYMENT_METHODS.card]: {icon: IconsCatalog.CreditCardBack},
};

type Props = {
  title: string;
  paymentMethods: PaymentMethodsDTO;
  selectedPaymentMethod?: string;
  handlePaymentMethodSelect: (method: string) => void;
  paymentMethodSectionDto: PaymentPageDTO['selectPaymentMethod'];
  paymentAccessibilityDTO: PaymentPageDTO['paymentAccessibility'];
  isErrorVisible: boolean;
  errorLabel: string;
};

export const PaymentMethodContainer = ({
  title,
  paymentMethods,
  selectedPaymentMethod,
  handlePaymentMethodSelect,
  paymentMethodSectionDto: texts,
  paymentAccessibilityDTO: {availableMethodsCount, totalMethodsCount},
  isErrorVisible,
  errorLabel,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {getPaymentName, getPaymentFee} = usePaymentMethodContainer();
  const methods = Object.keys(paymentMethods);
  const count = getKontentAITextWithParameter(availableMethodsCount, {number_of_methods: methods.length});
  return (
    <View style={styles.list}>
      <Text
        text={title}
        accessibilityRole={AccessibilityRoles.HEADER}
        accessibilityLabel={`${title}${count}`}
        presetV2={TypographyPresetsEnum.BodyLBold}
      />
      <View role="radiogroup" aria-label={title} style={styles.list}>
        {methods.map((method, index) => (
          <PaymentMethodCard
            {...(PICTURES[method] as object)}
            key={method}
            title={getPaymentName(method, texts)}
            desc={getPaymentFee(method, texts)}
            isSelected={method === selectedPaymentMethod}
            isErrorVisible={isErrorVisible}
            accessibilityHint={getKontentAITextWithParameter(totalMethodsCount, {
              current_method_order: index + 1,
              total_method_count: methods.length,
            })}
            onPress={() => handlePaymentMethodSelect(method)}
          />
        ))}
      </View>
      {isErrorVisible && <ErrorLine text={errorLabel} />}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) => StyleSheet.create({list: {gap: spacing[SpacingPresetsEnum.SP3]}});
