/*
 * Draws a warning icon with an error text beside it and announces that text to screen readers. It
 * has no empty state, so the caller renders it while there is an error and leaves it out
 * otherwise.
 */
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Icon} from '../pictures/Icon';
import {useAnnouncement} from '../speech/useAnnouncement';
import {Text} from '../texts/Text';

/** Says below a part of a form what is wrong with it. */
export const ErrorLine = ({text}: {text: string}) => {
  const styles = useStyles(makeStyles);
  const {textInput} = useThemeV2().theme.componentColors;
  // The announcement leaves the focus to others, unlike `HintLine`, which asks to move the focus
  // to itself.
  useAnnouncement(text);
  return (
    <View style={styles.line}>
      <Icon name={IconsCatalog.WarningCircle} width={20} height={20} color={textInput.icon.error} />
      <Text
        text={text}
        presetV2={TypographyPresetsEnum.BodySRegular}
        color={textInput.text.error}
        extraStyle={styles.text}
      />
    </View>
  );
};

/**
 * Without `flexShrink` a long text would keep its full width and run out of the row instead of
 * wrapping beside the icon.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      gap: spacing[SpacingPresetsEnum.SP2],
      marginTop: spacing[SpacingPresetsEnum.SP2],
    },
    text: {flexShrink: 1},
  });
