/*
 * Combines font sizes and font faces into the text styles of the theme. A preset names one size
 * and one face, and the table builds each style once, when the module loads. Changing an entry in
 * the sizes or faces therefore alters all presets that use it.
 */
import {ThemeTypographyScheme} from './themeSchemes';

/**
 * The numbers follow the order of the list and serve only as keys; refer to presets by name, since
 * inserting one shifts those after it. The two largest headings exist in bold only.
 */
export enum TypographyPresetsEnum {
  HeadingXXLBold,
  HeadingXLBold,
  HeadingLRegular,
  HeadingLBold,
  HeadingMRegular,
  HeadingMBold,
  HeadingSRegular,
  HeadingSBold,
  HeadingXSRegular,
  HeadingXSBold,
  BodyLRegular,
  BodyLBold,
  BodyMRegular,
  BodyMBold,
  BodySRegular,
  BodySBold,
  BodyXSRegular,
  BodyXSBold,
  CaptionBodyXSRegular,
  CaptionBodyXSBold,
  CaptionBody2XSRegular,
  CaptionBody2XSBold,
}

/**
 * The weight is limited to the two that have a face below.
 */
export type TypographyStyle = {
  fontSize: number;
  lineHeight: number;
  fontFamily: string;
  fontWeight: 400 | 600;
};

/**
 * Each weight has its own font family, so the two fields must change together. The const assertion
 * keeps 400 and 600 as literal types; widened to number they would not fit the weight of a style.
 */
const faces = {
  base: {fontFamily: 'Sohne-Buch', fontWeight: 400},
  bold: {fontFamily: 'Sohne-Halbfett', fontWeight: 600},
} as const;

/**
 * Body and caption XS share the font size 12 and differ in line height, 20 against 16, so captions
 * sit tighter when they wrap.
 */
const sizes = {
  headingXXL: {fontSize: 60, lineHeight: 72},
  headingXL: {fontSize: 48, lineHeight: 72},
  headingL: {fontSize: 36, lineHeight: 56},
  headingM: {fontSize: 30, lineHeight: 48},
  headingS: {fontSize: 24, lineHeight: 36},
  headingXS: {fontSize: 20, lineHeight: 32},
  bodyL: {fontSize: 18, lineHeight: 28},
  bodyM: {fontSize: 16, lineHeight: 24},
  bodyS: {fontSize: 14, lineHeight: 20},
  bodyXS: {fontSize: 12, lineHeight: 20},
  captionXS: {fontSize: 12, lineHeight: 16},
  caption2XS: {fontSize: 11, lineHeight: 14},
};

/**
 * The two arguments have no field in common, so the order of the spreads does not matter. Body M
 * in bold becomes size 16, line height 24, Sohne-Halbfett, weight 600.
 */
const createTypographyPreset = (
  size: Pick<TypographyStyle, 'fontSize' | 'lineHeight'>,
  face: Pick<TypographyStyle, 'fontFamily' | 'fontWeight'>,
): TypographyStyle => ({...size, ...face});

/**
 * The Record type demands an entry for each preset: a new name in the enum does not compile until
 * it has a style here.
 */
const defaultTypography: Record<TypographyPresetsEnum, TypographyStyle> = {
  [TypographyPresetsEnum.HeadingXXLBold]: createTypographyPreset(sizes.headingXXL, faces.bold),
  [TypographyPresetsEnum.HeadingXLBold]: createTypographyPreset(sizes.headingXL, faces.bold),
  [TypographyPresetsEnum.HeadingLRegular]: createTypographyPreset(sizes.headingL, faces.base),
  [TypographyPresetsEnum.HeadingLBold]: createTypographyPreset(sizes.headingL, faces.bold),
  [TypographyPresetsEnum.HeadingMRegular]: createTypographyPreset(sizes.headingM, faces.base),
  [TypographyPresetsEnum.HeadingMBold]: createTypographyPreset(sizes.headingM, faces.bold),
  [TypographyPresetsEnum.HeadingSRegular]: createTypographyPreset(sizes.headingS, faces.base),
  [TypographyPresetsEnum.HeadingSBold]: createTypographyPreset(sizes.headingS, faces.bold),
  [TypographyPresetsEnum.HeadingXSRegular]: createTypographyPreset(sizes.headingXS, faces.base),
  [TypographyPresetsEnum.HeadingXSBold]: createTypographyPreset(sizes.headingXS, faces.bold),
  [TypographyPresetsEnum.BodyLRegular]: createTypographyPreset(sizes.bodyL, faces.base),
  [TypographyPresetsEnum.BodyLBold]: createTypographyPreset(sizes.bodyL, faces.bold),
  [TypographyPresetsEnum.BodyMRegular]: createTypographyPreset(sizes.bodyM, faces.base),
  [TypographyPresetsEnum.BodyMBold]: createTypographyPreset(sizes.bodyM, faces.bold),
  [TypographyPresetsEnum.BodySRegular]: createTypographyPreset(sizes.bodyS, faces.base),
  [TypographyPresetsEnum.BodySBold]: createTypographyPreset(sizes.bodyS, faces.bold),
  [TypographyPresetsEnum.BodyXSRegular]: createTypographyPreset(sizes.bodyXS, faces.base),
  [TypographyPresetsEnum.BodyXSBold]: createTypographyPreset(sizes.bodyXS, faces.bold),
  [TypographyPresetsEnum.CaptionBodyXSRegular]: createTypographyPreset(sizes.captionXS, faces.base),
  [TypographyPresetsEnum.CaptionBodyXSBold]: createTypographyPreset(sizes.captionXS, faces.bold),
  [TypographyPresetsEnum.CaptionBody2XSRegular]: createTypographyPreset(sizes.caption2XS, faces.base),
  [TypographyPresetsEnum.CaptionBody2XSBold]: createTypographyPreset(sizes.caption2XS, faces.bold),
};

export const typographyFactories = {
  [ThemeTypographyScheme.default]: defaultTypography,
  [ThemeTypographyScheme.compact]: defaultTypography,
};
