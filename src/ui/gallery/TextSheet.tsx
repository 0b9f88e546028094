import {BottomSheet} from '../controls/BottomSheet';
import {Button} from '../controls/Button';
import {HTML} from '../controls/HTML';
import {BottomSheetType} from '../controls/SheetPayloads';
import {useBottomSheetV2} from '../controls/useBottomSheetV2';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/useButton';
import {TypographyPresetsEnum} from '../theme/typography';

/** A text of any length, and the button that it is about. */
export const TextSheet = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.TRIP_CONDITION_INFO);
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
