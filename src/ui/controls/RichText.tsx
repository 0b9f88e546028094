/*
 * Renders HTML as native elements in the given text style, with links that the screen reader
 * announces in the spoken language. The source, looks and link handler are memoised, because
 * RenderHTML does its work again when these props change identity.
 */
import {
  type CustomTextualRenderer,
  defaultSystemFonts,
  RenderHTML,
  useInternalRenderer,
} from '@native-html/render';
import {useMemo} from 'react';
import {useWindowDimensions} from 'react-native';
import {accessibility} from '../../platform/accessibility';
import {useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum, type TypographyStyle} from '../theme/typography';
import {AccessibilityRoles} from './AccessibilityRoles';
import {IS_FONT_SCALING_ALLOWED, MAX_FONT_SIZE_MULTIPLIER} from './Text';
import {useSpokenLanguage} from './useSpokenLanguage';

export type RichTextProps = {
  html: string;
  style: Partial<TypographyStyle> & {color: string};
  /** Hears of links to web pages. Others do nothing. */
  onLinkPress?: (url: string) => void;
};

const WEB_PAGE = /^https?:\/\//i;
const UNSCALED = {allowFontScaling: IS_FONT_SCALING_ALLOWED, maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER};

/**
 * Keeps the library's own rendering of a link and only adds the spoken props to its text.
 */
const Link: CustomTextualRenderer = props => {
  const {Renderer, rendererProps} = useInternalRenderer('a', props);
  const spoken = accessibility.speak({role: AccessibilityRoles.LINK, language: useSpokenLanguage()});
  return <Renderer {...rendererProps} textProps={{...rendererProps.textProps, ...spoken}} />;
};
const RENDERERS = {a: Link};

/** Draws elements for what the text means, so that a script or a handler in it is nothing but lost. */
const RichText = ({html, style, onLinkPress}: RichTextProps) => {
  const {width} = useWindowDimensions();
  const bold = useThemeV2().theme.typography[TypographyPresetsEnum.BodyMBold];
  // The renderer ignores fonts it is not told of, hence the list. Callers should pass a stable
  // style object, or this is rebuilt on every render.
  const looks = useMemo(() => {
    const strong = {fontFamily: bold.fontFamily, fontWeight: bold.fontWeight};
    return {
      fonts: [...defaultSystemFonts, bold.fontFamily, ...(style.fontFamily ? [style.fontFamily] : [])],
      tags: {p: {margin: 0}, a: {color: style.color, textDecorationColor: style.color}, b: strong, strong},
    };
  }, [style, bold]);
  // A link that fails the test is dropped without a word to onLinkPress.
  const renderers = useMemo(
    () => ({a: {onPress: (_: unknown, url: string) => WEB_PAGE.test(url) && onLinkPress?.(url)}}),
    [onLinkPress],
  );
  const source = useMemo(() => ({html}), [html]);
  return (
    <RenderHTML
      source={source}
      contentWidth={width}
      baseStyle={style}
      tagsStyles={looks.tags}
      systemFonts={looks.fonts}
      defaultTextProps={UNSCALED}
      renderers={RENDERERS}
      renderersProps={renderers}
    />
  );
};

/**
 * A default export, since lazy() takes the default of the module it loads.
 */
export default RichText;
