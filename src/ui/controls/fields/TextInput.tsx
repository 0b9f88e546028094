/*
 * Draws a labelled text field with optional icons, a logo and a hint or error line below. The text
 * belongs to the caller, and the focus is the one thing kept here; it decides the border, the
 * placeholder and what `onFocusChange` hears. `useTextInput` turns variant, error and focus into
 * colours, paddings and messages, and this component puts them together. With `isPicture` a plain
 * text replaces the platform's field, so there is nothing to type in or focus.
 */
import {type ComponentProps, useEffect, useEffectEvent, useState} from 'react';
import {
  type ColorValue,
  TextInput as PlatformTextInput,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {useAnalyticsEvents} from '../../../analytics/useAnalyticsEvents';
import {EMPTY_STRING} from '../../../common/general';
import {getOperatingSystem} from '../../../platform/operatingSystem';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Pressable} from '../buttons/Pressable';
import {Icon, type IconProps} from '../pictures/Icon';
import {Logo} from '../pictures/Logo';
import {AccessibleView} from '../speech/AccessibleView';
import {withAccessibility} from '../speech/withAccessibility';
import {IS_FONT_SCALING_ALLOWED, MAX_FONT_SIZE_MULTIPLIER, Text} from '../texts/Text';
import {HintLine} from './HintLine';
import {TextInputVariantEnum, useTextInput} from './useTextInput';

const Field = withAccessibility(PlatformTextInput);

/**
 * Stays in the same `Pressable` with or without a handler. Without one it isn't accessible, so a
 * screen reader doesn't offer a button that does nothing.
 */
const TrailingIcon = ({icon, onPress}: {icon: IconProps; onPress?: () => void}) => {
  const styles = useStyles(makeStyles);
  const {tertiary} = useThemeV2().theme.semanticColors.icon.neutral;
  const {selectTooltipEvent} = useAnalyticsEvents();
  const press = () => {
    // A purely decorative icon can still be touched; returning here keeps such a touch out of
    // analytics.
    if (!onPress) return;
    onPress();
    selectTooltipEvent();
  };
  // The label goes to the pressable and not to the drawing inside it. The rest is spread after the
  // defaults, so an icon's own size or colour wins over 20 by 20 and the neutral tint.
  const {accessibilityLabel, ...drawing} = icon;
  return (
    <Pressable accessible={Boolean(onPress)} accessibilityLabel={accessibilityLabel} onPress={press}>
      <View style={styles.trailing}>
        <Icon width={20} height={20} color={tertiary} {...drawing} />
      </View>
    </Pressable>
  );
};

/** An icon that is pressed has a name. */
type Trailing =
  | {trailingIcon?: IconProps; handleTrailingIconPress?: undefined}
  | {trailingIcon?: IconProps & {accessibilityLabel: string}; handleTrailingIconPress: () => void};

/**
 * The omitted props get their own meaning here: `value` becomes required, `isDisabled` stands in
 * for `editable`, and `onPress` takes no event.
 */
type Props = Omit<ComponentProps<typeof Field>, 'value' | 'editable' | 'onPress'> &
  Trailing & {
    value: string;
    onValueChange?: (text: string) => void;
    label?: string;
    isDisabled?: boolean;
    /** Only looks like a field: what it stands in takes the presses, and speaks for it. */
    isPicture?: boolean;
    hintText?: string;
    /** Stands in the place of `hintText` while an error is shown. */
    errorText?: string;
    /**
     * Works without `errorText` too: the field gets its error look and `aria-invalid`, but no line
     * below.
     */
    isErrorOccurred?: boolean;
    leadingIcon?: IconProps;
    trailingLogo?: ComponentProps<typeof Logo>;
    customContainerStyle?: StyleProp<ViewStyle>;
    selectionColor?: ColorValue;
    /**
     * Also called with false right after mounting, so a caller shouldn't take the first call for a
     * blur.
     */
    onFocusChange?: (isFocused: boolean) => void;
    /**
     * Called when a touch starts on the field, not when it is released. With `isPicture` it isn't
     * called, since the platform's field is not rendered.
     */
    onPress?: () => void;
    variant?: TextInputVariantEnum;
  };

