/*
 * Shows a bar with a price, an error and a button, and opens or closes it by animating height and
 * opacity. The panel is laid out at its natural height inside a clipped area, so it can be
 * measured while the area is still closed. That measurement goes into state, and an effect glides
 * the area towards it. While closed the contents stay mounted but inert.
 */
import {useEffect, useState} from 'react';
import {Animated, type ColorValue, type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, EMPTY_STRING} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getPriceText, type Price} from '../../common/prices';
import {InertView} from '../../platform/inertView';
import {getGlideTime} from '../../platform/motion';
import {Button} from '../controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {Icon} from '../controls/pictures/Icon';
import {AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {AccessibleView} from '../controls/speech/AccessibleView';
import {useAnnouncement} from '../controls/speech/useAnnouncement';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

export const testIDs = {container: 'total-price-area-container', button: 'total-price-area-button'};

/**
 * In milliseconds, and only a wish: `getGlideTime` decides what becomes of it.
 */
const OPENING_TIME = 500;

type Props = {
  onPress: (press: GestureResponderEvent) => void;
  /** In front of the price. */
  description?: string;
  /**
   * A missing amount counts as 0 and does not open the bar.
   */
  price: Price;
  buttonLabel?: string;
  /**
   * Shown and announced only while `isErrorVisible` is set as well.
   */
  errorLabel?: string;
  isErrorVisible?: boolean;
  /**
   * Added to the 15 the panel has already, so 20 gives 35. It is part of the measured height, and
   * the bar grows with it.
   */
  extraPaddingBottom?: number;
  /** Also when there is nothing to pay. */
  shouldAlwaysVisible?: boolean;
  isButtonDisabled?: boolean;
  /**
   * The effect still runs, with a duration of 0.
   */
  withoutAnimation?: boolean;
  priceTextColor?: ColorValue;
};

/** The bar at the foot of a page that sells something. It opens when there is something to pay. */
export const TotalPriceArea = ({
  onPress,
  description,
  price,
  buttonLabel = EMPTY_STRING,
  errorLabel,
  isErrorVisible = false,
  extraPaddingBottom = 0,
  shouldAlwaysVisible = false,
  isButtonDisabled = false,
  withoutAnimation = false,
  priceTextColor,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {icon, text} = useThemeV2().theme.semanticColors;
  const isOpen = (price.amount ?? 0) > 0 || shouldAlwaysVisible;
  const error = isErrorVisible ? errorLabel : undefined;
  useAnnouncement(error);

  // As high as its texts are: in some languages they take a second line on a small phone.
  const [contentHeight, setContentHeight] = useState(0);
  // Created once by the initialiser and kept for the life of the component. New values on each
  // render would start again from 0 and lose the position of a running glide.
  const [{height, opacity}] = useState(() => ({
    height: new Animated.Value(0),
    opacity: new Animated.Value(0),
  }));
  // Runs first with a measured height of 0, so an open bar stays at 0 until the layout reports,
  // say, 120; then it runs again and glides there. A text that wraps later and makes it 140 starts
  // another glide, from the height reached by then.
  useEffect(() => {
    const duration = withoutAnimation ? 0 : getGlideTime(OPENING_TIME);
    // The native driver cannot animate `height`, so both values are driven from JavaScript.
    const glide = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, {toValue, duration, useNativeDriver: false});
    const opening = Animated.parallel([
      glide(height, isOpen ? contentHeight : 0),
      glide(opacity, isOpen ? 1 : 0),
    ]);
    opening.start();
    // Stops the running glide before the next effect starts and on unmount. The values stay where
    // they are, so a bar that closes halfway through opening turns round from there without a
    // jump.
    return opening.stop;
  }, [height, opacity, isOpen, contentHeight, withoutAnimation]);

  const priceText = getPriceText(price);
  // Only decides about the space above the button. The price row itself needs a description, and
  // without one the amount is not drawn.
  const hasTexts = Boolean(description || price.amount);
  // Description and price are read as one element, so their own texts are silent.
  return (
    <Animated.View testID={testIDs.container} style={[styles.area, {height, opacity}]}>
      <InertView isInert={!isOpen}>
        <View
          onLayout={({nativeEvent}) => setContentHeight(nativeEvent.layout.height)}
          style={[styles.panel, {paddingBottom: 15 + extraPaddingBottom}]}
        >
          <View>
            {Boolean(description) && (
              <AccessibleView
                accessibilityRole={AccessibilityRoles.TEXT}
                accessibilityLabel={`${description}${COMMA_SEPARATOR_WITH_SPACE}${priceText}`}
                style={styles.row}
              >
                <Text
                  text={description}
                  accessible={false}
                  presetV2={TypographyPresetsEnum.BodyMRegular}
                  extraStyle={styles.description}
                />
                <Text
                  text={priceText}
                  accessible={false}
                  presetV2={TypographyPresetsEnum.BodyMBold}
                  color={priceTextColor}
                />
              </AccessibleView>
            )}
            {error && (
              <View style={styles.error}>
                <Icon
                  name={IconsCatalog.WarningCircle}
                  width={20}
                  height={20}
                  color={icon.system.error.primary}
                />
                <Text
                  text={error}
                  presetV2={TypographyPresetsEnum.BodySRegular}
                  color={text.system.error.default}
                  extraStyle={styles.description}
                />
              </View>
            )}
            <View style={hasTexts && styles.button}>
              <Button
                testID={testIDs.button}
                type={ButtonTypesEnum.Primary}
                size={ButtonSizesEnum.Large}
                label={buttonLabel}
                state={isButtonDisabled ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default}
                onPress={onPress}
              />
            </View>
          </View>
        </View>
      </InertView>
    </Animated.View>
  );
};

/**
 * The clipping of the area hides the panel, which keeps its full height even when the area has
 * none. Both `left` and `right` are needed to give the panel the width of the area; otherwise its
 * texts would wrap differently and the measured height would be wrong.
 */
const makeStyles = ({spacing, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    area: {overflow: 'hidden'},
    panel: {
      // Has its own height while the area around it opens.
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      paddingTop: 16,
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      borderTopWidth: 1,
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
    row: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing[SpacingPresetsEnum.SP2]},
    description: {flexShrink: 1},
    error: {
      flexDirection: 'row',
      gap: spacing[SpacingPresetsEnum.SP2],
      marginVertical: spacing[SpacingPresetsEnum.SP2],
    },
    button: {marginTop: 12},
  });
