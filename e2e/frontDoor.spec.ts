import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {connect, holdBack, logIn, siteIn, startAsGuest, startAtDoor, walkWelcome} from './travellers';

const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();
const isHome = (page: Page) =>
  expect(page.getByRole('tab', {name: 'Home', exact: true})).toHaveAttribute('aria-selected', 'true');

const goToDoor = async (page: Page) => {
  await startAtDoor(page);
  await page.goto('/');
};

test('somebody logs in, and still is after a restart', async ({page, sandbox: {world}}) => {
  await goToDoor(page);
  await expect(page.getByRole('heading', {name: 'Travel is easier with My Korbelund'})).toBeVisible();
  await press(page, 'Log in or register');
  await logIn(page, undefined, 'wrong');
  await expect(siteIn(page).getByRole('alert')).toContainText('don’t match');
  await logIn(page);
  await isHome(page);
  await expect(page.locator('iframe')).toHaveCount(0);

  world.requests.length = 0;
  await page.reload();
  await isHome(page);
  expect(world.requests.map(({tokenKind}) => tokenKind)).toContain('login');
});

test('who cancels or is refused stands at the door again, and can go on as a guest', async ({
  page,
  sandbox: {world},
}) => {
  await goToDoor(page);
  await press(page, 'Log in or register');
  const site = page.frameLocator('iframe');
  await site.getByRole('button', {name: 'Cancel'}).click();
  await expect(site.getByRole('heading', {name: 'Welcome on board'})).toBeVisible();
  await page.getByTestId('app-bar').getByRole('button').click();

  world.nextAnswers.push({path: '/identity/token', status: 400, delay: 1000});
  await press(page, 'Log in or register');
  await logIn(page);
  await expect(page.getByRole('dialog', {name: 'Loading'})).toBeVisible();
  await press(page, 'Try again');
  await expect(site.getByLabel('Password')).toBeVisible();
  await page.getByTestId('app-bar').getByRole('button').click();

  await press(page, 'Continue as a guest');
  await isHome(page);
  await page.reload();
  await isHome(page);
  expect(world.requests.map(({tokenKind}) => tokenKind)).not.toContain('login');
});

test('when a session is over the app says so, and its log-in page opens from there', async ({
  page,
  sandbox: {world},
}) => {
  const lifetimes = world.tokenLifetimes;
  world.tokenLifetimes = {...lifetimes, login: 0, refresh: 0};
  await goToDoor(page);
  await press(page, 'Log in or register');
  await logIn(page);
  const dialog = page.getByRole('dialog', {name: 'You’ve been logged out'});
  await dialog.waitFor();
  world.tokenLifetimes = lifetimes;
  // Who waits for a log-in that fails is offered another, and who has gone on meanwhile is left alone.
  world.nextAnswers.push({path: '/identity/token', status: 400, count: 2});
  await dialog.getByRole('button', {name: 'Log in'}).click();
  await logIn(page);
  await press(page, 'Try again');
  const answer = await holdBack(page, /\/identity\/token/);
  const refusal = page.waitForResponse(/\/identity\/token/);
  await logIn(page);
  await page.getByRole('tab', {name: 'Search', exact: true}).click();
  answer();
  await refusal;
  await expect(page.getByRole('button', {name: 'Try again'})).toHaveCount(0);
  await expect(page.getByRole('tab', {name: 'Search', exact: true})).toHaveAttribute('aria-selected', 'true');
});

test('without a connection or its texts the door stays shut until there is one', async ({page, sandbox}) => {
  const {world} = sandbox;
  const isShut = async (reason: string) => {
    await expect(page.locator('#root').getByText(reason)).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(1);
  };
  world.device.isConnected = false;
  world.nextAnswers.push({path: '/cms/', status: 503});
  await goToDoor(page);
  await isShut('Your connection is lost');
  world.device.isConnected = true;
  await press(page, 'Retry');
  await isShut('This page didn’t load');
  Object.assign(world, {nextAnswers: [{path: 'items/log_in', status: 503}]});
  await press(page, 'Retry');
  await isShut('This page didn’t load');
  world.nextAnswers.length = 0;
  await press(page, 'Retry');
  await expect(page.getByRole('button', {name: 'Log in or register'})).toBeVisible();

  // Who has come this far needs none to go in.
  await connect(page, sandbox, false);
  await press(page, 'Continue as a guest');
  await isHome(page);
});

test('a start without a connection begins anew once there is one, and heeds what it could not ask', async ({
  page,
  sandbox,
}) => {
  const {world, url} = sandbox;
  await startAsGuest(page);
  for (const [path, says, change] of [
    ['/', 'Where would you like to go?', {}],
    ['/en-eu/my-korbelund', 'All your trips in one place', {}],
    // Not to the server that this path would name on its own.
    [`${url}//elsewhere.example/my-korbelund`, 'All your trips in one place', {}],
    ['/', 'Update now', {updateAction: 'ForcedUpdate'}],
    ['/', 'We’ll be right back', {remoteConfig: {...world.remoteConfig, maintenance_mode: true}}],
  ] as const) {
    world.device.isConnected = false;
    await page.goto(path);
    await expect(page.getByText('Your connection is lost')).toBeVisible();
    Object.assign(world, change);
    await connect(page, sandbox, true);
    await expect(page.getByText(says).first()).toBeVisible();
  }
});

test('an update can be put off for a while, unless it is forced', async ({page, sandbox: {world}}) => {
  world.updateAction = 'OptionalUpdate';
  await page.goto('/');
  await expect(page.getByRole('heading', {name: 'There’s a new version'})).toBeVisible();
  await press(page, 'Not now');
  await walkWelcome(page);
  await press(page, 'Continue as a guest');
  await isHome(page);
  await page.reload();
  await isHome(page);

  world.updateAction = 'ForcedUpdate';
  await page.reload();
  await expect(page.getByRole('button')).toHaveText(['Update now']);
});
