import {loadLogInFromMMKV} from '../core/persistence/loadStatesFromMMKV';
import {getStorageKey} from '../core/persistence/persistedValues';
import {restartApp} from '../platform/restart';
import {store} from './store/store';

/** The last that is written of a log-in, and the last that goes with it. */
const LAST_KEY = getStorageKey('refreshTokenExpiresAt');

/**
 * The windows of a browser share what the app keeps. One that went on for somebody who has logged out in another
 * one would keep their log-in for whoever comes next.
 */
export const followOtherWindows = () =>
  window.addEventListener('storage', ({key, oldValue, newValue}) => {
    if (!key?.endsWith(LAST_KEY)) return;
    if (oldValue === null || newValue === null) restartApp();
    // It was renewed, and the one before may not be good any more.
    else loadLogInFromMMKV(store);
  });
