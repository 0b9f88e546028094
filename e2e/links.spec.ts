/*
 * Follows links of the site and of the app's own scheme into the app, both as a first page and
 * while the app is running. One table of paths serves both cases, and hasOpened judges the result:
 * a selected tab where the row names one, otherwise the page in the frame. For the running app, a
 * second page passes the links on, and going back after each shows that nothing else was opened on
 * the way.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {goBack, startAsGuest} from './travellers';

/** The pages of the site that the app answers itself, with the tab that opens; on the others it shows the page. */
const LINKS: [path: string, tab?: string][] = [
  ['/my-korbelund', 'My trips'],
  ['/my-korbelund#top', 'My trips'],
  ['/nl-nl/my-korbelund?utm_source=mail', 'My trips'],
  ['/fr-fr/mon-korbelund', 'My trips'],
  ['/en-eu/book-a-flight/flights/search/', 'Search'],
  ['/nl-nl/bookingtool/flights/deeplink', 'Search'],
  ['/es-es/reserva-un-vuelo/vuelos/buscar/', 'Search'],
  ['/pt-pt/reservar-um-voo/voos/procurar/', 'Search'],
  ['/fr-fr/reservez-un-vol/vols/rechercher/', 'Search'],
  ['/en-eu/destinations#spain'],
  ['/destinations/portugal/faro?month=5'],
  ['/fr-fr/aeroports'],
];

/**
 * The path is also the message of the assertion, so a failure in a loop tells which link it was.
 * Frame 0 is the app itself, so frame 1 holds the site's page. Its address is compared in full:
 * '/destinations/portugal/faro?month=5' must arrive with its query, while the app's own address
 * stays '/'.
 */
const hasOpened = async (page: Page, path: string, tab?: string) => {
  if (tab) await expect(page.getByRole('tab', {name: tab, selected: true}), path).toBeVisible();
  else await expect.poll(() => page.frames().at(1)?.url(), path).toBe(new URL(path, page.url()).href);
  // The query of a link is nobody else's business.
  await expect(page).toHaveURL('/');
};

test('a link of the site starts the app on its screen', async ({page}) => {
  await startAsGuest(page);
  for (const [path, tab] of LINKS) {
    await page.goto(path);
    await hasOpened(page, path, tab);
  }
  // This path is not in the table and ends on Home. 'another page' is just the label of the
  // assertion, since a tab is given.
  await page.goto('/en-eu/jobs');
  await hasOpened(page, 'another page', 'Home');
});

test('a link leads the running app to its screen, and nowhere else', async ({page, context, sandbox}) => {
  await startAsGuest(page);
  await page.goto('/');
  const home = page.getByRole('tab', {name: 'Home', exact: true});
  await home.click();
  const control = await context.newPage();
  await control.goto('/sandbox');
  // Returns once the button is pressed and does not wait for the app, so the caller has to check
  // what opened.
  const follow = async (link: string) => {
    await control.getByLabel('Link').fill(link);
    await control.getByRole('button', {name: 'In the running app'}).click();
  };
  const {url, world} = sandbox;

  // Links that must open nothing. The second and third begin with the text of the sandbox's
  // address, yet their host ends in elsewhere.example: what stands before an @ is user
  // information. '%E0' is half a UTF-8 character, on which decodeURIComponent throws.
  for (const link of [
    'https://elsewhere.example/destinations',
    `${url}@elsewhere.example/destinations`,
    `${url}.elsewhere.example/destinations`,
    'korbelundapp://booking?paymentUrl=javascript%3Aalert(1)',
    'korbelundapp://booking?paymentUrl=%E0',
    'korbelundapp://payment-result?paymentUrl=%2Fdestinations',
    'korbelundapp://auth.code/?code=1-sanne.devries',
  ])
    await follow(link);
  for (const [path, tab] of LINKS) {
    await follow(url + path);
    await hasOpened(page, path, tab);
    // Back from all of them is home, so none of the links above has opened anything.
    await goBack(page);
    await expect(home, path).toHaveAttribute('aria-selected', 'true');
  }
  // The link with a code has not led to any request for an identity either.
  expect(world.requests.filter(({path}) => path.startsWith('/identity'))).toEqual([]);

  // The scheme itself is not refused: with a payment address on the sandbox's own host, the page
  // opens in the frame. The address is encoded so that it stays one parameter.
  await follow(`korbelundapp://booking?paymentUrl=${encodeURIComponent(`${url}/sandbox/links`)}`);
  await hasOpened(page, '/sandbox/links');
});

test('an open sheet goes when a link opens another screen', async ({page}) => {
  await startAsGuest(page);
  await page.goto('/');
  await page.getByRole('tab', {name: 'Search'}).click();
  await page.getByRole('button', {name: /^From/}).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // A channel object does not hear its own messages, but others of the same name do, even in the
  // same page. A new one therefore reaches the app without a second page.
  await page.evaluate(
    link => new BroadcastChannel('sandbox').postMessage({link}),
    new URL('/en-eu/my-korbelund', page.url()).href,
  );
  await expect(page.getByRole('tab', {name: 'My trips', selected: true})).toBeVisible();
  await expect(sheet).toHaveCount(0);
});
