import {StyleSheet, View} from 'react-native';
import type {IconName} from '../../common/IconsCatalog';
import {Icon} from '../../ui/controls/pictures/Icon';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const testIDs = {container: 'title-with-subtitle'};

type Props = {title: string; subtitle: string; icon: IconName};

export const TitleWithSubtitle = ({title, subtitle, icon}: Props) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  return (
    <AccessibleView
      testID={testIDs.container}
      accessibilityLabel={`${title}: ${subtitle}`}
      style={styles.row}
    >
      <Icon name={icon} width={24} height={24} color={semanticColors.icon.product.green} />
      <View style={styles.texts}>
        <Text text={title} accessible={false} presetV2={TypographyPresetsEnum.BodyMBold} />
        <Text
          text={subtitle}
          accessible={false}
          presetV2={TypographyPresetsEnum.BodyMRegular}
          color={semanticColors.text.neutral.secondary}
        />
      </View>
    </AccessibleView>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP4]},
    texts: {flex: 1},
  });
