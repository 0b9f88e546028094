/*
 * Assembles one complete theme from five independent choices. Colour works in layers, from palette
 * to semantic colours to component colours, while spacing, radius and typography are plain lookups
 * in ready tables. Nothing is cached here: each call computes the colours and shadows anew and
 * returns a new object.
 */
import {type ComponentColors, getComponentColors} from './componentColors';
import {primitiveColorFactories} from './palettes';
import {type RadiusPresetsEnum, radiusFactories} from './radius';
import {getSemanticColors, type SemanticColors} from './semanticColors';
import {type ShadowLayer, type ShadowPresetsEnum, shadowFactories} from './shadows';
import {type SpacingPresetsEnum, spacingFactories} from './spacing';
import type {ThemeVariants} from './themeSchemes';
import {type TypographyPresetsEnum, type TypographyStyle, typographyFactories} from './typography';

export type Theme = {
  semanticColors: SemanticColors;
  componentColors: ComponentColors;
  /**
   * Indexed by the numeric preset, not by a size in points.
   */
  spacing: Readonly<Record<SpacingPresetsEnum, number>>;
  shadows: Readonly<Record<ShadowPresetsEnum, readonly ShadowLayer[]>>;
  radius: Readonly<Record<RadiusPresetsEnum, number>>;
  typography: Readonly<Record<TypographyPresetsEnum, Readonly<TypographyStyle>>>;
};

export const createTheme = (
  color: ThemeVariants['color'],
  spacing: ThemeVariants['spacing'],
  shadow: ThemeVariants['shadow'],
  radius: ThemeVariants['radius'],
  typography: ThemeVariants['typography'],
): Theme => {
  // Kept in a variable because the shadows need the raw palette as well as the semantic colours.
  const palette = primitiveColorFactories[color];
  const semanticColors = getSemanticColors(palette);
  return {
    semanticColors,
    componentColors: getComponentColors(semanticColors),
    spacing: spacingFactories[spacing],
    shadows: shadowFactories[shadow](palette),
    radius: radiusFactories[radius],
    typography: typographyFactories[typography],
  };
};
