import {createContext, runInContext} from 'node:vm';
import builtIns from './engine.json';

/** The globals of the app, and whatever the phone puts there for it. */
export type Realm = typeof globalThis & Record<string, unknown>;

const TYPED = 'Object.getPrototypeOf(Uint8Array)';
const ITERATORS = 'Object.getPrototypeOf(Object.getPrototypeOf([].values()))';

/** Without the last one Node tells no stack. */
const ALWAYS = ['constructor', 'length', 'name', 'prototype', 'stackTraceLimit'];

const keepOnly = (of: object, names: string[]) => {
  for (const name of Object.getOwnPropertyNames(of))
    if (![...ALWAYS, ...names].includes(name)) Reflect.deleteProperty(of, name);
};

/**
 * Node's own engine without what that of the phones lacks. The list beside this file was made on the phones' engine,
 * by names: first what a built-in has itself, then what its instances have.
 */
export const createEngine = () => {
  const context = createContext();
  const run = (code: string, filename?: string) => runInContext(code, context, {filename});
  const realm: Realm = run('globalThis');
  const hidden: Record<string, {prototype: object}> = {TypedArray: run(TYPED)};
  for (const [name, members] of Object.entries(builtIns)) {
    const [own = '', ofInstances = ''] = members.split('|');
    const builtIn = hidden[name] ?? (realm[name] as {prototype?: object});
    if (!builtIn) continue; // A newer one than this Node has.
    keepOnly(builtIn, own.split(' '));
    if (builtIn.prototype) keepOnly(builtIn.prototype, ofInstances.split(' '));
  }
  keepOnly(run(ITERATORS), []);
  for (const name of Object.getOwnPropertyNames(realm))
    if (/^[A-Z]/.test(name) && !(name in builtIns) && !/^(NaN|Infinity)$/.test(name))
      Reflect.deleteProperty(realm, name);
  Reflect.deleteProperty(realm, 'console');
  return {realm, run};
};

export type Engine = ReturnType<typeof createEngine>;
