/** A record as JSON keeps it: dates are ISO 8601 texts in UTC. */
export type StoredRecord = Readonly<Record<string, string | number | undefined>> & {readonly _id: string};

/** Records by schema and id. Each write is whole or not there at all. */
export type ObjectDatabase = {
  get: (schema: string, id: string) => Promise<StoredRecord | undefined>;
  getAll: (schema: string) => Promise<StoredRecord[]>;
  put: (schema: string, record: StoredRecord) => Promise<void>;
  remove: (schema: string, id: string) => Promise<void>;
  close: () => Promise<void>;
};

/** Fails when the database was made with another key. */
export type OpenObjectDatabase = (configuration: {
  path: string;
  schemaVersion: number;
  encryptionKey: Uint8Array;
}) => Promise<ObjectDatabase>;
