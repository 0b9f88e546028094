/*
 * Draws a bottom sheet from the payload it was opened with: title, HTML conditions and one button
 * in the footer, which stays apart from the text.
 */
import {Button} from '../controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {HTML} from '../controls/texts/HTML';
import {BottomSheet} from '../controls/windows/BottomSheet';
import {BottomSheetType} from '../controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../controls/windows/useBottomSheetV2';
import {TypographyPresetsEnum} from '../theme/typography';

/** A text of any length, and the button that it is about. */
export const TextSheet = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.TRIP_CONDITION_INFO);
  // Hides the sheet before it calls back, so that whatever the callback shows comes after the
  // hiding.
  const accept = () => {
    hideSheet();
    payload.onAcceptButton();
  };
  return (
    <BottomSheet
      title={payload.title}
      footer={
        <Button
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
