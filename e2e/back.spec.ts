import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {goBack, logIn, PASSWORD, startAsGuest, startAtDoor} from './travellers';

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});
const isAt = async (page: Page, name: string) => {
  await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL('/');
};

const openLink = (page: Page, link: string) =>
  page.evaluate(data => new BroadcastChannel('sandbox').postMessage(data), {link});

/** Where "back" leads to when the app has nowhere to go back to. */
const OUTSIDE = '/favicon.svg';

test.beforeEach(({page}) => page.goto(OUTSIDE));

test('back leads from any tab to the first one, and from there out of the app', async ({page}) => {
  await startAsGuest(page);
  await page.goto('/');
  await tab(page, 'Check-in').click();
  await tab(page, 'My trips').click();
  await isAt(page, 'My trips');
  await goBack(page);
  await isAt(page, 'Home');

  await tab(page, 'Search').click();
  await page.reload();
  await isAt(page, 'Home');
  await goBack(page);
  await expect(page).toHaveURL(OUTSIDE);
});

test('a step that the browser has lost, as while the page was loaded anew, is asked for once', async ({
  page,
}) => {
  const errors: Error[] = [];
  page.on('pageerror', error => errors.push(error));
  await startAsGuest(page);
  await page.goto('/');
  await tab(page, 'Search').click();
  const calls = await page.evaluateHandle(() => {
    const calls: string[] = [];
    const refuse = () => Promise.reject(new DOMException('Invalid key', 'InvalidStateError'));
    navigation.traverseTo = key => {
      calls.push(key);
      return {committed: refuse(), finished: refuse()};
    };
    return calls;
  });
  await tab(page, 'Home').click();
  await expect.poll(() => page.evaluate(() => history.state.step)).toBe(0);
  await tab(page, 'My trips').click();
  await isAt(page, 'My trips');
  expect([await calls.jsonValue(), errors]).toEqual([[expect.any(String)], []]);
});

test('who has logged in cannot go back to the door, nor to the pages behind it', async ({page}) => {
  await startAtDoor(page);
  await page.goto('/');
  await page.getByRole('button', {name: 'Log in or register'}).click();
  for (const password of ['wrong', PASSWORD]) await logIn(page, undefined, password);
  await isAt(page, 'Home');
  await goBack(page);
  await expect(page).toHaveURL(OUTSIDE);
});

test('back closes what lies on top: a sheet, a page of the site, its browser', async ({page, sandbox}) => {
  await startAsGuest(page);
  await page.goto('/');
  await tab(page, 'Search').click();
  await page.getByRole('button', {name: /^From/}).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await goBack(page);
  await expect(sheet).toHaveCount(0);
  await isAt(page, 'Search');

  await openLink(
    page,
    `korbelundapp://booking?paymentUrl=${encodeURIComponent(`${sandbox.url}/sandbox/links`)}`,
  );
  const site = page.frameLocator('iframe');
  await site.getByRole('link', {name: 'Another page', exact: true}).click();
  await expect(site.getByRole('heading', {level: 1})).toHaveText('Links, page 2');
  await goBack(page);
  await expect(site.getByRole('heading', {level: 1})).toHaveText('Links');
  await goBack(page);
  await expect(page.locator('iframe')).toHaveCount(0);
  await isAt(page, 'Search');
});
