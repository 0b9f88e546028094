import {expect, test} from './test';

test('an app whose phone is refused says so, on a page without a way round it', async ({page, sandbox}) => {
  sandbox.world.nextAnswers.push({path: '/backend/', tokenKind: 'device', status: 403});
  await page.goto('/');
  const notice = page.getByRole('dialog', {name: 'The app can’t continue'});
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(0);
});
