import {spawn} from 'node:child_process';
import {mkdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {installChromium, installPackages, installSystemChromium, root} from './setup.mjs';

await Promise.all([installPackages(), installSystemChromium()]);
installChromium();

const reports = join(root, '.cache');
mkdirSync(reports, {recursive: true});
const env = {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'};

const run = (command, args) =>
  new Promise(resolve => {
    const path = command === 'node' ? process.execPath : join('node_modules', '.bin', command);
    const child = spawn(path, args, {cwd: root, env});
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

// The first ones use one core each, and the others as many as there are.
await Promise.all([
  check('Format and lint', 'biome', ['ci', '--error-on-warnings', '--colors=off', '.']),
  check('Types', 'tsc', ['--noEmit']),
  check('Types of the browser build', 'tsc', ['--noEmit', '--project', 'tsconfig.web.json']),
  check('Types of the phone builds', 'tsc', ['--noEmit', '--project', 'tsconfig.phones.json']),
  check('Nothing unused', 'knip', []),
  check('Build for phones', 'node', ['tools/build.mjs', 'phones']),
  check('Build for the browser', 'node', ['tools/build.mjs', 'browser']),
]);
await Promise.all([
  check('Roads on a played Android phone', 'tsx', ['tools/phone/walk.ts', 'android', 'dist/phones']),
  check('Roads on a played iPhone', 'tsx', ['tools/phone/walk.ts', 'ios', 'dist/phones']),
  check('Units', 'jest', ['--silent', '--json', `--outputFile=${join(reports, 'jest.json')}`], jestCount),
]);
env.ROADS_REPORT = join(reports, 'roads.json');
await check('Roads in a browser', 'playwright', ['test'], roadCount);

const total = key => results.reduce((sum, result) => sum + result[key], 0);
console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
process.exit(total('failed') ? 1 : 0);
