import type {AppNavigation} from '../backButton.types';

/** What a navigator has open. One that is not drawn yet has said no more than its routes. */
type Open = {
  type?: string;
  index?: number;
  routes: {state?: Open}[];
  history?: readonly unknown[];
};

type Place = {
  /** The app's entry in the history that a frame stood on. */
  key: string;
  /** How many steps the frame had gone from its first page. */
  steps: number;
};

/*
 * A browser's back button does what a phone's does. For each step that it can take in the app there is an
 * entry in the browser's history, all with the same address: what is open, and with what, concerns nobody else.
 */
let app: AppNavigation | undefined;
const screens: (() => boolean)[] = [];
const windows: (() => void)[] = [];
let left: Place | undefined;
let isTravelling = false;

/** How often "back" leads to another screen. */
const countSteps = ({index, routes, history, type}: Open): number => {
  const top = index ?? routes.length - 1;
  const isTabs = type === 'tab';
  return routes
    .slice(isTabs ? top : 0, top + 1)
    .reduce(
      (steps, {state}) => steps + (state ? countSteps(state) : 0),
      isTabs && history ? history.length - 1 : top,
    );
};

const getWantedStep = () => {
  const state = app?.getRootState();
  return windows.length + (state ? countSteps(state) : 0);
};

const getStep = (): number => history.state?.step ?? 0;

const travelTo = async (step: number) => {
  const target = navigation.entries()[(navigation.currentEntry?.index ?? 0) + step - getStep()];
  isTravelling = true;
  const {committed, finished} = navigation.traverseTo(target?.key ?? '');
  committed?.catch(() => {});
  // The user can be quicker. But an entry that got lost, as while the page was loaded anew, stays lost: this one
  // takes its place.
  const isLost = await finished?.then(
    () => false,
    ({name}) => name === 'InvalidStateError',
  );
  if (isLost) history.replaceState({step}, '');
  isTravelling = false;
  settle();
};

/** Brings the history to where the app is. */
const settle = () => {
  if (isTravelling || !globalThis.navigation) return;
  const wanted = getWantedStep();
  // Pages of a frame leave steps that stay when the frame is gone, and "back" would seem dead: they go with
  // the entry that they follow.
  const hasDeadSteps = left?.steps && left.key === navigation.currentEntry?.key;
  left = undefined;
  const step = getStep();
  const kept = Math.min(wanted, hasDeadSteps && step ? step - 1 : step);
  if (kept < step) travelTo(kept);
  else for (let next = step + 1; next <= wanted; next++) history.pushState({step: next}, '');
};

/** For screens that go back in their own way. The last one that says true has done it. */
export const takeScreenBack = (press: () => boolean) => {
  screens.push(press);
  return () => void screens.splice(screens.indexOf(press), 1);
};

/** For a window over the screen, which "back" closes first. */
export const takeWindowBack = (press: () => void) => {
  windows.push(press);
  settle();
  return () => {
    windows.splice(windows.indexOf(press), 1);
    settle();
  };
};

/** Remembers where a frame was when it went. */
export const leaveSteps = (place: Place) => {
  left = place;
};

export const followNavigation = (navigation: AppNavigation) => {
  app = navigation;
  history.replaceState({step: getStep()}, '', '/');
  navigation.addListener('state', settle);
  settle();
};

window.addEventListener('popstate', () => {
  if (isTravelling) return;
  if (getStep() < getWantedStep()) {
    const closeWindow = windows.at(-1);
    if (closeWindow) closeWindow();
    else if (!screens.findLast(press => press())) app?.goBack();
  }
  // Whoever was told may need a moment to go.
  setTimeout(settle);
});
