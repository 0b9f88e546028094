/*
 * Draws a button with a label or a single icon, and keeps its pressed look for a moment after the
 * finger is gone. The caller's state decides whether presses are taken and what the screen reader
 * is told; feedback changes only the state that is shown. `useButton` turns type, size and shown
 * state into colours and preset names, and the names are looked up here in the theme. The frame
 * goes to `Pressable`, and what lies in it to `TextContent` or `Icon`.
 */
import {type ComponentProps, useEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {Icon, type IconProps} from '../pictures/Icon';
import {Pressable} from './Pressable';
import {TextContent} from './TextContent';
import {type ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum, useButton} from './useButton';

const FEEDBACK_DURATION = 200;

/** Feedback to a press, for a moment longer than it lasts. A new state shows at once. */
const usePressFeedback = (state: ButtonStatesEnum) => {
  const [isPressed, setIsPressed] = useState(false);
  const [lastState, setLastState] = useState(state);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A timer still running when the button goes away would set the state of something that is no
  // longer there.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Setting state while rendering makes React render again before it paints, so the pressed look
  // does not flash in the new state. `lastState` then equals `state`, which ends this after one
  // extra pass.
  if (state !== lastState) {
    setLastState(state);
    setIsPressed(false);
  }
  return {
    shownState: isPressed ? ButtonStatesEnum.Pressed : state,
    onPressIn: () => {
      // Without this, the timer of an earlier press would end the look of this one while the
      // finger is still down.
      clearTimeout(timer.current);
      setIsPressed(true);
    },
    onPressOut: () => {
      timer.current = setTimeout(() => setIsPressed(false), FEEDBACK_DURATION);
    },
  };
};

/**
 * The button sets these itself. `accessibilityLabel` comes back through `Named`, which asks for it
 * wherever there is no label.
 */
type OwnProps = 'style' | 'disabled' | 'onPressIn' | 'onPressOut' | 'children' | 'accessibilityLabel';

/** The screen reader says the label, or what is given in its place. */
type Named = {label: string; accessibilityLabel?: string} | {label?: string; accessibilityLabel: string};

export type ButtonProps = Omit<ComponentProps<typeof Pressable>, OwnProps> &
  Named & {
    type: ButtonTypesEnum;
    size: ButtonSizesEnum;
    /** Only "Disabled" takes no presses. */
    state?: ButtonStatesEnum;
    leadingIcon?: IconProps;
    trailingIcon?: IconProps;
    /** Shows the icon of `iconProps` and nothing else. */
    isIconButton?: boolean;
    iconProps?: IconProps;
    numberOfLines?: number;
  };

export const Button = ({
  type,
  size,
  state = ButtonStatesEnum.Default,
  label,
  accessibilityLabel = label,
  accessibilityState,
  leadingIcon,
  trailingIcon,
  isIconButton = false,
  iconProps,
  numberOfLines,
  ...others
}: ButtonProps) => {
  const {radius, spacing, componentColors} = useThemeV2().theme;
  const rules = useButton();
  const {shownState, ...feedback} = usePressFeedback(state);
  // The colours follow `shownState`, while `disabled` and `busy` below follow `state`.
  // `contentColor` is taken out because it belongs to the icon and the text; the rest is style of
  // the frame.
  const {contentColor, ...colors} = rules.getButtonProperties({
    type,
    colors: componentColors.button,
    state: shownState,
  });
  const padding = rules.getButtonPadding(size, isIconButton);
  const isDisabled = state === ButtonStatesEnum.Disabled;
  const isLoading = state === ButtonStatesEnum.Loading;
  // Entries in the caller's `accessibilityState` win over `disabled` and `busy`. A lone icon may
  // bring its own size, but its colour is set last and stays that of the button.
  return (
    <Pressable
      {...others}
      {...feedback}
      disabled={isDisabled}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{disabled: isDisabled, busy: isLoading, ...accessibilityState}}
      style={[
        styles.area,
        colors,
        rules.getButtonDimensions(size, isIconButton),
        {
          borderWidth: rules.getBorderWidth(type),
          borderRadius: radius[rules.getBorderRadius(type)],
          paddingVertical: spacing[padding.vertical],
          paddingHorizontal: spacing[padding.horizontal],
        },
      ]}
    >
      {isIconButton ? (
        iconProps && <Icon width={20} height={20} {...iconProps} color={contentColor} />
      ) : (
        <TextContent
          // An underline would run under the blanks.
          label={label === undefined || type === ButtonTypesEnum.Tertiary ? label : ` ${label} `}
          textPreset={rules.getButtonTextPreset(size)}
          leadingIcon={leadingIcon}
          trailingIcon={trailingIcon}
          iconSpacing={spacing[rules.getIconSpacing()]}
          contentColor={contentColor}
          numberOfLines={numberOfLines}
          extraStyle={rules.getTextContentStyle(type)}
          isLoading={isLoading}
        />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({area: {maxWidth: '100%', alignItems: 'center', justifyContent: 'center'}});
