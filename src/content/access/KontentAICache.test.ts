/*
 * Pins down the key format, the expiry and the switch of the cache. Lifetime and switch are
 * static, so the tests set them on the class and the shared instance obeys.
 */
import {KontentAICache} from './KontentAICache';

const cache = new KontentAICache();
const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Statics outlive a test, so both go back to their starting values.
  KontentAICache.setDefaultTTL(5 * MINUTE);
  KontentAICache.setCacheEnabled(true);
});

test('a key tells what was not given from what is empty, in whatever order', () => {
  const key = cache.generateCacheKey('airports', {type: 'items', depth: 4, elements: ['a']});
  expect(key).toBe('airports:depth:4|elements:["a"]|type:"items"');
  const keys = [undefined, '', [], 'absent'].map(tag => cache.generateCacheKey('airports', {tag}));
  expect(new Set(keys).size).toBe(4);
});

test('an answer lives exactly as long as set, also when that is set later', () => {
  cache.set('key', 'answer');
  // The limit still counts: an age of 300,000 ms passes against a lifetime of 300,000.
  jest.advanceTimersByTime(5 * MINUTE);
  expect(cache.get('key')).toBe('answer');
  KontentAICache.setDefaultTTL(5 * MINUTE - 1);
  expect(cache.get('key')).toBeUndefined();
  // The late read above deleted the entry, so a longer lifetime cannot bring it back.
  KontentAICache.setDefaultTTL(9 * MINUTE);
  expect(cache.get('key')).toBeUndefined();
});

test('switched off it neither gives nor takes, and forgets nothing', () => {
  cache.set('old', 'answer');
  KontentAICache.setCacheEnabled(false);
  cache.set('new', 'answer');
  expect(cache.get('old')).toBeUndefined();
  KontentAICache.setCacheEnabled(true);
  expect(['old', 'new'].map(key => cache.get(key))).toEqual(['answer', undefined]);
});
