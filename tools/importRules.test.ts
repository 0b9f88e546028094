/** @jest-environment node */
import {spawnSync} from 'node:child_process';
import {copyFileSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join} from 'node:path';

/** Gives the files of a project that the rules refuse. */
const refuse = (files: Readonly<Record<string, string>>) => {
  const root = mkdtempSync(join(tmpdir(), 'rules-'));
  copyFileSync('biome.json', join(root, 'biome.json'));
  for (const [file, code] of Object.entries(files)) {
    mkdirSync(dirname(join(root, file)), {recursive: true});
    writeFileSync(join(root, file), code);
  }
  const biome = join(process.cwd(), 'node_modules/.bin/biome');
  const options = ['--only=style/noRestrictedImports', '--vcs-enabled=false', '--reporter=json'];
  const {stdout} = spawnSync(biome, ['lint', ...options, '--max-diagnostics=none'], {
    cwd: root,
    encoding: 'utf8',
  });
  rmSync(root, {recursive: true});
  return Object.keys(files).filter(file => stdout.includes(file));
};

/** From the bottom up. Each other folder is a feature, and above them all stands the app. */
const LAYERS = ['platform', 'common', 'core', 'content', 'analytics', 'ui'];
const folders = [...LAYERS, ...readdirSync('src').filter(name => !['app', ...LAYERS].includes(name)), 'app'];
const heightOf = (folder: string) =>
  folder === 'app' ? Infinity : LAYERS.includes(folder) ? LAYERS.indexOf(folder) : LAYERS.length;

test('every folder imports from those below it only, a new one too', () => {
  const imports = folders.flatMap(from => folders.filter(to => to !== from).map(to => ({from, to})));
  const nameOf = ({from, to}: (typeof imports)[number]) => `src/${from}/${to}.ts`;
  const files = imports.map(pair => [nameOf(pair), `export * from '../${pair.to}/thing';`]);
  const upwards = imports.filter(({from, to}) => heightOf(to) >= heightOf(from));
  expect(refuse(Object.fromEntries(files))).toEqual(upwards.map(nameOf));
});

test('a feature gives others its slice, and controls hide what they are made of', () => {
  const refused = {
    'src/ui/controls/up.ts': `export * from '../components/AppBar';`,
    'src/ui/components/lazy.ts': `export const load = () => import('../../trips/BookingDetail');`,
    'src/trips/control.ts': `import {Text} from 'react-native';\nexport const control = Text;`,
    'src/app/whole.ts': `import {format} from 'date-fns';\nexport const write = format;`,
  };
  const allowed = {
    'src/trips/slice.ts': `export * from '../payment/paymentSlice';`,
    'src/ui/controls/control.ts': `import {Text} from 'react-native';\nexport const control = Text;`,
  };
  expect(refuse({...refused, ...allowed})).toEqual(Object.keys(refused));
});
