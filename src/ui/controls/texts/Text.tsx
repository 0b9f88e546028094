import {type ComponentPropsWithRef, memo} from 'react';
import {
  type ColorValue,
  Text as PlatformText,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {makeStyles as makeLegacyStyles, TextPresetsEnum, TextSytles} from '../../theme/legacyTextStyles';
import {useStyles} from '../../theme/ThemeProviderV2';
import type {TypographyPresetsEnum} from '../../theme/typography';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {withAccessibility} from '../speech/withAccessibility';

/** Texts keep their size whatever the system's font size is. */
export const IS_FONT_SCALING_ALLOWED = false;
export const MAX_FONT_SIZE_MULTIPLIER = 1;

type Props = Omit<ComponentPropsWithRef<typeof PlatformText>, 'children' | 'style'> & {
  text?: string;
  /** A text style of the theme. It goes before `preset`. */
  presetV2?: TypographyPresetsEnum;
  preset?: TextPresetsEnum;
  /** For texts with a `preset`. */
  isSemiBold?: boolean;
  color?: ColorValue;
  extraStyle?: StyleProp<TextStyle>;
};

const PlainText = ({
  text,
  presetV2,
  preset = TextPresetsEnum.TextMd,
  isSemiBold = false,
  color,
  extraStyle,
  ...others
}: Props) => {
  const {typography, primary, black} = useStyles(makeStyles);
  const style =
    presetV2 === undefined
      ? [makeLegacyStyles(color ?? black, isSemiBold).baseTextStyle, TextSytles[preset]]
      : [typography[presetV2], color ? {color} : primary];
  return (
    <PlatformText
      {...others}
      style={[style, extraStyle]}
      allowFontScaling={IS_FONT_SCALING_ALLOWED}
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
    >
      {text}
    </PlatformText>
  );
};
PlainText.displayName = 'Text';

const makeStyles = ({typography, semanticColors: {text}}: Theme) => ({
  typography: StyleSheet.create(typography),
  ...StyleSheet.create({primary: {color: text.neutral.primary}}),
  black: text.neutral.black,
});

export const Text = memo(withAccessibility(PlainText, AccessibilityRoles.TEXT));
