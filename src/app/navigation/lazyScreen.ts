import {type ComponentType, lazy} from 'react';

// biome-ignore lint/suspicious/noExplicitAny: what a screen takes is known to its navigator.
type Load = () => Promise<{default: ComponentType<any>}>;

const loads: Load[] = [];

/** A screen in a script of its own, which comes when it is first needed or when the app has time. */
export const lazyScreen = (load: Load) => {
  loads.push(load);
  return lazy(load);
};

/** Loads one after the other what has not been opened yet, so that later screens open at once. */
export const loadScreensAhead = async () => {
  for (const load of loads) await load().catch(() => {});
};
