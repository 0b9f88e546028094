/*
 * Ends animations by time alone: a start registers a callback under its id, and the clock or a
 * stop, whichever comes first, takes it out and tells the app.
 */
import type {Clock} from '../clock';
import type {Functions} from './nativeModules';

/** In milliseconds. */
const FRAME = 16;
const ENDLESS = -1;

type Animation = {iterations?: number; toValue?: number; frames?: number[]};

/** Animations run on the phone's side: nothing moves here, but the app hears when they end. */
export const animations = (clock: Clock): Record<string, Functions> => {
  const running = new Map<number, (finished: boolean) => void>();
  const module: Functions = {
    startAnimatingNode: (
      id: number,
      _: number,
      {iterations, toValue: value, frames = []}: Animation,
      tell: (end: object) => void,
    ) => {
      if (iterations === ENDLESS) return;
      // The delete succeeds once per start, so an animation that was stopped stays silent when its
      // time comes. 30 frames end after 480 milliseconds.
      running.set(id, finished => {
        if (running.delete(id)) tell({finished, value});
      });
      clock.add(() => running.get(id)?.(true), frames.length * FRAME);
    },
    stopAnimation: (id: number) => running.get(id)?.(false),
  };
  return {NativeAnimatedModule: module, NativeAnimatedTurboModule: module};
};
