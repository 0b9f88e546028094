import {IconsCatalog} from '../../common/IconsCatalog';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Text} from '../../ui/controls/texts/Text';
import {BottomSheet} from '../../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {FlightAvailabilityDTO} from '../convertFlyAhead';

export type FlightChangeConfirmationPayload = {
  title: string;
  /** For who has to check in again. */
  checkedInMessage: string;
  seatAssignmentMessage: string;
  genericMessage: string;
  confirmButtonLabel: string;
  cancelButtonLabel: string;
  passengerInfo?: FlightAvailabilityDTO['passengerInfo'];
  onConfirm: () => void;
  onCancel?: () => void;
};

const getMessage = ({passengerInfo, ...messages}: FlightChangeConfirmationPayload) => {
  if (passengerInfo?.liftStatus === 'CheckedIn') return messages.checkedInMessage;
  return passengerInfo?.hasSeatAssignment ? messages.seatAssignmentMessage : messages.genericMessage;
};

/** The last question before a flight is changed. */
export const FlightChangeConfirmation = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.FLIGHT_CHANGE_CONFIRMATION);
  const {icon, text} = useThemeV2().theme.semanticColors;
  const buttons = [
    {type: ButtonTypesEnum.Primary, label: payload.confirmButtonLabel, onPress: payload.onConfirm},
    {type: ButtonTypesEnum.Secondary, label: payload.cancelButtonLabel, onPress: payload.onCancel},
  ];
  return (
    <BottomSheet
      title={payload.title}
      icon={IconsCatalog.InfoAlt}
      iconColor={icon.system.info.primary}
      hasCross={false}
      footer={buttons.map(({type, label, onPress}) => (
        <Button
          key={type}
          type={type}
          size={ButtonSizesEnum.Large}
          label={label}
          onPress={() => {
            hideSheet();
            onPress?.();
          }}
        />
      ))}
    >
      <Text
        text={getMessage(payload)}
        presetV2={TypographyPresetsEnum.BodyMRegular}
        color={text.neutral.secondary}
      />
    </BottomSheet>
  );
};
