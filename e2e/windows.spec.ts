import {findBarriers} from './accessibility';
import {pullWithFinger, pullWithMouse} from './fingers';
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
  // What dims the page comes next, with nothing to press.
  for (const key of ['Tab', 'Enter', 'Tab']) await page.keyboard.press(key);
  await expect(sheet.getByRole('button', {name: 'Close'})).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(opener).toBeFocused();

  // Nothing has it when a window opens while the page is busy, nor after a press in Safari.
  const other = page.getByRole('button', {name: 'Long sheet'});
  await other.focus();
  await other.blur();
  await opener.evaluate((button: HTMLElement) => button.click());
  await expect(sheet.getByRole('heading', {name: 'Pay with'})).toBeFocused();
  await page.keyboard.press('Escape');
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

for (const [name, pull] of Object.entries({finger: pullWithFinger, mouse: pullWithMouse}))
  test(`a ${name} pulls a sheet down by its head, and lets it come back`, async ({page}) => {
    await page.getByRole('button', {name: 'Short sheet'}).click();
    const title = page.getByRole('heading', {name: 'Pay with'});
    const getTop = async () => (await title.boundingBox())?.y ?? 0;
    await expect(title).toBeFocused();
    const top = await getTop();
    await pull(page, {x: 150, y: top + 10}, {y: 60});
    await expect.poll(getTop).toBe(top);
    await pull(page, {x: 150, y: top + 10}, {y: 200});
    await expect(title).toHaveCount(0);
  });

test('a sheet that is taller than the screen scrolls, and its button stays in sight', async ({page}) => {
  await page.setViewportSize({width: 320, height: 568});
  await page.getByRole('button', {name: 'Sheet of text'}).click();
  const sheet = page.getByRole('dialog', {name: 'Sitting at an emergency exit'});
  const lastLine = sheet.getByText('You help the crew').last();
  await expect(sheet.getByRole('button', {name: 'I agree'})).toBeInViewport({ratio: 1});
  await expect(lastLine).not.toBeInViewport();
  expect(await findBarriers(page)).toEqual([]);
  await lastLine.hover();
  await expect(lastLine).toBeInViewport();
  await sheet.getByRole('button', {name: 'I agree'}).click();
  await expect(sheet).toHaveCount(0);
});

test('for people who want less motion a sheet is there at once', async ({page}) => {
  await page.emulateMedia({reducedMotion: 'reduce'});
  await page.getByRole('button', {name: 'Short sheet'}).click();
  const top = await page.getByRole('heading', {name: 'Pay with'}).boundingBox();
  await page.waitForTimeout(400);
  expect(await page.getByRole('heading', {name: 'Pay with'}).boundingBox()).toEqual(top);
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
