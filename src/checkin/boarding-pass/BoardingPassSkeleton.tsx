import {StyleSheet, View} from 'react-native';
import {IconSkeleton} from '../../ui/components/skeletons/IconSkeleton';
import {TextSkeleton, TextSkeletonType} from '../../ui/components/skeletons/TextSkeleton';
import {BusyView} from '../../ui/controls/speech/BusyView';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {makePassLayout} from './passLayout';

const {VERY_SHORT, SHORT, SHORT_MEDIUM_WIDTH, MEDIUM, LONG} = TextSkeletonType;

/** Each pair is a name with its value below. */
const Pairs = ({count}: {count: number}) => (
  <View style={styles.row}>
    {Array.from({length: count}, (_, pair) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change places.
      <View key={pair} style={styles.pair}>
        <TextSkeleton type={VERY_SHORT} />
        <TextSkeleton type={VERY_SHORT} />
      </View>
    ))}
  </View>
);

/** The shape of a pass, until it comes. */
export const BoardingPassSkeleton = () => {
  const layout = useStyles(makePassLayout);
  const {white80} = useThemeV2().theme.semanticColors.surface.alpha;
  return (
    <BusyView testID="boarding-pass-skeleton" style={layout.pass}>
      <View style={layout.band}>
        <TextSkeleton type={SHORT_MEDIUM_WIDTH} color={white80} />
        <IconSkeleton color={white80} />
      </View>
      <View style={[layout.body, styles.body]}>
        <View style={styles.row}>
          <TextSkeleton type={SHORT} />
          <TextSkeleton type={VERY_SHORT} />
        </View>
        <Pairs count={2} />
        <View style={styles.code}>
          <IconSkeleton width={140} height={140} />
          <TextSkeleton type={SHORT} />
        </View>
        <Pairs count={3} />
        <Pairs count={3} />
        <View style={styles.code}>
          <TextSkeleton type={LONG} />
          <TextSkeleton type={MEDIUM} />
        </View>
      </View>
    </BusyView>
  );
};

const styles = StyleSheet.create({
  body: {justifyContent: 'space-between', overflow: 'hidden'},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  pair: {gap: 4},
  code: {alignItems: 'center', gap: 4},
});
