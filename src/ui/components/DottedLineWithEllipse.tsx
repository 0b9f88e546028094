import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Icon} from '../controls/pictures/Icon';
import {useThemeV2} from '../theme/ThemeProviderV2';
import {DirectionEnum, DottedLine} from './DottedLine';

const testIDs = {container: 'dotted-line-with-ellipse'};

type Props = {
  /** Number of dots. */
  lineLength?: number;
  iconSize?: number;
  iconColor?: ColorValue;
  direction?: DirectionEnum;
  style?: StyleProp<ViewStyle>;
};

/** From one place to another. */
export const DottedLineWithEllipse = ({
  lineLength = 13,
  iconSize = 12,
  iconColor,
  direction = DirectionEnum.Vertical,
  style,
}: Props) => {
  const {icon} = useThemeV2().theme.semanticColors;
  const end = (
    <Icon
      name={IconsCatalog.Ellipse}
      width={iconSize}
      height={iconSize}
      color={iconColor ?? icon.product.navy}
    />
  );
  return (
    <View
      testID={testIDs.container}
      style={[styles.line, direction === DirectionEnum.Horizontal && styles.row, style]}
    >
      {end}
      <DottedLine lineLength={lineLength} direction={direction} />
      {end}
    </View>
  );
};

const styles = StyleSheet.create({line: {alignItems: 'center'}, row: {flexDirection: 'row'}});
