import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {getImageCardWidth, makeHomeLayout} from '../../ui/components/layout/homeLayout';
import {SkeletonBar} from '../../ui/components/skeletons/SkeletonBar';
import {Divider} from '../../ui/controls/Divider';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

/** Keeps the place of what is recommended: what lies below would move under the finger otherwise. */
export const RecommendedFlightSkeleton = () => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {width} = useWindowDimensions();
  return (
    <View style={styles.block}>
      <SkeletonBar width="45%" height={24} />
      <SkeletonBar width="75%" height={20} />
      <View style={[layout.card, styles.card, {width: getImageCardWidth(width)}]}>
        <View style={styles.trip}>
          <View style={styles.texts}>
            <SkeletonBar width="60%" height={20} />
            <SkeletonBar width="50%" height={20} />
            <SkeletonBar width="80%" height={16} />
          </View>
          <SkeletonBar width={72} height={92} borderRadius={RadiusPresetsEnum.R2} />
        </View>
        <Divider />
        <View style={styles.footer}>
          <SkeletonBar width="25%" height={20} />
          <SkeletonBar width="25%" height={36} borderRadius={RadiusPresetsEnum.Full} />
        </View>
      </View>
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    block: {
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingTop: spacing[SpacingPresetsEnum.SP6],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    card: {marginTop: spacing[SpacingPresetsEnum.SP3], borderColor: border.neutral.tertiary},
    trip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP4],
    },
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP2]},
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing[SpacingPresetsEnum.SP3],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP4],
    },
  });
