/*
 * Turns a kind of text into a SkeletonBar: the type gives the width, the text preset gives the
 * height, so the bar is as high as one line of the text to come.
 */
import type {ColorValue} from 'react-native';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {SkeletonBar} from './SkeletonBar';

export enum TextSkeletonType {
  VERY_SHORT,
  SHORT,
  SHORT_MEDIUM_WIDTH,
  MEDIUM,
  LONG,
}

/**
 * Widths in layout units. The Record makes a new type without a width a compile error.
 */
const WIDTHS: Record<TextSkeletonType, number> = {
  [TextSkeletonType.VERY_SHORT]: 40,
  [TextSkeletonType.SHORT]: 80,
  [TextSkeletonType.SHORT_MEDIUM_WIDTH]: 120,
  [TextSkeletonType.MEDIUM]: 160,
  [TextSkeletonType.LONG]: 240,
};

type Props = {
  type?: TextSkeletonType;
  /** The look of the text that will stand here. */
  textPreset?: TypographyPresetsEnum;
  /** As wide as its parent, whatever the type. */
  isFilled?: boolean;
  isCentered?: boolean;
  color?: ColorValue;
};

export const TextSkeleton = ({
  type,
  textPreset = TypographyPresetsEnum.BodySBold,
  isFilled = false,
  isCentered = false,
  color,
}: Props) => {
  const {semanticColors, typography} = useThemeV2().theme;
  // Compared with undefined because VERY_SHORT is 0 and would fail a plain truth test. Without a
  // type the width is 0, so the bar shows only with isFilled.
  const ownWidth = type === undefined ? 0 : WIDTHS[type];
  return (
    <SkeletonBar
      width={isFilled ? '100%' : ownWidth}
      height={typography[textPreset]?.lineHeight ?? 20}
      color={color ?? semanticColors.surface.neutral.tertiary}
      isCentered={isCentered}
    />
  );
};
