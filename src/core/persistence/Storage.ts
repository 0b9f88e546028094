import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {openKeyValueStore} from '../../platform/keyValueStore';
import type {KeyValueStore} from '../../platform/keyValueStore.types';
import {getStorageKey, PERSISTED_NAMES, type PersistedName, readPersisted} from './persistedValues';

const DEFAULT_MMKV_ID = 'mmkv.default';

const getStorageConfiguration = () => ({
  id: getEnvironmentValue(EnvironmentKey.MMKV_ID) || DEFAULT_MMKV_ID,
  encryptionKey: getEnvironmentValue(EnvironmentKey.MMKV_ENCRYPTION_KEY),
  // Else the next window would end it for the one that still buys something in it.
  ownKeys: [getStorageKey('session')],
});

/** These are looked up anew instead. */
const NOT_CARRIED_OVER: PersistedName[] = [
  'bookingReference',
  'lastName',
  'flightDate',
  'airportsLastSyncDate',
];

const applyMigration = (source: KeyValueStore, target: KeyValueStore) => {
  for (const name of PERSISTED_NAMES) {
    const value = NOT_CARRIED_OVER.includes(name) ? undefined : readPersisted(source, name);
    if (value !== undefined) target.set(getStorageKey(name), value);
  }
};

/**
 * Earlier versions kept all in the phone's default store, in the clear. It is looked at only while our own is
 * empty: opened again without its key, an encrypted store can lose what it holds.
 */
const open = () => {
  const configuration = getStorageConfiguration();
  const {id, encryptionKey} = configuration;
  const opened = openKeyValueStore(configuration);
  if (id === DEFAULT_MMKV_ID || opened.getAllKeys().length > 0) return opened;
  const earlier = openKeyValueStore();
  if (earlier.getAllKeys().length > 0) {
    applyMigration(earlier, opened);
    if (encryptionKey) earlier.encrypt(encryptionKey);
  }
  return opened;
};

/**
 * Typed access to a store that the first call opens. With a full disk, or in a browser that may store nothing,
 * the app still works: it only starts afresh each time.
 */
export const createStorage = (open: () => KeyValueStore) => {
  let mmkv: KeyValueStore | undefined;
  const use = <Result>(work: (store: KeyValueStore) => Result) => {
    try {
      mmkv ??= open();
      return work(mmkv);
    } catch {
      return undefined;
    }
  };
  const set = (key: string, value: string | boolean | number) => {
    use(store => store.set(key, value));
  };
  return {
    getString: (key: string) => use(store => store.getString(key)),
    getBoolean: (key: string) => use(store => store.getBoolean(key)),
    getNumber: (key: string) => use(store => store.getNumber(key)),
    setString: (key: string, text: string) => set(key, text),
    setBoolean: (key: string, flag: boolean) => set(key, flag),
    setNumber: (key: string, number: number) => set(key, number),
    delete: (key: string) => {
      use(store => store.remove(key));
    },
  };
};

export type StorageAccess = ReturnType<typeof createStorage>;

/** The encrypted store for what must survive a restart. */
export const Storage = createStorage(open);
