/*
 * Builds the shadow of each elevation step from the neutral greys of a palette. Unlike the spacing
 * and radius tables these are functions, because the colours depend on the palette and on the
 * operating system, which is asked at each call.
 */
import {getOperatingSystem} from '../../platform/operatingSystem';
import type {PrimitiveColors} from './palettes';
import {ThemeShadowScheme} from './themeSchemes';

export enum ShadowPresetsEnum {
  XS,
  SM,
  MD,
  LG,
  XL,
  XXL,
}

export type ShadowLayer = {
  shadowColor: string;
  shadowOffset: {width: number; height: number};
  shadowRadius: number;
  shadowOpacity: number;
  /**
   * Android's measure of height, carried along with the offset, radius and opacity that iOS uses.
   */
  elevation: number;
};

type Shadows = Record<ShadowPresetsEnum, ShadowLayer[]>;

const createDefaultShadows = ({neutralColors}: PrimitiveColors): Shadows => {
  const isAndroid = getOperatingSystem() === 'android';
  const dark = neutralColors.color900;
  // Android draws large shadows stronger than the opacity says.
  const medium = isAndroid ? neutralColors.color700 : dark;
  // With the light palette LG gets #8C8C8C on Android and #222222 elsewhere.
  const light = isAndroid ? neutralColors.color600 : dark;
  // Returns a list of one layer, since a preset is typed as a list. Shadows fall straight down:
  // the width of the offset is fixed at 0.
  const layer = (
    shadowColor: string,
    height: number,
    shadowRadius: number,
    shadowOpacity: number,
    elevation: number,
  ) => [{shadowColor, shadowOffset: {width: 0, height}, shadowRadius, shadowOpacity, elevation}];
  return {
    [ShadowPresetsEnum.XS]: layer(dark, 1, 2, 0.05, 1),
    [ShadowPresetsEnum.SM]: layer(dark, 2, 2, 0.18, 3),
    [ShadowPresetsEnum.MD]: layer(medium, 4, 6, 0.12, 6),
    [ShadowPresetsEnum.LG]: layer(light, 12, 10, 0.1, 12),
    [ShadowPresetsEnum.XL]: layer(light, 16, 20, 0.1, 18),
    [ShadowPresetsEnum.XXL]: layer(light, 24, 32, 0.18, 24),
  };
};

export const shadowFactories = {
  [ThemeShadowScheme.default]: createDefaultShadows,
  [ThemeShadowScheme.sharp]: createDefaultShadows,
};
