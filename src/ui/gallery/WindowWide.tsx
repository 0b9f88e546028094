import type {PropsWithChildren} from 'react';
import {View} from 'react-native';

/** On a shelf, reaches over the edges of the gallery to those of the window. */
export const WindowWide = ({height, children}: PropsWithChildren<{height?: number}>) => (
  <View style={{flexGrow: 1, flexBasis: '100%', height, marginHorizontal: -16}}>{children}</View>
);
