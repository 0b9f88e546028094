import {spawn} from 'node:child_process';
import {mkdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {installChromium, installPackages, root} from './setup.mjs';

await installPackages();
installChromium();
const {buildForBrowser} = await import('./build.mjs');

const reports = join(root, '.cache');
mkdirSync(reports, {recursive: true});
const env = {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

const run = (command, args) =>
  new Promise(resolve => {
    const child = spawn(join('node_modules', '.bin', command), args, {cwd: root, env});
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text));
    child.on('close', status => resolve({isGood: status === 0, output}));
  });

const results = [];

/** A check is good or not; a runner of tests tells how many were. A runner that broke counts as a failure. */
const check = async (name, command, args, count = () => undefined) => {
  const begin = Date.now();
  const {isGood, output} = await run(command, args);
  let tests;
  try {
    tests = count();
  } catch {
    // It ended before it wrote its report.
  }
  const [passed, failed] = tests ?? [isGood ? 1 : 0, isGood ? 0 : 1];
  results.push({passed, failed: isGood ? failed : Math.max(failed, 1)});
  const time = `${Math.round((Date.now() - begin) / 1000)} s`;
  console.log(`${isGood ? '✓' : '✗'} ${name} (${tests ? `${passed + failed} tests, ` : ''}${time})`);
  if (!isGood) console.log(output);
};

const report = file => JSON.parse(readFileSync(join(reports, file), 'utf8'));
const jestCount = () => {
  const {numPassedTests, numFailedTests} = report('jest.json');
  return [numPassedTests, numFailedTests];
};
const roadCount = () => {
  const {expected, unexpected, flaky} = report('roads.json').stats;
  return [expected, unexpected + flaky];
};

const PHONES = 'dist/phones';

/** Minified names would say nothing about where an error comes from, and the phones' bytecode runs nowhere else. */
const playPhones = async () => {
  const systems = ['--platform', 'android', '--platform', 'ios'];
  const readable = ['--no-bytecode', '--no-minify'];
  await check('Bundles for Android and iOS', 'expo', [
    'export',
    ...systems,
    ...readable,
    '--output-dir',
    PHONES,
  ]);
  await Promise.all([
    check('Roads on a played Android phone', 'tsx', ['tools/phone/walk.ts', 'android', PHONES]),
    check('Roads on a played iPhone', 'tsx', ['tools/phone/walk.ts', 'ios', PHONES]),
  ]);
};

await Promise.all([
  check('Format and lint', 'biome', ['ci', '--error-on-warnings', '--colors=off', '.']),
  check('Types', 'tsc', ['--noEmit']),
  check('Types of the browser build', 'tsc', ['--noEmit', '--project', 'tsconfig.web.json']),
  check('Types of the phone builds', 'tsc', ['--noEmit', '--project', 'tsconfig.phones.json']),
  check('Nothing unused', 'knip', []),
  playPhones(),
]);
await check('Units', 'jest', ['--silent', '--json', `--outputFile=${join(reports, 'jest.json')}`], jestCount);
buildForBrowser();
env.ROADS_REPORT = join(reports, 'roads.json');
await check('Roads in a browser', 'playwright', ['test'], roadCount);

const total = key => results.reduce((sum, result) => sum + result[key], 0);
console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
process.exit(total('failed') ? 1 : 0);
