import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnalyticsEvents} from '../analytics/useAnalyticsEvents';
import {useTexts} from '../content/pages/useTexts';
import {useIsLoggingIn} from '../core/navigation/useIsLoggingIn';
import {Spinner} from '../ui/components/loading/Spinner';
import {StateBannerTemplates} from '../ui/components/messages/StateBannerTemplates';
import {useNews} from '../ui/components/messages/useNews';
import {TabPage} from '../ui/components/pages/TabPage';
import {TabHeader} from '../ui/controls/TabHeader';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {GuestTrips} from './overview/GuestTrips';
import {MemberTrips} from './overview/MemberTrips';
import {SegmentedButtonKeyEnum} from './overview/SegmentedButtonKeyEnum';
import {TripSegments} from './overview/TripSegments';
import {useShownTrips, useTripSegment} from './overview/useShownTrips';
import {useTripRoads} from './overview/useTripRoads';
import {useLostBooking} from './shared/lookup/useLostBooking';

const ManageBookingEntry = () => {
  const pageTexts = useTexts('bookingOverview');
  const texts = pageTexts.data;
  const styles = useStyles(makeStyles);
  const {isLoggedIn, hasStoredTrip, trips, isLoading, error, load} = useShownTrips();
  const lostBooking = useLostBooking(error, texts.searchBooking);
  const [segment, setSegment] = useTripSegment();
  const news = useNews(texts.generalNewsItems);
  const {logIn, findBooking} = useTripRoads(texts.dialogs.login.primaryButtonText);
  const {onScreenErrorEvent} = useAnalyticsEvents();
  const isLoggingIn = useIsLoggingIn();

  const reportFailure = useEffectEvent(() => {
    const {title, text} = texts.dialogs.failedToLoad;
    onScreenErrorEvent({error_name: title, error_text: text, error_type: 'technical'});
  });
  const hasMemberFailed = isLoggedIn && Boolean(error);
  useEffect(() => {
    if (hasMemberFailed) reportFailure();
  }, [hasMemberFailed]);

  const getBody = () => {
    if (hasMemberFailed && !isLoading)
      return (
        <StateBannerTemplates.PrimaryError
          {...texts.failedToLoadStateBanner}
          onPressFirstButton={load}
          containerStyle={styles.failure}
        />
      );
    if (isLoading) return <Spinner text={texts.loading} />;
    const shared = {isPast: segment === SegmentedButtonKeyEnum.Past, texts, news, findBooking};
    return (
      <>
        <View style={styles.segments}>
          <TripSegments labels={texts.tabLabels} segment={segment} onChange={setSegment} />
        </View>
        {isLoggedIn ? (
          <MemberTrips {...shared} trips={trips} />
        ) : (
          <GuestTrips
            {...shared}
            trips={hasStoredTrip && !lostBooking ? trips.upcomingTrips : undefined}
            retry={hasStoredTrip && !lostBooking && error ? load : undefined}
            lostBooking={lostBooking}
            logIn={logIn}
          />
        )}
      </>
    );
  };

  return (
    <TabPage
      texts={pageTexts}
      isLoading={isLoggingIn || (isLoggedIn && isLoading)}
      shouldCoverFullScreen={isLoggingIn}
    >
      <TabHeader
        title={texts.title}
        textTestId="my-trips-title"
        onIconPress={findBooking}
        iconTestId="my-trips-add-icon"
        iconAccessibilityLabel={texts.searchBooking.title}
      />
      {getBody()}
    </TabPage>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    failure: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
    segments: {
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });

export default ManageBookingEntry;
