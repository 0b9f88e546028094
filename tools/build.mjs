/*
 * Exports the app for the browser or for phones and skips the work when the sources are unchanged.
 * A digest of the sources is kept in a marker file inside the finished folder and compared at the
 * next run. A new export grows in a folder of its own and replaces the old one only once it is
 * complete.
 */
import {existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {fileURLToPath} from 'node:url';
import {digest, root, run, stop} from './setup.mjs';
import {splitShared} from './splitShared.mjs';

export const exported = join(root, 'dist', 'web');

/**
 * What the digest covers; a change elsewhere does not cause a new export.
 */
const SOURCES = [
  'src',
  'public',
  'assets',
  'index.ts',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'tools/splitShared.mjs',
  'package-lock.json',
];

/**
 * Lists files at any depth, sorted so that the digest does not depend on the order the disk
 * returns.
 */
const filesOf = path => {
  const full = join(root, path);
  if (!existsSync(full)) return [];
  try {
    return readdirSync(full)
      .sort()
      .flatMap(name => filesOf(join(path, name)));
  } catch {
    // Reading a file as a folder throws, which is how a plain file is recognised.
    return [path];
  }
};

/**
 * Paths count as well as contents, so a renamed file is noticed. Tests are left out.
 */
const sources = () =>
  digest(
    SOURCES.flatMap(filesOf)
      .filter(path => !path.includes('.test.'))
      .flatMap(path => [path, readFileSync(join(root, path))]),
  );

/** Exports the app, unless nothing has changed since the last time. */
const build = async ({name, folder, options, finish = () => {}}) => {
  const marker = join(folder, '.built');
  // Taken before the export: a file edited meanwhile leads to another build next time.
  const wanted = sources();
  if (existsSync(marker) && readFileSync(marker, 'utf8') === wanted) return;
  console.log(`Building the app for ${name} …`);
  // Beside the final folder, so that renaming suffices.
  const fresh = `${folder}.${process.pid}`;
  // Of one that failed or was interrupted nothing is left.
  process.on('exit', () => rmSync(fresh, {recursive: true, force: true}));
  const {status, stdout, stderr} = await run(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', ...options, '--output-dir', fresh],
    {env: {...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1'}},
  );
  if (status !== 0) stop(`The app could not be built:\n${stderr || stdout}`);
  finish(fresh);
  // Written last, so the marker vouches for a finished export.
  writeFileSync(join(fresh, '.built'), wanted);
  rmSync(folder, {recursive: true, force: true});
  renameSync(fresh, folder);
};

export const buildForBrowser = () =>
  build({
    name: 'the browser',
    folder: exported,
    options: ['--platform', 'web'],
    finish: splitShared,
  });

/** To be played in the tests: there the phones' bytecode runs nowhere, and minified names say nothing in an error. */
const buildForPhones = () =>
  build({
    name: 'phones',
    folder: join(root, 'dist', 'phones'),
    options: ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'],
  });

// By itself: `node tools/build.mjs browser`.
const [, script, wanted] = process.argv;
if (script === fileURLToPath(import.meta.url)) ({browser: buildForBrowser, phones: buildForPhones})[wanted]();
