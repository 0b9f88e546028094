import {useSyncExternalStore} from 'react';
import {getPlayedDevice, onPlayed} from './browser/playedDevice';
import type {Network} from './network.types';

export const network: Network = {
  useIsConnected: () => useSyncExternalStore(onPlayed, () => getPlayedDevice().isConnected),
};
