/*
 * Checks the written content as a whole and a few answers of the sandbox server. The items of the
 * project are flattened into one list of texts, each with its place, such as "log_in:
 * login_title". The tests on words filter that list for offenders and expect none, so a failure
 * shows all of them with what is wrong. The tests on lounges and pictures each make an app with a
 * new world, so they share no state.
 */
import {airports, airportsWithLounge, routes} from '../network';
import {createApp} from '../server';
import {createWorld} from '../world';
import {content} from './content';
import {createProject} from './project';

const LANGUAGES = ['nl', 'en', 'fr'] as const;
const {items} = createProject(content);

const texts = [...items].flatMap(([codename, {values}]) =>
  Object.entries(values).flatMap(([element, value]) => {
    // A rich text has its languages one level deeper, under html. A value without "nl" after this
    // step, such as a date or a link, is no text and drops out.
    const written = 'html' in value ? value.html : value;
    return 'nl' in written ? [{place: `${codename}: ${element}`, written}] : [];
  }),
);

/** What all languages of a text have in common: that there is one, and its places to fill. */
const outline = (text: string) =>
  text.trim() && ['text', ...[...new Set(text.match(/\{\{.*?\}\}/g))].sort()].join(' ');

test('every text is there in all languages, with the same places to fill', () => {
  const outlines = texts.map(({place, written: {nl, en, fr}}) => ({
    place,
    nl: outline(nl),
    en: outline(en),
    fr: outline(fr),
  }));
  // "Step {{current_order}} of {{total_count}}" gives "text {{current_order}} {{total_count}}".
  // The places are sorted and counted once, so a language may put them in another order or repeat
  // one.
  expect(outlines.filter(({nl, en, fr}) => nl !== en || en !== fr)).toEqual([]);
});

// Tags are cut out before the test, or the straight quotes around their attributes would count as
// wrong.
test.each([
  {language: 'nl', wrong: /['"]| [?!:;]| {2}/},
  {language: 'en', wrong: /['"]| [?!:;]| {2}/},
  // With a narrow space before "?", "!" and ";" and a full one before ":", where no line breaks.
  {language: 'fr', wrong: /['"]|[^\u202f][?!;]|[^\u00a0]:| {2}/},
] as const)('punctuation in $language is that of a printed text', ({language, wrong}) => {
  // Official names are searched for, as they are typed.
  const words = texts
    .filter(({place}) => !place.endsWith('airport_official_name'))
    .map(({written}) => written[language].replace(/<[^>]*>/g, ''));
  expect(words.filter(text => wrong.test(text))).toEqual([]);
});

// "Boardingpass", with its 12 characters, would just fit.
test('the labels of the tabs are short enough for their bar', () => {
  for (const {written} of texts.filter(({place}) => place.startsWith('mobile_navigation_bar')))
    for (const language of LANGUAGES) expect(written[language].length).toBeLessThanOrEqual(12);
});

test('there is something to read about each lounge', async () => {
  const page = await createApp(createWorld()).fetch(
    new Request('http://sandbox/cms/sandbox/items/booking_lounge_access?depth=3'),
  );
  const {modular_content} = await page.json();
  expect(Object.keys(modular_content)).toEqual(
    expect.arrayContaining(airportsWithLounge.map(code => `airport_${code.toLowerCase()}`)),
  );
});

test('every airport can be reached, in a time that fits the distance', () => {
  const reached = new Set(routes.map(({to}) => to));
  expect(airports.filter(airport => !reached.has(airport))).toEqual([]);
  // Pins one flight time, so a change in how minutes are reckoned shows up here. A missing route
  // fails too, as undefined isn't 185.
  const toFaro = routes.find(({from, to}) => from.code === 'AMS' && to.code === 'FAO');
  expect(toFaro?.minutes).toBe(185);
});

test.each([
  ['image/avif,image/svg+xml,*/*', 'image/svg+xml', 'viewBox="240 0 520 500"'],
  ['*/*', 'image/png', 'PNG'],
])('to who accepts %s a picture is cut as %s', async (accept, type, mark) => {
  const {fetch} = createApp(createWorld());
  // The four numbers of rect have to come back as the viewBox of the drawing. The type follows the
  // accept header, although the address says fm=jpg.
  const picture = 'http://sandbox/cms/pictures/sea-3?w=52&h=50&fm=jpg&auto=format&rect=240,0,520,500';
  const response = await fetch(new Request(picture, {headers: {accept}}));
  expect(response.headers.get('content-type')).toBe(type);
  // A PNG file has these three letters in its first bytes, and they survive being read as text.
  expect(await response.text()).toContain(mark);
});
