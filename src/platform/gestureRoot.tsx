import {GestureHandlerRootView} from 'react-native-gesture-handler';
import type {GestureRoot as Type} from './gestureRoot.types';

const filling = {flex: 1};

export const GestureRoot: Type = ({children}) => (
  <GestureHandlerRootView style={filling}>{children}</GestureHandlerRootView>
);
