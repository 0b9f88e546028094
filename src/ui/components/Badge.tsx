import {type ColorValue, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import type {IconName} from '../../common/IconsCatalog';
import {Touchable} from '../controls/buttons/Touchable';
import {Icon} from '../controls/pictures/Icon';
import {AccessibleView} from '../controls/speech/AccessibleView';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

const testIDs = {container: 'badge-container', icon: 'badge-icon', text: 'badge-text'};

type Props = {
  text: string;
  icon?: IconName;
  iconColor?: ColorValue;
  onPress?: () => void;
  textColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  extraStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

export const Badge = ({
  text,
  icon,
  iconColor,
  onPress,
  textColor,
  containerStyle,
  extraStyles,
  testID = testIDs.container,
}: Props) => {
  const {badge} = useStyles(makeStyles);
  const box = {testID, accessibilityLabel: text, style: [badge, containerStyle, extraStyles]};
  const contents = (
    <>
      {icon && <Icon name={icon} testID={testIDs.icon} width={20} height={20} color={iconColor} />}
      <Text
        text={text}
        accessible={false}
        testID={testIDs.text}
        presetV2={TypographyPresetsEnum.BodySBold}
        color={textColor}
      />
    </>
  );
  // A touchable without a press of its own would keep it from the card around the badge.
  return onPress ? (
    <Touchable {...box} activeOpacity={0.8} onPress={onPress}>
      {contents}
    </Touchable>
  ) : (
    <AccessibleView {...box}>{contents}</AccessibleView>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP1],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP2],
      paddingVertical: spacing[SpacingPresetsEnum.SP3],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.tertiary,
      backgroundColor: surface.neutral.secondary,
    },
  });
