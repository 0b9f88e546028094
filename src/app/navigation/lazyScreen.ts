import {type ComponentType, lazy} from 'react';
import {whenIdle} from '../../platform/whenIdle';

// biome-ignore lint/suspicious/noExplicitAny: what a screen takes is known to its navigator.
type Screen = {default: ComponentType<any>};

const loads = new Map<string, () => Promise<unknown>>();
const loadedScreens = new Map<string, Screen>();

/** Loads a part of the app when it is asked for, and lets it come before that when the app has time. */
export const loadAhead = <Part>(name: string, load: () => Promise<Part>) => {
  loads.set(name, load);
  return load;
};

/** A part that is there is drawn at once: even a settled promise would show nothing first. */
const atOnce = (screen: Screen) =>
  // biome-ignore lint/suspicious/noThenProperty: it stands for a promise.
  ({then: (take: (screen: Screen) => void) => take(screen)}) as Promise<Screen>;

/** The screen of a route, in a script of its own. */
export const lazyScreen = (route: string, load: () => Promise<Screen>) => {
  const keep = loadAhead(route, async () => {
    const screen = await load();
    loadedScreens.set(route, screen);
    return screen;
  });
  return lazy(() => {
    const screen = loadedScreens.get(route);
    return screen ? atOnce(screen) : keep();
  });
};

/** The screens of a navigator, in their order. */
export const lazyScreens = <Route extends string>(screens: Record<Route, () => Promise<Screen>>) =>
  (Object.keys(screens) as Route[]).map(name => ({name, component: lazyScreen(name, screens[name])}));

/** Fetches the screen of a route. Its navigator must be there already. */
export const loadScreen = async (route: string) => {
  await loads.get(route)?.();
};

/** Loads one after the other what has not been opened yet, so that it opens at once later. */
export const loadAllAhead = async () => {
  // A navigator that arrives adds its screens to the end.
  for (const load of loads.values()) {
    await whenIdle();
    await load().catch(() => {}); // It is asked for again when it is opened.
  }
};
