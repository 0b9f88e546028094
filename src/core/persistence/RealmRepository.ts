/** The records of one schema of the object database. */
export class RealmRepository {
  constructor(protected schemaName: string) {}
}
