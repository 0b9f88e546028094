/*
 * Guards the icon names against a changed count and against two that differ only in letter case.
 */
import {IconsCatalog} from './IconsCatalog';

test('an icon is found by its name in any letter case', () => {
  const names = Object.values(IconsCatalog);
  expect(names).toHaveLength(629);
  expect(new Set(names.map(name => name.toLowerCase())).size).toBe(names.length);
  expect(IconsCatalog).toMatchObject({UM: 'uM', KRBIcon105NoDrinks: 'kRBIcon105NoDrinks', Co2: 'co2'});
});
