/*
 * Turns a variant and the theme into the colours, distances, typography and borders of list rows
 * and of the group around them. `useStyles` gets `makeRules`, whose functions close over the theme
 * and take the variant at each call; none of them depends on another having run. The skeleton
 * styles stand apart from this: they are built from measures that the caller supplies.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

/**
 * A new variant does not compile until `SPACES` has an entry for it. The other rules compare with
 * single variants, so there it silently looks like `DEFAULT` until it is given a case.
 */
export enum NavigatorCardItemVariantEnum {
  DEFAULT,
  /** In a group with a border of its own. */
  ANCILLARY_RECOMMENDATION,
  MORE_PAGE,
  YOUR_ACCOUNT,
}

const {SP0, SP1, SP2, SP3, SP4, SP5} = SpacingPresetsEnum;

/** Space in the row: top, bottom and sides, between its parts, and between title and description. */
const SPACES: Record<
  NavigatorCardItemVariantEnum,
  Record<'top' | 'bottom' | 'sides' | 'gap' | 'texts', SpacingPresetsEnum>
> = {
  [NavigatorCardItemVariantEnum.DEFAULT]: {top: SP4, bottom: SP4, sides: SP0, gap: SP4, texts: SP0},
  [NavigatorCardItemVariantEnum.ANCILLARY_RECOMMENDATION]: {
    top: SP4,
    bottom: SP4,
    sides: SP4,
    gap: SP2,
    texts: SP0,
  },
  [NavigatorCardItemVariantEnum.MORE_PAGE]: {top: SP3, bottom: SP5, sides: SP0, gap: SP3, texts: SP0},
  [NavigatorCardItemVariantEnum.YOUR_ACCOUNT]: {top: SP0, bottom: SP0, sides: SP0, gap: SP3, texts: SP1},
};

/**
 * The theme is taken apart once, and the functions below share its parts.
 */
const makeRules = ({spacing, radius, semanticColors: {surface, border, icon, text}}: Theme) => {
  const isInBorderedGroup = (variant: NavigatorCardItemVariantEnum) =>
    variant === NavigatorCardItemVariantEnum.ANCILLARY_RECOMMENDATION;
  const isOnMorePage = (variant: NavigatorCardItemVariantEnum) =>
    variant === NavigatorCardItemVariantEnum.MORE_PAGE;
  return {
    // Only `wrapperBorderColor` depends on the variant; the other colours are the same for all.
    getColorPreset: (variant: NavigatorCardItemVariantEnum) => ({
      titleTextColor: text.neutral.primary,
      descriptionTextColor: text.neutral.secondary,
      iconColor: icon.product.green,
      chevronIconColor: icon.neutral.disabled,
      wrapperBackgroundColor: surface.neutral.primary,
      wrapperBorderColor: isInBorderedGroup(variant) ? border.neutral.secondary : border.neutral.tertiary,
    }),
    // The table holds preset names, and here they become measures. `MORE_PAGE`, for example, gets
    // `spacing[SP3]` above and `spacing[SP5]` below, and one value serves both left and right.
    getSpacingPreset: (variant: NavigatorCardItemVariantEnum) => {
      // The types promise an entry for each variant. A value from outside them, met at run time,
      // gets the distances of `DEFAULT` instead of failing when it is taken apart.
      const {top, bottom, sides, gap, texts} =
        SPACES[variant] ?? SPACES[NavigatorCardItemVariantEnum.DEFAULT];
      return {
        containerPaddingTop: spacing[top],
        containerPaddingBottom: spacing[bottom],
        containerPaddingLeft: spacing[sides],
        containerPaddingRight: spacing[sides],
        gap: spacing[gap],
        textContentGap: spacing[texts],
      };
    },
    getTypographyPreset: (variant: NavigatorCardItemVariantEnum) =>
      isInBorderedGroup(variant) ? TypographyPresetsEnum.BodySBold : TypographyPresetsEnum.BodyMBold,
    // For the heading over a group of rows, not for the titles of the rows.
    getSectionTitleColorPreset: (variant: NavigatorCardItemVariantEnum) => ({
      sectionTitleTextColor: isOnMorePage(variant) ? text.neutral.tertiary : text.neutral.primary,
    }),
    // `undefined` means no frame at all. The colour is the one `getColorPreset` gives for this
    // variant as `wrapperBorderColor`, so the two should change together.
    getWrapperBorderPreset: (variant: NavigatorCardItemVariantEnum) =>
      isInBorderedGroup(variant)
        ? {borderWidth: 1, borderColor: border.neutral.secondary, borderRadius: radius[RadiusPresetsEnum.R3]}
        : undefined,
    // The line separates a row from the next, so the last one has none: three default rows get two
    // lines. `borderColor` names all sides, but only the bottom has a width.
    getItemBorderPreset: (variant: NavigatorCardItemVariantEnum, isLast: boolean) =>
      isLast || isOnMorePage(variant)
        ? undefined
        : {borderBottomWidth: 1, borderColor: border.neutral.tertiary},
  };
};

/** How a row and the group around it look, by variant. */
export const useNavigatorCardItem = () => useStyles(makeRules);

/**
 * Finished measures and not preset names, unlike the entries of `SPACES`. In a text area 200 wide
 * the two bars come out 80 and 140 wide.
 */
type SkeletonMeasures = {
  skeletonPadding: number;
  skeletonIconMarginRight: number;
  skeletonIconBorderRadius: number;
  skeletonIconSize: number;
  skeletonMargin: number;
  skeletonBorderRadius: number;
};

/** What stands for a row while its texts load. */
export const makeSkeletonStyles = ({
  skeletonPadding,
  skeletonIconMarginRight,
  skeletonIconBorderRadius,
  skeletonIconSize,
  skeletonMargin,
  skeletonBorderRadius,
}: SkeletonMeasures) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      padding: skeletonPadding,
    },
    iconBox: {marginRight: skeletonIconMarginRight},
    icon: {width: skeletonIconSize, height: skeletonIconSize, borderRadius: skeletonIconBorderRadius},
    textAreaBox: {flex: 1},
    textArea: {gap: skeletonMargin},
    shortBar: {width: '40%', height: 20, borderRadius: skeletonBorderRadius},
    longBar: {width: '70%', height: 20, borderRadius: skeletonBorderRadius},
  });
