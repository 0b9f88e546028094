/*
 * Copies plain objects, arrays and promises deeply into the app's engine, so that its own
 * instanceof checks hold for them.
 */
import type {Realm} from '../engine';

/** Hands a value over to the app, as if its own engine had made it. */
export const carryOver = (realm: Realm) => {
  const carry = (value: unknown): unknown => {
    if (value instanceof Promise)
      return new realm.Promise((resolve, reject) =>
        value.then(
          answer => resolve(carry(answer)),
          error => reject(Object.assign(new realm.Error(error.message), {code: error.code})),
        ),
      );
    if (Array.isArray(value)) return realm.Array.from(value, carry);
    // Primitives, functions, class instances and objects that the app made itself pass through
    // uncopied, by identity.
    if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype)
      return value;
    const copy = new realm.Object() as Record<string, unknown>;
    for (const [key, part] of Object.entries(value)) copy[key] = carry(part);
    return copy;
  };
  return carry;
};
