import {StyleSheet} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';

/** Measures of the flight search, for the page and for what stands there while it loads. */
export const makeBookingEntryLayout = ({spacing, radius}: Theme) => {
  const corner = radius[RadiusPresetsEnum.R3];
  return {
    radio: {width: 20, height: 20},
    swapIcon: {width: 16, height: 16},
    ...StyleSheet.create({
      content: {
        marginHorizontal: spacing[SpacingPresetsEnum.SP6],
        marginBottom: spacing[SpacingPresetsEnum.SP6],
      },
      tripTypes: {
        flexDirection: 'row',
        gap: spacing[SpacingPresetsEnum.SP6],
        marginTop: spacing[SpacingPresetsEnum.SP2],
        marginBottom: spacing[SpacingPresetsEnum.SP6],
      },
      radioButton: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
      picker: {marginBottom: spacing[SpacingPresetsEnum.SP4]},
      searchButton: {marginTop: spacing[SpacingPresetsEnum.SP4]},
      /** A title above what was chosen. */
      field: {
        gap: spacing[SpacingPresetsEnum.SP3],
        paddingVertical: spacing[SpacingPresetsEnum.SP3],
        paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      },
      outline: {borderWidth: 1, borderRadius: corner},
      upperOutline: {
        borderWidth: 1,
        borderBottomWidth: 0,
        borderTopLeftRadius: corner,
        borderTopRightRadius: corner,
      },
      lowerOutline: {borderWidth: 1, borderBottomLeftRadius: corner, borderBottomRightRadius: corner},
      /** Over the joint of the two airports. */
      swap: {
        position: 'absolute',
        top: '39%',
        right: 24,
        zIndex: 100,
        width: 48,
        height: 32,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderRadius: radius[RadiusPresetsEnum.Full],
        paddingHorizontal: spacing[SpacingPresetsEnum.SP4],
        paddingVertical: spacing[SpacingPresetsEnum.SP2],
      },
      dates: {flexDirection: 'row'},
      // A date stays on one line on the narrowest phones.
      outboundDate: {flex: 1, borderRightWidth: 0.5, paddingRight: spacing[SpacingPresetsEnum.SP2]},
      returnDate: {flex: 1, borderLeftWidth: 0.5, paddingRight: spacing[SpacingPresetsEnum.SP2]},
    }),
  };
};
