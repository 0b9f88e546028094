import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import type {GeneralNewsItemDTO} from '../../../content/elements/newsItems';
import {DisruptionBanners} from './DisruptionBanners';

/** The news above the list of a tab, until the last is closed. Each visit brings them back. */
export const useNews = (generalNewsItems: readonly GeneralNewsItemDTO[]) => {
  const {length} = generalNewsItems;
  const [count, setCount] = useState(length);
  useFocusEffect(useCallback(() => setCount(length), [length]));
  if (length === 0 || count === 0) return null;
  return <DisruptionBanners generalNewsItems={generalNewsItems} onBannersCountChange={setCount} />;
};
