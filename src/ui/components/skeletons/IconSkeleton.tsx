/*
 * Draws a bar of 24 by 24 in the tertiary surface color unless the caller gives other values.
 */
import type {ComponentProps} from 'react';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {SkeletonBar} from './SkeletonBar';

/**
 * Derived from SkeletonBar, so both accept the same radius and color.
 */
type Props = Partial<Pick<ComponentProps<typeof SkeletonBar>, 'borderRadius' | 'color'>> & {
  width?: number;
  height?: number;
};

export const IconSkeleton = ({width = 24, height = 24, borderRadius, color}: Props) => {
  const {surface} = useThemeV2().theme.semanticColors;
  return (
    <SkeletonBar
      width={width}
      height={height}
      borderRadius={borderRadius}
      color={color ?? surface.neutral.tertiary}
    />
  );
};
