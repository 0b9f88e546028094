import {expect, test} from './test';
import {walkWelcome} from './travellers';

test('the language of the first start stays when the phone goes on in another', async ({page, sandbox}) => {
  const {device} = sandbox.world;
  device.preferredLocales = ['nl-NL'];
  await page.goto('/');
  const welcome = page.getByRole('heading', {name: 'Welkom bij Korbelund'});
  await expect(welcome).toBeVisible();
  device.preferredLocales = ['fr-FR'];
  await page.reload();
  await expect(welcome).toBeVisible();
});

test('a browser that lets the app store nothing still opens it', async ({page}) => {
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        get: () => {
          throw new DOMException('Access is denied', 'SecurityError');
        },
      });
  });
  await page.goto('/');
  await walkWelcome(page);
  await page.getByRole('button', {name: 'Continue as a guest'}).click();
  await expect(page.getByRole('tab', {name: 'Home', exact: true})).toBeVisible();
});
