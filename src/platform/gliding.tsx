import {useEffect, useEffectEvent, useState} from 'react';
import {AccessibilityInfo, Animated} from 'react-native';
import type {Gliding as Type} from './gliding.types';

export const Gliding: Type = ({offset, isSideways, duration, onArrived, style, ...rest}) => {
  const [position] = useState(() => new Animated.Value(offset));
  const arrive = useEffectEvent(() => onArrived?.());
  useEffect(() => {
    let isDue = true;
    AccessibilityInfo.isReduceMotionEnabled().then(isUnwanted => {
      if (!isDue) return;
      const way = {toValue: offset, duration: isUnwanted ? 0 : duration, useNativeDriver: true};
      Animated.timing(position, way).start(({finished}) => finished && arrive());
    });
    return () => {
      isDue = false;
      position.stopAnimation();
    };
  }, [position, offset, duration]);
  const transform = [isSideways ? {translateX: position} : {translateY: position}];
  return <Animated.View {...rest} style={[style, {transform}]} />;
};
