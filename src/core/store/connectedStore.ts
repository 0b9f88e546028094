import type {AppStore} from './RootState';

let connected: AppStore | undefined;

/**
 * The network layer reads the store, and the slices use the network layer: so the store is handed over
 * once it exists, instead of being imported.
 */
export const connectStore = (store: AppStore) => {
  connected = store;
};

export const getStore = (): AppStore => {
  if (!connected) throw new Error('The store is not there yet');
  return connected;
};
