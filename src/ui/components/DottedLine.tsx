import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {useStyles} from '../theme/ThemeProviderV2';

export enum DirectionEnum {
  Vertical = 'vertical',
  Horizontal = 'horizontal',
}

type Props = {
  color?: ColorValue;
  /** Of a dot. */
  width?: number;
  height?: number;
  /** Number of dots. */
  lineLength: number;
  direction?: DirectionEnum;
  style?: StyleProp<ViewStyle>;
  extraDotStyle?: StyleProp<ViewStyle>;
};

export const DottedLine = ({
  color,
  width = 3,
  height = 3,
  lineLength,
  direction = DirectionEnum.Vertical,
  style,
  extraDotStyle,
}: Props) => {
  const styles = useStyles(makeStyles);
  return (
    <View style={[styles.line, direction === DirectionEnum.Horizontal && styles.row, style]}>
      {Array.from({length: lineLength}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one dot is like the other.
        <View key={index} style={styles.cell}>
          <View style={[styles.dot, {width, height}, color && {backgroundColor: color}, extraDotStyle]} />
        </View>
      ))}
    </View>
  );
};

const makeStyles = ({radius, semanticColors: {icon}}: Theme) =>
  StyleSheet.create({
    line: {paddingVertical: 2},
    row: {flexDirection: 'row'},
    cell: {width: 5, height: 5, alignItems: 'center', justifyContent: 'center'},
    dot: {borderRadius: radius[RadiusPresetsEnum.Full], backgroundColor: icon.product.navy},
  });
