import {useEffect, useRef} from 'react';
import type {Turning as Type} from './turning.types';

const filling = {position: 'absolute', inset: 0} as const;

export const Turning: Type = ({duration, children}) => {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const turn = {transform: ['rotate(0deg)', 'rotate(360deg)']};
    const animation = element.current?.animate(turn, {duration, iterations: Number.POSITIVE_INFINITY});
    return () => animation?.cancel();
  }, [duration]);
  return (
    <div ref={element} style={filling}>
      {children}
    </div>
  );
};
