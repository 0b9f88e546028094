/*
 * Draws a bordered box with an icon, a title, a description and an underlined link whose press
 * goes straight to the caller. It keeps no state; its two flags choose between a square box, a
 * rounded one, and a rounded one with space above.
 */
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Pressable} from '../controls/buttons/Pressable';
import {Icon} from '../controls/pictures/Icon';
import {AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

/**
 * Before check-in wins over the upcoming flight: with both flags set, the box is neither rounded
 * nor set apart. With neither set, it is both.
 */
type Props = {
  title: string;
  description: string;
  /**
   * Spoken by the pressable; the text inside is silent, so that it is not read twice.
   */
  buttonLabel: string;
  onPress: () => void;
  /** Reaches from edge to edge. */
  isBeforeCheckIn?: boolean;
  /** Stands in the card of the next flight, which makes the space above. */
  isUpcomingFlight?: boolean;
};

/** Offers another flight for nothing. */
export const FreeChangeInfo = ({
  title,
  description,
  buttonLabel,
  onPress,
  isBeforeCheckIn = false,
  isUpcomingFlight = false,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  // A condition that fails leaves `false` in the list, which React Native skips.
  return (
    <View
      style={[
        styles.box,
        !isBeforeCheckIn && styles.rounded,
        !isBeforeCheckIn && !isUpcomingFlight && styles.apart,
      ]}
    >
      <View style={styles.header}>
        <Icon name={IconsCatalog.VerbalIdentity} width={20} height={20} />
        <Text
          text={title}
          accessibilityRole={AccessibilityRoles.HEADER}
          presetV2={TypographyPresetsEnum.BodySBold}
          extraStyle={styles.title}
        />
      </View>
      <Text text={description} presetV2={TypographyPresetsEnum.BodySRegular} />
      <Pressable accessibilityLabel={buttonLabel} onPress={onPress} style={styles.link}>
        <Text
          text={buttonLabel}
          accessible={false}
          presetV2={TypographyPresetsEnum.BodySBold}
          color={text.product.navyAccent}
          extraStyle={styles.underlined}
        />
      </Pressable>
    </View>
  );
};

/**
 * The padding and the negative margin of the link have to stay equal. A text 20 high gets a touch
 * area of 20 + 12 + 12 = 44 and still takes only 20 in the layout. The title may shrink, so a long
 * one wraps beside the icon.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    box: {
      gap: spacing[SpacingPresetsEnum.SP2],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderColor: border.product.champagne,
      backgroundColor: surface.product.champagne,
    },
    rounded: {borderRadius: radius[RadiusPresetsEnum.R3]},
    apart: {marginTop: spacing[SpacingPresetsEnum.SP4]},
    header: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    title: {flexShrink: 1},
    // Larger for a finger than for what stands around it.
    link: {alignSelf: 'flex-start', paddingVertical: 12, marginVertical: -12},
    underlined: {textDecorationLine: 'underline'},
  });
