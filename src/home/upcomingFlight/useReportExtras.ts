import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {AncillaryRecommenderActionType} from '../../analytics/eventValues';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import type {AncillaryRecommendationDTO} from '../../content/pages/recommendations';
import {useHasFocus} from '../../core/navigation/useHasFocus';

/** Reports each new list of extras once. One that comes behind another screen is seen on the way back. */
export const useReportExtras = (extras: readonly AncillaryRecommendationDTO[]) => {
  const navigation = useNavigation();
  const hasFocus = useHasFocus();
  const reported = useRef<typeof extras>(undefined);
  useEffect(() => {
    if (!hasFocus || !navigation.isFocused() || reported.current === extras) return;
    reported.current = extras;
    for (const {code} of extras)
      if (code) analyticsEvents.ancillaryRecommenderEvent(AncillaryRecommenderActionType.VIEWED, code);
  }, [extras, hasFocus, navigation]);
};
