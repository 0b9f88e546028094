import {StyleSheet} from 'react-native';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';

/** Of the next flight on home, also while it is awaited. */
export const makeCardStyle = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing[SpacingPresetsEnum.SP4],
      marginTop: spacing[SpacingPresetsEnum.SP6],
      marginHorizontal: spacing[SpacingPresetsEnum.SP6],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R4],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
  });
