import {useMemo} from 'react';
import {Text as PlatformText, StyleSheet, type TextStyle, View} from 'react-native';
import {accessibility} from '../../../platform/accessibility';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {type AccessibilityRoleName, AccessibilityRoles} from '../speech/AccessibilityRoles';
import {useSpokenLanguage} from '../speech/SpokenLanguage';
import {BULLET, readRichText} from './readRichText';
import {IS_FONT_SCALING_ALLOWED, MAX_FONT_SIZE_MULTIPLIER} from './Text';

type Props = {
  html: string;
  style: TextStyle;
  onLinkPress?: (url: string) => void;
};

const {TEXT, HEADER, LINK} = AccessibilityRoles;
const UNSCALED = {allowFontScaling: IS_FONT_SCALING_ALLOWED, maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER};
const silent = accessibility.hide(TEXT);

/** Draws elements of its own for what the markup means. */
export const RichText = ({html, style, onLinkPress}: Props) => {
  const language = useSpokenLanguage();
  const {fontFamily, fontWeight} = useThemeV2().theme.typography[TypographyPresetsEnum.BodyMBold];
  const paragraphs = useMemo(() => readRichText(html), [html]);
  const speak = (role: AccessibilityRoleName) => accessibility.speak({role, language});
  return (
    <View>
      {paragraphs.map(({runs, isHeading, depth, marker}) => (
        <View
          key={runs[0]?.at}
          style={[styles.paragraph, depth > 0 && [styles.item, {paddingLeft: depth * INDENT}]]}
        >
          {marker && (
            <PlatformText {...UNSCALED} {...(marker === BULLET && silent)} style={[style, styles.marker]}>
              {marker}
            </PlatformText>
          )}
          <PlatformText {...UNSCALED} {...speak(isHeading ? HEADER : TEXT)} style={[style, styles.words]}>
            {runs.map(({at, text, isBold, isItalic, url}) => (
              <PlatformText
                key={at}
                {...UNSCALED}
                {...(url && {...speak(LINK), onPress: () => onLinkPress?.(url)})}
                style={[isBold && {fontFamily, fontWeight}, isItalic && styles.italic, url && styles.link]}
              >
                {text}
              </PlatformText>
            ))}
          </PlatformText>
        </View>
      ))}
    </View>
  );
};

const INDENT = 24;

const styles = StyleSheet.create({
  paragraph: {flexDirection: 'row'},
  item: {paddingVertical: 4},
  marker: {flexShrink: 0, width: INDENT, marginLeft: -INDENT, paddingRight: 8, textAlign: 'right'},
  words: {flexShrink: 1},
  italic: {fontStyle: 'italic'},
  link: {textDecorationLine: 'underline'},
});
