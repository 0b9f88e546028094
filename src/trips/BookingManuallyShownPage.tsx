import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {EMPTY_STRING} from '../common/general';
import {useTexts} from '../content/pages/useTexts';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {Page} from '../ui/components/Page';
import {StateBannerTemplates} from '../ui/components/StateBannerTemplates';
import {BottomSheetHeader} from '../ui/controls/BottomSheetHeader';
import {Text} from '../ui/controls/Text';
import {useDeviceInsets} from '../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import {findBooking} from './findBooking';
import {TripSectionList} from './overview/TripSectionList';

/** The booking that was looked up. */
const BookingManuallyShownPage = () => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  const {top} = useDeviceInsets();
  const pageTexts = useTexts('bookingOverview');
  const texts = pageTexts.data;
  const {data, isMyTripsLoading, isSuccess, error} = useAppSelector(
    ({myTrips}) => myTrips.myTripsWithBookingReference,
  );
  const {pastTrips, upcomingTrips} = data;
  const nothing = texts.searchBooking.dialog.bookingNotFound;
  const [trip] = upcomingTrips;
  const reference = trip?.bookingReference || trip?.displayBookingReference || EMPTY_STRING;
  const isFound = !isMyTripsLoading && !error;
  const isEmpty = isSuccess && pastTrips.length + upcomingTrips.length === 0;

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
        <View style={[styles.header, {marginTop: top}]}>
          <BottomSheetHeader title={texts.yourBooking} onClose={close} />
          {isFound && reference !== EMPTY_STRING && (
            <View style={styles.reference}>
              <Text
                text={texts.bookingReference}
                presetV2={TypographyPresetsEnum.BodySRegular}
                color={text.neutral.secondary}
              />
              <Text text={reference} presetV2={TypographyPresetsEnum.BodySBold} />
            </View>
          )}
        </View>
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
    header: {
      paddingTop: spacing[SpacingPresetsEnum.SP6],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    empty: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
    reference: {flexDirection: 'row', justifyContent: 'space-between'},
  });

export default BookingManuallyShownPage;
