import {expect, test} from './test';

test('the language of the first start stays when the phone goes on in another', async ({page, sandbox}) => {
  const {device} = sandbox.world;
  device.preferredLocales = ['nl-NL'];
  await page.goto('/');
  const next = page.getByRole('button', {name: 'Verder', exact: true});
  await expect(next).toBeVisible();
  device.preferredLocales = ['fr-FR'];
  await page.reload();
  await expect(next).toBeVisible();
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
  for (const name of ['Continue', 'Continue as a guest'])
    await page.getByRole('button', {name, exact: true}).click();
  await expect(page.getByRole('tab', {name: 'Home', exact: true})).toBeVisible();
});
