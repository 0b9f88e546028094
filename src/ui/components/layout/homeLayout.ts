import {StyleSheet} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';

/** The green band at the top, without the device's inset. */
export const HOME_HEADER_HEIGHT = 134;

/** The next picture card shows at the edge of the screen. */
export const getImageCardWidth = (windowWidth: number) => windowWidth - 72;

/** Measures of the home tab, for the page and for what stands there while it loads. */
export const makeHomeLayout = ({spacing, radius}: Theme) => {
  const corner = radius[RadiusPresetsEnum.R4];
  return StyleSheet.create({
    header: {
      gap: spacing[SpacingPresetsEnum.SP4],
      paddingTop: spacing[SpacingPresetsEnum.SP6],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    greeting: {flexDirection: 'row', justifyContent: 'space-between'},
    searchButton: {
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.Full],
    },
    searchButtonContent: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
      paddingVertical: spacing[SpacingPresetsEnum.SP4],
      // It is centred: no more than a long text needs, or the smallest phone cuts off its end.
      paddingHorizontal: spacing[SpacingPresetsEnum.SP2],
    },
    content: {flex: 1, paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
    carousel: {gap: spacing[SpacingPresetsEnum.SP2], paddingTop: spacing[SpacingPresetsEnum.SP8]},
    cards: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP3]},
    card: {borderWidth: 1, borderRadius: corner},
    cardImage: {
      height: 172,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
    },
    cardTexts: {
      justifyContent: 'center',
      padding: spacing[SpacingPresetsEnum.SP4],
      borderBottomLeftRadius: corner,
      borderBottomRightRadius: corner,
    },
    cardFooter: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: spacing[SpacingPresetsEnum.SP2],
    },
    offers: {marginTop: spacing[SpacingPresetsEnum.SP8]},
    offersTitle: {marginBottom: spacing[SpacingPresetsEnum.SP4]},
  });
};
