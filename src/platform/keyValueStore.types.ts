/** Small values under names. All of it is synchronous, and a value of another kind reads as absent. */
export type KeyValueStore = {
  getString: (key: string) => string | undefined;
  getBoolean: (key: string) => boolean | undefined;
  getNumber: (key: string) => number | undefined;
  set: (key: string, value: string | boolean | number) => void;
  remove: (key: string) => void;
  getAllKeys: () => string[];
  /** Encrypts all that it holds with this key from now on. */
  encrypt: (key: string) => void;
};

type Configuration = {
  id: string;
  encryptionKey?: string;
  /** The keys under which each window of a browser has a value of its own. */
  ownKeys?: readonly string[];
};

/** Without a configuration it is the phone's default store, which is not encrypted. */
export type OpenKeyValueStore = (configuration?: Configuration) => KeyValueStore;
