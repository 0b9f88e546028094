export type Catalogue<Key extends string> = {readonly [Name in Key]: Uncapitalize<Name>};

/** Gives each key its value: the same text with a small first letter. */
export const createCatalogue = <Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map(key => [key, key.charAt(0).toLowerCase() + key.slice(1)])) as Catalogue<Key>;
