import type {RestartApp} from './restart.types';

export const restartApp: RestartApp = path =>
  path ? window.location.replace(path) : window.location.reload();
