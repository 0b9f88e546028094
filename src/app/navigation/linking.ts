import {getStateFromPath as convert, type LinkingOptions} from '@react-navigation/native';
import {KORBELUND_URL} from '../../common/addresses';
import {BOTTOM_TAB_PATHS, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {InitRouteParams, RootParamList} from '../../core/navigation/RootParamList';
import {links} from '../../platform/links';
import {linkedPaths} from './linkedPaths';

type Options = Parameters<typeof convert>[1];

const toPage = ([path, ...alias]: string[]) => ({path, alias});

const config: Options = {
  screens: {
    [MAIN_PATHS.WEB_VIEW]: toPage(linkedPaths[MAIN_PATHS.WEB_VIEW]),
    [SUBROUTED_MAIN_PATHS.MAIN]: {
      screens: {
        [BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]: toPage(linkedPaths[BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]),
        [BOTTOM_TAB_PATHS.BOOKING_ENTRY]: toPage(linkedPaths[BOTTOM_TAB_PATHS.BOOKING_ENTRY]),
      },
    },
  },
};

/** The link table knows no languages and no places: what stands around a path is cut off, one end at a time. */
const shortened = (path: string) => {
  const [before = '', query] = path.split('?');
  const segments = before.replace(/^\//, '').split('/');
  const rest = query ? `?${query}` : '';
  return segments
    .slice(1)
    .flatMap((_, index) => [segments.slice(index + 1), segments.slice(0, -index - 1)])
    .map(part => part.join('/'))
    .filter(Boolean)
    .map(part => part + rest);
};

/** What the start-up page learns of a link; nothing when no screen answers it. */
export const initParamsOf = (path: string, options: Options = config): InitRouteParams | undefined => {
  // Which part of a page is meant is for the page itself, and the table would take it for text of the path.
  const [page = ''] = path.split('#');
  const inAnyLanguage = page.replace(/^\/..-..(?=\/)/, '');
  for (const candidate of [page, ...shortened(page), ...shortened(inAnyLanguage)]) {
    const state = convert(candidate, options);
    if (state) return {pendingState: JSON.stringify(state), relativePath: path};
  }
  return undefined;
};

/** Every link starts at the start-up page, which hands it over when its checks have passed. */
const startWith = (path: string, options?: Options) => ({
  routes: [{name: MAIN_PATHS.INIT, params: initParamsOf(path, options)}],
});

const {openedPath} = links;

export const initialState = openedPath === undefined ? undefined : startWith(openedPath);

export const linking: LinkingOptions<RootParamList> = {
  // In a browser it would write what the screens are given into the address.
  enabled: openedPath === undefined,
  prefixes: [KORBELUND_URL],
  // Its own way waits for no more than 150 ms.
  getInitialURL: links.getOpened,
  config: config as LinkingOptions<RootParamList>['config'],
  getStateFromPath: (path, options) => startWith(path, options as Options),
  // Links that arrive while the app runs are followed by `Arrivals`.
  subscribe: () => () => {},
};
