/*
 * Builds native modules by name from the packages' descriptions and a table of answers.
 * Descriptions are read for one system when the factory is created, and a module is made at its
 * first use and then kept. Calls with wrong arguments are reported and still answered, callbacks
 * run from the clock, and results are copied into the app's engine.
 */
import type {Clock} from './clock';
import {describeModules, type Method, type Type, withoutNull} from './descriptions';
import type {Realm} from './engine';

export type System = 'android' | 'ios';
export type Functions = Record<string, (...args: never[]) => unknown>;
export type Report = (fault: string) => void;

/** By the end of the names that the descriptions give their types. */
const KINDS: [RegExp, string][] = [
  [/^(Number|Double|Float|Int32)/, 'number'],
  [/^String/, 'string'],
  [/^Boolean/, 'boolean'],
  [/^Array/, 'array'],
  [/^Function/, 'function'],
  [/Object|Alias/, 'object'],
];

/**
 * These objects are shared between calls, but carry copies them, so the app cannot change them for
 * the next one.
 */
const EMPTY: Record<string, unknown> = {number: 0, string: '', boolean: false, array: [], object: {}};

/**
 * Patterns are tried in order. Without a match the kind is undefined, which turns the check of
 * that argument off.
 */
const kindOfType = ({type}: Type) => KINDS.find(([name]) => name.test(type))?.[1];
const kindOfValue = (value: unknown) => (Array.isArray(value) ? 'array' : typeof value);

/** Gives as many arguments as the native method takes, and each of its kind: a phone throws otherwise. */
const findFault = ({params}: Method, args: unknown[]) => {
  if (args.length !== params.length) return `takes ${params.length} arguments and got ${args.length}`;
  for (const [index, {name, optional, typeAnnotation}] of params.entries()) {
    const value = args[index];
    const type = withoutNull(typeAnnotation);
    const kind = kindOfType(type);
    if (value === undefined || value === null) {
      // A missing value is a fault just where the parameter is required and its type has no
      // nullable layer, which shows in withoutNull returning the same object.
      if (!optional && type === typeAnnotation) return `got ${value} for "${name}"`;
    } else if (kind && kind !== kindOfValue(value))
      return `got ${JSON.stringify(value)} for "${name}", which is of the kind ${kind}`;
  }
  return undefined;
};

/** What a method gives back when the phone has nothing to say. */
const emptyAnswer = ({returnTypeAnnotation: type}: Method) => {
  const isPromise = type.type === 'PromiseTypeAnnotation';
  // For a promise, the type inside it decides: a promise of a number resolves to 0. Void has no
  // kind and gives undefined.
  const answer = EMPTY[kindOfType(isPromise ? type.elementType : type) ?? ''];
  return isPromise ? Promise.resolve(answer) : answer;
};

/** Carries a value over to the app, as its own engine would make it. */
export const carryOver = (realm: Realm) => {
  // Goes through nested values too, so {list: [{a: 1}]} becomes three new objects of the app's
  // engine. A value that contains itself would never end.
  const carry = (value: unknown): unknown => {
    if (value instanceof Promise)
      return new realm.Promise((resolve, reject) =>
        value.then(
          answer => resolve(carry(answer)),
          error => reject(Object.assign(new realm.Error(error.message), {code: error.code})),
        ),
      );
    if (Array.isArray(value)) return realm.Array.from(value, carry);
    // Just plain objects are copied. An instance of a class would lose its methods in a copy, so
    // it is handed over as it is.
    if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype)
      return value;
    const copy = new realm.Object() as Record<string, unknown>;
    for (const [key, part] of Object.entries(value)) copy[key] = carry(part);
    return copy;
  };
  return carry;
};

type Phone = {system: System; realm: Realm; clock: Clock; report: Report};

/** All modules that React Native and the packages describe, with the answers of this phone. */
export const createNativeModules = (
  {system, realm, clock, report}: Phone,
  answers: Record<string, Functions | null>,
) => {
  const descriptions = describeModules(system);
  const carry = carryOver(realm);
  const create = (name: string) => {
    const own = answers[name];
    const methods = descriptions[name];
    // Null as an answer takes a module away even if a package describes it, while undefined leaves
    // it to the description.
    if (own === null || !(own || methods)) return null;
    const module: Functions = {};
    for (const key of new Set([...Object.keys(methods ?? {}), ...Object.keys(own ?? {})])) {
      const method = methods?.[key];
      module[key] = (...args: unknown[]) => {
        const fault = method && findFault(method, args);
        // Reporting does not stop the call, so one wrong argument does not hide what the app does
        // next.
        if (fault) report(`${name}.${key} ${fault}`);
        const given = args.map(arg =>
          typeof arg === 'function' ? (...back: unknown[]) => clock.add(() => arg(...back.map(carry))) : arg,
        ) as never[];
        // The phone's own answer goes before the empty one. A method without a description and
        // without an answer cannot occur, as the names come from these two.
        return carry(own?.[key] ? own[key](...given) : method && emptyAnswer(method));
      };
    }
    return module;
  };
  const modules = new Map<string, Functions | null>();
  return (name: string) => {
    // Absent modules are stored as null, and has keeps them from being created again.
    if (!modules.has(name)) modules.set(name, create(name));
    return modules.get(name) ?? null;
  };
};
