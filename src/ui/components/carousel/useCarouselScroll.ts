import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import type {SnappingRowHandle} from '../../../platform/snappingRow.types';
import {CAROUSEL_CONFIG} from './carouselConfig';

/** Which slot is at the start of the row, and how to get to another one. */
export const useCarouselScroll = (slotCount: number, snapToInterval: number) => {
  const scrollViewRef = useRef<SnappingRowHandle>(null);
  const [position, setPosition] = useState(0);
  const lastIndex = Math.max(0, slotCount - 1);
  const currentIndex = Math.min(position, lastIndex);

  // A phone lets the row be pulled beyond its ends.
  const boundIndex = (index: number) => Math.max(0, Math.min(index, lastIndex));
  const scrollToIndex = (index: number) =>
    scrollViewRef.current?.scrollTo(boundIndex(index) * snapToInterval, true);

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(
        () => scrollViewRef.current?.scrollTo(0, false),
        CAROUSEL_CONFIG.SCROLL_RESET_DELAY,
      );
      return () => clearTimeout(timer);
    }, []),
  );

  // Slots can be taken away while the last one is shown.
  useEffect(() => {
    if (position <= lastIndex) return;
    scrollViewRef.current?.scrollTo(lastIndex * snapToInterval, true);
    setPosition(lastIndex);
  }, [position, lastIndex, snapToInterval]);

  return {
    scrollViewRef,
    currentIndex,
    handleScroll: (offset: number) => setPosition(boundIndex(Math.round(offset / snapToInterval))),
    scrollToNext: () => scrollToIndex(currentIndex + 1),
    scrollToPrevious: () => scrollToIndex(currentIndex - 1),
  };
};
