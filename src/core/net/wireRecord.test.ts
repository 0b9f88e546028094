/*
 * Checks how records declared with `wireRecord` are read, written and recognised, mostly by one
 * declaration that combines many kinds of field. `json` is what a service sends and `bag` the same
 * record once read, so reading must lead from the first to the second. Writing leads back, except
 * for the form of times and for `madeAt`.
 */
import {
  anything,
  dateTime,
  day,
  eitherOf,
  flag,
  listOf,
  number,
  optional,
  orNull,
  plain,
  readOnly,
  text,
  underKey,
  type Wire,
  wireRecord,
} from './wireRecord';

const Scan = wireRecord({airport: text, at: dateTime});
const LostBag = wireRecord({
  tag: text,
  weight: optional(number),
  isFound: optional(flag),
  state: optional(plain<'Lost' | 'Found'>()),
  lostOn: optional(day),
  scans: optional(listOf(Scan)),
  lastScan: optional(Scan),
  notes: optional(anything),
  links: optional(orNull(listOf(wireRecord({href: text})))),
  soldTo: underKey('sold-to', optional(text)),
  madeAt: readOnly(optional(dateTime)),
});

const bag: Wire<typeof LostBag> = {
  tag: 'KB1',
  lostOn: new Date('2024-03-05T00:00:00Z'),
  scans: [{airport: 'FAO', at: new Date('2024-03-04T22:30:00Z')}],
  lastScan: {airport: 'FAO', at: new Date('2024-03-04T22:30:00Z')},
  notes: {any: ['thing']},
  links: null,
  soldTo: 'nobody',
  madeAt: new Date('2024-03-06T10:00:00Z'),
};

const json = {
  tag: 'KB1',
  lostOn: '2024-03-05',
  scans: [{airport: 'FAO', at: '2024-03-05T00:30:00+02:00'}],
  lastScan: {airport: 'FAO', at: '2024-03-05T00:30:00+02:00'},
  notes: {any: ['thing']},
  links: null,
  'sold-to': 'nobody',
  madeAt: '2024-03-06T10:00:00Z',
};

test('reads what is declared, at any depth, and drops the rest', () => {
  // `toStrictEqual` tells a missing key from one that holds undefined, so `weight` and `isFound`
  // must be gone altogether, while `links` keeps its null through `orNull`.
  expect(LostBag.fromJSON({...json, weight: null, isFound: undefined, unknown: 1})).toStrictEqual(bag);
});

test('writes times in UTC, days without a time, and nothing that only the service sets', () => {
  const {madeAt, ...sent} = json;
  // The offset is not kept: half past midnight on 5 March at +02:00 is written as 22:30 UTC on 4
  // March.
  const scan = {airport: 'FAO', at: '2024-03-04T22:30:00.000Z'};
  expect(LostBag.toJSON(bag)).toStrictEqual({...sent, scans: [scan], lastScan: scan});
});

test('passes on texts that an enumeration lacks', () => {
  expect(LostBag.fromJSON({tag: 'KB1', state: 'Stolen'})).toStrictEqual({tag: 'KB1', state: 'Stolen'});
});

test.each([null, undefined])('%s in place of a record stays what it is', nothing => {
  expect(LostBag.fromJSON(nothing)).toBe(nothing);
  expect(wireRecord({bag: LostBag}).toJSON({bag: nothing as never})).toEqual({bag: nothing});
});

test('a required list or time that is missing cannot be read or written', () => {
  const Scans = wireRecord({scans: listOf(Scan)});
  expect(() => Scans.fromJSON({})).toThrow();
  // Reading null as a time does not throw yet but gives an invalid date; `toISOString` then throws
  // on writing.
  expect(() => Scan.toJSON(Scan.fromJSON({airport: 'FAO', at: null}))).toThrow();
});

test('tests the shape by the required fields alone', () => {
  // `tag` is the one required field, and its presence is enough, even with null.
  expect(LostBag.instanceOf({tag: null})).toBe(true);
  expect(LostBag.instanceOf({weight: 1})).toBe(false);
  expect(LostBag.instanceOf('KB1')).toBe(false);
  expect(wireRecord({weight: optional(number)}).instanceOf({})).toBe(true);
});

test('one of two records is read as both and written as the first that fits', () => {
  const Either = eitherOf(wireRecord({first: text}), wireRecord({second: text}));
  expect(Either.fromJSON({first: 'a', second: 'b', third: 'c'})).toStrictEqual({first: 'a', second: 'b'});
  // Both records fit, so the first wins and `second` is left out.
  expect(Either.toJSON({first: 'a', second: 'b'})).toStrictEqual({first: 'a'});
  expect(Either.toJSON({second: 'b'})).toStrictEqual({second: 'b'});
  expect(Either.toJSON({} as never)).toStrictEqual({});
  expect(Either.fromJSON(null)).toBeNull();
});
