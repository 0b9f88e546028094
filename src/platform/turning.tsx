import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet} from 'react-native';
import type {Turning as Type} from './turning.types';

export const Turning: Type = ({duration, children}) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(turn, {toValue: 1, duration, easing: Easing.linear, useNativeDriver: true}),
    );
    animation.start();
    return () => animation.stop();
  }, [turn, duration]);
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});
  return <Animated.View style={[StyleSheet.absoluteFill, {transform: [{rotate}]}]}>{children}</Animated.View>;
};
