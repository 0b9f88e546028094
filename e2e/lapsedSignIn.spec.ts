import type {Page} from '@playwright/test';
import type {Sandbox} from '../sandbox/server';
import {expect, test} from './test';
import {startAsMember} from './travellers';

const DIALOG_DELAY = 1000;

/** As after a long time away: neither of the stored tokens can be used any more. */
const startLapsed = async (page: Page, sandbox: Sandbox) => {
  Object.assign(sandbox.world.tokenLifetimes, {login: 0, refresh: 0});
  await startAsMember(page, sandbox);
  await page.goto('/');
};

for (const [gate, shut] of [
  ['Not now', ({world}: Sandbox) => Object.assign(world, {updateAction: 'OptionalUpdate'})],
  ['Update now', ({world}: Sandbox) => Object.assign(world, {updateAction: 'ForcedUpdate'})],
  ['We’ll be right back', ({world}: Sandbox) => Object.assign(world.remoteConfig, {maintenance_mode: true})],
  ['Your connection is lost', ({world}: Sandbox) => Object.assign(world.device, {isConnected: false})],
] as const)
  test(`a sign-in that is over opens no way past "${gate}"`, async ({page, sandbox}) => {
    shut(sandbox);
    await startLapsed(page, sandbox);
    await expect(page.getByText(gate).first()).toBeVisible();
    await page.waitForTimeout(2 * DIALOG_DELAY);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    const check = sandbox.world.requests.find(({path}) => path.endsWith('/versions'));
    expect(check).toMatchObject({tokenKind: 'device', status: 200});
  });

test('a sign-in that is over is told in words, however slowly they come', async ({page, sandbox}) => {
  sandbox.world.nextAnswers.push({path: 'mobile_token_errors', delay: 2000});
  await startLapsed(page, sandbox);
  const dialog = page.getByRole('dialog');
  await dialog.waitFor();
  expect(await dialog.textContent()).toContain('You’ve been logged out');
  await dialog.getByRole('button', {name: 'Continue as a guest'}).click();
  await expect(page.getByRole('tab', {name: 'Home', exact: true})).toHaveAttribute('aria-selected', 'true');
});
