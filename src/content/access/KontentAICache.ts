type KontentAICacheEntry = {data: unknown; timestamp: number};

const NOT_GIVEN = 'absent';

/** Keeps answers of the CMS in memory, for all repositories together. */
export class KontentAICache {
  private static instance?: KontentAICache;
  private static defaultTTL = 5 * 60 * 1000;
  private static cacheEnabled = true;

  static getInstance() {
    KontentAICache.instance ??= new KontentAICache();
    return KontentAICache.instance;
  }

  /** In milliseconds. Holds at once, also for what is stored already. */
  static setDefaultTTL(lifetime: number) {
    KontentAICache.defaultTTL = lifetime;
  }

  /** What is stored stays while the cache is off. */
  static setCacheEnabled(isEnabled: boolean) {
    KontentAICache.cacheEnabled = isEnabled;
  }

  static isCacheEnabled() {
    return KontentAICache.cacheEnabled;
  }

  readonly cache = new Map<string, KontentAICacheEntry>();

  generateCacheKey(codename: string, parameters: Readonly<Record<string, unknown>>) {
    const pairs = Object.keys(parameters)
      .sort()
      .map(name => `${name}:${JSON.stringify(parameters[name]) ?? NOT_GIVEN}`);
    return `${codename}:${pairs.join('|')}`;
  }

  get(key: string): unknown {
    const entry = KontentAICache.cacheEnabled ? this.cache.get(key) : undefined;
    if (!entry) return undefined;
    if (Date.now() - entry.timestamp <= KontentAICache.defaultTTL) return entry.data;
    this.delete(key);
    return undefined;
  }

  set(key: string, data: unknown) {
    if (KontentAICache.cacheEnabled) this.cache.set(key, {data, timestamp: Date.now()});
  }

  delete(key: string) {
    this.cache.delete(key);
  }

  clear() {
    this.cache.clear();
  }
}
