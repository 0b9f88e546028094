import {useEffect, useEffectEvent} from 'react';
import {View, type ViewStyle} from 'react-native';
import type {Gliding as Type} from './gliding.types';

export const Gliding: Type = ({offset, isSideways, duration, onArrived, style, ...rest}) => {
  const time = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : duration;
  const arrive = useEffectEvent(() => onArrived?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new place is a way of its own.
  useEffect(() => {
    const timer = setTimeout(arrive, time);
    return () => clearTimeout(timer);
  }, [offset, time]);
  const way = {transitionProperty: 'transform', transitionDuration: `${time}ms`} as ViewStyle;
  const transform = [isSideways ? {translateX: offset} : {translateY: offset}];
  return <View {...rest} style={[style, way, {transform}]} />;
};
