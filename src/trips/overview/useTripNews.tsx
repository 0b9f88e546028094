import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import type {GeneralNewsItemDTO} from '../../content/elements/newsItems';
import {DisruptionBanners} from '../../ui/components/DisruptionBanners';

/** The news above a list of trips, until the last is closed. Each visit brings them back. */
export const useTripNews = (generalNewsItems: readonly GeneralNewsItemDTO[]) => {
  const {length} = generalNewsItems;
  const [count, setCount] = useState(length);
  useFocusEffect(useCallback(() => setCount(length), [length]));
  if (length === 0 || count === 0) return null;
  return <DisruptionBanners generalNewsItems={generalNewsItems} onBannersCountChange={setCount} />;
};
