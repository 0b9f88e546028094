import type {ComponentType, PropsWithChildren} from 'react';
import type {ViewProps} from 'react-native';

/**
 * A view that glides to where it is told to be, without work for the script. For people who want
 * less motion it is there at once.
 */
export type Gliding = ComponentType<
  PropsWithChildren<
    Pick<ViewProps, 'style' | 'onLayout'> & {
      /** How far below its place it stands, in points. */
      offset: number;
      /** Moves it to the right in the place of down. */
      isSideways?: boolean;
      /** Of the way there, in milliseconds. */
      duration: number;
      onArrived?: () => void;
    }
  >
>;
