/*
 * Draws a row with an icon in a small green box and a bold text beside it. The caller gives the
 * text and may replace the check mark; sizes and colours come from the theme.
 */
import {StyleSheet, View} from 'react-native';
import {type IconName, IconsCatalog} from '../common/IconsCatalog';
import {Icon} from '../ui/controls/pictures/Icon';
import {Text} from '../ui/controls/texts/Text';
import type {Theme} from '../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../ui/theme/radius';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

/**
 * These ids are constants, so on a page with several rows a lookup by id finds one match per row.
 */
const testIDs = {
  container: 'app-feature-container',
  iconContainer: 'app-feature-icon-container',
  icon: 'app-feature-icon',
  textContainer: 'app-feature-text-container',
  title: 'app-feature-title',
};

type Props = {text: string; icon?: IconName};

/** One reason to sign in. */
export const AppFeature = ({text, icon = IconsCatalog.Check}: Props) => {
  const styles = useStyles(makeStyles);
  // The icon and the text take their colour as a prop, not from a style sheet, so it is read from
  // the theme here.
  const {semanticColors} = useThemeV2().theme;
  return (
    <View testID={testIDs.container} style={styles.row}>
      <View testID={testIDs.iconContainer} style={styles.box}>
        <Icon
          testID={testIDs.icon}
          name={icon}
          width={12}
          height={12}
          color={semanticColors.icon.neutral.white}
        />
      </View>
      <View testID={testIDs.textContainer} style={styles.text}>
        <Text
          testID={testIDs.title}
          text={text}
          accessibilityLabel={text}
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={semanticColors.text.neutral.secondary}
        />
      </View>
    </View>
  );
};

/**
 * The box has a fixed height, so it stays at the top of the row when the text wraps. The 12-point
 * icon leaves 4 points free on each side of the 20-point box. `flex: 1` gives the text the
 * remaining width, so that a long one wraps instead of running out of the row.
 */
const makeStyles = ({radius, spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP3]},
    // In the middle of the first line, however many there are.
    box: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 20,
      height: 20,
      marginTop: 2,
      borderRadius: radius[RadiusPresetsEnum.R1],
      backgroundColor: surface.product.green,
    },
    text: {flex: 1},
  });
