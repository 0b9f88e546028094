import {keepEqual} from './keepEqual';

test('keeps what is equal, at any depth, and takes what is new', () => {
  const before = {bags: [{of: 'Noor', weight: 20}, {of: 'Lot'}], seats: {row: [1, 2]}};
  const after = keepEqual(before, {
    bags: [
      {of: 'Noor', weight: 20},
      {of: 'Lot', weight: 15},
    ],
    seats: {row: [1, 2]},
  });
  expect(after).toEqual({
    bags: [
      {of: 'Noor', weight: 20},
      {of: 'Lot', weight: 15},
    ],
    seats: {row: [1, 2]},
  });
  expect(after.bags[0]).toBe(before.bags[0]);
  expect(after.seats).toBe(before.seats);
  expect(keepEqual(before, structuredClone(before))).toBe(before);
});

test.each([
  {name: 'a field that is gone', before: {bag: 1, seat: 2}, after: {bag: 1}},
  {name: 'another field without a value', before: {bag: undefined}, after: {seat: undefined}},
  {name: 'a shorter list', before: [1, 2], after: [1]},
  {name: 'a list in place of a record', before: {}, after: []},
  {name: 'nothing', before: {bag: 1}, after: null},
])('notices $name', ({before, after}) => {
  expect(keepEqual(before, after)).toStrictEqual(after);
});
