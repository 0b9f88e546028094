import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {EMPTY_STRING} from '../common/general';
import {useTexts} from '../content/pages/useTexts';
import {useVisit} from '../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {StateBannerTemplates} from '../ui/components/messages/StateBannerTemplates';
import {Page} from '../ui/components/pages/Page';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {findBooking} from './findBooking';
import {TripSectionList} from './overview/TripSectionList';
import {FoundBookingHeader} from './shared/lookup/FoundBookingHeader';

const readNothing = () => {};

/** The booking that was looked up. */
const BookingManuallyShownPage = () => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const styles = useStyles(makeStyles);
  const pageTexts = useTexts('bookingOverview');
  const texts = pageTexts.data;
  const {data, isSuccess} = useAppSelector(({myTrips}) => myTrips.myTripsWithBookingReference);
  const {pastTrips, upcomingTrips} = data;
  const nothing = texts.searchBooking.dialog.bookingNotFound;
  const [trip] = upcomingTrips;
  const reference = trip?.bookingReference || trip?.displayBookingReference || EMPTY_STRING;
  const isEmpty = isSuccess && pastTrips.length + upcomingTrips.length === 0;
  // It says how many days are left.
  useVisit(readNothing);

  const close = () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
      dispatch(findBooking.forget());
    }
    reportPress('Close');
  };

  return (
    <Page
      texts={pageTexts}
      isList
      header={
        <FoundBookingHeader
          title={texts.yourBooking}
          referenceLabel={texts.bookingReference}
          reference={reference}
          onClose={close}
        />
      }
    >
      {isEmpty ? (
        <StateBannerTemplates.PrimaryError
          title={nothing.title}
          desc={nothing.text}
          firstButtonLabel={nothing.primaryButtonText}
          onPressFirstButton={close}
          containerStyle={styles.empty}
        />
      ) : (
        <TripSectionList pastTrips={pastTrips} upcomingTrips={upcomingTrips} texts={texts} />
      )}
    </Page>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    empty: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
  });

export default BookingManuallyShownPage;
