import {BottomSheet} from '../controls/BottomSheet';
import {Text} from '../controls/Text';
import {TypographyPresetsEnum} from '../theme/typography';
import {useComingLaterText} from './ComingLater';

/** Stands where a sheet has its place but is not built yet. */
export const SheetComingLater = ({title}: {title?: string}) => {
  const text = useComingLaterText();
  return (
    <BottomSheet title={title ?? text}>
      {title !== undefined && <Text text={text} presetV2={TypographyPresetsEnum.BodyMRegular} />}
    </BottomSheet>
  );
};
