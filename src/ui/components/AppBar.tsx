import {StyleSheet, View} from 'react-native';
import type {IconName} from '../../common/IconsCatalog';
import {Icon} from '../controls/Icon';
import {Pressable} from '../controls/Pressable';
import {Text} from '../controls/Text';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

type Props = {title: string; leftIcon: IconName; leftIconAction: () => void};

export const AppBar = ({title, leftIcon, leftIconAction}: Props) => {
  const styles = useStyles(makeStyles);
  return (
    <View style={styles.bar}>
      <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={leftIconAction}>
        <Icon name={leftIcon} width={24} height={24} />
      </Pressable>
      <Text text={title} accessibilityRole="header" presetV2={TypographyPresetsEnum.BodyLBold} />
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      gap: spacing[SpacingPresetsEnum.SP4],
      padding: spacing[SpacingPresetsEnum.SP4],
      backgroundColor: surface.neutral.primary,
    },
  });
