import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {RecommenderActionType} from '../../analytics/eventValues';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {useHomePageNextBestAction} from '../../search/recent/shared/useHomePageNextBestAction';
import {createRecommenderEventParams} from './createRecommenderEventParams';
import type {RecommendedTrip} from './useRecommendedFlights';

/** Reports the trips once for each time that the tab is in front. */
export const useReportViewed = (trips: readonly RecommendedTrip[], hasFocus: boolean) => {
  const {calculateTotalPrice} = useHomePageNextBestAction();
  const navigation = useNavigation();
  const isReported = useRef(false);
  const report = useEffectEvent(() => {
    for (const trip of trips)
      analyticsEvents.recommenderBlockEvent(
        RecommenderActionType.VIEWED,
        ...createRecommenderEventParams(trip.outboundFlight, calculateTotalPrice(trip), trip.inboundFlight),
      );
  });
  const hasTrips = trips.length > 0;
  useEffect(() => {
    if (!hasFocus) isReported.current = false;
    if (!hasTrips || !hasFocus || isReported.current) return undefined;
    // When home itself is new, its own view comes first.
    const timer = setTimeout(() => {
      // The traveller may have gone on already: then it would be told of the next screen.
      if (!navigation.isFocused()) return;
      isReported.current = true;
      report();
    });
    return () => clearTimeout(timer);
  }, [hasTrips, hasFocus, navigation]);
};
