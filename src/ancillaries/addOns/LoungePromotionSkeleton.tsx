/*
 * Draws grey shapes in the layout of the lounge page: a photo, three lines of description and
 * three services, with a button below. It needs only the title, which the header shows at once,
 * and it reads no data of its own.
 */
import {StyleSheet, View} from 'react-native';
import {FlightHeader} from '../../shopping/shared/FlightHeader';
import {Page} from '../../ui/components/pages/Page';
import {ButtonSkeleton} from '../../ui/components/skeletons/ButtonSkeleton';
import {IconSkeleton} from '../../ui/components/skeletons/IconSkeleton';
import {SkeletonBar} from '../../ui/components/skeletons/SkeletonBar';
import {TextSkeleton, TextSkeletonType} from '../../ui/components/skeletons/TextSkeleton';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

/** In the place of the lounge while the editors' texts load. */
export const LoungePromotionSkeleton = ({title}: {title: string}) => {
  const styles = useStyles(makeStyles);
  // The bar has the height of 206 and the corner radius of the real photo, so the content does not
  // jump when it takes over; a change there belongs here too. The words in the list serve only as
  // keys and are never shown.
  return (
    <Page texts={[]} header={<FlightHeader title={title} />} buttons={<ButtonSkeleton />}>
      <View style={styles.column}>
        <SkeletonBar height={206} borderRadius={RadiusPresetsEnum.R4} />
        <View style={styles.lines}>
          <TextSkeleton isFilled />
          <TextSkeleton isFilled />
          <TextSkeleton type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
        </View>
        {['first', 'second', 'third'].map(service => (
          <View key={service} style={styles.service}>
            <IconSkeleton width={20} height={20} />
            <TextSkeleton type={TextSkeletonType.LONG} />
          </View>
        ))}
      </View>
    </Page>
  );
};

/**
 * The gaps of column and service match those of the column and rows on the lounge page, for the
 * same reason.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    column: {gap: spacing[SpacingPresetsEnum.SP6]},
    lines: {gap: spacing[SpacingPresetsEnum.SP2]},
    service: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP3]},
  });
