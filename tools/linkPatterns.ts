import {linkedPaths} from '../src/app/navigation/linkedPaths';
import {MAIN_PATHS} from '../src/common/routeNames';

/** The site has each page once for a language, as in "/nl-nl/destinations", and once for all. */
const BEGINNINGS = ['/', '/..-../'];

/**
 * The paths that Android opens the app for; all others stay with the browser. In its patterns a dot stands for
 * any character, and ".*" for any text. Only the app's browser can show what lies below a path.
 */
export const linkPatterns = Object.entries(linkedPaths).flatMap(([route, paths]) =>
  paths.flatMap(path =>
    BEGINNINGS.flatMap(beginning =>
      ['', route === MAIN_PATHS.WEB_VIEW ? '/.*' : '/'].map(ending => beginning + path + ending),
    ),
  ),
);
