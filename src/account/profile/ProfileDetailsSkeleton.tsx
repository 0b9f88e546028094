import {StyleSheet, View} from 'react-native';
import {IconSkeleton} from '../../ui/components/skeletons/IconSkeleton';
import {TextSkeleton, TextSkeletonType} from '../../ui/components/skeletons/TextSkeleton';
import {BusyView} from '../../ui/controls/speech/BusyView';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

const testIDs = {container: 'profile-details-skeleton'};

/** Stands for the rows of a profile. */
export const ProfileDetailsSkeleton = () => {
  const styles = useStyles(makeStyles);
  return (
    <BusyView testID={testIDs.container} style={styles.rows}>
      {[1, 2, 3, 4].map(row => (
        <View key={row} style={styles.row}>
          <IconSkeleton />
          <View style={styles.texts}>
            <TextSkeleton type={TextSkeletonType.MEDIUM} />
            <TextSkeleton type={TextSkeletonType.SHORT} />
          </View>
        </View>
      ))}
    </BusyView>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    rows: {gap: spacing[SpacingPresetsEnum.SP6]},
    row: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP4]},
    texts: {gap: spacing[SpacingPresetsEnum.SP2]},
  });
