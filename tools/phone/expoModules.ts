import type {Answered, Device} from './device';
import type {Realm} from './engine';
import {carryOver} from './nativeModules';

type Listener = (...args: unknown[]) => void;

class EventEmitter {
  listeners: Record<string, Set<Listener>> = {};
  addListener(name: string, listener: Listener) {
    this.listeners[name] ??= new Set();
    this.listeners[name].add(listener);
    return {remove: () => this.removeListener(name, listener)};
  }
  removeListener(name: string, listener: Listener) {
    this.listeners[name]?.delete(listener);
  }
  removeAllListeners(name: string) {
    delete this.listeners[name];
  }
  emit(name: string, ...args: unknown[]) {
    for (const listener of this.listeners[name] ?? []) listener(...args);
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

const FOLDERS = {
  bundleDirectory: 'file:///app/',
  cacheDirectory: 'file:///cache/',
  documentDirectory: 'file:///documents/',
};

const missing = (uri: string) => {
  throw new Error(`File '${uri}' does not exist`);
};

const createFileSystem = ({files}: Device) => {
  class FileSystemFile extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    get exists() {
      return files.has(this.uri);
    }
    validatePath() {}
    async move(to: {uri: string}) {
      const text = files.get(this.uri) ?? missing(this.uri);
      files.delete(this.uri);
      files.set(to.uri, text);
      this.uri = to.uri;
    }
    delete() {
      files.delete(this.uri);
    }
  }
  return {FileSystemFile, FileSystemDirectory: FileSystemFile};
};

const createSqlite = ({rows}: Device) => {
  class NativeDatabase extends SharedObject {
    constructor(public databasePath: string) {
      super();
      if (!rows.has(databasePath)) rows.set(databasePath, []);
    }
    async initAsync() {}
    async execAsync() {}
    async closeAsync() {}
    async prepareAsync(statement: NativeStatement, sql: string) {
      statement.sql = sql;
    }
  }
  class NativeStatement extends SharedObject {
    sql = '';
    found: unknown[][] = [];
    async runAsync({databasePath}: NativeDatabase, given: object) {
      const values = Object.values(given);
      const all = rows.get(databasePath) ?? [];
      const isMeant = (row: unknown[]) => values.every((value, index) => row[index] === value);
      if (this.sql.startsWith('INSERT')) all.push(values);
      if (this.sql.startsWith('DELETE'))
        rows.set(
          databasePath,
          all.filter(row => !isMeant(row)),
        );
      this.found = this.sql.startsWith('SELECT') ? all.filter(isMeant).map(([, , json]) => [json]) : [];
      return {lastInsertRowId: 0, changes: 0, firstRowValues: this.found.shift() ?? null};
    }
    async getAllAsync() {
      return this.found;
    }
    async getColumnNamesAsync() {
      return ['json'];
    }
    async finalizeAsync() {}
    async resetAsync() {}
  }
  return {
    NativeDatabase,
    NativeStatement,
    NativeSession: SharedObject,
    defaultDatabaseDirectory: '/databases',
  };
};

const createFetch = ({request}: Device) => {
  class NativeResponse extends SharedObject {
    answer?: Answered;
    get status() {
      return this.answer?.status;
    }
    get _rawHeaders() {
      return Object.entries(this.answer?.headers ?? {});
    }
    async text() {
      return this.answer?.body;
    }
  }
  class NativeRequest extends SharedObject {
    constructor(public response: NativeResponse) {
      super();
    }
    async start(
      url: string,
      {method, headers}: {method: string; headers: [string, string][]},
      body?: Uint8Array,
    ) {
      const text = body && Buffer.from(body).toString();
      this.response.answer = await request({method, url, headers: Object.fromEntries(headers), body: text});
    }
    cancel() {}
  }
  return {NativeRequest, NativeResponse};
};

/** Expo describes its modules nowhere: whatever is not told here does nothing. */
const idle = (name: string) => (/^[A-Z]/.test(name) ? SharedObject : async () => {});

/** What Expo puts in place for its packages. */
export const createExpo = (realm: Realm, device: Device, manifest: object) => {
  const carry = carryOver(realm);
  const {system, files} = device;
  const answers: Record<string, object> = {
    ExponentConstants: {manifest: system === 'android' ? JSON.stringify(manifest) : carry(manifest)},
    ExpoCrypto: {getRandomValues: (bytes: Uint8Array) => bytes.fill(7)},
    ExpoFontLoader: {getLoadedFonts: () => carry([])},
    ExponentFileSystem: {
      ...FOLDERS,
      downloadAsync: async (url: string, uri: string, {headers}: {headers?: Record<string, string>} = {}) => {
        const answer = await device.request({method: 'GET', url, headers});
        files.set(uri, answer.body);
        return {uri, status: answer.status, headers: answer.headers};
      },
      readAsStringAsync: async (uri: string) => files.get(uri) ?? missing(uri),
    },
    FileSystem: {
      ...FOLDERS,
      ...createFileSystem(device),
      info: () => carry({exists: true, isDirectory: true}),
    },
    ExpoLocation: {getLastKnownPositionAsync: async () => ({coords: {latitude: 52.3, longitude: 4.76}})},
    ExpoPrint: {
      printToFileAsync: async ({html}: {html: string}) => {
        files.set('file:///cache/print.pdf', html);
        return {uri: 'file:///cache/print.pdf'};
      },
    },
    ExpoSharing: {
      shareAsync: async (uri: string) => {
        if (!files.has(uri)) missing(uri);
        device.leave(`share ${uri}`);
      },
    },
    ExpoSQLite: createSqlite(device),
    ExpoSplashScreen: {hide: () => {}, setOptions: () => {}},
    ExpoCryptoAES: {},
    ExpoFetchModule: createFetch(device),
    ExpoFontUtils: {},
    ExpoStoreReview: {isAvailableAsync: async () => true, requestReview: async () => device.leave('review')},
    ExpoAsset: {downloadAsync: async (url: string) => url},
  };
  const create = (own: Record<string, unknown>) =>
    new Proxy(new NativeModule(), {
      get: (module, name) => {
        if (typeof name === 'symbol' || name in module) return Reflect.get(module, name);
        const member = own[name] ?? idle(name);
        return typeof member !== 'function' || /^[A-Z]/.test(name)
          ? member
          : (...args: unknown[]) => carry(member(...args));
      },
    });
  const modules = Object.fromEntries(
    Object.entries(answers).map(([name, own]) => [name, create(own as Record<string, unknown>)]),
  );
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    getViewConfig: () => null,
    reloadAppAsync: async () => device.leave('restart'),
  };
};
