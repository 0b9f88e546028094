import {useEffect, useRef} from 'react';
import type {View} from 'react-native';
import {useMoveFocus} from './useMoveFocus';

/** For the element at which a screen reader begins to read a screen that opens. */
export const useFirstFocus = () => {
  const element = useRef<View>(null);
  const moveFocus = useMoveFocus();
  useEffect(() => moveFocus(element), [moveFocus]);
  return element;
};
