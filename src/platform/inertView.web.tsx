import {useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';
import type {InertView as Type} from './inertView.types';

const filling = {flex: 1};

export const InertView: Type = ({isInert, children}) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) element.toggleAttribute('inert', isInert);
  }, [isInert]);
  return (
    <View ref={view} style={filling}>
      {children}
    </View>
  );
};
