import type {StoredRecord} from '../../platform/objectDatabase.types';
import type {REALM_OBJECT_TYPE} from './realmModels';

type Properties = Readonly<Record<string, (typeof REALM_OBJECT_TYPE)[keyof typeof REALM_OBJECT_TYPE]>>;

const asStored = (value: unknown) => (value instanceof Date ? value.toISOString() : (value ?? undefined));

const isOfType = (value: unknown, type: string) => {
  if (value === undefined) return type.endsWith('?');
  if (type.startsWith('date')) return value instanceof Date;
  return type.startsWith('int') ? Number.isInteger(value) : typeof value === 'string';
};

/** The record as JSON keeps it, without what the schema does not know. Fails where a value does not fit. */
export const toStored = (
  properties: Properties,
  record: {_id: string} & Record<string, unknown>,
): StoredRecord => {
  const entries = Object.entries(properties).map(([name, type]) => {
    const value = record[name] ?? undefined;
    if (!isOfType(value, type)) throw new TypeError(`${name} is not of type ${type}`);
    return [name, asStored(value)];
  });
  return {...Object.fromEntries(entries), _id: record._id};
};

/** A copy of the record in which dates are dates again. */
export const toEntity = (properties: Properties, record: StoredRecord): Record<string, unknown> => {
  const dates = Object.entries(record).flatMap(([name, value]) =>
    value !== undefined && properties[name]?.startsWith('date') ? [[name, new Date(value)]] : [],
  );
  return {...record, ...Object.fromEntries(dates)};
};

/**
 * Understands "name == $0 AND other < $1", each place with the value of that number. Dates are equal when
 * they are the same instant, and an absent value equals an absent one.
 */
export const filterRecords = (records: StoredRecord[], query: string, values: readonly unknown[]) => {
  const conditions = query.split(' AND ').map(condition => {
    const [name = '', operator, place = ''] = condition.split(' ');
    return {name, operator, expected: asStored(values[Number(place.slice(1))])};
  });
  return records.filter(record =>
    conditions.every(({name, operator, expected}) => {
      const value = record[name];
      if (operator === '==') return value === expected;
      return value !== undefined && expected !== undefined && value < (expected as typeof value);
    }),
  );
};