/** Shows a text that its caller keeps. What else it is given goes to the platform's field, over its own settings. */
export const TextInput = ({
  value,
  onValueChange,
  label,
  placeholder,
  isDisabled = false,
  isPicture = false,
  hintText,
  errorText,
  isErrorOccurred = false,
  leadingIcon,
  trailingIcon,
  trailingLogo,
  handleTrailingIconPress,
  customContainerStyle,
  onFocusChange,
  onPress,
  variant = TextInputVariantEnum.INPUT,
  ...others
}: Props) => {
  const styles = useStyles(makeStyles);
  const {theme} = useThemeV2();
  const {textInput} = theme.componentColors;
  const rules = useTextInput();
  // Set by the `onFocus` and `onBlur` given to the field below. `others` is spread after them, so
  // a caller that passes its own `onFocus` keeps this false: the placeholder stays, the border
  // doesn't change and `onFocusChange` hears of no focus.
  const [isFocused, setIsFocused] = useState(false);
  // Reads the latest `onFocusChange` without making it a dependency of the effect. A caller that
  // passes a new arrow function on each render is therefore not called again until the focus
  // really changes.
  const tellFocus = useEffectEvent((isNow: boolean) => {
    onFocusChange?.(isNow);
  });
  useEffect(() => tellFocus(isFocused), [isFocused]);
  // Used twice: as the field's accessibility hint, so it is heard with the field, and as the
  // visible line below. No message means no line.
  const {hintMessage} = rules.getHintMessage({isErrorOccurred, hintText, errorText});
  // Asked without the error: the hint line has a warning icon, and the caller's icon stays of use.
  const {trailingIconConfig} = rules.getTrailingIconProperties({trailingIcon});
  // A focused border is 2 wide instead of 1, and `grown` makes up for it with a margin of -1,
  // since 2 - 1 leaves the same room as before. The search variant keeps a border of 1 when
  // focused, so the margin would make it jump.
  const isFocusInBorder = isFocused && variant !== TextInputVariantEnum.SEARCH;
  return (
    <View style={styles.column}>
      {label && (
        <Text
          text={label}
          accessible={!isPicture}
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={textInput.text.label}
        />
      )}
      <View
        style={[
          styles.row,
          rules.getTextInputProperties({variant, isDisabled, isErrorOccurred, isFocused}),
          rules.getPaddingValues(variant),
          isFocusInBorder && styles.grown,
          customContainerStyle,
        ]}
      >
        {leadingIcon && (
          <View style={styles.leading}>
            <Icon
              width={20}
              height={20}
              color={theme.semanticColors.icon.neutral.tertiary}
              {...leadingIcon}
            />
          </View>
        )}
        {isPicture ? (
          <Text
            text={value || placeholder}
            testID={others.testID}
            accessible={false}
            numberOfLines={1}
            presetV2={rules.getTextPreset(value, variant)}
            color={rules.getTextColor(value, variant)}
            extraStyle={styles.field}
          />
        ) : (
          <Field
            accessibilityLabel={label ?? placeholder}
            accessibilityHint={hintMessage}
            aria-invalid={isErrorOccurred}
            value={value}
            onChangeText={onValueChange}
            editable={!isDisabled}
            placeholder={isFocused ? EMPTY_STRING : placeholder}
            placeholderTextColor={textInput.text.input.placeholder}
            keyboardType="default"
            allowFontScaling={IS_FONT_SCALING_ALLOWED}
            maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            onStartShouldSetResponderCapture={() => {
              // This is asked in the capture phase, before the field itself handles the touch.
              // Returning false declines the touch here, so `onPress` is told and the field can
              // still take the focus and place its caret. Returning true would claim the touch.
              onPress?.();
              return false;
            }}
            style={[
              theme.typography[rules.getTextPreset(value, variant)],
              styles.field,
              {color: rules.getTextColor(value, variant)},
              getOperatingSystem() === 'ios' && styles.withoutLineHeight,
              styles.withoutOutline,
            ]}
            {...others}
          />
        )}
        {trailingIconConfig && <TrailingIcon icon={trailingIconConfig} onPress={handleTrailingIconPress} />}
        {trailingLogo && (
          <AccessibleView
            accessibilityLabel={trailingLogo.name}
            accessibilityLiveRegion="polite"
            style={styles.logo}
          >
            <Logo {...trailingLogo} />
          </AccessibleView>
        )}
      </View>
      {hintMessage && <HintLine text={hintMessage} isError={isErrorOccurred} />}
    </View>
  );
};

/**
 * `minWidth: 0` lets the field shrink below the natural width of its contents, so the icons and
 * the logo keep their place in a narrow row. `withoutLineHeight` comes after the typography in the
 * field's style list, because it has to override the line height set there.
 */
const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    column: {gap: spacing[SpacingPresetsEnum.SP2]},
    row: {flexDirection: 'row', alignItems: 'center'},
    // The wider border takes no room from what stands around it.
    grown: {margin: -1},
    leading: {marginRight: spacing[SpacingPresetsEnum.SP2]},
    field: {flex: 1, minWidth: 0, height: 24, paddingVertical: spacing[SpacingPresetsEnum.SP0]},
    withoutLineHeight: {lineHeight: 0},
    // The border or the blinking caret says where one types.
    withoutOutline: {outlineColor: 'transparent'},
    trailing: {marginLeft: spacing[SpacingPresetsEnum.SP4]},
    logo: {
      width: 34,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R1],
      borderColor: border.neutral.tertiary,
    },
  });
