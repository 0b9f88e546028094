/*
 * Shows the check-in flights in two segments, or a banner that says why there are none. The parent
 * supplies the lists, their loading state and the actions; this component keeps just the chosen
 * segment and a count that tells when the upcoming list changes. From these it works out one block
 * for what is missing, which fills an empty segment or stands below the cards that are known. The
 * presence of the log-in action is what marks a guest, and it changes the banners, the heading and
 * the test IDs.
 */
import {useFocusEffect} from '@react-navigation/native';
import {type ReactNode, useCallback, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {EXTENDED_ROUTE_NAME_FOR_ANALYTICS as VIEW} from '../../analytics/screens';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import {isGivenDatePast} from '../../common/dates';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {Spinner} from '../../ui/components/loading/Spinner';
import InfoSectionWrapperWithDisruptionBanners from '../../ui/components/messages/InfoSectionWrapperWithDisruptionBanners';
import {StateBannerTemplates} from '../../ui/components/messages/StateBannerTemplates';
import {useNews} from '../../ui/components/messages/useNews';
import {ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {useTryAgain} from '../../ui/controls/buttons/useTryAgain';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {CheckInCard} from '../CheckInCard';
import type {CheckInListState} from '../checkInSlice';
import type {CheckInFlightDTO} from '../convertCheckInFlights';
import {CheckInEntrySegmentedButtons} from './CheckInEntrySegmentedButtons';
import {type CheckInTabKey, CheckInTabKeys} from './CheckInTabKeys';

const {CHECK_IN_FOR_ANOTHER_FLIGHT, FAILED_LOAD_TRY_AGAIN} = COMPONENT_ID.checkIn;
/**
 * Used where the banner stands below flights, so that its button does not compete with those on
 * the cards.
 */
const SECONDARY = {type: ButtonTypesEnum.Secondary};

/** Somebody has a pass for it and may stand at its gate, however late it is. */
const isLeaving = ({scheduledTimeArrival, passengers}: CheckInFlightDTO) =>
  !isGivenDatePast(scheduledTimeArrival) &&
  passengers.some(({checkInStatus}) => checkInStatus === 'CheckedIn');

type Props = {
  checkInDTO: CheckInPageDTO;
  /**
   * The lists arrive already sorted; the code below regroups them but does not sort again.
   */
  checkInData: CheckInListState;
  /** Asks for the flights again. */
  load: () => void;
  onCheckIn: (flight: CheckInFlightDTO) => void;
  onBoardingPass: (flight: CheckInFlightDTO) => void;
  findFlight: () => void;
  /** For guests, who see no more than the booking that they looked up. */
  logIn?: () => void;
  /** Says that the airline no longer knows that booking. */
  lostBooking?: string;
};

/** The flights of a customer or of a guest, or why there are none. */
export const CheckInFlights = ({
  checkInDTO: texts,
  checkInData: {checkInOpenData, flightActiveData, upcomingData, error, isLoading, isSuccess},
  load,
  onCheckIn,
  onBoardingPass,
  findFlight,
  logIn,
  lostBooking,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {screenViewEvent} = useAnalyticsEvents();
  const [segment, setSegment] = useState<CheckInTabKey>(CheckInTabKeys.CheckIn);
  const isUpcoming = segment === CheckInTabKeys.Upcoming;
  // A closed flight leads the list while it has not arrived and at least one passenger has checked
  // in. Other closed flights go below the open ones. The two filters are each other's opposite, so
  // no active flight is shown twice or lost.
  const current = [
    // Above the pass for the way back, which may be there as well.
    ...flightActiveData.filter(isLeaving),
    ...checkInOpenData,
    ...flightActiveData.filter(flight => !isLeaving(flight)),
  ];
  // Whoever waits for the only check-in to come goes along when it opens.
  const [upcomingCount, setUpcomingCount] = useState(upcomingData.length);
  // State is set while rendering, so React renders again before the old segment reaches the
  // screen. Storing the new length first makes the condition false on that next pass, which
  // prevents a loop. Example: the count goes from 1 to 0 while one flight is current, and the
  // segment turns to CheckIn; with no current flight it stays where it is.
  if (upcomingCount !== upcomingData.length) {
    setUpcomingCount(upcomingData.length);
    if (upcomingData.length === 0 && current.length > 0) setSegment(CheckInTabKeys.CheckIn);
  }
  const news = useNews(texts.generalNewsItems);
  const {isButtonDisabled: isTriedOften, handleTryAgain} = useTryAgain(load);
  // Reports a view each time the screen gains focus and when the segment changes during focus.
  // Without useCallback the effect would run again after every render.
  useFocusEffect(
    useCallback(
      () => screenViewEvent(isUpcoming ? VIEW.CHECK_IN_ENTRY_UPCOMING : VIEW.CHECK_IN_ENTRY_OPEN),
      [screenViewEvent, isUpcoming],
    ),
  );

  // The press is reported under the label that the traveller saw, which comes from the content.
  const tryAgain = () => {
    reportPress(texts.loadingFailedStateBanner.firstButtonLabel, FAILED_LOAD_TRY_AGAIN);
    handleTryAgain();
  };
  const findAnother = () => {
    reportPress(CHECK_IN_FOR_ANOTHER_FLIGHT, CHECK_IN_FOR_ANOTHER_FLIGHT);
    findFlight();
  };

  // Wraps a banner that stands without a list. The news comes with the wrapper here, whereas above
  // a list it is placed in the header.
  const say = (banner: ReactNode) => (
    <InfoSectionWrapperWithDisruptionBanners generalNewsItems={texts.generalNewsItems}>
      {banner}
    </InfoSectionWrapperWithDisruptionBanners>
  );
  // The title of a lost booking is spread after the general texts, so it replaces theirs. Below
  // flights the banner gets the secondary button and is told that a trip exists.
  const logInBanner = (isBelowFlights: boolean) => (
    <StateBannerTemplates.Information
      {...texts.loginRequiredStateBanner}
      {...(lostBooking && {title: lostBooking})}
      isLogoutUserTripExists={isBelowFlights}
      firstButton={isBelowFlights ? SECONDARY : undefined}
      onPressFirstButton={logIn}
      onPressSecondButton={findAnother}
    />
  );

  // Stays away during a new attempt, so the old error does not stand beside it, and also when the
  // booking is lost, since the log-in banner then tells the reason. After too many tries the retry
  // button has no handler, while finding another flight remains possible.
  const failure = error && !isLoading && !lostBooking && (
    <StateBannerTemplates.PrimaryError
      {...texts.loadingFailedStateBanner}
      containerStyle={styles.failure}
      onPressFirstButton={isTriedOften ? undefined : tryAgain}
      onPressSecondButton={findAnother}
    />
  );
  /** For the flights that are not known, as after a check-in. Others may be. */
  const missing = failure || (isLoading && !isSuccess && <Spinner />);
  // With no flights at all the segments are left out too, but only for a failure or a guest. A
  // customer without flights keeps them and reads a banner for each segment. A failure goes before
  // the log-in banner.
  if (current.length + upcomingData.length === 0 && (failure || logIn))
    return say(failure || logInBanner(false));

  const flights = isUpcoming ? upcomingData : current;
  // A function, so that the banner is built only when nothing is missing. A guest comes here when
  // one segment is empty and the other is not.
  const getNothing = () =>
    logIn ? (
      logInBanner(false)
    ) : (
      <StateBannerTemplates.Information
        {...(isUpcoming ? texts.noUpcomingForCheckInStateBanner : texts.noFlightForCheckInStateBanner)}
        onPressFirstButton={findAnother}
      />
    );
  // The spinner appears only while nothing has loaded successfully yet; a later reload leaves the
  // ordinary banner in place. Changing the list's key with the segment mounts a new list, which
  // resets the scroll position. Item keys join booking and flight, because one booking can hold
  // several flights and the flight alone need not tell two bookings apart.
  return (
    <>
      <View style={styles.segments}>
        <CheckInEntrySegmentedButtons
          checkInDTO={texts}
          selectedButtonKey={segment}
          setSelectedButtonKey={setSegment}
        />
      </View>
      {flights.length === 0 ? (
        say(missing || getNothing())
      ) : (
        <FlatList
          // Each segment begins at its top.
          key={segment}
          data={flights}
          keyExtractor={({bookingReference, flightId}) => `${bookingReference} ${flightId}`}
          initialNumToRender={2}
          maxToRenderPerBatch={1}
          windowSize={5}
          ListHeaderComponent={
            <>
              {news && <View style={styles.news}>{news}</View>}
              {logIn && (
                <Text
                  text={texts.lastSearchedFlight.details}
                  presetV2={TypographyPresetsEnum.BodyLBold}
                  extraStyle={styles.row}
                />
              )}
            </>
          }
          renderItem={({item, index}) => (
            <View style={styles.row}>
              <CheckInCard
                flight={item}
                checkInDTO={texts}
                onPressCheckInButton={() => onCheckIn(item)}
                onPressBoardingPassButton={() => onBoardingPass(item)}
                testID={logIn ? undefined : `check-in-card-group-${index}`}
              />
            </View>
          )}
          ListFooterComponent={
            <View style={styles.row}>
              {missing ||
                (logIn ? (
                  logInBanner(true)
                ) : (
                  <StateBannerTemplates.Information
                    {...texts.doYouHaveMoreFlightsStateBanner}
                    firstButton={SECONDARY}
                    onPressFirstButton={findAnother}
                  />
                ))}
            </View>
          }
        />
      )}
    </>
  );
};

/**
 * The cards, the guest's heading and the footer share one row style, which keeps their edges in
 * line.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    segments: {
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    news: {paddingBottom: spacing[SpacingPresetsEnum.SP6]},
    // Flights may stand above.
    failure: {paddingTop: spacing[SpacingPresetsEnum.SP4]},
    row: {
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });
