import {type ComponentType, lazy} from 'react';

const loads: (() => Promise<unknown>)[] = [];

/** Loads a part of the app when it is asked for, and lets it come before that when the app has time. */
export const loadAhead = <Part>(load: () => Promise<Part>) => {
  loads.push(load);
  return load;
};

/** A screen in a script of its own. */
// biome-ignore lint/suspicious/noExplicitAny: what a screen takes is known to its navigator.
export const lazyScreen = (load: () => Promise<{default: ComponentType<any>}>) => lazy(loadAhead(load));

/** Loads one after the other what has not been opened yet, so that later screens open at once. */
export const loadScreensAhead = async () => {
  for (const load of loads) await load().catch(() => {});
};
