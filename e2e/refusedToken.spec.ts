import {expect, test} from './test';
import {startAsGuest, startAsMember} from './travellers';

test('an app whose phone is refused says so, on a page without a way round it', async ({page, sandbox}) => {
  sandbox.world.nextAnswers.push({path: '/backend/', tokenKind: 'device', status: 403});
  await page.goto('/');
  const notice = page.getByRole('dialog', {name: 'The app can’t continue'});
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(0);
});

for (const [refusal, start, buttons] of [
  ['Refuse a log-in (sign in first)', startAsMember, 2],
  ['Refuse a payment', startAsGuest, 1],
  ['Refuse a booking', startAsGuest, 2],
] as const)
  test(`"${refusal}" of the control page shows its dialog in the open app`, async ({
    page,
    context,
    sandbox,
  }) => {
    if (start === startAsMember) await startAsMember(page, sandbox);
    else await startAsGuest(page);
    await page.goto('/');
    await expect(page.getByRole('tab').first()).toBeVisible();
    const control = await context.newPage();
    await control.goto('/sandbox');
    await control.getByRole('button', {name: refusal}).click();
    const dialog = page.getByRole('dialog');
    await expect(dialog.getByRole('button')).toHaveCount(buttons);
    await dialog.getByRole('button').last().click();
    await expect(dialog).toBeHidden();
    await expect(page.getByRole('tab').first()).toHaveAttribute('aria-selected', 'true');
  });
