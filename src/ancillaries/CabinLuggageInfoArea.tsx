import {StyleSheet, View} from 'react-native';
import {getTestIDsWithPrefix} from '../common/general';
import type {IconName} from '../common/IconsCatalog';
import {Icon} from '../ui/controls/Icon';
import {Text} from '../ui/controls/Text';
import type {Theme} from '../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../ui/theme/radius';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

const DEFAULT_TEST_ID_PREFIX = 'cabin-luggage-info-area';

const testIDs = getTestIDsWithPrefix(DEFAULT_TEST_ID_PREFIX, {
  title: 'title',
  header: 'header',
  icon: 'icon',
});

type Props = {
  title: string;
  /** How large and heavy it may be. */
  header: string;
  icon: IconName;
};

/** One kind of cabin bag. */
export const CabinLuggageInfoArea = ({title, header, icon}: Props) => {
  const styles = useStyles(makeStyles);
  const colors = useThemeV2().theme.semanticColors;
  return (
    <View testID={DEFAULT_TEST_ID_PREFIX} style={styles.box}>
      <View style={styles.texts}>
        <Text text={title} testID={testIDs.title} presetV2={TypographyPresetsEnum.BodyMBold} />
        <Text
          text={header}
          testID={testIDs.header}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={colors.text.neutral.secondary}
        />
      </View>
      <Icon name={icon} testID={testIDs.icon} width={56} height={56} color={colors.icon.product.green} />
    </View>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP4],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.secondary,
    },
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP1]},
  });
