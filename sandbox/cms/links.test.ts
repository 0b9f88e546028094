/*
 * Checks that the links in the sandbox content open a page, by asking the app itself for each of
 * them. The items are read per language, their links are collected from the raw text, two pages
 * from the settings are added, and an address without status 200 is reported.
 */
import {createApp} from '../server';
import {settingsFor} from '../settings';
import {createWorld} from '../world';
import {content} from './content';
import {createProject} from './project';

const {fetch} = createApp(createWorld());

/** Every address that the texts hold, with its places filled as the app does it. */
const getLinks = async (language: string) => {
  const answers = Array.from(createProject(content).items.keys(), async codename => {
    const item = `http://sandbox/cms/sandbox/items/${codename}?language=${language}&depth=0`;
    return (await fetch(new Request(item))).text();
  });
  const texts = (await Promise.all(answers))
    .join()
    .replaceAll('"/{{locale}}', `"http://sandbox/${language}`)
    .replaceAll('{{recordLocator}}', 'RT7M4K');
  // A backslash ends an address too, since quotes inside JSON text are escaped. The Set drops
  // duplicates.
  return new Set(texts.match(/\bhttps?:(?!\/\/sandbox\/cms\/)[^"\\]*/g));
};

/** Those of the settings that need neither a log-in nor a search. */
const getSetPages = (language: string) => {
  const [code = ''] = language.split('-');
  const settings = settingsFor('http://sandbox');
  return [`${settings[`CHANGE_BOOKING_URL_${code.toUpperCase()}`]}`, `${settings.FAIRLYNE_URL}${code}`];
};

test.each(['nl-nl', 'en-eu', 'fr-fr'])('in %s every link leads to a page', async language => {
  const links = await getLinks(language);
  // Keeps the test from passing on an empty list of links.
  expect(links).toContain(`http://sandbox/${language}/privacy`);
  const missing = [];
  for (const link of [...links, ...getSetPages(language)]) {
    const {status} = await fetch(new Request(link));
    if (status !== 200) missing.push(link);
  }
  expect(missing).toEqual([]);
});
