/*
 * Draws a logo by name in one of two ways. Names in `PICTURES` are bundled images that go to
 * `Drawing` and keep their own colours; the others are looked up in `SHAPES` and drawn by `Glyph`
 * as characters of the icon font, tinted by the theme, by a fixed brand colour or by the caller.
 * The caller's width and height replace the defaults in both.
 */
import type {ColorValue} from 'react-native';
import amex from '../../../../assets/logos/amex.png';
import bancontact from '../../../../assets/logos/bancontact.png';
import cb from '../../../../assets/logos/cb.png';
import ideal from '../../../../assets/logos/ideal.png';
import idealWero from '../../../../assets/logos/ideal-wero.png';
import mastercard from '../../../../assets/logos/mastercard.png';
import uatp from '../../../../assets/logos/uatp.png';
import visa from '../../../../assets/logos/visa.png';
import type {LogoName} from '../../../common/LogoCatalog';
import type {SemanticColors} from '../../theme/semanticColors';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {Drawing, type DrawingProps} from './Drawing';
import {Glyph} from './Glyph';
import {type LogoShape, logoGlyphs} from './glyphNames';

const PICTURES = {amex, bancontact, cb, ideal, idealWero, mastercard, uatp, visa};

type Tint = (icon: SemanticColors['icon']) => string;
/** A mark of one colour, with the size that it has of itself. */
type Shape = {shape: LogoShape; tint: Tint; width: number; height: number};

const plain: Tint = ({neutral}) => neutral.primary;
const green: Tint = ({product}) => product.green;
const white: Tint = ({neutral}) => neutral.white;

/**
 * A fixed colour becomes a tint that ignores the theme, so `Logo` can call every tint alike.
 */
const mark = (shape: LogoShape, tint: Tint | string = plain): Shape => ({
  shape,
  tint: typeof tint === 'string' ? () => tint : tint,
  width: 24,
  height: 24,
});
const stacked = (tint: Tint): Shape => ({shape: 'korbelundStacked', tint, width: 80, height: 72});
/**
 * Width follows from height at five to one: 24 gives 120 by 24, and 40 gives 200 by 40.
 */
const wide = (tint: Tint, height = 24): Shape => ({shape: 'korbelundWide', tint, width: 5 * height, height});

/**
 * A logo name that has neither a picture nor an entry here fails type checking.
 */
const SHAPES: Record<Exclude<LogoName, keyof typeof PICTURES>, Shape> = {
  facebook: mark('facebook'),
  facebookBrand: mark('facebook', '#1877F2'),
  fullLogo: stacked(green),
  instagram: mark('instagram'),
  instagramBrand: mark('instagram', '#E4405F'),
  linkedin: mark('linkedin'),
  linkedinBrand: mark('linkedin', '#0A66C2'),
  logoEmblemGreen: mark('korbelundEmblem', green),
  logoEmblemWhite: mark('korbelundEmblem', white),
  logoGreen: wide(green),
  logoStackedGreen: stacked(green),
  logoStackedWhite: stacked(white),
  logoWhite: wide(white),
  logoWhiteLarge: wide(white, 40),
  pinterest: mark('pinterest'),
  pinterestBrand: mark('pinterest', '#BD081C'),
  tiktok: mark('tiktok'),
  tiktokBrand: mark('tiktok', '#000000'),
  korbelundLogo: wide(white),
  whatsapp: mark('whatsapp'),
  whatsappBrand: mark('whatsapp', '#25D366'),
  x: mark('x'),
  xBrand: mark('x', '#000000'),
  youtube: mark('youtube'),
  youtubeBrand: mark('youtube', '#FF0000'),
};

type Props = DrawingProps & {
  name: LogoName;
  /** For marks of one colour; "transparent" leaves each its own. */
  color?: ColorValue;
};

export const Logo = ({name, color, ...others}: Props) => {
  const {theme} = useThemeV2();
  if (name in PICTURES) {
    return <Drawing picture={PICTURES[name as keyof typeof PICTURES]} width={34} height={24} {...others} />;
  }
  const shape = SHAPES[name as keyof typeof SHAPES];
  // The types promise a shape; a name from outside them draws nothing at run time.
  if (!shape) return null;
  const {width = shape.width, height = shape.height} = others;
  // The glyph shrinks to the tighter side: a wide mark of 120 by 24 given only a width of 60 gets
  // min(24, 60 * 24 / 120) = 12.
  return (
    <Glyph
      {...others}
      glyph={logoGlyphs[shape.shape]}
      size={Math.min(height, (width * shape.height) / shape.width)}
      width={width}
      height={height}
      color={color && color !== 'transparent' ? color : shape.tint(theme.semanticColors.icon)}
    />
  );
};
