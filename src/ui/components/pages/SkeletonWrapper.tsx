import {type ComponentType, type PropsWithChildren, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {BOTTOM_TAB_PATHS} from '../../../common/routeNames';
import {InertView} from '../../../platform/inertView';
import {BusyView} from '../../controls/speech/BusyView';
import {useLoader} from '../loading/LoaderProvider';
import {BookingEntrySkeleton} from '../skeletons/BookingEntrySkeleton';
import {HomePageSkeleton} from '../skeletons/HomePageSkeleton';
import {ManageBookingEntrySkeleton} from '../skeletons/ManageBookingEntrySkeleton';
import {MorePageSkeleton} from '../skeletons/MorePageSkeleton';

const SKELETONS: Partial<Record<string, ComponentType>> = {
  [BOTTOM_TAB_PATHS.HOME]: HomePageSkeleton,
  [BOTTOM_TAB_PATHS.BOOKING_ENTRY]: BookingEntrySkeleton,
  [BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]: ManageBookingEntrySkeleton,
  [BOTTOM_TAB_PATHS.CHECK_IN_ENTRY]: ManageBookingEntrySkeleton,
  [BOTTOM_TAB_PATHS.MORE]: MorePageSkeleton,
};

type Props = PropsWithChildren<{
  isLoading: boolean;
  /** The tab whose skeleton is shown. */
  routeName: string;
  /** While it loads nothing in the whole app can be touched, the tab bar included. */
  shouldCoverFullScreen?: boolean;
}>;

/** Lays the skeleton of a tab over its page, which loads beneath it. */
export const SkeletonWrapper = ({isLoading, routeName, shouldCoverFullScreen = false, children}: Props) => {
  const {presentLoader, dismissLoader} = useLoader();
  const Skeleton = SKELETONS[routeName] ?? View;
  useEffect(() => {
    if (shouldCoverFullScreen && isLoading) presentLoader(true);
    else dismissLoader();
  }, [isLoading, shouldCoverFullScreen, presentLoader, dismissLoader]);
  return (
    <View style={styles.tab}>
      {isLoading && (
        <BusyView style={styles.overlay}>
          <Skeleton />
        </BusyView>
      )}
      <InertView isInert={isLoading}>{children}</InertView>
    </View>
  );
};

const styles = StyleSheet.create({
  tab: {flex: 1},
  overlay: {position: 'absolute', width: '100%', height: '100%', zIndex: 10, overflow: 'hidden'},
});
