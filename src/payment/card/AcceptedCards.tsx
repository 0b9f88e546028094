import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE} from '../../common/general';
import {Logo} from '../../ui/controls/pictures/Logo';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {DEFAULT_CARD_PAYMENT_METHOD_ICON_MAPPER} from '../paymentMethods';

const LOGOS = Object.values(DEFAULT_CARD_PAYMENT_METHOD_ICON_MAPPER).flatMap(logo => logo ?? []);

export const AcceptedCards = ({label}: {label: string}) => {
  const styles = useStyles(makeStyles);
  return (
    <AccessibleView
      accessibilityLabel={[label, ...LOGOS].join(COMMA_SEPARATOR_WITH_SPACE)}
      style={styles.row}
    >
      {LOGOS.map(logo => (
        <View key={logo} style={styles.frame}>
          <Logo name={logo} width={34} height={24} accessible={false} />
        </View>
      ))}
    </AccessibleView>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP2]},
    frame: {
      borderWidth: 1,
      borderColor: border.neutral.secondary,
      borderRadius: radius[RadiusPresetsEnum.R1],
      overflow: 'hidden',
    },
  });
