import {xchacha20poly1305} from '@noble/ciphers/chacha.js';
import {bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes} from '@noble/ciphers/utils.js';
import {toCipherKey} from '../cipherKey';

/** Turns plain values into texts that only this key opens. Without a key they are plain JSON. */
export const createCipher = (key?: Uint8Array) => {
  const cipher = key && managedNonce(xchacha20poly1305)(toCipherKey(key));
  return {
    seal: (value: unknown) => {
      const json = JSON.stringify(value);
      return cipher ? bytesToHex(cipher.encrypt(utf8ToBytes(json))) : json;
    },
    /** Absent for what another key has sealed and for what was damaged since. */
    open: <Value>(text: string): Value | undefined => {
      try {
        return JSON.parse(cipher ? bytesToUtf8(cipher.decrypt(hexToBytes(text))) : text);
      } catch {
        return undefined;
      }
    },
  };
};
