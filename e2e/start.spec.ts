import type {Page, Route} from '@playwright/test';
import {expect, test} from './test';
import {startAsGuest, startAsMember, walkWelcome} from './travellers';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const openTab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true, selected: true});

test('the switches of the sandbox lead a start to each place that there is', async ({page, context}) => {
  const control = await context.newPage();
  await control.goto('/sandbox');
  const set = async (act: () => Promise<unknown>) => {
    const saved = control.waitForResponse(answer => answer.request().method() === 'PATCH');
    await act();
    await saved;
    await page.reload();
  };

  await page.goto('/');
  await walkWelcome(page);
  await button(page, 'Continue as a guest').click();
  await expect(openTab(page, 'Home')).toBeVisible();
  await page.reload();
  await expect(openTab(page, 'Home')).toBeVisible();

  await set(() => control.getByLabel('Maintenance').check());
  await expect(page.getByRole('heading', {name: 'We’ll be right back'})).toBeVisible();
  await set(() => control.getByLabel('Maintenance').uncheck());
  await expect(openTab(page, 'Home')).toBeVisible();

  const verdict = control.getByLabel('Verdict on this version');
  await set(() => verdict.selectOption('an update is there'));
  await expect(button(page, 'Not now')).toBeVisible();
  await set(() => verdict.selectOption('must be updated'));
  await expect(button(page, 'Update now')).toBeVisible();
  await expect(button(page, 'Not now')).toHaveCount(0);
  await set(() => verdict.selectOption('up to date'));

  const opened = context.waitForEvent('page');
  await control.getByRole('button', {name: 'As a fresh start'}).click();
  await expect(openTab(await opened, 'My trips')).toBeVisible();

  await set(() => control.getByLabel('Connected').uncheck());
  await expect(page.getByText('Your connection is lost')).toBeVisible();
  // Then it begins anew by itself.
  await control.getByLabel('Connected').check();
  await expect(openTab(page, 'Home')).toBeVisible();

  await control.getByRole('button', {name: 'Install the app anew'}).click();
  await page.reload();
  await expect(page.getByRole('heading', {name: 'Your privacy, your choice'})).toBeVisible();
});

/** Some wait half a minute for an answer: here that is a second. */
const shortenLimits = (page: Page) =>
  page.addInitScript(() => {
    const {prototype} = XMLHttpRequest;
    const {get, set} = Object.getOwnPropertyDescriptor(prototype, 'timeout') ?? {};
    Object.defineProperty(prototype, 'timeout', {
      get,
      set(limit) {
        set?.call(this, limit / 30);
      },
    });
    const {timeout} = AbortSignal;
    AbortSignal.timeout = limit => timeout.call(AbortSignal, limit / 30);
  });

const json = (body: unknown) => (route: Route) => route.fulfill({json: body});

const ANSWERS: Record<string, (route: Route) => Promise<void>> = {
  'none at all': async () => {},
  'a broken line': route => route.abort('connectionreset'),
  'an error': route => route.fulfill({status: 500, body: 'Down'}),
  'a page': route => route.fulfill({contentType: 'text/html', body: '<title>Log in to the Wi-Fi</title>'}),
  nothing: json(null),
  'other data': json({data: 7, access_token: {}, expires_in: 'soon', maintenance_mode: 'maybe', item: 7}),
};

const SERVICES = {
  'remote configuration': '**/services/remote-config',
  'device token': '**/token-exchange/**',
  'proof of being the app': '**/services/app-check',
  'login token': '**/identity/token*',
  'verdict on the version': '**/versions*',
  texts: '**/cms/**',
  'whole airline': /\/(services|backend|identity|cms)\//,
};

for (const [service, address] of Object.entries(SERVICES)) {
  test(`a start gets somewhere, whatever the ${service} answers`, async ({page, sandbox}) => {
    const {world} = sandbox;
    await shortenLimits(page);
    world.isAttestationRequired = service === 'proof of being the app';
    if (service === 'login token') {
      world.tokenLifetimes.login = 0;
      await startAsMember(page, sandbox);
    } else if (service !== 'texts') await startAsGuest(page);
    for (const [name, answer] of Object.entries(ANSWERS)) {
      await page.route(address, answer);
      await page.goto('/');
      await expect(page.locator('#splash'), name).toBeHidden({timeout: 15_000});
      await expect(page.getByText(/\p{L}{3}/u).first(), name).toBeVisible();
      await page.unroute(address);
    }
  });
}

test('a start waits for no backend that never answers', async ({page, sandbox}) => {
  await startAsGuest(page);
  sandbox.world.nextAnswers.push({path: '/backend/', delay: 60_000}, {path: '/services/', delay: 60_000});
  await page.goto('/');
  await expect(openTab(page, 'Home')).toBeVisible({timeout: 10_000});
  await expect(page.locator('#splash')).toBeHidden();
});

test('a start waits for a lost script, and not for typefaces', async ({page}) => {
  let losses = 2;
  await startAsGuest(page);
  await page.route('**/HomePage-*', route => (losses-- > 0 ? route.abort() : route.continue()));
  await page.route('**/fonts/*', () => {});
  await page.goto('/', {waitUntil: 'commit'});
  await expect(openTab(page, 'Home')).toBeVisible({timeout: 15_000});
  expect(losses).toBeLessThan(0);
});
