/**
 * Names the choices that make up a theme, one enum per aspect, along with the set used by default.
 * The values are strings that serve as keys of the tables in the other theme files.
 */
export enum ThemeColorScheme {
  light = 'light',
  dark = 'dark',
}

export enum ThemeSpacingScheme {
  default = 'default',
  compact = 'compact',
}

export enum ThemeShadowScheme {
  default = 'default',
  sharp = 'sharp',
}

export enum ThemeRadiusScheme {
  default = 'default',
  sharp = 'sharp',
}

export enum ThemeTypographyScheme {
  default = 'default',
  compact = 'compact',
}

/**
 * The aspects are independent: a dark colour scheme goes with any spacing or radius.
 */
export type ThemeVariants = {
  color: ThemeColorScheme;
  spacing: ThemeSpacingScheme;
  shadow: ThemeShadowScheme;
  radius: ThemeRadiusScheme;
  typography: ThemeTypographyScheme;
};

export const defaultThemeVariants: ThemeVariants = {
  color: ThemeColorScheme.light,
  spacing: ThemeSpacingScheme.default,
  shadow: ThemeShadowScheme.default,
  radius: ThemeRadiusScheme.default,
  typography: ThemeTypographyScheme.default,
};
