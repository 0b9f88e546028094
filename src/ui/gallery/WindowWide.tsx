import type {PropsWithChildren} from 'react';
import {useWindowDimensions, View} from 'react-native';

/** Reaches over the edges of the gallery to those of the window. */
export const WindowWide = ({height, children}: PropsWithChildren<{height?: number}>) => (
  <View style={{width: useWindowDimensions().width, height, marginHorizontal: -16}}>{children}</View>
);
