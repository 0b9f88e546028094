import {getTestIDsWithPrefix} from '../common/general';
import {IconsCatalog} from '../common/IconsCatalog';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {Text} from '../ui/controls/texts/Text';
import {BottomSheet} from '../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/windows/useBottomSheetV2';
import {useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

const testIDs = getTestIDsWithPrefix('outstanding-payment', {
  sheet: 'action-sheet',
  container: 'main-container',
  header: 'header-container',
  description: 'description-text',
  button: 'button',
});

export type OutstandingPaymentPayload = {
  title: string;
  description: string;
  buttonLabel: string;
  onPressButton?: () => void;
  onClose?: () => void;
  /** Still being dealt with: nothing is due yet. */
  pendingPayment?: boolean;
};

/** Says that a booking owes money, or that a payment is on its way. */
export const OutstandingPayment = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.OUTSTANDING_PAYMENT);
  const {warning, error} = useThemeV2().theme.semanticColors.icon.system;
  const look = payload.pendingPayment
    ? {icon: IconsCatalog.WarningTriangular, iconColor: warning.primary}
    : {icon: IconsCatalog.WarningCircle, iconColor: error.primary};
  const press = () => {
    hideSheet();
    payload.onPressButton?.();
  };
  return (
    <BottomSheet
      {...look}
      title={payload.title}
      testIDs={testIDs}
      footer={
        <Button
          testID={testIDs.button}
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={payload.buttonLabel}
          onPress={press}
        />
      }
    >
      <Text
        text={payload.description}
        testID={testIDs.description}
        presetV2={TypographyPresetsEnum.BodyMRegular}
      />
    </BottomSheet>
  );
};
