/**
 * Prints how long the slowest presses wait for an answer, with the processor slowed four times:
 * `npx tsx tools/measurePresses.ts`, after `npm start` or a test has built the app. Give it a road to walk that
 * one alone: `npx tsx tools/measurePresses.ts guest 'tab Search' 'button Passengers'`.
 */
import {join} from 'node:path';
import {type Browser, chromium, devices, type Locator, type Page} from 'playwright-core';
import {startAsGuest, startAsMember, startAtDoor, startWithBooking} from '../e2e/travellers';
import {exportedApp} from '../sandbox/exportedApp';
import {type Sandbox, startSandbox} from '../sandbox/server';
import {findChromium} from './setup.mjs';

const TO_PAYMENT = ['PY8D5F', 'tab My trips', 'button Amsterdam Faro', 'button Pay now', 'button Continue'];
const TO_CHANGE = ['OW2T9P', 'tab My trips', 'button Amsterdam Lisbon', 'button Choose another flight'];

/** Who walks, or with which booking, and what they press: a role with a part of its name, or a key. */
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
  [...TO_PAYMENT, 'radio Credit', 'checkbox conditions', 'button Continue', 'button Expiry year'],
  [...TO_PAYMENT, 'radio iDEAL', 'checkbox conditions', 'button Continue'],
  [...TO_CHANGE, 'radio :', 'button Continue', 'button Change flight'],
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
  member: (page, sandbox) => startAsMember(page, sandbox),
};

const RUNS = 5;
const SLOWED = 4;
const SHOWN = 20;
/** Whoever has scrolled to something presses it no sooner, in ms. */
const REACH = 300;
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
      // Comes first when the frame is drawn, before what the app has still to do.
      scheduler.postTask(
        () => {
          const time = performance.now() - press.at;
          press.answered ||= time;
          if (isNew) press.complete = time;
        },
        {priority: 'user-blocking'},
      );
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

/** As a finger does. The browser's driver would ask the page where things are, and hold it up meanwhile. */
const press = async (page: Page, control: Locator) => {
  await control.scrollIntoViewIfNeeded();
  await page.waitForTimeout(REACH);
  const {x, y, width, height} = (await control.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  await page.waitForTimeout(REACH);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
};

const walk = async (browser: Browser, [traveller = '', ...presses]: string[]) => {
  const sandbox = await startSandbox({port: 0, front: exportedApp(join(__dirname, '..', 'dist', 'web'))});
  const page = await browser.newPage({...devices['Pixel 7'], locale: 'en-IE', baseURL: sandbox.url});
  const start = TRAVELLERS[traveller] ?? startWithBooking;
  await start(page, sandbox, traveller);
  await page.addInitScript(watch);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWED});
  await page.goto('/');
  await settle(page);
  const times: Press[] = [];
  for (const step of presses) {
    const [, role = '', name = ''] = step.match(/^(\S+) (.+)$/) ?? [];
    const control = page
      .getByRole(role as 'button', {name})
      .and(page.locator(':not([inert] *)'))
      .filter({visible: true});
    if (role === 'key') await page.keyboard.press(name);
    else await press(page, control.first());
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
