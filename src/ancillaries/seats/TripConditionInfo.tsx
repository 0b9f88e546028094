/*
 * A sheet with conditions in HTML and one button in its footer to accept them. Title, text, label
 * and callback all come with the payload, and nothing is stored here about the answer.
 */
import {IconsCatalog} from '../../common/IconsCatalog';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {HTML} from '../../ui/controls/texts/HTML';
import {BottomSheet} from '../../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

export type TripConditionInfoPayload = {
  title: string;
  /** As HTML. */
  conditions: string;
  buttonLabel: string;
  /**
   * Called from the button in the footer and from nowhere else here, so closing the sheet in
   * another way does not count as agreeing.
   */
  onAcceptButton: () => void;
};

/** What whoever sits at an emergency exit has to agree to. */
export const TripConditionInfo = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.TRIP_CONDITION_INFO);
  const {info} = useThemeV2().theme.semanticColors.icon.system;
  // The sheet is told to hide before the callback runs; the payload of this render is still held
  // by the closure, so the callback stays available.
  const accept = () => {
    hideSheet();
    payload.onAcceptButton();
  };
  return (
    <BottomSheet
      title={payload.title}
      icon={IconsCatalog.InfoAlt}
      iconColor={info.primary}
      testIDs={{sheet: 'trip-condition-info-action-sheet', container: 'trip-condition-info-main-container'}}
      footer={
        <Button
          testID="trip-condition-info-button"
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={payload.buttonLabel}
          onPress={accept}
        />
      }
    >
      <HTML html={payload.conditions} preset={TypographyPresetsEnum.BodyMRegular} />
    </BottomSheet>
  );
};
