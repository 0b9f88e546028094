/*
 * Holds the raw colour values and offers one palette for each colour scheme. Both palettes have
 * the same shape, taken from the light one, so the code that gives colours a purpose can read
 * either without knowing which it got. The dark palette differs from the light one in its neutral
 * greys alone and shares the other groups by reference.
 */
import {ThemeColorScheme} from './themeSchemes';

const defaultBrandColors = {
  green: '#05CE78',
  fuchsia: '#E20076',
  navy: '#140D8A',
  champagne: '#F8F0E9',
  blue: '#0047D9',
  purple: '#F384FF',
  orange: '#FF8867',
};

/**
 * Within each hue a higher number is darker, with color500 as the base tone. Also read outside the
 * theme: the icon script takes green color500 as the background of the app icon.
 */
export const defaultProductColors = {
  green: {
    color50: '#E6F7EF',
    color100: '#B0E5CE',
    color200: '#8AD8B6',
    color300: '#54C795',
    color400: '#33BC81',
    color500: '#00AB61',
    color600: '#009C58',
    color700: '#007945',
    color800: '#005E35',
    color900: '#004829',
  },
  navy: {
    color50: '#E8E7F3',
    color100: '#B6B4DB',
    color200: '#9390C9',
    color300: '#625DB1',
    color400: '#433DA1',
    color500: '#140D8A',
    color600: '#120C7E',
    color700: '#0E0962',
    color800: '#0B074C',
    color900: '#08053A',
  },
  fuchsia: {
    color50: '#FCE6F1',
    color100: '#F6B0D5',
    color200: '#F28AC0',
    color300: '#EC54A3',
    color400: '#E83391',
    color500: '#E20076',
    color600: '#CE006B',
    color700: '#A00054',
    color800: '#7C0041',
    color900: '#5F0032',
  },
  champagne: {
    color50: '#FEFEFD',
    color100: '#FDFAF8',
    color200: '#FCF8F5',
    color300: '#FAF5F0',
    color400: '#F9F3ED',
    color500: '#F8F0E9',
    color600: '#E2DAD4',
    color700: '#B0AAA5',
    color800: '#888480',
    color900: '#686562',
  },
};

const defaultNeutralColors = {
  white: '#FFFFFF',
  color100: '#F7F7F7',
  color200: '#F2F2F2',
  color300: '#EBEBEB',
  color400: '#DDDDDD',
  color500: '#B0B0B0',
  color600: '#8C8C8C',
  color700: '#6A6A6A',
  color800: '#444444',
  color900: '#222222',
  black: '#000000',
};

/**
 * The numbered greys run the other way here, from nearly black at color100 to nearly white at
 * color900, so a role such as main text stays readable without a second mapping: color900 is
 * #222222 in light and #F2F2F2 here. White and black keep their values. The type demands the same
 * keys as the light set.
 */
const darkNeutralColors: typeof defaultNeutralColors = {
  white: '#FFFFFF',
  color100: '#1E1E1E',
  color200: '#2C2C2C',
  color300: '#3A3A3A',
  color400: '#4D4D4D',
  color500: '#666666',
  color600: '#999999',
  color700: '#BFBFBF',
  color800: '#E5E5E5',
  color900: '#F2F2F2',
  black: '#000000',
};

const defaultSystemColors = {
  green: {color50: '#E7F3EE', color100: '#AFD9C5', color600: '#047C42', color900: '#02391E'},
  blue: {
    color50: '#E7F0FE',
    color100: '#BCD2FB',
    color600: '#2464DB',
    color700: '#1C4EAB',
    color800: '#153D85',
    color900: '#102E65',
  },
  yellow: {
    color50: '#FFF9EB',
    color100: '#FFEBC7',
    color500: '#FFC042',
    color700: '#B58930',
    color900: '#6B511C',
  },
  red: {color50: '#FCEAE8', color100: '#F6B9B1', color600: '#CC1800', color900: '#5F0B00'},
};

/** White or black at a tenth, two tenths … nine tenths of its strength. */
const createOpacities = (channels: string) => {
  // With the channels '0, 0, 0' and 0.3 this gives 'rgba(0, 0, 0, 0.3)'.
  const at = (opacity: number) => `rgba(${channels}, ${opacity})`;
  return {
    color10: at(0.1),
    color20: at(0.2),
    color30: at(0.3),
    color40: at(0.4),
    color50: at(0.5),
    color60: at(0.6),
    color70: at(0.7),
    color80: at(0.8),
    color90: at(0.9),
  };
};

/**
 * The channels 34, 34, 34 are the decimal form of #222222, color900 of the light greys. They are
 * written out, so a change to that grey has to be repeated here.
 */
const defaultAlphaColors = {
  white: createOpacities('255, 255, 255'),
  black: createOpacities('0, 0, 0'),
  neutral900: {
    color5: 'rgba(34, 34, 34, 0.05)',
    color10: 'rgba(34, 34, 34, 0.1)',
    color12: 'rgba(34, 34, 34, 0.12)',
    color18: 'rgba(34, 34, 34, 0.18)',
  },
};

const lightColors = {
  brandColors: defaultBrandColors,
  productColors: defaultProductColors,
  neutralColors: defaultNeutralColors,
  alphaColors: defaultAlphaColors,
  systemColors: defaultSystemColors,
};

/**
 * Derived from the light palette: a colour added there becomes part of the type at once.
 */
export type PrimitiveColors = typeof lightColors;

/**
 * The spread is shallow and neutralColors is replaced as a whole, not merged key by key.
 */
export const primitiveColorFactories: Record<ThemeColorScheme, PrimitiveColors> = {
  [ThemeColorScheme.light]: lightColors,
  [ThemeColorScheme.dark]: {...lightColors, neutralColors: darkNeutralColors},
};
