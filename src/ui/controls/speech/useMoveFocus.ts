import {type RefObject, useEffect, useState} from 'react';
import type {HostInstance} from 'react-native';
import {accessibility} from '../../../platform/accessibility';

// A screen reader that still reads the last screen overhears the first request.
const DELAYS = [250, 500];

const createRequest = () => {
  let timers: ReturnType<typeof setTimeout>[] = [];
  const end = () => timers.forEach(clearTimeout);
  const moveFocus = (element: RefObject<HostInstance | null>) => {
    end();
    const move = accessibility.moveFocusTo(element);
    timers = DELAYS.map(delay => setTimeout(move, delay));
  };
  return {moveFocus, end};
};

/** Moves the screen reader to an element, unless another one is asked for or the component that asks has gone. */
export const useMoveFocus = () => {
  const [{moveFocus, end}] = useState(createRequest);
  useEffect(() => end, [end]);
  return moveFocus;
};
