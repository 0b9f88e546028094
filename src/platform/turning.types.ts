import type {ComponentType, PropsWithChildren} from 'react';

/** Turns what it holds round and round, evenly, beside the work of the app. */
export type Turning = ComponentType<
  PropsWithChildren<{/** Of one turn, in milliseconds. */ duration: number}>
>;
