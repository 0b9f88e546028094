import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {goBack, siteIn, startAsGuest, startAsMember} from './travellers';

/** As any page, mail or app on the phone can do it. */
const openLink = (page: Page, link: string) =>
  page.evaluate(data => new BroadcastChannel('sandbox').postMessage(data), {link});

const pageLink = (address: string) => `korbelundapp://booking?paymentUrl=${encodeURIComponent(address)}`;

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});

test('no link signs the traveller in as somebody else while they log in', async ({page, sandbox}) => {
  const {url, world} = sandbox;
  await startAsGuest(page);
  await page.goto('/');
  await tab(page, 'More').click();
  await page.getByRole('button', {name: 'Log in or register'}).click();
  await expect(siteIn(page).getByLabel('Password')).toBeVisible();
  await openLink(page, pageLink(`${url}/sandbox/links`));
  await expect(siteIn(page).getByRole('heading', {name: 'Links'})).toBeVisible();
  // The app's own title would vouch for a page that only looks like the log-in.
  await expect(page.getByText('Log in or register')).toBeHidden();
  const asked = world.requests.length;
  await page
    .frames()
    .at(1)
    ?.evaluate(() => {
      location.href = 'korbelundapp://auth.code/?code=1-sanne.devries';
    });
  await siteIn(page).getByRole('link', {name: 'Another page'}).click();
  await expect(siteIn(page).getByRole('heading', {name: 'Links, page 2'})).toBeVisible();
  expect(world.requests.slice(asked).filter(({path}) => path.startsWith('/identity'))).toEqual([]);
});

test('no link says that somebody has checked in', async ({page, sandbox}) => {
  await startAsMember(page, sandbox);
  await page.goto('/');
  await tab(page, 'Check-in').click();
  await page.getByRole('button', {name: 'Check in', exact: true}).first().click();
  await expect(siteIn(page).getByText('Who’s checking in?')).toBeVisible();
  await openLink(page, pageLink(`${sandbox.url}/en-EU/my-korbelund/check-in/BoardingPasses/`));
  await expect(siteIn(page).getByText('Who’s checking in?')).toBeHidden();
  await expect(siteIn(page).getByRole('heading', {level: 1})).toBeVisible();
  await expect(page.getByText('Your boarding pass is ready')).toBeHidden();
});

test('no return from a bank leads past maintenance', async ({page, sandbox: {url, world}}) => {
  world.remoteConfig.maintenance_mode = true;
  await startAsGuest(page);
  await page.goto('/');
  const notice = page.getByText('We’ll be right back');
  await expect(notice).toBeVisible();
  await openLink(page, 'korbelundapp://payment-result?redirectResult=x');
  await openLink(page, pageLink(`${url}/sandbox/links`));
  // Whatever they open is there by the time that the app has nothing left to do.
  await page.evaluate(() => new Promise(resolve => setTimeout(() => requestIdleCallback(resolve), 500)));
  await expect(notice).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('an address that is none costs no more than its page', async ({page}) => {
  await startAsGuest(page);
  await page.goto('/');
  await expect(tab(page, 'Home')).toBeVisible();
  await openLink(page, pageLink('https://'));
  const tryAgain = page.getByRole('button', {name: 'Try again'});
  await tryAgain.click();
  await expect(tryAgain).toBeVisible();
  await goBack(page);
  await expect(tab(page, 'Home')).toBeVisible();
});
