/*
 * Builds the object that Expo's packages expect to find in the app's engine: base classes, modules
 * and a way to restart. Files, printed pages and database records all live in the device's one map
 * of texts, told apart by their keys. Requests go through the device as well. Each module sits
 * behind a proxy that answers unknown names with a harmless default and carries results over to
 * the app's engine.
 */
import type {Answered, Device} from '../device';
import type {Realm} from '../engine';
import {carryOver} from './carryOver';

class EventEmitter {
  /** Nothing is told here. */
  addListener() {
    return {remove: () => {}};
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {}
class SharedRef extends SharedObject {}

const FOLDERS = {
  bundleDirectory: 'file:///app/',
  cacheDirectory: 'file:///cache/',
  documentDirectory: 'file:///documents/',
};

type Download = {headers?: Record<string, string>; sessionType?: number};

/** A download that ends as soon as it fails. By default an iPhone goes on trying until it has succeeded. */
const FOREGROUND = 1;

const createFileSystem = ({system, texts, handedOver, request}: Device) => {
  const read = (uri: string) => {
    const text = texts.get(uri);
    if (text === undefined) throw new Error(`File '${uri}' does not exist`);
    return text;
  };
  class FileSystemFile extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
    /**
     * The text is read first, so a missing source rejects before the target changes. The object
     * then follows its file to the new place.
     */
    async move(to: FileSystemFile) {
      texts.set(to.uri, read(this.uri));
      texts.delete(this.uri);
      this.uri = to.uri;
    }
  }
  return {
    FileSystem: {
      ...FOLDERS,
      FileSystemFile,
      FileSystemDirectory: FileSystemFile,
      info: () => ({exists: true}),
    },
    ExponentFileSystem: {
      ...FOLDERS,
      // The text is stored once an answer has come, whatever its status. After a failure nothing
      // is written, and on an iPhone without the foreground session the promise stays open for
      // good, so code that awaits it does not go on.
      downloadAsync: async (url: string, uri: string, {headers, sessionType}: Download) => {
        const answer = await request({method: 'GET', url, headers}).catch(error => {
          const isOver = system === 'android' || sessionType === FOREGROUND;
          return isOver ? Promise.reject(error) : new Promise<never>(() => {});
        });
        texts.set(uri, answer.body);
        return {...answer, uri};
      },
      readAsStringAsync: async (uri: string) => read(uri),
    },
    ExpoPrint: {
      printToFileAsync: async ({html}: {html: string}) => {
        // There is one path for every print, so a later one replaces the text of the earlier one.
        const uri = 'file:///cache/print.pdf';
        texts.set(uri, html);
        return {uri};
      },
    },
    ExpoSharing: {shareAsync: async (uri: string) => void handedOver.push(read(uri))},
  };
};

/** Knows the statements of the app: it keeps records as texts, by a kind and an id. */
const createDatabases = ({texts}: Device) => {
  class NativeDatabase extends SharedObject {
    constructor(public path: string) {
      super();
    }
    async initAsync() {}
    async execAsync() {}
    async closeAsync() {}
    /**
     * Must come before runAsync, which chooses what to do by the first word of the SQL kept here.
     */
    async prepareAsync(statement: NativeStatement, sql: string) {
      statement.sql = sql;
    }
  }
  class NativeStatement extends SharedObject {
    sql = '';
    found: string[][] = [];
    async runAsync({path}: NativeDatabase, given: object) {
      // The order of the bound values matters, not their names: kind, id, then the record itself.
      const [kind = '', id = '', json = ''] = Object.values(given);
      const key = [path, kind, id].join('/');
      if (this.sql.startsWith('INSERT')) texts.set(key, json);
      if (this.sql.startsWith('DELETE')) texts.delete(key);
      // Matching by prefix lets one query serve a whole kind: with the path "db", the kind "note"
      // and no id, the key is "db/note/", which finds "db/note/1" and "db/note/2" but not
      // "db/notebook/1".
      if (this.sql.startsWith('SELECT'))
        this.found = [...texts].filter(([name]) => name.startsWith(key)).map(([, text]) => [text]);
      // The first row leaves the list here, and getAllAsync gives just the rest. Without rows the
      // first one is null.
      return {firstRowValues: this.found.shift() ?? null};
    }
    async getAllAsync() {
      return this.found;
    }
    async getColumnNamesAsync() {
      return ['json'];
    }
    async resetAsync() {}
    async finalizeAsync() {}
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
    /**
     * Stays unset until the request has its answer. Until then the status and text are undefined
     * and the headers are an empty list.
     */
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
  type Options = {method: string; headers: [string, string][]};
  class NativeRequest extends SharedObject {
    constructor(public response: NativeResponse) {
      super();
    }
    /**
     * Fills the response that was given to the constructor. If the request fails, this rejects and
     * the response stays without an answer. The body is decoded as UTF-8 text.
     */
    async start(url: string, {method, headers}: Options, bytes?: Uint8Array) {
      const body = bytes && Buffer.from(bytes).toString();
      this.response.answer = await request({method, url, headers: Object.fromEntries(headers), body});
    }
    cancel() {}
  }
  return {NativeRequest, NativeResponse};
};

const createLocation = ({system, faults}: Device) => ({
  getLastKnownPositionAsync: async () => null,
  // Leaving the option out counts as allowing the dialog, so on Android a caller must pass false
  // to avoid the fault. The position is given either way.
  getCurrentPositionAsync: async ({mayShowUserSettingsDialog = true}) => {
    if (system === 'android' && mayShowUserSettingsDialog)
      faults.set('The phone asks to switch its position on', 'home');
    return {coords: {latitude: 52.3, longitude: 4.76}};
  },
});

type App = {realm: Realm; device: Device; manifest: object; onRestart: () => void};

const isClass = (name: string) => /^[A-Z]/.test(name);

/** What Expo puts in place for its packages. It describes them nowhere: what is not told here does nothing. */
export const createExpo = ({realm, device, manifest, onRestart}: App) => {
  const carry = carryOver(realm);
  const modules: Record<string, Record<string, unknown>> = {
    ...createFileSystem(device),
    ExpoSQLite: createDatabases(device),
    ExpoFetchModule: createFetch(device),
    ExponentConstants: {manifest: device.system === 'android' ? JSON.stringify(manifest) : carry(manifest)},
    ExpoCrypto: {getRandomValues: (bytes: Uint8Array) => bytes.fill(7)},
    ExpoLocation: createLocation(device),
    ...{
      ExpoAsset: {},
      ExpoCryptoAES: {},
      ExpoFontLoader: {},
      ExpoFontUtils: {},
      ExpoSplashScreen: {},
      ExpoStoreReview: {},
    },
  };
  const create = (own: Record<string, unknown>) =>
    new Proxy(new NativeModule(), {
      get: (module, name) => {
        // Symbols and inherited members such as addListener must come from the real object, or the
        // defaults below would hide them.
        if (typeof name === 'symbol' || name in module) return Reflect.get(module, name);
        // A name with a capital becomes an empty class that the app can extend. Any other name
        // becomes an async function that resolves to undefined, even where the app expects a
        // constant.
        const member = own[name] ?? (isClass(name) ? SharedObject : async () => {});
        // Classes go out unwrapped, since an arrow function cannot be called with new. Constants
        // are not carried either, which is why the manifest is carried where it is listed.
        return typeof member === 'function' && !isClass(name)
          ? (...args: unknown[]) => carry(member(...args))
          : member;
      },
    });
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: Object.fromEntries(Object.entries(modules).map(([name, own]) => [name, create(own)])),
    reloadAppAsync: async () => onRestart(),
  };
};
