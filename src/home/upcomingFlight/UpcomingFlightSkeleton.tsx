import {StyleSheet, View} from 'react-native';
import {SkeletonBar} from '../../ui/components/skeletons/SkeletonBar';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {makeCardStyle} from './cardStyle';

/** Has the shape of the next flight until that has come. */
export const UpcomingFlightSkeleton = () => {
  const {card} = useStyles(makeCardStyle);
  const styles = useStyles(makeStyles);
  return (
    <View testID="upcoming-flight-skeleton" style={card}>
      <View style={styles.row}>
        <SkeletonBar width={32} height={32} borderRadius={RadiusPresetsEnum.Full} />
        <View style={styles.texts}>
          <SkeletonBar width="50%" height={20} />
          <SkeletonBar width="40%" height={16} />
        </View>
      </View>
      <View style={styles.row}>
        <SkeletonBar width={86} height={106} borderRadius={RadiusPresetsEnum.R3} />
        <View style={styles.texts}>
          <SkeletonBar width="60%" height={20} />
          <SkeletonBar width="40%" height={20} />
        </View>
      </View>
      <SkeletonBar height={40} borderRadius={RadiusPresetsEnum.Full} />
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP3]},
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP2]},
  });
