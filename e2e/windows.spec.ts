import {expect, test} from './test';

test.beforeEach(async ({page}) => {
  await page.goto('/gallery');
  await page.getByRole('button', {name: 'Sheets and windows'}).click();
});

test('a sheet keeps the focus, hides the page behind it, and gives the focus back', async ({page}) => {
  const opener = page.getByRole('button', {name: 'Short sheet'});
  const sheet = page.getByRole('dialog', {name: 'Pay with'});
  await opener.press('Enter');
  await expect(sheet.getByRole('heading', {name: 'Pay with'})).toBeFocused();
  await expect(page.getByRole('main')).toHaveCount(0);
  for (const name of ['Close', 'Visa', 'iDEAL', 'Another one']) {
    await page.keyboard.press('Tab');
    await expect(sheet.getByRole('button', {name})).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('a choice closes the sheet, which knows it the next time', async ({page}) => {
  const sheet = page.getByRole('dialog', {name: 'Hold luggage'});
  const option = sheet.getByRole('button', {name: '12 kg'});
  await page.getByRole('button', {name: 'Long sheet'}).click();
  await option.click();
  await expect(sheet).toHaveCount(0);
  await page.getByRole('button', {name: 'Long sheet'}).click();
  await expect(option).toHaveAttribute('aria-pressed', 'true');
  await page.mouse.click(10, 10);
  await expect(sheet).toHaveCount(0);
});

test('two windows that are due at once open one after the other', async ({page}) => {
  const failure = page.getByRole('dialog', {name: 'Recherchez à nouveau votre réservation'});
  const success = page.getByRole('dialog', {name: 'Ajoutée à votre portefeuille'});
  await page.getByRole('button', {name: 'Error, then success'}).click();
  await expect(failure).toBeVisible();
  await expect(success).toHaveCount(0);
  await failure.getByRole('button', {name: 'Plus tard'}).click();
  await expect(success).toBeVisible();
  await expect(failure).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(success).toHaveCount(0);
  await expect(page.getByRole('main')).toBeVisible();
});
