/**
 * A record that a service speaks, declared once: from the declaration follow its type, its reader, its
 * writer and the test of its shape.
 *
 *   export const LostBag = wireRecord({tag: text, foundOn: optional(dateTime), scans: listOf(Scan)});
 *   export type LostBag = Wire<typeof LostBag>;
 *
 * Nothing is validated: a value of another type than the declared one goes through as it is.
 */
export type Kind<Value> = {
  fromJSON(json: unknown): Value;
  toJSON(value: Value): unknown;
};

export type WireRecord<Value> = Kind<Value> & {
  /** Whether every required field is there, whatever it holds. */
  instanceOf(value: unknown): value is Value;
};

export type Wire<Of> = Of extends Kind<infer Value> ? Value : never;

type Unread<Value> = Value extends Date
  ? string
  : Value extends object
    ? {[Key in keyof Value]: Unread<Value[Key]>}
    : Value;

/** The record as the service sends it, parsed but not read: its times are still texts. */
export type Json<Of> = Unread<Wire<Of>>;

type Field = Kind<unknown> & {isOptional?: boolean; isReadOnly?: boolean; isNullKept?: boolean; key?: string};
type Fields = Readonly<Record<string, Field>>;
type Optional = {isOptional: true};

type ValueOf<Of extends Fields> = {
  [Name in keyof Of as Of[Name] extends Optional ? never : Name]: Wire<Of[Name]>;
} & {
  [Name in keyof Of as Of[Name] extends Optional ? Name : never]?: Wire<Of[Name]>;
};

/** A value that goes through unchanged, like the text of an enumeration: one outside the enumeration passes too. */
export const plain = <Value>(): Kind<Value> => ({fromJSON: json => json as Value, toJSON: value => value});

export const text = plain<string>();
export const number = plain<number>();
export const flag = plain<boolean>();
export const anything = plain<unknown>();

const readDate = (json: unknown) => new Date(typeof json === 'string' ? json : Number.NaN);

export const dateTime: Kind<Date> = {fromJSON: readDate, toJSON: date => date.toISOString()};

/** A calendar day, in UTC. */
export const day: Kind<Date> = {fromJSON: readDate, toJSON: date => date.toISOString().slice(0, 10)};

export const listOf = <Value>(element: Kind<Value>): Kind<Value[]> => ({
  fromJSON: json => {
    if (!Array.isArray(json)) throw new TypeError('Expected a list');
    return json.map(item => element.fromJSON(item));
  },
  toJSON: list => list.map(item => element.toJSON(item)),
});

/** Absent when the JSON lacks the key or has null under it. */
export const optional = <Of extends Field>(field: Of): Of & Optional => ({...field, isOptional: true});

/** Tells null from absent. */
export const orNull = <Value>(field: Kind<Value>): Kind<Value | null> & {isNullKept: true} => ({
  isNullKept: true,
  fromJSON: json => (json === null ? null : field.fromJSON(json)),
  toJSON: value => (value === null ? null : field.toJSON(value)),
});

/** Set by the service, never sent. */
export const readOnly = <Of extends Field>(field: Of): Of => ({...field, isReadOnly: true});

/** For a key that cannot be a name here. */
export const underKey = <Of extends Field>(key: string, field: Of): Of => ({...field, key});

type Values = Readonly<Record<string, unknown>>;

/** In place of a record, null and nothing at all stay what they are. */
const unlessAbsent = (convert: (values: Values) => unknown) => (value: unknown) =>
  value === undefined || value === null ? value : convert(value as Values);

/** A key without a value is no key. */
const withoutGaps = (entries: [key: string, value: unknown][]) =>
  Object.fromEntries(entries.filter(([, value]) => value !== undefined));

const isGiven = ({isNullKept}: Field, json: unknown) => json !== undefined && (json !== null || isNullKept);

export const wireRecord = <Of extends Fields>(declared: Of): WireRecord<ValueOf<Of>> => {
  const fields = Object.entries<Field>(declared).map(([name, field]) => ({name, key: name, ...field}));
  const required = fields.filter(field => !field.isOptional);
  const record = {
    fromJSON: unlessAbsent(json =>
      withoutGaps(
        fields
          .filter(field => !field.isOptional || isGiven(field, json[field.key]))
          .map(field => [field.name, field.fromJSON(json[field.key])]),
      ),
    ),
    toJSON: unlessAbsent(values =>
      withoutGaps(
        fields
          .filter(field => !field.isReadOnly && !(field.isOptional && values[field.name] === undefined))
          .map(field => [field.key, field.toJSON(values[field.name])]),
      ),
    ),
    instanceOf: (value: unknown) =>
      required.every(({name}) => typeof value === 'object' && value !== null && name in value),
  };
  return record as WireRecord<ValueOf<Of>>;
};

/** Read as both records at once, written as the first whose required fields are there. */
export const eitherOf = <First, Second>(
  first: WireRecord<First>,
  second: WireRecord<Second>,
): Kind<First | Second> => ({
  fromJSON: json => {
    const read = first.fromJSON(json);
    return read && {...read, ...second.fromJSON(json)};
  },
  toJSON: value => {
    if (first.instanceOf(value)) return first.toJSON(value);
    return second.instanceOf(value) ? second.toJSON(value) : value && {};
  },
});

/** What the body of a refused request starts with; a service adds its own fields. */
export const problem = {type: text, title: optional(text), status: optional(number)};
