import type {StoredRecord} from '../../platform/objectDatabase.types';
import {createObjectId} from './createObjectId';
import {RealmConfiguration} from './RealmConfiguration';
import {REALM_SCHEMAS, type RealmModel, type SchemaName} from './realmModels';
import {filterRecords, toEntity, toStored} from './storedRecords';

const OBJECT_ID = /^[0-9a-f]{24}$/;

/**
 * The records of one schema of the object database. What it returns are copies. It fails when the database
 * cannot be opened or read; a write that fails is reported as false.
 */
export class RealmRepository<Name extends SchemaName> {
  constructor(protected schemaName: Name) {}

  getRealmInstance() {
    return RealmConfiguration.getRealm();
  }

  /** As it is stored, dates being texts. */
  async getById(id: string) {
    return (await this.getRealmInstance()).get(this.schemaName, id);
  }

  async getAll() {
    return (await this.read()).map(record => this.convertToEntity(record));
  }

  /** Each record gets an id and a date of creation of its own, whatever it came with. */
  async create(record: Omit<RealmModel<Name>, '_id' | 'createdAt'>) {
    const stamped = {...record, _id: createObjectId(), createdAt: new Date()};
    const realm = await this.getRealmInstance();
    return succeeds(async () =>
      realm.put(this.schemaName, toStored(REALM_SCHEMAS[this.schemaName], stamped)),
    );
  }

  async delete(id: string) {
    if (!OBJECT_ID.test(id)) throw new TypeError('Not the id of an object');
    if (!(await this.getById(id))) return false;
    const realm = await this.getRealmInstance();
    return succeeds(() => realm.remove(this.schemaName, id));
  }

  async getOldest() {
    const [oldest] = (await this.read()).sort((one, other) =>
      String(one.createdAt).localeCompare(String(other.createdAt)),
    );
    return oldest && this.convertToEntity(oldest);
  }

  convertToEntity(record: StoredRecord) {
    return toEntity(REALM_SCHEMAS[this.schemaName], record) as RealmModel<Name>;
  }

  /** "first == $0 AND second == $1" */
  createQueryWithAndStatement(fields: readonly string[]) {
    return fields.map((field, position) => `${field} == $${position}`).join(' AND ');
  }

  protected async find(query: string, values: readonly unknown[]) {
    return filterRecords(await this.read(), query, values).map(record => this.convertToEntity(record));
  }

  private async read() {
    return (await this.getRealmInstance()).getAll(this.schemaName);
  }
}

const succeeds = (write: () => Promise<void>) =>
  write().then(
    () => true,
    () => false,
  );
