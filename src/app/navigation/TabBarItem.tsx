import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {IconName} from '../../common/IconsCatalog';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

export const DEFAULT_TEST_ID_PREFIX = 'tab-bar-item';

const ICON_SIZE = 24;
/** Below it a fifth of the window is too little for the longest labels. */
const NARROW = 360;

type Props = {
  icon: IconName;
  name: string;
  color: string;
  textColor: string;
  isFocused: boolean;
  testId: string;
  onTabItemPress: () => void;
};

export const TabBarItem = ({icon, name, color, textColor, isFocused, testId, onTabItemPress}: Props) => {
  const styles = useStyles(makeStyles);
  const isNarrow = useWindowDimensions().width < NARROW;
  const idOf = (part: string) => `${testId}-${DEFAULT_TEST_ID_PREFIX}-${part}`;
  return (
    <Pressable
      testID={idOf('container')}
      accessibilityRole="tab"
      accessibilityLabel={name}
      accessibilityState={{selected: isFocused}}
      onPress={onTabItemPress}
      style={[styles.item, isNarrow && styles.narrowItem]}
    >
      <View testID={idOf('content-container')} style={styles.content}>
        <Icon testID={idOf('icon')} name={icon} color={color} width={ICON_SIZE} height={ICON_SIZE} />
        <View testID={idOf('text-container')} style={styles.label}>
          <Text
            testID={idOf('text')}
            accessible={false}
            text={name}
            presetV2={TypographyPresetsEnum.BodyXSBold}
            color={textColor}
            numberOfLines={1}
          />
        </View>
      </View>
    </Pressable>
  );
};

const makeStyles = ({spacing, typography}: Theme) =>
  StyleSheet.create({
    item: {flex: 1},
    // Each as wide as its label, and a fifth of what is left.
    narrowItem: {flexBasis: 'auto'},
    content: {alignItems: 'center', marginTop: spacing[SpacingPresetsEnum.SP4]},
    // A long one is cut, not laid over its neighbour.
    label: {
      maxWidth: '100%',
      // Before the labels have come the bar is as high as with them.
      minHeight: typography[TypographyPresetsEnum.BodyXSBold].lineHeight,
      marginTop: spacing[SpacingPresetsEnum.SP1],
    },
  });
