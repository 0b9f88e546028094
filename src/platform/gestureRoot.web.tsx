import {View} from 'react-native';
import type {GestureRoot as Type} from './gestureRoot.types';

const filling = {flex: 1};

/** A page hears its gestures without a root, and the library would weigh on the first screen. */
export const GestureRoot: Type = ({children}) => <View style={filling}>{children}</View>;
