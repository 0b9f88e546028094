import {Animated, StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COLON_SEPARATOR, SPACE} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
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

const BEFORE_COLON = {en: '', nl: '', fr: '\u00a0'};

const COLLAPSE_DISTANCE = 304;
const HEADER_ANIMATION_CONFIG = {
  DESCRIPTION_OPACITY_MULTIPLIER: 0.75,
  DESCRIPTION_TRANSLATE_Y_MULTIPLIER: 0.75,
  DESTINATION_OPACITY_MULTIPLIER: 0.75,
  DESCRIPTION_TRANSLATE_Y_VALUE: -24,
};

type Props = {
  /** How far the page is scrolled, in points. */
  value: Animated.Value;
  onPressBack: () => void;
  title: string;
  bookingReferenceLabel: string;
  bookingReference?: string;
  /** With places for both. */
  departureToDestinationLabel: string;
  departure: string;
  destination: string;
  isLoading?: boolean;
};

/** The top of a booking: its reference, which gives way to the route once the picture is scrolled away. */
export const BookingDetailHeader = ({
  value,
  onPressBack,
  title,
  bookingReferenceLabel,
  bookingReference,
  departureToDestinationLabel,
  departure,
  destination,
  isLoading = false,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {top} = useDeviceInsets();
  const {text} = useThemeV2().theme.semanticColors;
  const {backLabel} = useGoBack();
  const backButton = useFirstFocus();
  const beforeColon = useInSpokenLanguage(BEFORE_COLON);
  const follow = (multiplier: number, from: number, to: number, halfway = (from + to) / 2) =>
    value.interpolate({
      inputRange: [0, 0.5, 1].map(part => part * COLLAPSE_DISTANCE * multiplier),
      outputRange: [from, halfway, to],
      extrapolate: 'clamp',
    });
  const config = HEADER_ANIMATION_CONFIG;
  const route = getKontentAITextWithParameter(departureToDestinationLabel, {departure, destination});
  const line = {presetV2: TypographyPresetsEnum.BodySBold, color: text.neutral.tertiary, numberOfLines: 1};

  return (
    <View testID="booking-detail-header" style={[styles.header, {paddingTop: top}]}>
      <Pressable
        ref={backButton}
        testID="booking-detail-header-back-button-container"
        accessibilityLabel={backLabel}
        onPress={() => {
          reportPress('back');
          onPressBack();
        }}
        style={styles.back}
      >
        <Icon name={IconsCatalog.ChevronLeft} />
      </Pressable>
      <View style={styles.texts}>
        <View style={styles.lines}>
          <Text
            // Keeps its line while its words are missing.
            text={title || SPACE}
            accessibilityRole={title ? AccessibilityRoles.HEADER : undefined}
            presetV2={TypographyPresetsEnum.BodyMBold}
            numberOfLines={1}
          />
          {/* Gone before the route appears: who stops scrolling in between reads one of them, not both. */}
          <Animated.View style={{opacity: follow(config.DESCRIPTION_OPACITY_MULTIPLIER, 1, 0, 0)}}>
            <Text
              {...line}
              testID="booking-detail-header-description-text"
              text={
                !isLoading && bookingReferenceLabel && bookingReference
                  ? bookingReferenceLabel + beforeColon + COLON_SEPARATOR + SPACE + bookingReference
                  : SPACE
              }
            />
          </Animated.View>
          <Animated.View
            style={{
              maxWidth: '100%',
              // With it the route slides up onto the line of the reference, and no further.
              marginTop: 4,
              opacity: follow(config.DESTINATION_OPACITY_MULTIPLIER, 0, 1, 0),
              transform: [
                {
                  translateY: follow(
                    config.DESCRIPTION_TRANSLATE_Y_MULTIPLIER,
                    0,
                    config.DESCRIPTION_TRANSLATE_Y_VALUE,
                  ),
                },
              ],
            }}
          >
            <Text {...line} testID="booking-detail-header-destination-text" text={route} />
          </Animated.View>
        </View>
      </View>
      <View style={styles.back} />
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {canvas, border}}: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing[SpacingPresetsEnum.SP3],
      borderBottomWidth: 1,
      borderColor: border.neutral.secondary,
      backgroundColor: canvas.primary,
    },
    back: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
    // The route waits below the edge until it takes the place of the reference.
    // On the smallest phone a reference of wide letters needs a little of the room beside the arrow, too.
    texts: {flex: 1, height: 64, marginHorizontal: -4, alignItems: 'center', overflow: 'hidden'},
    lines: {flexShrink: 0, maxWidth: '100%', marginTop: 10, alignItems: 'center'},
  });
