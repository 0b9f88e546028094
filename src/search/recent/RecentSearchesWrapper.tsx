/*
 * Shows the stored searches as cards in a carousel and turns a pressed card back into a search.
 * The list comes from the nextBestAction slice; the thunk handed to useVisit reads it again from
 * the repository and drops days that have passed. The shared rules turn a search into the texts of
 * its card. A press goes through toParams to the parent, which decides what follows. Deleting
 * changes no list here: the thunk removes the stored search and then has the list read again.
 */
import {useCallback} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {EMPTY_STRING} from '../../common/general';
import {useTexts} from '../../content/pages/useTexts';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {CarouselWrapper} from '../../ui/components/carousel/CarouselWrapper';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {useSpokenTexts} from '../spokenTexts';
import type {WebBasedBookingParams} from '../useBooking';
import {RecentlySearchedFlight} from './RecentlySearchedFlight';
import {type RecentSearchDTO, toDay} from './shared/convertRecentSearches';
import {
  deleteRecentlySearchedFlightForRecentSearches,
  getRecentlySearchedFlightsForRecentSearches,
} from './shared/searches';
import {useHomePageNextBestAction} from './shared/useHomePageNextBestAction';

const testIDs = {flightContainer: 'recent-searches-wrapper-flight-container'};

type Props = {
  pagePaddingStart: number;
  pagePaddingEnd: number;
  onSearchButtonPress: (search: WebBasedBookingParams) => void;
};

/**
 * The stored dates become day texts by toDay. Whether inboundFlightDate is there decides both
 * returnDate and isRoundTrip, so the two cannot contradict each other: without it they are
 * EMPTY_STRING and false.
 */
const toParams = (search: RecentSearchDTO): WebBasedBookingParams => {
  const {adultCount, childCount, infantCount, inboundFlightDate} = search;
  return {
    departurePortCode: search.departureAirportCode,
    arrivalPortCode: search.arrivalAirportCode,
    departureDate: toDay(search.outboundFlightDate),
    returnDate: inboundFlightDate ? toDay(inboundFlightDate) : EMPTY_STRING,
    isRoundTrip: Boolean(inboundFlightDate),
    passengerCounts: {adultCount, childCount, infantCount},
  };
};

/** What was searched for lately, to search for it again. */
export const RecentSearchesWrapper = ({pagePaddingStart, pagePaddingEnd, onSearchButtonPress}: Props) => {
  const dispatch = useAppDispatch();
  const texts = useTexts('recentSearches');
  // Read before isMissing is looked at, so data has to be an object even while the texts are
  // missing.
  const {title, searchButton} = texts.data;
  const {forgetSearch} = useSpokenTexts();
  const searches = useAppSelector(
    ({nextBestAction}) => nextBestAction.data.recentlySearchedFlightsForRecentSearches,
  );
  const isOn = useAppSelector(({remoteConfig}) => remoteConfig.data.recentSearchesEnabled);
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const {width} = useWindowDimensions();
  const rules = useHomePageNextBestAction();
  const {spacing} = useThemeV2().theme;

  // A day that has passed is searched for no more.
  useVisit(useCallback(() => dispatch(getRecentlySearchedFlightsForRecentSearches()), [dispatch]));

  // Stands below the hooks because React needs them called in the same order on each render. The
  // visit is therefore registered even while there is nothing to show, which lets an empty list
  // fill up later.
  if (!isOn || texts.isMissing || searches.length === 0) return <View />;
  // A single card gets the same margin on both sides. With a width of 375, a start of 24 and an
  // end of 40, one card is 375 - 24 - 24 = 327 wide, and several are 375 - 24 - 40 = 311 each.
  const paddingEnd = searches.length > 1 ? pagePaddingEnd : pagePaddingStart;
  return (
    <View style={{marginBottom: spacing[SpacingPresetsEnum.SP6]}}>
      <CarouselWrapper
        items={searches}
        title={title}
        pagePaddingStart={pagePaddingStart}
        pagePaddingEnd={pagePaddingEnd}
      >
        {searches.map(search => (
          <View key={search._id} testID={testIDs.flightContainer}>
            <RecentlySearchedFlight
              outboundFlightDate={rules.getFlightDateForRecentlySearchedFlight(
                search.outboundFlightDate,
                languageCode,
              )}
              inboundFlightDate={rules.getFlightDateForRecentlySearchedFlight(
                search.inboundFlightDate,
                languageCode,
              )}
              passengerCount={search.adultAndChildCount.toString()}
              departureAirport={rules.getDepartureAirportField(search)}
              arrivalAirport={rules.getArrivalAirportField(search)}
              imageUrl={search.imageUrl ?? EMPTY_STRING}
              buttonText={searchButton.text}
              deleteText={forgetSearch}
              componentWidth={width - pagePaddingStart - paddingEnd}
              onPress={() => {
                // Reported under the title of the carousel, not the label of the button, and
                // before the parent gets the search.
                reportPress(title);
                onSearchButtonPress(toParams(search));
              }}
              onDeletePressed={() => dispatch(deleteRecentlySearchedFlightForRecentSearches(search._id))}
            />
          </View>
        ))}
      </CarouselWrapper>
    </View>
  );
};
