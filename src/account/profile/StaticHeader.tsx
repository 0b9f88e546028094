import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {IconsCatalog} from '../../common/IconsCatalog';
import {useGoBack} from '../../ui/components/pages/useGoBack';
import {reach} from '../../ui/controls/buttons/reach';
import {Touchable} from '../../ui/controls/buttons/Touchable';
import {Icon} from '../../ui/controls/pictures/Icon';
import {useFirstFocus} from '../../ui/controls/speech/useFirstFocus';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';

const testIDs = {
  container: 'static-header-container',
  touchableOpacity: 'static-header-touchable-opacity',
  icon: 'static-header-icon',
};

const BACK_BUTTON_EVENT = 'back';

/** The row of a coloured header that stays: the way back. */
export const StaticHeader = () => {
  const styles = useStyles(makeStyles);
  const {white} = useThemeV2().theme.semanticColors.icon.neutral;
  const {backLabel, goBack} = useGoBack();
  const button = useFirstFocus();
  const press = () => {
    goBack();
    reportPress(BACK_BUTTON_EVENT);
  };
  return (
    <View testID={testIDs.container} style={styles.row}>
      <Touchable
        ref={button}
        testID={testIDs.touchableOpacity}
        accessibilityLabel={backLabel}
        onPress={press}
        style={reach(12)}
      >
        <Icon name={IconsCatalog.ChevronLeft} testID={testIDs.icon} color={white} />
      </Touchable>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });
