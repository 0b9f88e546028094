import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {goBack, holdBack, startAsGuest} from './travellers';

/** Opens a page of the site in the app's browser, as a link from another app does. */
const openPage = async (page: Page, address: string) => {
  const link = `korbelundapp://booking?paymentUrl=${encodeURIComponent(address)}`;
  await page.evaluate(data => new BroadcastChannel('sandbox').postMessage(data), {link});
  const site = page.frameLocator('iframe');
  await expect(site.getByRole('heading', {level: 1})).toBeVisible();
  return site;
};

const follow = (page: Page, name: string) =>
  page.frameLocator('iframe').getByRole('link', {name, exact: true}).click();

test('each kind of link leads where it should, and back and cross leave nothing behind', async ({
  page,
  sandbox,
}) => {
  const handedOut: string[] = [];
  await page.exposeFunction('open', (url: string) => handedOut.push(url));
  sandbox.world.device.platform = 'android';
  await startAsGuest(page);
  await page.goto('/');
  const home = page.getByRole('tab', {name: 'Home', exact: true});
  await expect(home).toBeVisible();
  const site = await openPage(page, `${sandbox.url}/sandbox/links`);
  const at = (title: string) => expect(site.getByRole('heading', {level: 1})).toHaveText(title);

  for (const name of ['Bank app', 'Bank app, Android', 'Bank page, Android', 'Bank app, sent by the server'])
    await follow(page, name);
  const bankPage = `${sandbox.url}/sandbox/links?page=2`;
  await expect
    .poll(() => handedOut)
    .toEqual(['bankapp://pay/123', 'bankapp://pay/123', bankPage, 'bankapp://pay/456']);
  await at('Links');

  await follow(page, 'Link into the app, sent by the server');
  await at('Links, page 2');
  await follow(page, 'A page in a new window');
  await at('Links, page 3');
  sandbox.world.nextAnswers = [{path: '/', status: 503}];
  await follow(page, 'Link into the app with a script');
  const tryAgain = page.getByRole('button', {name: 'Try again'});
  await expect(tryAgain).toBeVisible();
  sandbox.world.nextAnswers = [];
  await tryAgain.click();
  await at('Welcome on board');
  for (const title of ['Links, page 3', 'Links, page 2', 'Links']) {
    await goBack(page);
    await at(title);
  }

  const loading = page.getByTestId('web-pages-loading');
  await follow(page, 'Write a mail');
  const letGo = await holdBack(page, /page=2/, {times: 1});
  await expect(loading).toHaveCount(0);
  const press = follow(page, 'Another page');
  await expect(loading).toBeVisible();
  letGo();
  await press;
  await at('Links, page 2');
  await expect(loading).toHaveCount(0);
  await page.getByTestId('app-bar').getByRole('button').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(home).toBeVisible();

  await openPage(page, `${sandbox.url}/sandbox/links`);
  await follow(page, 'Hotel partner');
  await expect.poll(() => handedOut.at(-1)).toBe('https://www.hotels.example/faro');
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(home).toBeVisible();
});
