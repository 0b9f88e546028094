/*
 * Makes the native modules that the app asks for by name. A module joins the methods from the
 * descriptions with this phone's own answers. Each call is checked against its description, its
 * callbacks are put on the clock, and its result is carried over to the app's engine. A wrong call
 * is reported but still answered.
 */
import type {Clock} from '../clock';
import type {Device} from '../device';
import type {Realm} from '../engine';
import {carryOver} from './carryOver';
import {type Method, type Type, withoutNull} from './descriptions';

export type Functions = Record<string, (...args: never[]) => unknown>;

/** By the beginning of the names that the descriptions give their types. */
const KINDS: [RegExp, string][] = [
  [/^(Number|Double|Float|Int32)/, 'number'],
  [/^String/, 'string'],
  [/^Boolean/, 'boolean'],
  [/^Array/, 'array'],
  [/^Function/, 'function'],
  [/Object|Alias/, 'object'],
];
const EMPTY: Record<string, unknown> = {number: 0, string: '', boolean: false, array: [], object: {}};

/**
 * The first matching pattern wins. A type that fits none has no kind: its values go unchecked, and
 * its empty answer is undefined.
 */
const kindOfType = ({type}: Type) => KINDS.find(([name]) => name.test(type))?.[1];
/**
 * Array.isArray also knows arrays from the app's engine, which instanceof would not.
 */
const kindOfValue = (value: unknown) => (Array.isArray(value) ? 'array' : typeof value);

/** A phone takes as many arguments as the description has, each of its kind. */
const findFault = ({params}: Method, args: unknown[]) => {
  if (args.length !== params.length) return `takes ${params.length} arguments and got ${args.length}`;
  for (const [index, {name, optional, typeAnnotation}] of params.entries()) {
    const value = args[index];
    const type = withoutNull(typeAnnotation);
    const kind = kindOfType(type);
    if (value === undefined || value === null) {
      // Null passes for an optional parameter or a nullable type. When withoutNull returned the
      // very same object, there was no nullable layer to take off.
      if (!optional && type === typeAnnotation) return `got ${value} for "${name}"`;
    } else if (kind && kind !== kindOfValue(value))
      return `got ${JSON.stringify(value)} for "${name}", which is of the kind ${kind}`;
  }
  return undefined;
};

/** What a method gives when the phone has nothing to say. */
const answerNothing = ({returnTypeAnnotation: type}: Method, args: unknown[]) => {
  const listener = args.find(arg => typeof arg === 'function');
  // Calls the first callback without arguments, so that code waiting for it goes on. What arrives
  // here is already wrapped, so it runs from the clock and not within this call.
  listener?.();
  const isPromise = type.type === 'PromiseTypeAnnotation';
  const answer = EMPTY[kindOfType(isPromise ? type.elementType : type) ?? ''];
  return isPromise ? Promise.resolve(answer) : answer;
};

type Phone = {device: Device; realm: Realm; clock: Clock; report: (fault: string) => void};

/** All modules that the packages describe, and what this phone has to say in them. */
export const createNativeModules = (
  {device, realm, clock, report}: Phone,
  answers: Record<string, Functions>,
) => {
  const carry = carryOver(realm);
  const create = (name: string) => {
    const methods = device.descriptions[name] ?? {};
    const own = answers[name] ?? {};
    const module: Functions = {};
    // Both sets of names are needed, as some modules have answers but no description. Their
    // arguments are not checked.
    for (const key of new Set([...Object.keys(methods), ...Object.keys(own)])) {
      const method = methods[key];
      module[key] = (...args: unknown[]) => {
        const fault = method && findFault(method, args);
        if (fault) report(`${name}.${key} ${fault}`);
        const given = args.map(arg =>
          typeof arg === 'function' ? (...back: unknown[]) => clock.add(() => arg(...back.map(carry))) : arg,
        );
        const answer = own[key];
        return carry(answer ? answer(...(given as never[])) : method && answerNothing(method, given));
      };
    }
    // A name with neither description nor answers gives undefined, so the app sees the module as
    // absent.
    return Object.keys(module).length > 0 ? module : undefined;
  };
  const modules = new Map<string, Functions | undefined>();
  return (name: string) => {
    // Asking with has keeps absent modules remembered too, and a module that was made once stays
    // the same object.
    if (!modules.has(name)) modules.set(name, create(name));
    return modules.get(name);
  };
};
