/*
 * Draws a title with the chosen text below it, or a placeholder while there is none, as one
 * pressable box. The pickers for dates, airports and passengers build on it and shape it through
 * `extraStyle`. A screen reader meets a single button: the texts inside are not accessible
 * themselves, and the label joins the title with whatever is shown below it.
 */
import type {ColorValue, StyleProp, ViewStyle} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, EMPTY_STRING} from '../../common/general';
import {makeBookingEntryLayout} from '../../ui/components/layout/bookingEntryLayout';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {Text} from '../../ui/controls/texts/Text';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

type Props = {
  title: string;
  /** What was chosen. */
  text?: string;
  placeholder?: string;
  /**
   * Has an effect only while the placeholder is shown; without it the placeholder has the colour
   * of the title.
   */
  placeholderColor?: ColorValue;
  disabled?: boolean;
  onPress: () => void;
  /**
   * Comes last in the style list, so a caller can override the outline and even the background
   * that tells of the disabled state.
   */
  extraStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

/** Looks like a field and opens the place where its value is chosen. */
export const InputButton = ({
  title,
  text,
  placeholder = EMPTY_STRING,
  placeholderColor,
  disabled = false,
  onPress,
  extraStyle,
  testID,
  accessibilityLabel = [title, text || placeholder].join(COMMA_SEPARATOR_WITH_SPACE),
}: Props) => {
  const {field} = useStyles(makeBookingEntryLayout);
  const {surface, text: colors} = useThemeV2().theme.semanticColors;
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{disabled}}
      disabled={disabled}
      onPress={onPress}
      style={[
        field,
        {backgroundColor: disabled ? surface.neutral.secondary : surface.neutral.primary},
        extraStyle,
      ]}
    >
      <Text
        testID="input-button-title"
        text={title}
        accessible={false}
        presetV2={TypographyPresetsEnum.BodySBold}
        color={colors.neutral.tertiary}
      />
      {text ? (
        <Text
          testID="input-button-text"
          text={text}
          accessible={false}
          presetV2={TypographyPresetsEnum.BodySBold}
        />
      ) : (
        <Text
          testID="input-button-placeholder"
          text={placeholder}
          accessible={false}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={placeholderColor ?? colors.neutral.tertiary}
        />
      )}
    </Pressable>
  );
};
