import {StyleSheet, View} from 'react-native';
import {BottomSheet} from '../controls/BottomSheet';
import {BottomSheetHeader} from '../controls/BottomSheetHeader';
import type {BottomSheetId} from '../controls/SheetPayloads';
import {Text} from '../controls/Text';
import {useBottomSheetV2} from '../controls/useBottomSheetV2';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';
import {useComingLaterText} from './ComingLater';

type Props = {id: BottomSheetId; title?: string; onClose?: () => void};

/** Stands where a sheet has its place but is not built yet. */
export const SheetComingLater = ({id, title, onClose}: Props) => {
  const styles = useStyles(makeStyles);
  const {hideSheet} = useBottomSheetV2(id);
  const text = useComingLaterText();
  return (
    <BottomSheet id={id} label={title ?? text} onClose={onClose}>
      <View style={styles.content}>
        <BottomSheetHeader title={title ?? text} onClose={hideSheet} />
        {title !== undefined && <Text text={text} presetV2={TypographyPresetsEnum.BodyMRegular} />}
      </View>
    </BottomSheet>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({content: {padding: spacing[SpacingPresetsEnum.SP6]}});
