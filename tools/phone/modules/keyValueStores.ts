/*
 * Offers key-value stores that keep their content in maps of the device. The app first calls
 * install, which puts a proxy into its engine, then gets the factory from it, and from that a
 * store by id.
 */
import {version} from 'react-native-nitro-modules/package.json';
import type {Device} from '../device';
import type {Realm} from '../engine';
import type {Functions} from './nativeModules';

const openStore = (store: Map<string, unknown>, realm: Realm) => {
  const getOfType = (type: string) => (key: string) => {
    // A value of another type counts as missing: after setting 5, getNumber gives 5 and getString
    // gives undefined.
    const value = store.get(key);
    return typeof value === type ? value : undefined;
  };
  return {
    set: (key: string, value: unknown) => void store.set(key, value),
    getString: getOfType('string'),
    getNumber: getOfType('number'),
    getBoolean: getOfType('boolean'),
    contains: (key: string) => store.has(key),
    remove: (key: string) => store.delete(key),
    // The app calls these functions directly, with nothing carrying the result over, so the array
    // must be made in its engine here.
    getAllKeys: () => realm.Array.from(store.keys()),
    clearAll: () => store.clear(),
    /** Asked when the app comes back: no other program writes here. */
    checkContentChanged: () => {},
  };
};

/** They are written in C++ and come by way of a module that installs them. */
export const keyValueStores = ({stores}: Device, realm: Realm): Record<string, Functions> => {
  const factory = {
    getAppGroupDirectory: () => undefined,
    getBaseDirectory: () => '/files',
    initializeMMKV: () => {},
    createMMKV: ({id}: {id: string}) => {
      // Opening an id again gives the same map, so content outlives the store object.
      const store = stores.get(id) ?? new Map<string, unknown>();
      stores.set(id, store);
      return openStore(store, realm);
    },
  };
  return {
    NitroModules: {
      install: () => {
        realm.NitroModulesProxy = {version, createHybridObject: () => factory};
      },
    },
  };
};
