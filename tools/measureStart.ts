/**
 * Prints how long a fresh start takes until there is something to read, beside an empty page of the same
 * toolkit in the same run: `npx tsx tools/measureStart.ts`, after `npm start` or a test has built the app.
 */
import {execFileSync} from 'node:child_process';
import {existsSync, mkdirSync, symlinkSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Browser, chromium} from 'playwright-core';
import {exportedApp} from '../sandbox/exportedApp';
import {startSandbox} from '../sandbox/server';

const RUNS = 9;
const SLOWED = 4;
const root = join(__dirname, '..');
const emptyPage = join(root, 'dist', 'emptyPage');

const buildEmptyPage = () => {
  const exported = join(emptyPage, 'dist');
  if (existsSync(exported)) return exported;
  mkdirSync(emptyPage, {recursive: true});
  const config = {
    name: 'Empty',
    slug: 'empty',
    platforms: ['web'],
    web: {bundler: 'metro', output: 'single'},
  };
  writeFileSync(join(emptyPage, 'app.json'), JSON.stringify({expo: config}));
  writeFileSync(join(emptyPage, 'package.json'), JSON.stringify({name: 'empty', main: 'index.js'}));
  writeFileSync(
    join(emptyPage, 'index.js'),
    `import {registerRootComponent} from 'expo';
import {Text} from 'react-native';
registerRootComponent(() => <Text>Ready</Text>);`,
  );
  symlinkSync(join(root, 'node_modules'), join(emptyPage, 'node_modules'));
  execFileSync(
    join(root, 'node_modules/.bin/expo'),
    ['export', '--platform', 'web', '--output-dir', exported],
    {
      cwd: emptyPage,
      env: {...process.env, CI: '1', EXPO_OFFLINE: '1'},
    },
  );
  return exported;
};

/** Runs in the page: when there are words, and nothing over them. */
const isReadable = () => {
  const splash = document.getElementById('splash');
  const hasWords = /\p{L}{3}/u.test(document.getElementById('root')?.textContent ?? '');
  return hasWords && (!splash || Number(getComputedStyle(splash).opacity) < 0.5) && performance.now();
};

const measure = async (browser: Browser, folder: string) => {
  const sandbox = await startSandbox({port: 0, front: exportedApp(folder)});
  const page = await browser.newPage({viewport: {width: 390, height: 844}});
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});
  await page.goto(sandbox.url, {waitUntil: 'commit'});
  const time = await page.waitForFunction(isReadable, undefined, {polling: 5});
  const value = Number(await time.jsonValue());
  await page.close();
  sandbox.stop();
  return value;
};

const middle = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? Number.NaN;

const run = async () => {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium'});
  const folders = [buildEmptyPage(), join(root, 'dist', 'web')];
  const times: number[][] = folders.map(() => []);
  // In turns: whatever else the machine does falls on both.
  for (let run = 0; run < RUNS; run++)
    for (const [index, folder] of folders.entries()) times[index]?.push(await measure(browser, folder));
  await browser.close();
  const [empty = Number.NaN, app = Number.NaN] = times.map(middle);
  console.log(
    `Empty page ${Math.round(empty)} ms, app ${Math.round(app)} ms: ${(app / empty).toFixed(1)} times.`,
  );
};

run();
