/*
 * Shows an icon, an optional title, a text and a button for another try, and hands the title or
 * text to `useAnnouncement`. The panel counts nothing itself: its owner says through
 * `isButtonDisabled` when the button has to go.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Icon} from '../pictures/Icon';
import {useAnnouncement} from '../speech/useAnnouncement';
import {Text} from '../texts/Text';
import {Button} from './Button';
import {ButtonSizesEnum, ButtonTypesEnum} from './useButton';

/**
 * `handleTryAgain` and `isButtonDisabled` bear the names that `useTryAgain` returns, so its result
 * can be spread into the panel. That hook takes the button away after the third press and brings
 * it back after its rest.
 */
type Props = {
  handleTryAgain: () => void;
  title?: string;
  text: string;
  icon?: IconName;
  buttonLabel: string;
  /** For a screen whose user has tried often enough: the button is gone. */
  isButtonDisabled?: boolean;
  /** Without one a press is not reported. */
  componentId?: string;
  buttonType?: ButtonTypesEnum;
};

/** Stands in the place of what could not be loaded or done. */
export const TryAgain = ({
  handleTryAgain,
  title,
  text,
  icon = IconsCatalog.WarningCircle,
  buttonLabel,
  isButtonDisabled = false,
  componentId,
  buttonType = ButtonTypesEnum.Primary,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  // The title stands for the whole panel if there is one; otherwise the text is announced.
  useAnnouncement(title ?? text);
  // Reports before it tries, the other way round than `NavigatorCardItem`, so a try that throws
  // has already been reported.
  const press = () => {
    if (componentId) reportPress(buttonLabel, componentId);
    handleTryAgain();
  };
  return (
    <View style={styles.panel}>
      <View style={styles.column}>
        <View style={styles.icon}>
          <Icon name={icon} width={32} height={32} color={semanticColors.icon.system.error.primary} />
        </View>
        {title && <Text text={title} presetV2={TypographyPresetsEnum.BodyLBold} extraStyle={styles.title} />}
        <Text
          text={text}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={semanticColors.text.neutral.tertiary}
          extraStyle={styles.text}
        />
        {!isButtonDisabled && (
          <View style={styles.button}>
            <Button
              type={buttonType}
              size={ButtonSizesEnum.Large}
              label={buttonLabel}
              accessibilityLabel={buttonLabel}
              onPress={press}
            />
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * With 600 points inside the padding the column stops at 384; with 300 it takes all of them. The
 * button stretches to the column, and the icon is centred by its own box.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    panel: {alignItems: 'center', justifyContent: 'center', padding: spacing[SpacingPresetsEnum.SP6]},
    // The button is as wide as those of other pages, however long the texts are.
    column: {width: '100%', maxWidth: 384},
    icon: {alignItems: 'center'},
    title: {marginTop: spacing[SpacingPresetsEnum.SP2], textAlign: 'center'},
    text: {marginTop: spacing[SpacingPresetsEnum.SP3], textAlign: 'center'},
    button: {marginTop: spacing[SpacingPresetsEnum.SP6]},
  });
