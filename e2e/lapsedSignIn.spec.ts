/*
 * Checks what becomes of a member whose sign-in has ended. Each test first changes the sandbox's
 * world and then opens the app, because the state must be there before the page asks for it. A
 * table of gates shows that an ended sign-in puts no dialog over them. The other tests follow the
 * logged-out dialog to Home as a guest, once with delayed texts and once when the log-in ends
 * halfway through a visit.
 */
import type {Page} from '@playwright/test';
import type {Sandbox} from '../sandbox/server';
import {expect, test} from './test';
import {pressTrip, siteIn, startAsMember} from './travellers';

const DIALOG_DELAY = 1000;

/** As after a long time away: neither of the stored tokens can be used any more. */
const startLapsed = async (page: Page, sandbox: Sandbox) => {
  Object.assign(sandbox.world.tokenLifetimes, {login: 0, refresh: 0});
  await startAsMember(page, sandbox);
  await page.goto('/');
};

// The text of a row names its test and must also appear on the screen, while its function changes
// one value in the world. `as const` keeps a row a pair of text and function instead of a mixed
// list.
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
    // A count of zero passes at once, so without this pause of 2000 ms a dialog that comes after
    // its delay would go unnoticed.
    await page.waitForTimeout(2 * DIALOG_DELAY);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The version check has to have been answered under the device token, so it does not depend on
    // the ended sign-in.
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

test('a log-in that ends on a page is told there, and the web site forgets it too', async ({
  page,
  context,
  sandbox,
}) => {
  const {world} = sandbox;
  const tab = (name: string) => page.getByRole('tab', {name, exact: true});
  const isKnownToSite = async () => (await context.cookies()).some(({name}) => name === 'traveller');
  world.bookings = world.bookings.filter(({reference}) => reference === 'CN9K4T');
  await startAsMember(page, sandbox);
  await page.goto('/');
  await tab('My trips').click();
  await pressTrip(page, 'Nice');
  await page.getByRole('button', {name: 'Check in', exact: true}).click();
  await expect(siteIn(page).getByText('Milan de Vries')).toBeVisible();
  expect(await isKnownToSite()).toBe(true);

  // The login token is refused with 401 and the request for a new one with 400, so no sign-in is
  // left. This is set after the site page is open, because check-in needs a working log-in until
  // then.
  world.nextAnswers = [
    {path: '/backend/', tokenKind: 'login', status: 401},
    {path: '/identity/token', status: 400},
  ];
  await page.getByTestId('app-bar').getByRole('button').click();
  const dialog = page.getByRole('dialog', {name: 'You’ve been logged out'});
  await dialog.getByRole('button', {name: 'Continue as a guest'}).click();
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true');
  // The cookie may go a moment after the dialog closes, so this asks again until it has.
  await expect.poll(isKnownToSite).toBe(false);
});
