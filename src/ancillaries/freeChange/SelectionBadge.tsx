import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

/** Marks what is chosen from a list. */
export const SelectionBadge = ({text}: {text: string}) => {
  const styles = useStyles(makeStyles);
  const {white} = useThemeV2().theme.semanticColors.icon.neutral;
  return (
    <View style={styles.badge}>
      <Icon name={IconsCatalog.Checkmark} width={16} height={16} color={white} />
      <Text text={text} accessible={false} presetV2={TypographyPresetsEnum.CaptionBodyXSBold} color={white} />
    </View>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    badge: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP1],
      paddingVertical: spacing[SpacingPresetsEnum.SP1],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP2],
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.system.success.highlighted,
    },
  });
