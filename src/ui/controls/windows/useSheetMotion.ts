import {useEffect, useEffectEvent, useState} from 'react';
import {Animated, Dimensions, Easing, PanResponder} from 'react-native';
import {hasNativeDriver} from '../../../platform/animationDriver';
import {getGlideTime} from '../../../platform/motion';

const GLIDE_TIME = 250;
/** Let go below that, or with a flick, the sheet goes. */
const FAR_DOWN = 96;
const FLICK = 0.5;
/** A finger that presses the cross trembles. */
const LEAST_WAY = 6;

type Motion = {isLeaving: boolean; onPulledAway: () => void; onGone: () => void};

/** How a sheet comes up, follows who pulls its head, and leaves. `offset` is how far it stands below its place. */
export const useSheetMotion = ({isLeaving, onPulledAway, onGone}: Motion) => {
  const [offset] = useState(() => new Animated.Value(Dimensions.get('window').height));
  const [glideTo] = useState(() => (toValue: number, onArrived?: () => void) => {
    const easing = toValue ? Easing.in(Easing.cubic) : Easing.out(Easing.cubic);
    const way = {toValue, easing, duration: getGlideTime(GLIDE_TIME), useNativeDriver: hasNativeDriver};
    Animated.timing(offset, way).start(({finished}) => finished && onArrived?.());
  });
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    if (isLeaving) glideTo(Dimensions.get('window').height, () => leave());
    else glideTo(0);
    return () => offset.stopAnimation();
  }, [offset, glideTo, isLeaving]);

  const [{panHandlers}] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, {dx, dy}) => dy > LEAST_WAY && dy > Math.abs(dx),
      onPanResponderMove: (_, {dy}) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, {dy, vy}) => (dy > FAR_DOWN || vy > FLICK ? onPulledAway() : glideTo(0)),
      onPanResponderTerminate: () => glideTo(0),
    }),
  );
  // A finger that still holds it would keep it from leaving.
  return {offset, panHandlers: isLeaving ? undefined : panHandlers};
};
