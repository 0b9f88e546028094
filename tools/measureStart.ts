/**
 * Prints how long the first start and later ones take until there is something to read, beside an empty page
 * of the same toolkit in the same run: `npx tsx tools/measureStart.ts`, after `npm start` or a test has built the app.
 */
import {execFileSync} from 'node:child_process';
import {existsSync, mkdirSync, symlinkSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Browser, chromium, type Page} from 'playwright-core';
import {startAsMember, startAtDoor} from '../e2e/travellers';
import {exportedApp} from '../sandbox/exportedApp';
import {type Sandbox, startSandbox} from '../sandbox/server';
import {findChromium} from './setup.mjs';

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

/** Runs in the page: when there are words where they are expected, and nothing over them. */
const isReadable = (place: string) => {
  const splash = document.getElementById('splash');
  const hasWords = /\p{L}{3}/u.test(document.querySelector(place)?.textContent ?? '');
  return hasWords && (!splash || Number(getComputedStyle(splash).opacity) < 0.5) && performance.now();
};

type Start = {
  name: string;
  folder: string;
  place: string;
  prepare?: (page: Page, sandbox: Sandbox) => Promise<unknown>;
  /** How many there were before. The first leaves its scripts, and with the second the browser keeps them compiled. */
  before?: number;
};

const measure = async (browser: Browser, {folder, place, prepare, before = 0}: Start) => {
  const sandbox = await startSandbox({port: 0, front: exportedApp(folder)});
  const page = await browser.newPage({viewport: {width: 390, height: 844}, baseURL: sandbox.url});
  const open = async () => {
    await page.goto('/', {waitUntil: 'commit'});
    const time = await page.waitForFunction(isReadable, place, {polling: 5});
    return Number(await time.jsonValue());
  };
  await prepare?.(page, sandbox);
  for (let start = 0; start < before; start++) {
    await open();
    await page.waitForLoadState('networkidle');
  }
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});
  const value = await open();
  await page.close();
  sandbox.stop();
  return value;
};

const middle = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? Number.NaN;

const run = async () => {
  const browser = await chromium.launch({executablePath: findChromium()});
  const app = join(root, 'dist', 'web');
  const starts: Start[] = [
    {name: 'Empty page', folder: buildEmptyPage(), place: '#root'},
    {name: 'first start', folder: app, place: '#root'},
    {
      name: 'first start at the sign-in page',
      folder: app,
      place: '#root',
      prepare: page => startAtDoor(page),
    },
    ...['second start, signed in', 'later starts, signed in'].map((name, index) => ({
      name,
      folder: app,
      // Above it the tab bar has words long before.
      place: '[data-testid="search-button-text"]',
      prepare: (page: Page, sandbox: Sandbox) => startAsMember(page, sandbox),
      before: index + 1,
    })),
  ];
  const times = starts.map((): number[] => []);
  // In turns: whatever else the machine does falls on all.
  for (let run = 0; run < RUNS; run++)
    for (const [index, start] of starts.entries()) times[index]?.push(await measure(browser, start));
  await browser.close();
  const [empty = Number.NaN, ...others] = times.map(middle);
  const tell = (time: number, index: number) =>
    `${starts[index + 1]?.name} ${Math.round(time)} ms (${(time / empty).toFixed(1)} times)`;
  console.log(`${starts[0]?.name} ${Math.round(empty)} ms, ${others.map(tell).join(', ')}.`);
};

run();
