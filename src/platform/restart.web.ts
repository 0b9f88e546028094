import type {RestartApp} from './restart.types';

export const restartApp: RestartApp = path =>
  // With its server, or a path that begins with two slashes would lead to another one.
  path ? window.location.replace(window.location.origin + path) : window.location.reload();
