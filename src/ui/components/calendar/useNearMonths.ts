import {startTransition, useRef, useState} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import type {ListedMonth} from './listedMonths';

/** How far out of sight a month is drawn already. */
const MARGIN = 400;

/** Which months are in sight, or nearly. The list opens with one alone, so that it is there at once. */
export const useNearMonths = (months: ListedMonth[], openingIndex: number) => {
  const [near, setNear] = useState({first: openingIndex, last: openingIndex});
  const sight = useRef({top: months[openingIndex]?.top ?? 0, height: 0});
  const look = (changes: Partial<typeof sight.current>) => {
    const {top, height} = Object.assign(sight.current, changes);
    const first = months.findIndex(({bottom}) => bottom > top - MARGIN);
    const last = months.findLastIndex(month => month.top < top + height + MARGIN);
    setNear(current => (current.first === first && current.last === last ? current : {first, last}));
  };
  return {
    isNear: (index: number) => index >= near.first && index <= near.last,
    onLayout: ({nativeEvent}: LayoutChangeEvent) =>
      startTransition(() => look({height: nativeEvent.layout.height})),
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
      look({top: nativeEvent.contentOffset.y}),
  };
};
