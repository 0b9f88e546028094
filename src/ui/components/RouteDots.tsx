/*
 * Draws a fixed column of marks, a ring at each end and small dots between them, without props or
 * state.
 */
import {StyleSheet, View} from 'react-native';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';

/**
 * With the two rings this makes 6 marks and 5 gaps, so the column is 2 × 12 + 4 × 3 = 36 high plus
 * the gaps.
 */
const SMALL_DOTS = 4;

/** The way from one place to the other, from top to bottom. */
export const RouteDots = () => {
  const styles = useStyles(makeStyles);
  return (
    <View testID="route-dots" style={styles.way}>
      <View style={styles.place} />
      {Array.from({length: SMALL_DOTS}, (_, dot) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one dot is as good as the other.
        <View key={dot} style={styles.dot} />
      ))}
      <View style={styles.place} />
    </View>
  );
};

/**
 * The border of a ring lies inside its size: 12 wide with 3 on either side leaves an opening of 6.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    way: {alignItems: 'center', justifyContent: 'center', gap: spacing[SpacingPresetsEnum.SP1] / 2},
    place: {
      width: 12,
      height: 12,
      borderWidth: 3,
      borderRadius: radius[RadiusPresetsEnum.Full],
      borderColor: surface.product.navy,
      backgroundColor: surface.neutral.primary,
    },
    dot: {
      width: 3,
      height: 3,
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.product.navy,
    },
  });
