/*
 * Gives font sizes and a font family to texts outside the theme's typography. Size comes from a
 * fixed table and family, weight and colour from a function, so a caller combines the two to get a
 * full style.
 */
import {type ColorValue, StyleSheet, type TextStyle} from 'react-native';
import {getOperatingSystem} from '../../platform/operatingSystem';

/** Styles of texts that name no preset of the theme. */
export enum TextPresetsEnum {
  Display2xl,
  DisplayXl,
  DisplayLg,
  DisplayMd,
  DisplaySm,
  DisplayXs,
  TextXl,
  TextLg,
  TextMd,
  TextSm,
  TextXs,
  Text2xs,
  Text3xs,
}

/**
 * The four largest sizes tighten their letters by 2% of the font size: 72 × 0.02 gives -1.44 and
 * 36 × 0.02 gives -0.72. From 30 down the spacing is left at the font's own.
 */
export const TextSytles: Record<TextPresetsEnum, TextStyle> = {
  [TextPresetsEnum.Display2xl]: {fontSize: 72, lineHeight: 90, letterSpacing: -1.44},
  [TextPresetsEnum.DisplayXl]: {fontSize: 60, lineHeight: 72, letterSpacing: -1.2},
  [TextPresetsEnum.DisplayLg]: {fontSize: 48, lineHeight: 60, letterSpacing: -0.96},
  [TextPresetsEnum.DisplayMd]: {fontSize: 36, lineHeight: 44, letterSpacing: -0.72},
  [TextPresetsEnum.DisplaySm]: {fontSize: 30, lineHeight: 38},
  [TextPresetsEnum.DisplayXs]: {fontSize: 24, lineHeight: 32},
  [TextPresetsEnum.TextXl]: {fontSize: 20, lineHeight: 30},
  [TextPresetsEnum.TextLg]: {fontSize: 18, lineHeight: 28},
  [TextPresetsEnum.TextMd]: {fontSize: 16, lineHeight: 24},
  [TextPresetsEnum.TextSm]: {fontSize: 14, lineHeight: 20},
  [TextPresetsEnum.TextXs]: {fontSize: 12, lineHeight: 18},
  [TextPresetsEnum.Text2xs]: {fontSize: 11, lineHeight: 18},
  [TextPresetsEnum.Text3xs]: {fontSize: 10, lineHeight: 18},
};

/** Android names each weight, iOS the family. */
const getPlatformSpecificFontFamily = (isSemiBold: boolean): TextStyle =>
  getOperatingSystem() === 'android'
    ? {fontFamily: isSemiBold ? 'nexa_extra_bold' : 'nexa_regular'}
    : {fontFamily: 'Nexa-Regular', fontWeight: isSemiBold ? '800' : '400'};

/**
 * Creates a new style sheet on each call, with the one entry baseTextStyle. It sets no size.
 */
export const makeStyles = (color: ColorValue, isSemiBold: boolean) =>
  StyleSheet.create({baseTextStyle: {...getPlatformSpecificFontFamily(isSemiBold), color}});
