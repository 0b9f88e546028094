import {createStore, del, get, set, type UseStore, values} from 'idb-keyval';
import {createCipher} from './browser/cipher';
import type {OpenObjectDatabase, StoredRecord} from './objectDatabase.types';

const VERSION = 'schemaVersion';

export const openObjectDatabase: OpenObjectDatabase = async ({path, schemaVersion, encryptionKey}) => {
  const cipher = createCipher(encryptionKey);
  const about = createStore(path, 'about');
  const version = await get<string>(VERSION, about);
  if (version === undefined) await set(VERSION, cipher.seal(schemaVersion), about);
  else if (cipher.open(version) === undefined) throw new Error('The object database has another key');

  const stores: Record<string, UseStore> = {};
  const storeOf = (schema: string) => {
    stores[schema] ??= createStore(`${path}/${schema}`, 'records');
    return stores[schema];
  };

  return {
    get: async (schema, id) => {
      const text = await get<string>(id, storeOf(schema));
      return text === undefined ? undefined : cipher.open<StoredRecord>(text);
    },
    getAll: async schema =>
      (await values<string>(storeOf(schema))).flatMap(text => cipher.open<StoredRecord>(text) ?? []),
    put: (schema, record) => set(record._id, cipher.seal(record), storeOf(schema)),
    remove: (schema, id) => del(id, storeOf(schema)),
    close: async () => {},
  };
};
