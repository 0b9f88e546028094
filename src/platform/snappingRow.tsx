import {useImperativeHandle, useRef} from 'react';
import {AccessibilityInfo, ScrollView} from 'react-native';
import type {SnappingRow as Type} from './snappingRow.types';

export const SnappingRow: Type = ({ref, testID, interval, stops, onScroll, children}) => {
  const row = useRef<ScrollView>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: async (x, isAnimated) => {
        const animated = isAnimated && !(await AccessibilityInfo.isReduceMotionEnabled());
        row.current?.scrollTo({x, animated});
      },
    }),
    [],
  );
  return (
    <ScrollView
      ref={row}
      testID={testID}
      horizontal
      accessible={false}
      scrollEnabled={stops > 1}
      // Its end is a place to rest at without being told.
      snapToOffsets={Array.from({length: stops - 1}, (_, stop) => stop * interval)}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => onScroll(nativeEvent.contentOffset.x)}
    >
      {children}
    </ScrollView>
  );
};
