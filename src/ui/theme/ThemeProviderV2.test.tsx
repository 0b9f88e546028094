/*
 * Checks the theme at two levels: what `createTheme` makes of the schemes, and how the provider
 * and its hooks hand that on. Colours and sizes are compared with literal values, so a deliberate
 * change to the palette or the scales has to be made here too.
 */
import {act, renderHook} from '@testing-library/react';
import {getPlayedDevice} from '../../platform/browser/playedDevice';
import {createTheme} from './createTheme';
import {RadiusPresetsEnum} from './radius';
import {ShadowPresetsEnum} from './shadows';
import {SpacingPresetsEnum} from './spacing';
import {ThemeProviderV2, useStyles, useThemeV2} from './ThemeProviderV2';
import {
  defaultThemeVariants,
  ThemeColorScheme,
  ThemeRadiusScheme,
  ThemeShadowScheme,
  ThemeSpacingScheme,
  ThemeTypographyScheme,
} from './themeSchemes';

/**
 * Varies the colour scheme alone, so a difference between two results comes from the colour.
 */
const create = (color: ThemeColorScheme) =>
  createTheme(
    color,
    ThemeSpacingScheme.default,
    ThemeShadowScheme.default,
    ThemeRadiusScheme.default,
    ThemeTypographyScheme.default,
  );

test('the dark scheme changes the neutral steps alone', () => {
  const {semanticColors, componentColors} = create(ThemeColorScheme.dark);
  expect(semanticColors.text.neutral).toMatchObject({primary: '#F2F2F2', white: '#FFFFFF', black: '#000000'});
  expect(semanticColors.canvas).toEqual({primary: '#FFFFFF', secondary: '#1E1E1E'});
  // Compared with the light theme instead of literals, so this holds for any product colours that
  // both schemes share.
  expect(semanticColors.text.product).toEqual(create(ThemeColorScheme.light).semanticColors.text.product);
  expect(componentColors.button.surface.primary).toMatchObject({default: '#E20076', disabled: '#4D4D4D'});
});

// On iOS the three presets share one colour; on Android it gets lighter as the shadow grows.
test.each([
  ['ios', {XS: '#222222', MD: '#222222', XXL: '#222222'}],
  ['android', {XS: '#222222', MD: '#6A6A6A', XXL: '#8C8C8C'}],
] as const)('shadows on %s', (platform, expected) => {
  // Comes before `create`, so that the shadows are made with this platform in place.
  Object.assign(getPlayedDevice(), {platform});
  const {shadows} = create(ThemeColorScheme.light);
  const colourOf = (preset: ShadowPresetsEnum) => shadows[preset][0]?.shadowColor;
  expect({
    XS: colourOf(ShadowPresetsEnum.XS),
    MD: colourOf(ShadowPresetsEnum.MD),
    XXL: colourOf(ShadowPresetsEnum.XXL),
  }).toEqual(expected);
});

test('a change replaces the given choices and leaves the others', () => {
  const {result} = renderHook(useThemeV2, {wrapper: ThemeProviderV2});
  const change = (changes: object) => act(() => result.current.setThemeVariants(changes));
  change({spacing: ThemeSpacingScheme.compact, radius: ThemeRadiusScheme.sharp});
  // `spacing: undefined` must count as not given: the compact spacing of the first change is still
  // expected below, as is the sharp radius.
  change({color: ThemeColorScheme.dark, spacing: undefined});
  const {semanticColors, spacing, radius} = result.current.theme;
  expect(semanticColors.text.neutral.primary).toBe('#F2F2F2');
  expect(spacing[SpacingPresetsEnum.SP8]).toBe(16);
  expect([radius[RadiusPresetsEnum.R6], radius[RadiusPresetsEnum.Full]]).toEqual([12, 9999]);
});

// With no wrapper the hook reads the default value of the context, whose setter does nothing, so
// the text keeps its light colour.
test('outside a provider there is the default theme, which nothing changes', () => {
  const {result} = renderHook(useThemeV2);
  act(() => result.current.setThemeVariants({...defaultThemeVariants, color: ThemeColorScheme.dark}));
  expect(result.current.theme.semanticColors.text.neutral.primary).toBe('#222222');
});

test('styles are made once for each theme', () => {
  // Made outside the hook's callback, so each render passes the same function; a new one would be
  // called again even under the same theme.
  const makeStyles = jest.fn(() => ({}));
  const {result, rerender} = renderHook(() => [useThemeV2(), useStyles(makeStyles)] as const, {
    wrapper: ThemeProviderV2,
  });
  rerender();
  expect(makeStyles).toHaveBeenCalledTimes(1);
  act(() => result.current[0].setThemeVariants({color: ThemeColorScheme.dark}));
  expect(makeStyles).toHaveBeenCalledTimes(2);
});
