import {createCipher} from './browser/cipher';
import type {OpenKeyValueStore} from './keyValueStore.types';

type Value = string | boolean | number;

const cipherOf = (key?: string) => createCipher(key ? new TextEncoder().encode(key) : undefined);

/** Each value is an entry of its own in the page's storage, so a damaged one costs no other. */
export const openKeyValueStore: OpenKeyValueStore = ({id, encryptionKey, ownKeys} = {id: 'mmkv.default'}) => {
  const prefix = `${id}/`;
  const storageOf = (key: string) => (ownKeys?.includes(key) ? sessionStorage : localStorage);
  let cipher = cipherOf(encryptionKey);

  const read = (key: string) => {
    const text = storageOf(key).getItem(prefix + key);
    return text === null ? undefined : cipher.open<Value>(text);
  };
  const set = (key: string, value: Value) => {
    // Each start writes back what it has read, and a write costs far more than a look.
    if (read(key) !== value) storageOf(key).setItem(prefix + key, cipher.seal(value));
  };
  const getAllKeys = () =>
    Object.keys(localStorage)
      .filter(name => name.startsWith(prefix))
      .map(name => name.slice(prefix.length));

  return {
    getString: key => {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getBoolean: key => {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    getNumber: key => {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    set,
    remove: key => storageOf(key).removeItem(prefix + key),
    getAllKeys,
    encrypt: key => {
      const entries = getAllKeys().map(name => [name, read(name)] as const);
      cipher = cipherOf(key);
      for (const [name, value] of entries) if (value !== undefined) set(name, value);
    },
  };
};
