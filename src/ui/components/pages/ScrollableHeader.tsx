import {type ReactNode, useEffect, useState} from 'react';
import {Animated, type ColorValue, StyleSheet} from 'react-native';
import {useDeviceInsets} from '../../controls/useSafeAreaTopInset';

const testIDs = {container: 'scrollable-header', element: 'scrollable-header-element'};

type Props = {
  headerMaxHeight?: number;
  headerMinHeight?: number;
  /** Stays. */
  staticHeaderElement: ReactNode;
  /** Fades away while the page scrolls. */
  scrollableHeaderElement: ReactNode;
  /** How far the page below has scrolled. */
  value: Animated.Value;
  backgroundColor: ColorValue;
};

/** Lies over the top of a page and shrinks as that scrolls. Only the animated value changes meanwhile. */
export const ScrollableHeader = ({
  headerMaxHeight: max = 240,
  headerMinHeight: min = 120,
  staticHeaderElement,
  scrollableHeaderElement,
  value,
  backgroundColor,
}: Props) => {
  const {top} = useDeviceInsets();
  const [isShrunk, setIsShrunk] = useState(false);

  useEffect(() => {
    const listener = value.addListener(({value: offset}) => setIsShrunk(max - offset <= 1.1 * min));
    return () => value.removeListener(listener);
  }, [value, max, min]);

  const follow = (end: number, outputRange: number[]) =>
    value.interpolate({inputRange: [0, end], outputRange, extrapolate: 'clamp'});

  return (
    <Animated.View
      testID={testIDs.container}
      style={[styles.header, {paddingTop: top, height: follow(max - min, [max, min]), backgroundColor}]}
    >
      {staticHeaderElement}
      {max !== min && !isShrunk && (
        <Animated.View
          testID={testIDs.element}
          style={{opacity: follow(min, [1, 0]), marginTop: follow(max, [0, -30])}}
        >
          {scrollableHeaderElement}
        </Animated.View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: {position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden'},
});
