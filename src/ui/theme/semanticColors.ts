/*
 * Gives the raw palette colours a purpose: text, canvas, surface, icon or border. Each function
 * renames the palette's groups to short names and picks one shade per role, and the exported
 * function runs them all on the same palette. No role knows about light or dark; the difference
 * comes entirely from the palette passed in. Components and themes read these names, so a role can
 * move to another shade without touching them.
 */
import type {PrimitiveColors} from './palettes';

/**
 * Main text is color900 of the neutrals, which gives #222222 with the light palette and #F2F2F2
 * with the dark one. The system texts take the darkest shade of their hue; errors also have a
 * brighter highlighted one. A link looks the same hovered and active.
 */
const getSemanticTextColors = ({
  productColors: product,
  neutralColors: neutral,
  alphaColors: alpha,
  systemColors: system,
}: PrimitiveColors) => ({
  product: {
    green: product.green.color500,
    fuchsia: product.fuchsia.color500,
    fuchsiaAccent: product.fuchsia.color900,
    navy: product.navy.color500,
    navyAccent: product.navy.color800,
    champagne: product.champagne.color500,
  },
  neutral: {
    black: neutral.black,
    white: neutral.white,
    primary: neutral.color900,
    secondary: neutral.color800,
    tertiary: neutral.color700,
    disabled: neutral.color500,
    whiteOpacity: alpha.white.color70,
  },
  system: {
    success: {default: system.green.color900},
    info: {default: system.blue.color900},
    warning: {default: system.yellow.color900},
    error: {highlighted: system.red.color600, default: system.red.color900},
  },
  link: {
    default: system.blue.color600,
    hover: system.blue.color700,
    active: system.blue.color700,
    visited: system.blue.color800,
  },
  alpha: {white50: alpha.white.color50, white70: alpha.white.color70},
});

/**
 * Takes only the neutrals, so a canvas never carries a product or system hue.
 */
const getSemanticCanvasColors = ({neutralColors: neutral}: PrimitiveColors) => ({
  primary: neutral.white,
  secondary: neutral.color100,
});

/**
 * The same role name can mean another shade than in the text colours: fuchsiaAccent is color600
 * here, a slightly darker fill, but color900 for text. System fills come in strengths, color50 as
 * the default and color600 as highlighted, except yellow, which uses color500. Only success and
 * info have a subtle step, color100, which the seats use for their free state.
 */
const getSemanticSurfaceColors = ({
  productColors: product,
  neutralColors: neutral,
  alphaColors: alpha,
  systemColors: system,
}: PrimitiveColors) => ({
  product: {
    green: product.green.color500,
    navy: product.navy.color500,
    navySubtle: product.navy.color100,
    champagne: product.champagne.color500,
    fuchsia: product.fuchsia.color500,
    fuchsiaSubtle: product.fuchsia.color100,
    fuchsiaAccent: product.fuchsia.color600,
  },
  neutral: {
    primary: neutral.white,
    secondary: neutral.color100,
    tertiary: neutral.color200,
    quaternary: neutral.color300,
    quinary: neutral.color900,
    disabled: neutral.color400,
  },
  system: {
    success: {
      default: system.green.color50,
      highlighted: system.green.color600,
      subtle: system.green.color100,
    },
    info: {default: system.blue.color50, highlighted: system.blue.color600, subtle: system.blue.color100},
    warning: {default: system.yellow.color50, highlighted: system.yellow.color500},
    error: {default: system.red.color50, highlighted: system.red.color600},
  },
  alpha: {
    white80: alpha.white.color80,
    black20: alpha.black.color20,
    black30: alpha.black.color30,
    black40: alpha.black.color40,
    black70: alpha.black.color70,
  },
});

/**
 * Follows the text colours for primary, secondary and tertiary, so an icon matches the words
 * beside it. Disabled differs: color600 here against color500 for text. Each system hue has a
 * brighter primary and a darkest secondary shade; yellow's primary is color700.
 */
const getSemanticIconColors = ({
  productColors: product,
  neutralColors: neutral,
  alphaColors: alpha,
  systemColors: system,
}: PrimitiveColors) => ({
  product: {
    green: product.green.color500,
    fuchsia: product.fuchsia.color500,
    navy: product.navy.color500,
    navyAccent: product.navy.color800,
    champagne: product.champagne.color500,
  },
  neutral: {
    white: neutral.white,
    primary: neutral.color900,
    secondary: neutral.color800,
    tertiary: neutral.color700,
    quaternary: neutral.color400,
    disabled: neutral.color600,
    opacity: alpha.black.color30,
  },
  system: {
    success: {primary: system.green.color600, secondary: system.green.color900},
    info: {primary: system.blue.color600, secondary: system.blue.color900},
    warning: {primary: system.yellow.color700, secondary: system.yellow.color900},
    error: {primary: system.red.color600, secondary: system.red.color900},
  },
  alpha: {black30: alpha.black.color30, black50: alpha.black.color50},
});

/**
 * The shape is uneven: success and error are objects with default and accent, while info and
 * warning are the colour itself, so border.system.info is a string. Champagne is one shade darker
 * here than as a surface, color600 instead of color500.
 */
const getSemanticBorderColors = ({
  productColors: product,
  neutralColors: neutral,
  systemColors: system,
}: PrimitiveColors) => ({
  product: {
    green: product.green.color500,
    fuchsia: product.fuchsia.color500,
    navy: product.navy.color500,
    navySubtle: product.navy.color300,
    champagne: product.champagne.color600,
  },
  neutral: {
    white: neutral.white,
    focus: neutral.black,
    primary: neutral.color600,
    secondary: neutral.color400,
    tertiary: neutral.color300,
    hoverSubtle: neutral.color700,
    hoverStrong: neutral.color800,
  },
  system: {
    success: {default: system.green.color100, accent: system.green.color600},
    info: system.blue.color100,
    warning: system.yellow.color100,
    error: {default: system.red.color100, accent: system.red.color600},
  },
});

/** What a colour is for. */
export const getSemanticColors = (palette: PrimitiveColors) => ({
  text: getSemanticTextColors(palette),
  canvas: getSemanticCanvasColors(palette),
  surface: getSemanticSurfaceColors(palette),
  icon: getSemanticIconColors(palette),
  border: getSemanticBorderColors(palette),
});

/**
 * Inferred, so a role added above is available to the component colours without a separate
 * declaration.
 */
export type SemanticColors = ReturnType<typeof getSemanticColors>;
