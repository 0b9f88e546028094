/*
 * Draws a message and a retry button in a dark box, made to stand at the foot of SplashHeader. The
 * caller owns the text and the retrying itself; the label of the button comes from the shared
 * trouble texts. A press calls the caller's function and is also reported for analytics.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {COMPONENT_ID} from '../common/componentIds';
import {useTroubleTexts} from '../ui/components/messages/useTroubleTexts';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {Text} from '../ui/controls/texts/Text';
import type {Theme} from '../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../ui/theme/radius';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

/**
 * Without isRetrying the button stays in its default state, which suits a caller whose retry
 * restarts the whole app, such as OfflinePage.
 */
type Props = {text: string; isRetrying?: boolean; onRetry: () => void};

/** Says on the green of the splash screen what keeps a start from going on. */
export const SplashTrouble = ({text, isRetrying, onRetry}: Props) => {
  const {retry} = useTroubleTexts();
  const styles = useStyles(makeStyles);
  const {white} = useThemeV2().theme.semanticColors.text.neutral;
  return (
    <View style={styles.box}>
      <Text text={text} presetV2={TypographyPresetsEnum.BodyMBold} color={white} extraStyle={styles.text} />
      <Button
        type={ButtonTypesEnum.Quaternary}
        size={ButtonSizesEnum.Large}
        state={isRetrying ? ButtonStatesEnum.Loading : ButtonStatesEnum.Default}
        label={retry}
        onPress={() => {
          // Called without the press event, so the caller's function gets no argument it does not
          // expect.
          onRetry();
          reportPress(retry, COMPONENT_ID.splashError.RETRY);
        }}
      />
    </View>
  );
};

/**
 * The foot of SplashHeader reaches from edge to edge, so the margin is what keeps the box off the
 * sides.
 */
const makeStyles = ({radius, spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    box: {
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP4],
      margin: spacing[SpacingPresetsEnum.SP4],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderRadius: radius[RadiusPresetsEnum.R4],
      // White can hardly be read on the green itself.
      backgroundColor: surface.alpha.black30,
    },
    text: {textAlign: 'center'},
  });
