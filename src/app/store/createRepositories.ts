import * as content from '../../content/access/repositories';
import * as objects from '../../core/persistence/repositories';

const {CODENAMES, ...contentClasses} = content;
const CLASSES = {...contentClasses, ...objects};

/** Named after its class, with a small letter first, unless that one begins an abbreviation. */
type NameOf<Class extends string> = Class extends `${string}${infer Second}${string}`
  ? Second extends Uppercase<Second>
    ? Class
    : Uncapitalize<Class>
  : never;
const nameOf = (name: string) => name.replace(/^[A-Z](?![A-Z])/, letter => letter.toLowerCase());

type Repositories = {
  [Class in keyof typeof CLASSES as NameOf<Class>]: InstanceType<(typeof CLASSES)[Class]>;
};

/** One of each class, shared by all operations for the life of the process. */
export const createRepositories = () =>
  Object.fromEntries(
    Object.entries(CLASSES).map(([name, Repository]) => [nameOf(name), new Repository()]),
  ) as Repositories;
