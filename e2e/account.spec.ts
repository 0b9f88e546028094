import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {logIn, startAsGuest, startAsMember} from './travellers';

const openMore = (page: Page) => page.getByRole('tab').last().click();
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});

test('a customer edits the profile on the airline’s page, logs out, and the next one sees nothing of it', async ({
  page,
  sandbox,
}) => {
  await startAsMember(page, sandbox);
  await page.goto('/');
  await openMore(page);
  await button(page, /^Sanne de Vries/).click();
  await expect(page.getByLabel('Date of birth: 05 Mar 1990')).toBeVisible();

  await button(page, 'Edit your details').click();
  const site = page.frameLocator('iframe');
  await site.getByLabel('First name').fill('Sanna');
  await site.getByLabel('Phone number').fill('');
  await site.getByRole('button', {name: 'Save'}).click();
  await expect(site.getByRole('status')).toContainText('Saved');
  await button(page, /Close|Back/)
    .first()
    .click();
  await expect(page.getByRole('heading', {name: 'Sanna de Vries'})).toBeVisible();
  await expect(page.getByLabel('Phone number: -')).toBeVisible();

  // Comes when its customer has gone.
  sandbox.world.nextAnswers.push({path: '/my/profile', delay: 1500, count: 1});
  await page.reload();
  await openMore(page);
  await button(page, 'Log out').dispatchEvent('click');
  await expect(page.getByRole('tab', {name: 'Home'})).toHaveAttribute('aria-selected', 'true');
  await openMore(page);
  await expect(button(page, 'Log out')).toHaveCount(0);

  await button(page, 'Log in or register').click();
  await logIn(page, 'bram.jansen@example.com');
  await expect(button(page, /^Bram Jansen/)).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(button(page, /^Bram Jansen/)).toBeVisible();
  await expect(page.getByText('Sanna')).toHaveCount(0);
});

test('all windows of a browser are of whoever is logged in', async ({page, context, sandbox}) => {
  const used = new Set<string | null>();
  await context.route(/identity\/token/, route => {
    const token = new URL(route.request().url()).searchParams.get('refresh_token');
    if (token && used.has(token)) return route.fulfill({status: 400, json: {error: 'invalid_grant'}});
    used.add(token);
    return route.fallback();
  });
  await startAsMember(page, sandbox);
  const other = await context.newPage();
  for (const window of [page, other]) {
    await window.goto('/');
    await openMore(window);
    await expect(button(window, /^Sanne de Vries/)).toBeVisible();
  }
  // Each has to renew the log-in, and a refresh token serves once.
  for (const window of [page, other]) {
    const renewals = used.size;
    sandbox.world.nextAnswers = [{path: '/my/bookings', tokenKind: 'login', status: 401, count: 1}];
    await window.getByRole('tab', {name: 'My trips'}).click();
    await expect(window.getByTestId('trip-card').first()).toBeVisible();
    expect(used.size).toBe(renewals + 1);
    await openMore(window);
  }

  await button(page, 'Log out').click();
  await button(other, 'Log in or register').click();
  await logIn(other, 'bram.jansen@example.com');
  for (const window of [page, other]) await expect(window.getByText('Hi Bram')).toBeVisible();
});

test('another language changes the whole app, its airports and their destinations included', async ({
  page,
}) => {
  await startAsGuest(page);
  await page.goto('/');
  await page.getByRole('tab', {name: 'Search'}).click();
  await expect(button(page, 'From, Departure airport')).toBeVisible();
  await openMore(page);
  await button(page, 'Country and language').click();
  await button(page, 'France, Français').click();
  await expect(page.getByRole('tab', {name: 'Accueil'})).toHaveAttribute('aria-selected', 'true');
  // The button that was pressed has left, and a screen reader goes on in the new language.
  await expect(page.locator(':focus')).toHaveAccessibleName(/^(Où souhaitez-vous aller|Accueil)/);

  await page.getByRole('tab', {name: 'Recherche'}).click();
  const sheet = page.getByRole('dialog');
  for (const [opener, airport] of [
    ['De, Aéroport de départ', 'Amsterdam'],
    ['À, Destination', 'Séville'],
  ] as const) {
    await button(page, opener).click();
    await sheet.getByRole('textbox').fill(airport);
    await sheet.getByRole('button', {name: airport}).click();
    await expect(sheet).toHaveCount(0);
  }
  await button(page, /^Aller/).click();
  const month = new Date().toLocaleDateString('fr', {month: 'long'});
  await expect(page.getByRole('grid', {name: new RegExp(month, 'i')}).first()).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', {name: 'Accueil'})).toBeVisible();
});

test('feedback is sent by a form over the app, or given up in time', async ({page, sandbox}) => {
  await startAsGuest(page);
  await page.goto('/');
  await openMore(page);
  await button(page, 'Give feedback').click();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Your feedback').fill('Boarding was a breeze');
  await form.getByRole('button', {name: 'Send'}).click();
  await form.getByRole('button', {name: 'Back to the app'}).click();
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(sandbox.world.feedback).toEqual([{text: 'Boarding was a breeze', lang: 'en', appVersion: '6.6.1'}]);

  sandbox.world.nextAnswers.push({path: '/feedback/', status: 404, count: 1});
  await button(page, 'Give feedback').click();
  await expect(page.getByRole('dialog')).toContainText('The form won’t open', {timeout: 4500});
  await page.getByRole('dialog').getByRole('button', {name: 'Close'}).click();
  await expect(button(page, 'Give feedback')).toBeVisible();
});
