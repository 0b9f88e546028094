import {useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';
import {findPlaceAgain} from './browser/findPlaceAgain';
import type {InertView as Type} from './inertView.types';

const filling = {flex: 1};

export const InertView: Type = ({isInert, children}) => {
  const view = useRef<View>(null);
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const focused = document.activeElement;
    if (isInert) left.current = focused instanceof HTMLElement && element.contains(focused) ? focused : null;
    element.toggleAttribute('inert', isInert);
    if (isInert) return undefined;
    // Who comes back stands where he left, if nothing else has taken the focus. Sooner, the page would be laid out twice.
    const frame = requestAnimationFrame(() => {
      if (document.activeElement === document.body) left.current?.focus({preventScroll: true});
    });
    const stopLooking = findPlaceAgain();
    return () => {
      cancelAnimationFrame(frame);
      stopLooking();
    };
  }, [isInert]);
  return (
    <View ref={view} style={filling}>
      {children}
    </View>
  );
};
