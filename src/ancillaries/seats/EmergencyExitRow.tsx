import {StyleSheet, View} from 'react-native';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

type ChipProps = {leadingIcon?: IconName; trailingIcon?: IconName; text: string; accessible?: boolean};

const Chip = ({leadingIcon, trailingIcon, text, accessible}: ChipProps) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  const icon = {width: 12, height: 12, color: semanticColors.icon.neutral.tertiary};
  return (
    <View style={styles.chip}>
      {leadingIcon && <Icon {...icon} name={leadingIcon} testID="leading-icon" />}
      <Text
        text={text}
        accessible={accessible}
        presetV2={TypographyPresetsEnum.BodyXSBold}
        color={semanticColors.text.neutral.tertiary}
      />
      {trailingIcon && <Icon {...icon} name={trailingIcon} testID="trailing-icon" />}
    </View>
  );
};

/** The way out, on both sides. */
export const EmergencyExitRow = ({exitText}: {exitText: string}) => (
  <View testID="emergency-exit-row-container" style={sides}>
    <Chip leadingIcon={IconsCatalog.ArrowLeft} text={exitText} />
    {/* Heard once. */}
    <Chip trailingIcon={IconsCatalog.ArrowRight} text={exitText} accessible={false} />
  </View>
);

const sides = {flexDirection: 'row', justifyContent: 'space-between'} as const;

const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP1],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP2],
      paddingVertical: spacing[SpacingPresetsEnum.SP1],
      borderWidth: 1,
      borderColor: border.neutral.tertiary,
      borderRadius: radius[RadiusPresetsEnum.R2],
      backgroundColor: surface.neutral.secondary,
    },
  });
