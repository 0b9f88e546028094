/*
 * Gives an alert its borders, paddings and gaps for one of two placements. The table holds theme
 * keys and not sizes, and the hook looks these up in the current theme, so the results follow a
 * change of theme.
 */
import {AlertVariantEnum} from '../../../content/elements/componentTexts';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useThemeV2} from '../../theme/ThemeProviderV2';

const {R0, R3} = RadiusPresetsEnum;
const {SP1, SP2, SP4, SP6} = SpacingPresetsEnum;

/** A band from edge to edge, or a card. */
const PLACEMENTS = {
  [AlertVariantEnum.FULL_WIDTH]: {sideBorder: 0, radius: R0, sidePadding: SP6},
  [AlertVariantEnum.FLOATING]: {sideBorder: 1, radius: R3, sidePadding: SP4},
};

/** Borders and spaces of an alert by where it stands. */
export const useAlert = ({variant}: {variant: AlertVariantEnum}) => {
  const {spacing, radius, semanticColors} = useThemeV2().theme;
  // The getters below read from this without a check, so a new variant needs its own entry in
  // `PLACEMENTS`.
  const placement = PLACEMENTS[variant];
  return {
    // Top and bottom lines are drawn in both placements. FULL_WIDTH has side borders of 0,
    // FLOATING has 1 all round.
    getBorderPreset: () => ({
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderLeftWidth: placement.sideBorder,
      borderRightWidth: placement.sideBorder,
      borderRadius: radius[placement.radius],
    }),
    getPaddingPreset: () => ({
      paddingVertical: spacing[SP4],
      paddingHorizontal: spacing[placement.sidePadding],
    }),
    getGapPreset: () => ({
      rows: spacing[SP1],
      rowEnds: spacing[SP2],
      icon: spacing[SP2],
      pagination: spacing[SP2],
    }),
    disabledIconColor: semanticColors.icon.neutral.opacity,
  };
};
