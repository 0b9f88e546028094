import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

export enum InfoTextBadgeType {
  NEUTRAL,
  SUCCESS,
  INFORMATION,
  ALERT,
  WARNING,
}

export enum InfoTextBadgeSize {
  S,
  M,
  L,
}

const makeRules = ({spacing, radius, semanticColors: {surface, border, icon, text}}: Theme) => {
  const neutral = {
    background: surface.neutral.secondary,
    border: border.neutral.secondary,
    icon: icon.neutral.secondary,
    text: text.neutral.secondary,
  };
  const colors: Record<InfoTextBadgeType, typeof neutral> = {
    [InfoTextBadgeType.NEUTRAL]: neutral,
    [InfoTextBadgeType.SUCCESS]: {
      background: surface.system.success.default,
      border: border.system.success.default,
      icon: icon.system.success.primary,
      text: text.system.success.default,
    },
    [InfoTextBadgeType.INFORMATION]: {
      background: surface.system.info.default,
      border: border.system.info,
      icon: icon.system.info.primary,
      text: text.system.info.default,
    },
    [InfoTextBadgeType.ALERT]: {
      background: surface.system.error.default,
      border: border.system.error.default,
      icon: icon.system.error.primary,
      text: text.system.error.default,
    },
    [InfoTextBadgeType.WARNING]: {
      background: surface.system.warning.default,
      border: border.system.warning,
      icon: icon.system.warning.primary,
      text: text.system.warning.default,
    },
  };
  const colorsOf = (type = InfoTextBadgeType.NEUTRAL) => colors[type] ?? neutral;
  return {
    getBorderPreset: (type?: InfoTextBadgeType) => ({
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R2],
      borderColor: colorsOf(type).border,
    }),
    getBackgroundColor: (type?: InfoTextBadgeType) => colorsOf(type).background,
    getIconColor: (type?: InfoTextBadgeType) => colorsOf(type).icon,
    getTextColor: (type?: InfoTextBadgeType) => colorsOf(type).text,
    getSpacingValues: (size?: InfoTextBadgeSize) =>
      size === InfoTextBadgeSize.S
        ? {
            paddingVertical: spacing[SpacingPresetsEnum.SP1],
            paddingHorizontal: spacing[SpacingPresetsEnum.SP2],
          }
        : {
            paddingVertical: spacing[SpacingPresetsEnum.SP2],
            paddingHorizontal: spacing[SpacingPresetsEnum.SP3],
          },
    getIconSize: (size?: InfoTextBadgeSize) =>
      size === InfoTextBadgeSize.S || size === InfoTextBadgeSize.M ? 16 : 20,
    getTextPreset: (size?: InfoTextBadgeSize) => {
      if (size === InfoTextBadgeSize.S) return TypographyPresetsEnum.CaptionBodyXSBold;
      return size === InfoTextBadgeSize.M ? TypographyPresetsEnum.BodySBold : TypographyPresetsEnum.BodyMBold;
    },
  };
};

/** How a badge looks, by its type and size. */
export const useInfoTextBadge = () => useStyles(makeRules);
