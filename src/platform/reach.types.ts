import type {PressableProps} from 'react-native';

/** The properties that let a finger hit a control from this far outside of it. */
export type Reach = (hitSlop: PressableProps['hitSlop']) => object | undefined;
