import type {ReactNode} from 'react';
import {useForm} from 'react-hook-form';
import {ScrollView, StyleSheet} from 'react-native';
import {EMPTY_STRING} from '../../common/general';
import type {PaymentPageDTO} from '../../content/pages/payment';
import type {DropdownOption} from '../../ui/controls/fields/DropdownFieldItem';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {FormIdealPaymentInput, IdealPaymentInfoFieldsEnum} from './FormIdealPaymentInput';

type Props = {
  texts: PaymentPageDTO['iDeal'];
  issuers: readonly DropdownOption[];
  /** What stands below the form. It gets what validates it and, when a bank is chosen, hands that over. */
  buttonArea: (submit: (onValid: (issuerId: string) => void) => () => void) => ReactNode;
};

export const IdealPaymentInfo = ({texts, issuers, buttonArea}: Props) => {
  const styles = useStyles(makeStyles);
  const {control, handleSubmit} = useForm({defaultValues: {issuer: EMPTY_STRING}});
  return (
    <>
      <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.form}>
        <Text
          text={texts.title}
          accessibilityRole={AccessibilityRoles.HEADER}
          presetV2={TypographyPresetsEnum.BodyLBold}
        />
        <Text text={texts.chooseABank} presetV2={TypographyPresetsEnum.BodyMRegular} />
        <FormIdealPaymentInput
          control={control}
          name={IdealPaymentInfoFieldsEnum.ISSUER}
          label={texts.selectYourBank}
          placeholder={texts.selectYourBank}
          issuers={issuers}
          requiredString={texts.bankRequiredText}
        />
      </ScrollView>
      {buttonArea(onValid => handleSubmit(({issuer}) => onValid(issuer)))}
    </>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    form: {
      flexGrow: 1,
      gap: spacing[SpacingPresetsEnum.SP4],
      padding: spacing[SpacingPresetsEnum.SP6],
    },
  });
