import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import * as routeNames from '../../src/common/routeNames';
import type {View} from './views';

/** As navigators call a screen that is open: its name, and letters that tell it from others. */
const KEY = /-[\w-]{21}$/;
const TAB = '-tab-bar-item-container';

/** The name of the screen that a view holds, or of the tab that is chosen. */
const nameOf = ({screenId, testID, accessibilityState}: View['props']) => {
  if (typeof screenId === 'string') return screenId.replace(KEY, '');
  const isChosen = (accessibilityState as {selected?: boolean} | undefined)?.selected;
  return isChosen && String(testID).endsWith(TAB) ? String(testID).slice(0, -TAB.length) : undefined;
};

/** What is open, the screen on top last. */
export const getOpenScreens = (views: View[], screens: string[] = []) => {
  for (const {props, children} of views) {
    const name = nameOf(props);
    if (name) screens.push(name);
    getOpenScreens(children, screens);
  }
  return screens;
};

const {AUTH_PATHS, MAIN_PATHS, MANAGE_BOOKING_PATHS} = routeNames;
/** Every start passes the first one, and nothing leads to the others. */
const UNWATCHED: string[] = [
  MAIN_PATHS.INIT,
  AUTH_PATHS.LOGIN,
  AUTH_PATHS.REGISTER,
  MANAGE_BOOKING_PATHS.IDEAL_PAYMENT,
];

const navigators = join(__dirname, '..', '..', 'src', 'app', 'navigation');
const names: Record<string, unknown> = routeNames;

/** All that the navigators of the app can open. */
export const getAllScreens = () =>
  readdirSync(navigators)
    .map(file => readFileSync(join(navigators, file), 'utf8'))
    .flatMap(code => [...code.matchAll(/(?:\.Screen\s+name=\{|\[)(\w+)\.(\w+)(?:\}|\]: \(\) => import)/g)])
    .flatMap(([, group = '', key = '']) => (names[group] as Record<string, string>)[key] ?? [])
    .filter(screen => !UNWATCHED.includes(screen));
