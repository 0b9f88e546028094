import {reloadAppAsync} from 'expo';
import {linkOfRestart} from './linkOfRestart';
import type {RestartApp} from './restart.types';

/** In milliseconds. Who comes back by a link may bring the network along, and it can be a moment ahead of the link. */
const ARRIVAL = 300;

export const restartApp: RestartApp = () => {
  setTimeout(() => {
    linkOfRestart.handOver();
    reloadAppAsync();
  }, ARRIVAL);
};
