/*
 * Wraps its children in one view for each layer of a shadow, taken from the theme or from the
 * older table here. Without a preset there are no layers, and the children come back bare, with
 * radius and background unused.
 */
import type {PropsWithChildren} from 'react';
import {type ColorValue, View} from 'react-native';
import type {ShadowLayer, ShadowPresetsEnum as ThemeShadowPresetsEnum} from '../theme/shadows';
import {useThemeV2} from '../theme/ThemeProviderV2';

/** Shadows of before the theme. */
export enum ShadowPresetsEnum {
  xs,
  sm,
  md,
  lg,
  xl,
  xxl,
}

/**
 * The shadow falls straight down, by `height`. Android draws from `elevation`.
 */
const layer = (
  height: number,
  shadowRadius: number,
  shadowOpacity: number,
  elevation: number,
): ShadowLayer => ({
  shadowColor: '#101828',
  shadowOffset: {width: 0, height},
  shadowRadius,
  shadowOpacity,
  elevation,
});

/**
 * The first layer of a list lies closest to the content.
 */
const ShadowStyles: Record<ShadowPresetsEnum, readonly ShadowLayer[]> = {
  [ShadowPresetsEnum.xs]: [layer(2, 2, 0.05, 1)],
  [ShadowPresetsEnum.sm]: [layer(1, 2, 0.06, 2), layer(1, 3, 0.1, 2)],
  [ShadowPresetsEnum.md]: [layer(2, 4, 0.06, 3), layer(4, 8, 0.1, 3)],
  [ShadowPresetsEnum.lg]: [layer(4, 6, 0.06, 4), layer(12, 16, 0.08, 4)],
  [ShadowPresetsEnum.xl]: [layer(8, 8, 0.06, 5), layer(20, 24, 0.08, 5)],
  [ShadowPresetsEnum.xxl]: [layer(24, 48, 0.2, 6)],
};

const testIDs = {container: 'shadow'};

type Props = PropsWithChildren<{
  /** Goes before `shadowPreset`. */
  shadowPresetV2?: ThemeShadowPresetsEnum;
  shadowPreset?: ShadowPresetsEnum;
  borderRadius?: number;
  backgroundColor?: ColorValue;
  testID?: string;
}>;

/** Each layer of a shadow is a view around what casts it. */
export const Shadow = ({
  children,
  shadowPresetV2,
  shadowPreset,
  borderRadius,
  backgroundColor,
  testID,
}: Props) => {
  const {shadows} = useThemeV2().theme;
  // Compared with undefined because `xs` is 0 and would fail a test for truth.
  const ofBefore = shadowPreset === undefined ? undefined : ShadowStyles[shadowPreset];
  const layers = (shadowPresetV2 === undefined ? ofBefore : shadows[shadowPresetV2]) ?? [];
  // A test id "card" gives "card-shadow-0" for the innermost view.
  const prefix = testID ? `${testID}-${testIDs.container}` : testIDs.container;
  // Starts from the children and wraps the result again at each step: `sm` ends as layer 1 around
  // layer 0 around the content. Each view gets the same radius and background.
  return layers.reduce(
    (content, style, index) => (
      // biome-ignore lint/correctness/useJsxKeyInIterable: one stands around the other, not beside it.
      <View testID={`${prefix}-${index}`} style={[style, {borderRadius, backgroundColor}]}>
        {content}
      </View>
    ),
    children,
  );
};
