/** @jest-environment node */
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join, normalize} from 'node:path';

/** From the bottom up. Each other folder is a feature, and above them all stands the app. */
const LAYERS = ['platform', 'common', 'core', 'content', 'analytics', 'ui'];
/**
 * The app gets Infinity and a layer its index, so platform is 0 and ui is 5. Whatever else there
 * is, features included, gets 6.
 */
const heightOf = (folder = '') =>
  folder === 'app' ? Infinity : LAYERS.includes(folder) ? LAYERS.indexOf(folder) : LAYERS.length;

/** These list what all features bring. */
const LISTS = ['core/store/RootState.ts', 'ui/controls/windows/SheetPayloads.ts'];

/**
 * Only specifiers that begin with a dot are found, so packages never count. Each is resolved
 * against the folder of its own file, which makes it comparable with the paths that the test reads
 * below src.
 */
const importsOf = (file: string) =>
  Array.from(
    readFileSync(join('src', file), 'utf8').matchAll(/\b(?:from|import|require)\b[\s(]*'(\.[^']+)'/g),
    ([, path = '']) => normalize(join(dirname(file), path)),
  );

const mayImport = (file: string, target: string) => {
  // Has to come before the next check, which lets through whatever stays within ui.
  if (file.startsWith('ui/controls/') && target.startsWith('ui/components/')) return false;
  const [from, to] = [file, target].map(path => path.split('/')[0]);
  if (from === to || to === '..' || LISTS.includes(file)) return true;
  if (heightOf(to) !== heightOf(from)) return heightOf(to) < heightOf(from);
  // Left over are equal heights under different names. No two layers have those, but two features
  // do, as both stand at 6.
  return /Slice$|\/shared\//.test(target);
};

test('imports go down only, and of another feature there are its slice and what it shares', () => {
  const refused = readdirSync('src', {recursive: true})
    .map(String)
    .filter(file => /\.tsx?$/.test(file))
    .flatMap(file => importsOf(file).map(target => [file, target] as const))
    .filter(([file, target]) => !mayImport(file, target))
    .map(names => names.join(' imports '));
  expect(refused).toEqual([]);
});
