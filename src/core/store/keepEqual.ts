type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values => typeof value === 'object' && value !== null;

/**
 * The new value, but all in it that equals what was there before is what was there before: who watches a
 * part of the state hears only of what has changed.
 */
export const keepEqual = <Value>(before: unknown, after: Value): Value => {
  if (!isRecord(before) || !isRecord(after) || Array.isArray(before) !== Array.isArray(after)) return after;
  const names = Object.keys(after);
  const kept = names.map(name => keepEqual(before[name], after[name]));
  const isSame =
    names.length === Object.keys(before).length &&
    names.every((name, index) => name in before && Object.is(kept[index], before[name]));
  if (isSame) return before as Value;
  return (
    Array.isArray(after) ? kept : Object.fromEntries(names.map((name, index) => [name, kept[index]]))
  ) as Value;
};
