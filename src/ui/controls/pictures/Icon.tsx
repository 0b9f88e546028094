/*
 * Draws an icon by name as a character of the icon font, through `Glyph`, in the theme's primary
 * neutral colour unless one is given.
 */
import {type ComponentProps, memo} from 'react';
import type {ColorValue} from 'react-native';
import type {IconName} from '../../../common/IconsCatalog';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {Glyph} from './Glyph';
import {iconGlyphs} from './glyphNames';

const DEFAULT_SIZE = 24;

export type IconProps = Omit<
  ComponentProps<typeof Glyph>,
  'glyph' | 'size' | 'width' | 'height' | 'color'
> & {
  name: IconName;
  width?: number;
  height?: number;
  color?: ColorValue;
};

/** Silent unless it has a label: beside a text an icon only repeats it. */
export const Icon = memo(
  ({name, color, width = DEFAULT_SIZE, height = DEFAULT_SIZE, ...others}: IconProps) => {
    const {theme} = useThemeV2();
    // The size is the shorter side, so the drawing fits a box that isn't square: 40 by 24 gives a
    // size of 24.
    return (
      <Glyph
        {...others}
        glyph={iconGlyphs[name]}
        size={Math.min(width, height)}
        width={width}
        height={height}
        color={color ?? theme.semanticColors.icon.neutral.primary}
      />
    );
  },
);
