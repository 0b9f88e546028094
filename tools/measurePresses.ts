/**
 * Prints how long the slowest presses wait for an answer, with the processor slowed four times:
 * `npx tsx tools/measurePresses.ts`, after `npm start` or a test has built the app. Give it a road to walk that
 * one alone: `npx tsx tools/measurePresses.ts guest 'tab Search' 'button Passengers'`.
 */
import {join} from 'node:path';
import {type Browser, chromium, devices, type Page} from 'playwright-core';
import {startAsGuest, startAsMember, startAtDoor} from '../e2e/travellers';
import {exportedApp} from '../sandbox/exportedApp';
import {type Sandbox, startSandbox} from '../sandbox/server';
import {findChromium} from './setup.mjs';

/** Who walks, and what they press: a role with a part of its name, or a key. */
const ROADS = [
  ['newcomer', 'button Accept', 'button Continue'],
  ['stranger', 'button Log in or register'],
  ['guest', 'tab My trips', 'tab Check-in', 'tab More', 'tab Home'],
  ['guest', 'button Where would you like to go', 'tab Home', 'button Book, Amsterdam'],
  ['member', 'button Off to the Greek islands'],
  ['member', 'tab More', 'button View your profile', 'button Log out'],
  ['member', 'tab My trips', 'button Amsterdam Lisbon', 'button Choose, Seats', 'button Back'],
  ['member', 'tab My trips', 'button Amsterdam Lisbon', 'tab Luggage', 'button Add, Hold luggage'],
  ['member', 'tab My trips', 'button Amsterdam Lisbon', 'button View boarding pass'],
  ['member', 'tab My trips', 'button Amsterdam Lisbon', 'button Check in'],
  ['guest', 'tab More', 'button Country and language', 'button France, English'],
  ['guest', 'tab More', 'button Give feedback'],
  ['guest', 'tab Search', 'button From', 'button Amsterdam', 'button To,', 'button Barcelona'],
  ['guest', 'tab Search', 'button From', 'textbox City', 'key z', 'button Close'],
  ['guest', 'tab Search', 'button Passengers', 'button Children: more', 'button Done'],
  ['guest', 'tab Search', 'button Depart,', 'button Close', 'radio One way', 'button Search flights'],
];

const TRAVELLERS: Record<string, (page: Page, sandbox: Sandbox) => unknown> = {
  newcomer: () => {},
  stranger: page => startAtDoor(page),
  guest: page => startAsGuest(page),
  member: startAsMember,
};

const RUNS = 5;
const SLOWED = 4;
const SHOWN = 20;
/** No answer may take longer, in ms. */
const MOST = 100;

/** When it happened, and how long after it the page first changed, and last got something new. */
type Press = {at: number; answered: number; complete: number};

/** Runs in the page. */
const watch = () => {
  const press: Press = {at: 0, answered: 0, complete: 0};
  Object.assign(window, {press});
  for (const type of ['click', 'keydown'])
    addEventListener(
      type,
      ({timeStamp}) => Object.assign(press, {at: timeStamp, answered: 0, complete: 0}),
      true,
    );
  new MutationObserver(changes => {
    // What only moves or pulses was there before.
    const isNew = changes.some(({type}) => type !== 'attributes');
    requestAnimationFrame(() => {
      // The next message comes when the frame is drawn.
      const {port1, port2} = new MessageChannel();
      port1.onmessage = () => {
        const time = performance.now() - press.at;
        press.answered ||= time;
        if (isNew) press.complete = time;
      };
      port2.postMessage(null);
    });
  }).observe(document, {subtree: true, childList: true, characterData: true, attributes: true});
};

/** Runs in the page: the last press, once nothing new has come for half a second. */
const getSettledPress = () => {
  const {press} = window as unknown as {press: Press};
  const lastChange = press.at + Math.max(press.answered, press.complete);
  return press.answered > 0 && performance.now() - lastChange > 500 && press;
};

const settle = async (page: Page) => {
  const press = await page.waitForFunction(getSettledPress, undefined, {polling: 50});
  return (await press.jsonValue()) as Press;
};

const walk = async (browser: Browser, [traveller = '', ...presses]: string[]) => {
  const sandbox = await startSandbox({port: 0, front: exportedApp(join(__dirname, '..', 'dist', 'web'))});
  const page = await browser.newPage({...devices['Pixel 7'], locale: 'en-IE', baseURL: sandbox.url});
  await TRAVELLERS[traveller]?.(page, sandbox);
  await page.addInitScript(watch);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});
  await page.goto('/');
  await settle(page);
  const times: Press[] = [];
  for (const press of presses) {
    const [, role = '', name = ''] = press.match(/^(\S+) (.+)$/) ?? [];
    const control = page
      .getByRole(role as 'button', {name})
      .and(page.locator(':not([inert] *)'))
      .filter({visible: true});
    await (role === 'key' ? page.keyboard.press(name) : control.first().tap());
    times.push(await settle(page));
  }
  await page.close();
  sandbox.stop();
  return times;
};

const middle = (times: number[]) =>
  Math.round(times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? Number.NaN);

const run = async () => {
  const given = process.argv.slice(2);
  const browser = await chromium.launch({executablePath: findChromium()});
  const walked = new Map<string, Press[]>();
  for (let run = 0; run < RUNS; run++)
    for (const road of given.length > 0 ? [given] : ROADS)
      for (const [index, press] of (await walk(browser, road)).entries()) {
        // Roads that begin alike share what they measure.
        const way = road.slice(0, index + 2).join(' > ');
        walked.set(way, [...(walked.get(way) ?? []), press]);
      }
  await browser.close();
  const answers = [...walked]
    .map(([way, presses]) => ({
      way,
      answered: middle(presses.map(({answered}) => answered)),
      complete: middle(presses.map(({complete}) => complete)),
    }))
    .sort((one, other) => other.answered - one.answered);
  console.log('Answered  Complete');
  for (const {way, answered, complete} of answers.slice(0, SHOWN))
    console.log(`${`${answered} ms`.padStart(8)}${`${complete} ms`.padStart(10)}  ${way}`);
  const late = answers.filter(({answered}) => answered > MOST).length;
  console.log(`${late} of ${answers.length} presses wait longer than ${MOST} ms.`);
};

run();
