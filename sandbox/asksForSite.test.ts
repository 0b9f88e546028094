/** @jest-environment node */
import {createApp} from './server';
import {createWorld} from './world';

const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko)';
const IPHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko)';
const android = (view: string) =>
  `Mozilla/5.0 (Linux; Android 15; Pixel 9${view}) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/140.0.0.0 Mobile Safari/537.36`;

const {request} = createApp(createWorld(), {
  page: () => '<head><title>The app',
  files: (c, next) => (c.req.path === '/fonts/text.woff2' ? Promise.resolve(c.text('a font')) : next()),
});

test.each([
  {who: 'a browser', agent: `${MAC} Version/18.5 Safari/605.1.15`, dest: 'document', gets: 'The app'},
  {who: 'a browser on a phone', agent: android(''), dest: 'document', gets: 'The app'},
  {who: 'Firefox', agent: 'Mozilla/5.0 Gecko/20100101 Firefox/140.0', dest: 'document', gets: 'The app'},
  {who: 'a frame of the app', agent: android(''), dest: 'iframe', gets: 'Choose your flight'},
  {who: 'the web view of Android', agent: android('; wv'), dest: 'document', gets: 'Choose your flight'},
  {who: 'one that does not say what for', agent: android('; wv'), gets: 'Choose your flight'},
  {
    who: 'the web view of an iPhone',
    agent: `${IPHONE} Mobile/15E148`,
    dest: 'document',
    gets: 'Choose your flight',
  },
])('$who gets "$gets" at an address of the site', async ({agent, dest, gets}) => {
  const headers = {'user-agent': agent, ...(dest && {'sec-fetch-dest': dest})};
  const answer = await request('/en-eu/shop/flights', {headers});
  expect(await answer.text()).toContain(gets);
  const font = await request('/fonts/text.woff2', {headers: {...headers, 'sec-fetch-dest': 'font'}});
  expect(await font.text()).toBe('a font');
});
