import {StyleSheet} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';

export const SEGMENTED_BUTTONS_HEIGHT = 44;

/** Measures of the trips and of the check-in tab, for the pages and for what stands there while they load. */
export const makeTripsLayout = ({spacing, radius}: Theme) => {
  const corner = radius[RadiusPresetsEnum.R4];
  return {
    image: {width: '100%', height: 175} as const,
    dateIcon: {width: 20, height: 20},
    chevron: {width: 16, height: 16},
    ...StyleSheet.create({
      page: {gap: spacing[SpacingPresetsEnum.SP4]},
      content: {gap: spacing[SpacingPresetsEnum.SP4], paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
      section: {gap: spacing[SpacingPresetsEnum.SP4]},
      banner: {gap: spacing[SpacingPresetsEnum.SP3], padding: spacing[SpacingPresetsEnum.SP6]},
      bannerTexts: {gap: spacing[SpacingPresetsEnum.SP2]},
      bannerButton: {
        paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
        paddingBottom: spacing[SpacingPresetsEnum.SP6],
      },
      card: {overflow: 'hidden', borderWidth: 1, borderRadius: corner},
      cardImage: {borderTopLeftRadius: corner, borderTopRightRadius: corner},
      cardBody: {gap: spacing[SpacingPresetsEnum.SP4], padding: spacing[SpacingPresetsEnum.SP4]},
      cardDates: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
      cardRoute: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between'},
      cardAirports: {gap: spacing[SpacingPresetsEnum.SP2]},
    }),
  };
};
