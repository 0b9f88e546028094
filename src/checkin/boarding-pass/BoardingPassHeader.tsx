import {StyleSheet, View} from 'react-native';
import {EMPTY_STRING} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {useGoBack} from '../../ui/components/pages/useGoBack';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {Icon} from '../../ui/controls/pictures/Icon';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {useFirstFocus} from '../../ui/controls/speech/useFirstFocus';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import {Text} from '../../ui/controls/texts/Text';
import {useDeviceInsets} from '../../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {usePassSize} from './passLayout';

export const BOARDING_PASS_TEST_IDS = {
  BACK_BUTTON: 'boarding-pass-back-button',
  OPTION_BUTTON: 'boarding-pass-option-button',
};

const SHARE = {en: 'Save or share', nl: 'Bewaren of delen', fr: 'Sauvegarder ou partager'};

const ICON_SIZE = 24;

type Props = {
  title: string;
  /** Which of the passes is shown, as "2/3". */
  indexText: string;
  handleGoBack: () => void;
  /** None when there is no pass to save. */
  handlePresentDownloadTypeSelector?: () => void;
};

export const BoardingPassHeader = ({
  title,
  indexText,
  handleGoBack,
  handlePresentDownloadTypeSelector,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {icon, text} = useThemeV2().theme.semanticColors;
  const {top} = useDeviceInsets();
  const {isSmall} = usePassSize();
  const {backLabel} = useGoBack();
  const backButton = useFirstFocus();
  const shareLabel = useInSpokenLanguage(SHARE);
  const {white} = icon.neutral;
  return (
    <View style={[styles.header, {paddingTop: top}, isSmall && styles.tight]}>
      <Pressable
        ref={backButton}
        testID={BOARDING_PASS_TEST_IDS.BACK_BUTTON}
        accessibilityLabel={backLabel}
        onPress={handleGoBack}
        style={styles.button}
      >
        <Icon name={IconsCatalog.ChevronLeft} color={white} />
      </Pressable>
      <View style={styles.titles}>
        <Text
          text={title}
          accessibilityRole={title ? AccessibilityRoles.HEADER : undefined}
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={text.neutral.white}
          extraStyle={styles.title}
        />
        {indexText !== EMPTY_STRING && (
          <Text text={indexText} presetV2={TypographyPresetsEnum.BodySBold} color={text.neutral.white} />
        )}
      </View>
      {handlePresentDownloadTypeSelector ? (
        <Pressable
          testID={BOARDING_PASS_TEST_IDS.OPTION_BUTTON}
          accessibilityLabel={shareLabel}
          onPress={handlePresentDownloadTypeSelector}
          style={styles.button}
        >
          <Icon name={IconsCatalog.Share} color={white} />
        </Pressable>
      ) : (
        <View style={styles.noButton} />
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing[SpacingPresetsEnum.SP3],
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
    },
    tight: {paddingBottom: 0},
    button: {padding: spacing[SpacingPresetsEnum.SP3]},
    // Keeps the title in the middle.
    noButton: {width: ICON_SIZE + 2 * spacing[SpacingPresetsEnum.SP3]},
    titles: {flex: 1, alignItems: 'center'},
    title: {textAlign: 'center'},
  });
