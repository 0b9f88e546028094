import {
  type ColorValue,
  Text as PlatformText,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import {accessibility} from '../../../platform/accessibility';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {type SpokenProps, withAccessibility} from '../speech/withAccessibility';
import {ICON_FONT} from './glyphNames';

type DrawnProps = {
  /** The character of the icon font. */
  glyph: string;
  /** Height of the drawing; its width follows. */
  size: number;
  width: number;
  height: number;
  color: ColorValue;
  style?: StyleProp<TextStyle>;
  testID?: string;
  onPress?: () => void;
};

const DrawnGlyph = ({glyph, size, width, height, color, style, ...others}: DrawnProps) => (
  <PlatformText
    {...others}
    selectable={false}
    allowFontScaling={false}
    style={[styles.glyph, {width, height, color, fontSize: size, lineHeight: height}, style]}
  >
    {glyph}
  </PlatformText>
);

const styles = StyleSheet.create({
  glyph: {
    fontFamily: ICON_FONT,
    fontWeight: 'normal',
    textAlign: 'center',
    flexShrink: 0,
    includeFontPadding: false,
  },
});

const SpeakingPicture = withAccessibility(DrawnGlyph, AccessibilityRoles.IMAGE);
const SpeakingButton = withAccessibility(DrawnGlyph, AccessibilityRoles.BUTTON);
const silent = accessibility.hide(AccessibilityRoles.IMAGE);

/** A drawing of the icon font, in the middle of its box. Silent unless it has a label. */
export const Glyph = (props: DrawnProps & SpokenProps) => {
  if (!props.accessibilityLabel) return <DrawnGlyph {...props} {...silent} />;
  return props.onPress ? <SpeakingButton {...props} /> : <SpeakingPicture {...props} />;
};
