/*
 * Keeps the chosen variants in state, derives the theme from them and hands it down through a
 * context. `useStyles` remembers what it makes by theme and by function, so components that share
 * a `makeStyles` share the result.
 */
import {createContext, type PropsWithChildren, useCallback, useContext, useMemo, useState} from 'react';
import {createTheme, type Theme} from './createTheme';
import {defaultThemeVariants, type ThemeVariants} from './themeSchemes';

type ThemeContextValue = {
  theme: Theme;
  /** Replaces the choices that are given and leaves the others. */
  setThemeVariants: (changes: Partial<ThemeVariants>) => void;
};

const createThemeOf = ({color, spacing, shadow, radius, typography}: ThemeVariants) =>
  createTheme(color, spacing, shadow, radius, typography);

const ThemeContextV2 = createContext<ThemeContextValue>({
  theme: createThemeOf(defaultThemeVariants),
  setThemeVariants: () => {},
});

export const ThemeProviderV2 = ({children}: PropsWithChildren) => {
  const [variants, setVariants] = useState(defaultThemeVariants);
  const setThemeVariants = useCallback((changes: Partial<ThemeVariants>) => {
    // Drops choices without a value, so `{color: dark, spacing: undefined}` changes the colour and
    // can't wipe out the spacing.
    const given = Object.fromEntries(Object.entries(changes).filter(([, choice]) => choice));
    setVariants(current => ({...current, ...given}));
  }, []);
  // The theme stays the same object until the variants change; a new one at each render would make
  // all styles again.
  const value = useMemo(
    () => ({theme: createThemeOf(variants), setThemeVariants}),
    [variants, setThemeVariants],
  );
  return <ThemeContextV2 value={value}>{children}</ThemeContextV2>;
};

export const useThemeV2 = () => useContext(ThemeContextV2);

/**
 * Weak, so that a theme no longer in use can be freed together with its styles.
 */
const stylesOfThemes = new WeakMap<Theme, Map<unknown, unknown>>();

/** Makes styles once for each theme. `makeStyles` stands outside the component, or it would be new each time. */
export const useStyles = <Styles,>(makeStyles: (theme: Theme) => Styles) => {
  const {theme} = useThemeV2();
  const made = stylesOfThemes.get(theme) ?? new Map();
  stylesOfThemes.set(theme, made);
  if (!made.has(makeStyles)) made.set(makeStyles, makeStyles(theme));
  return made.get(makeStyles) as Styles;
};
