import {openDatabaseAsync} from 'expo-sqlite';
import {toCipherKey} from './cipherKey';
import type {OpenObjectDatabase} from './objectDatabase.types';

const toHex = (bytes: Uint8Array) => Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

export const openObjectDatabase: OpenObjectDatabase = async ({path, schemaVersion, encryptionKey}) => {
  const database = await openDatabaseAsync(path);
  try {
    // A key of raw bytes opens at once; a pass phrase would be stretched first, for most of a second.
    await database.execAsync(`
      PRAGMA key = "x'${toHex(toCipherKey(encryptionKey))}'";
      CREATE TABLE IF NOT EXISTS records (schema TEXT, id TEXT, json TEXT NOT NULL, PRIMARY KEY (schema, id)) WITHOUT ROWID;
      PRAGMA user_version = ${schemaVersion};
    `);
  } catch (error) {
    await database.closeAsync();
    throw error;
  }
  return {
    get: async (schema, id) => {
      const row = await database.getFirstAsync<{json: string}>(
        'SELECT json FROM records WHERE schema = ? AND id = ?',
        schema,
        id,
      );
      return row ? JSON.parse(row.json) : undefined;
    },
    getAll: async schema => {
      const rows = await database.getAllAsync<{json: string}>(
        'SELECT json FROM records WHERE schema = ? ORDER BY id',
        schema,
      );
      return rows.map(({json}) => JSON.parse(json));
    },
    put: async (schema, record) => {
      await database.runAsync(
        'INSERT INTO records VALUES (?, ?, ?)',
        schema,
        record._id,
        JSON.stringify(record),
      );
    },
    remove: async (schema, id) => {
      await database.runAsync('DELETE FROM records WHERE schema = ? AND id = ?', schema, id);
    },
    close: () => database.closeAsync(),
  };
};
