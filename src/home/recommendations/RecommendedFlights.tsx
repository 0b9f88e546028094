import {StyleSheet, View} from 'react-native';
import {RecommenderActionType} from '../../analytics/eventValues';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {convertISODateToSpecificFormat, DEFAULT_BBL_DATE_FORMAT} from '../../common/dates';
import {EMPTY_STRING} from '../../common/general';
import {useTexts} from '../../content/pages/useTexts';
import {useAppSelector} from '../../core/store/hooks';
import {useHomePageNextBestAction} from '../../search/recent/shared/useHomePageNextBestAction';
import {useWebBasedBookingContext} from '../../search/shared/WebBasedBookingWrapper';
import {CarouselWrapper} from '../../ui/components/carousel/CarouselWrapper';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {createRecommenderEventParams} from './createRecommenderEventParams';
import {RecommendedFlight} from './RecommendedFlight';
import {RecommendedFlightSkeleton} from './RecommendedFlightSkeleton';
import type {RecommendedTrip} from './useRecommendedFlights';

const testIDs = {
  container: 'homepage-next-best-action',
  emptyContainer: 'homepage-next-best-action-empty-container',
  flightContainer: 'homepage-next-best-action-flight-container',
};

const ONE_ADULT = {adultCount: 1, childCount: 0, infantCount: 0};

const toDay = (text?: string) =>
  text ? convertISODateToSpecificFormat(text, undefined, DEFAULT_BBL_DATE_FORMAT) : EMPTY_STRING;

type Props = {
  pagePaddingStart: number;
  pagePaddingEnd: number;
  trips: readonly RecommendedTrip[];
  /** They may still come. */
  isExpected: boolean;
};

/** Flights that the airline thinks the traveller would like. */
export const RecommendedFlights = ({pagePaddingStart, pagePaddingEnd, trips, isExpected}: Props) => {
  const styles = useStyles(makeStyles);
  const texts = useTexts('flightRecommender');
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const {startWebBasedBookingFlow} = useWebBasedBookingContext();
  const rules = useHomePageNextBestAction();

  const book = ({outboundFlight, inboundFlight}: RecommendedTrip) => {
    const price = rules.calculateTotalPrice({outboundFlight, inboundFlight});
    analyticsEvents.recommenderBlockEvent(
      RecommenderActionType.SELECTED,
      ...createRecommenderEventParams(outboundFlight, price, inboundFlight),
    );
    startWebBasedBookingFlow({
      departurePortCode: outboundFlight.departureAirportCode ?? EMPTY_STRING,
      arrivalPortCode: outboundFlight.arrivalAirportCode ?? EMPTY_STRING,
      departureDate: toDay(outboundFlight.departureDate),
      returnDate: toDay(inboundFlight?.departureDate),
      isRoundTrip: Boolean(inboundFlight),
      passengerCounts: ONE_ADULT,
    });
  };

  const areTextsDue = trips.length > 0 && texts.isMissing && texts.isLoading;
  if (isExpected || areTextsDue) return <RecommendedFlightSkeleton />;
  if (trips.length === 0 || texts.isMissing) return <View testID={testIDs.emptyContainer} />;
  return (
    <View testID={testIDs.container} style={styles.block}>
      <CarouselWrapper
        items={trips}
        title={texts.data.title}
        disclaimer={texts.data.disclaimer}
        pagePaddingStart={pagePaddingStart}
        pagePaddingEnd={pagePaddingEnd}
      >
        {trips.map(trip => {
          const {outboundFlight, inboundFlight} = trip;
          return (
            <View key={JSON.stringify([outboundFlight, inboundFlight])} testID={testIDs.flightContainer}>
              <RecommendedFlight
                flightRecommenderKontentAIData={texts.data}
                outboundFlightDate={rules.getFlightDateForRecommendedFlight(
                  outboundFlight.departureDate,
                  languageCode,
                )}
                inboundFlightDate={rules.getFlightDateForRecommendedFlight(
                  inboundFlight?.departureDate,
                  languageCode,
                )}
                departureAirport={rules.getDepartureAirportField(outboundFlight)}
                arrivalAirport={
                  inboundFlight
                    ? rules.getDepartureAirportField(inboundFlight)
                    : rules.getArrivalAirportField(outboundFlight)
                }
                passengerCount={ONE_ADULT.adultCount.toString()}
                price={rules.calculateTotalPrice(trip).toString()}
                imageUrl={outboundFlight.imageUrl}
                onBookPressed={() => book(trip)}
              />
            </View>
          );
        })}
      </CarouselWrapper>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({block: {paddingTop: spacing[SpacingPresetsEnum.SP6]}});
