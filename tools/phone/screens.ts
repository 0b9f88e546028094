import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import * as routeNames from '../../src/common/routeNames';
import {AUTH_PATHS, MANAGE_BOOKING_PATHS} from '../../src/common/routeNames';
import type {View} from './views';

/** As navigators call a screen that is open: its name, and letters that tell it from others. */
const KEY = /-[\w-]{21}$/;
const TAB = '-tab-bar-item-container';

/** The name of the screen that a view holds, or of the tab that is chosen. */
const nameOf = ({props}: View) => {
  const {screenId, testID, accessibilityState} = props;
  if (typeof screenId === 'string') return screenId.replace(KEY, '');
  const isChosen = (accessibilityState as {selected?: boolean} | undefined)?.selected;
  return isChosen && typeof testID === 'string' && testID.endsWith(TAB)
    ? testID.slice(0, -TAB.length)
    : undefined;
};

/** What is open, the screen on top last. */
export const getScreens = (views: View[]): string[] =>
  views.flatMap(view => [nameOf(view) ?? [], getScreens(view.children)].flat());

const navigators = join(__dirname, '..', '..', 'src', 'app', 'navigation');
const names: Record<string, unknown> = routeNames;

/** Nothing leads there. */
const UNREACHED: string[] = [AUTH_PATHS.LOGIN, AUTH_PATHS.REGISTER, MANAGE_BOOKING_PATHS.IDEAL_PAYMENT];

/** All that a navigator of the app can open. */
export const getAllScreens = () =>
  readdirSync(navigators)
    .flatMap(file => [
      ...readFileSync(join(navigators, file), 'utf8').matchAll(/\.Screen\s+name=\{(\w+)\.(\w+)\}/g),
    ])
    .map(([, group = '', key = '']) => (names[group] as Record<string, string>)[key] ?? `${group}.${key}`)
    .filter(screen => !UNREACHED.includes(screen));
