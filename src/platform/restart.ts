import {reloadAppAsync} from 'expo';
import type {RestartApp} from './restart.types';

export const restartApp: RestartApp = () => {
  reloadAppAsync();
};
