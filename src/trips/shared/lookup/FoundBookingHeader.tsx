/*
 * Draws the title of a booking that was looked up, with a way to close it, and below that a row
 * with the reference. It keeps no state: what it shows follows from its props, the theme and the
 * insets of the device.
 */
import {StyleSheet, View} from 'react-native';
import {EMPTY_STRING} from '../../../common/general';
import {Text} from '../../../ui/controls/texts/Text';
import {useDeviceInsets} from '../../../ui/controls/useSafeAreaTopInset';
import {BottomSheetHeader} from '../../../ui/controls/windows/BottomSheetHeader';
import type {Theme} from '../../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../../ui/theme/typography';

/**
 * As long as `reference` equals `EMPTY_STRING` the whole row is left out, its label too, so a
 * caller can draw the header before the booking has come.
 */
type Props = {title: string; referenceLabel: string; reference: string; onClose: () => void};

/** Above a booking that was looked up. Its reference shows once it is known. */
export const FoundBookingHeader = ({title, referenceLabel, reference, onClose}: Props) => {
  const styles = useStyles(makeStyles);
  // Used as a margin above the header, which keeps it below the status bar. The padding from the
  // styles is added inside of that.
  const {top} = useDeviceInsets();
  const {text} = useThemeV2().theme.semanticColors;
  return (
    <View style={[styles.header, {marginTop: top}]}>
      <BottomSheetHeader title={title} onClose={onClose} />
      {reference !== EMPTY_STRING && (
        <View style={styles.reference}>
          <Text
            text={referenceLabel}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.neutral.secondary}
          />
          <Text text={reference} presetV2={TypographyPresetsEnum.BodySBold} />
        </View>
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    header: {
      paddingTop: spacing[SpacingPresetsEnum.SP6],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      // What scrolls ends before it touches the reference.
      paddingBottom: spacing[SpacingPresetsEnum.SP2],
    },
    reference: {flexDirection: 'row', justifyContent: 'space-between'},
  });
