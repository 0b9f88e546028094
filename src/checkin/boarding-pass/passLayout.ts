import {StyleSheet, useWindowDimensions} from 'react-native';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';

const SMALL_SCREEN_HEIGHT = 785;

export const isSmallScreen = (height: number) => height < SMALL_SCREEN_HEIGHT;

/** How much of the screen a pass takes. */
export const usePassSize = () => {
  const {width, height} = useWindowDimensions();
  const isSmall = isSmallScreen(height);
  return {width, height: isSmall ? 560 : 602, isSmall};
};

/** The shape of a pass, for what stands there until it comes and when it does not. */
export const makePassLayout = ({spacing, radius, semanticColors: {surface}}: Theme) => {
  const corner = radius[RadiusPresetsEnum.R6];
  return StyleSheet.create({
    pass: {flex: 1, paddingHorizontal: spacing[SpacingPresetsEnum.SP4]},
    band: {
      height: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing[SpacingPresetsEnum.SP4],
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
      backgroundColor: surface.product.green,
    },
    body: {
      flex: 1,
      padding: spacing[SpacingPresetsEnum.SP4],
      borderBottomLeftRadius: corner,
      borderBottomRightRadius: corner,
      backgroundColor: surface.neutral.primary,
    },
  });
};
