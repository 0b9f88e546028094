/*
 * Stands in for a radio button and its label, within the booking entry layout's own radio button
 * style.
 */
import {View} from 'react-native';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useStyles} from '../../theme/ThemeProviderV2';
import {makeBookingEntryLayout} from '../layout/bookingEntryLayout';
import {IconSkeleton} from './IconSkeleton';
import {TextSkeleton, TextSkeletonType} from './TextSkeleton';

export const RadioButtonSkeleton = () => {
  const layout = useStyles(makeBookingEntryLayout);
  // The full radius comes after the spread, so it wins over a radius in the layout.
  return (
    <View style={layout.radioButton}>
      <IconSkeleton {...layout.radio} borderRadius={RadiusPresetsEnum.Full} />
      <TextSkeleton type={TextSkeletonType.SHORT} />
    </View>
  );
};
