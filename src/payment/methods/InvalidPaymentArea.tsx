import {StyleSheet, View} from 'react-native';
import {convertDateToSpecificFormat, DEFAULT_PROFILE_DATE_FORMAT} from '../../common/dates';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {SessionDTO} from '../../shopping/shoppingSlice';
import {AlertTemplates} from '../../ui/components/messages/AlertTemplates';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const AREA = 'invalid-payment-area';
export const testIDs = {
  area: AREA,
  title: `${AREA}-title`,
  body: `${AREA}-body-container`,
  item: `${AREA}-payment-item`,
};

export type IncompletePayment = NonNullable<
  NonNullable<SessionDTO['financialSummary']>['incompletePayments']
>[number];

type Props = {
  lastFailedPayments: readonly IncompletePayment[];
  /** With places for the method and the date. */
  messageFormat: string;
  title: string;
};

/** The payments that were declined, the newest first. */
export const InvalidPaymentArea = ({lastFailedPayments, messageFormat, title}: Props) => {
  const styles = useStyles(makeStyles);
  const payments = [...lastFailedPayments].sort(
    (one, other) => Date.parse(other.paymentDate) - Date.parse(one.paymentDate),
  );
  return (
    <View testID={testIDs.area} style={styles.area}>
      {Boolean(title) && (
        <Text
          text={title}
          testID={testIDs.title}
          accessibilityRole={AccessibilityRoles.HEADER}
          presetV2={TypographyPresetsEnum.BodyMBold}
        />
      )}
      <View testID={testIDs.body} style={styles.area}>
        {payments.map(({paymentType, paymentDate}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments of one day are the same.
          <View key={index} testID={`${testIDs.item}-${index}`}>
            <AlertTemplates.Error
              text={getKontentAITextWithParameter(messageFormat, {
                payment_method: paymentType,
                date: convertDateToSpecificFormat(paymentDate, DEFAULT_PROFILE_DATE_FORMAT),
              })}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) => StyleSheet.create({area: {gap: spacing[SpacingPresetsEnum.SP3]}});
