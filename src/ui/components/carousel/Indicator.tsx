import {StyleSheet, View} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useStyles} from '../../theme/ThemeProviderV2';

/** One of the dots that tell which of several pages is shown. */
export const Indicator = ({isSelected}: {isSelected: boolean}) => {
  const styles = useStyles(makeStyles);
  return <View testID="indicator" style={[styles.dot, isSelected && styles.selected]} />;
};

const makeStyles = ({radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    dot: {
      width: 8,
      height: 8,
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.neutral.quaternary,
    },
    selected: {width: 16, backgroundColor: surface.product.green},
  });
