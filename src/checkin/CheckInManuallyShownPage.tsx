import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {COMPONENT_ID} from '../common/componentIds';
import {EMPTY_STRING} from '../common/general';
import {useTexts} from '../content/pages/useTexts';
import {useVisit} from '../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {clearShopping} from '../shopping/shoppingSlice';
import {FoundBookingHeader} from '../trips/shared/lookup/FoundBookingHeader';
import {Spinner} from '../ui/components/loading/Spinner';
import {GeneralInformationModalTemplates} from '../ui/components/messages/GeneralInformationModalTemplates';
import {StateBannerTemplates} from '../ui/components/messages/StateBannerTemplates';
import {Page} from '../ui/components/pages/Page';
import {AccessibilityRoles} from '../ui/controls/speech/AccessibilityRoles';
import {Text} from '../ui/controls/texts/Text';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import {CheckInCard} from './CheckInCard';
import {getCheckInFromBookingReferance, resetCheckInFormDataFromBookingReference} from './checkInSlice';
import {useCheckInPress} from './entry/useCheckInPress';
import {useShowBoardingPasses} from './shared/useShowBoardingPasses';

const {SEARCH_RESULT_CHECK_IN, SEARCH_RESULT_CLOSE} = COMPONENT_ID.checkIn;

/** The flights of the booking that was looked up. */
const CheckInManuallyShownPage = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(makeStyles);
  const pageTexts = useTexts('checkIn');
  const {header, subHeader, searchCheckIn} = pageTexts.data;
  const found = useAppSelector(({checkIn}) => checkIn.checkInWithBookingReferance);
  const formData = useAppSelector(({checkIn}) => checkIn.checkInFormData);
  const {checkInOpenData, flightActiveData, upcomingData, isLoading, isSuccess, error} = found;

  // Somebody may have checked in, though nobody heard of it.
  useVisit(
    useCallback(() => {
      dispatch(getCheckInFromBookingReferance(formData));
    }, [dispatch, formData]),
  );

  const {checkIn, isCheckInPending, failedModal} = useCheckInPress(pageTexts.data, 'trips');
  const showBoardingPasses = useShowBoardingPasses();
  const close = () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
      dispatch(clearShopping());
      dispatch(resetCheckInFormDataFromBookingReference());
    }
    reportPress(SEARCH_RESULT_CLOSE, SEARCH_RESULT_CLOSE);
  };

  const sections = [
    {title: subHeader.readyForCheckIn, flights: checkInOpenData},
    {title: subHeader.otherFlightsInThisBooking, flights: [...flightActiveData, ...upcomingData]},
  ].filter(({flights}) => flights.length > 0);
  const isWaiting = isCheckInPending || (isLoading && sections.length === 0);
  // Cancelled since, or flown.
  const hasGone = !isWaiting && sections.length === 0 && (isSuccess || error !== undefined);
  const nothing = searchCheckIn.dialog.bookingNotFound;
  const reference = sections[0]?.flights[0]?.displayBookingReference ?? EMPTY_STRING;

  return (
    <Page
      texts={pageTexts}
      bodyStyle={styles.body}
      header={
        <FoundBookingHeader
          title={header.yourBooking}
          referenceLabel={header.bookingReference}
          reference={reference}
          onClose={close}
        />
      }
    >
      {isWaiting && <Spinner text={pageTexts.data.loading} />}
      {hasGone && (
        <StateBannerTemplates.PrimaryError
          title={nothing.title}
          desc={nothing.text}
          firstButtonLabel={nothing.primaryButtonText}
          onPressFirstButton={close}
        />
      )}
      {!isWaiting &&
        sections.map(({title, flights}) => (
          <View key={title} style={styles.section}>
            <Text
              text={title}
              accessibilityRole={AccessibilityRoles.HEADER}
              presetV2={TypographyPresetsEnum.BodyLBold}
            />
            {flights.map(flight => (
              <CheckInCard
                key={flight.flightId}
                flight={flight}
                checkInDTO={pageTexts.data}
                onPressCheckInButton={() => {
                  reportPress(SEARCH_RESULT_CHECK_IN, SEARCH_RESULT_CHECK_IN);
                  checkIn(flight);
                }}
                onPressBoardingPassButton={() => showBoardingPasses(flight, 'unrestricted')}
              />
            ))}
          </View>
        ))}
      <GeneralInformationModalTemplates.Error {...failedModal} />
    </Page>
  );
};

export default CheckInManuallyShownPage;

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    body: {gap: spacing[SpacingPresetsEnum.SP6], paddingTop: spacing[SpacingPresetsEnum.SP4]},
    section: {gap: spacing[SpacingPresetsEnum.SP4]},
  });
