import type {Locator, Page} from '@playwright/test';
import {pullWithFinger, pullWithMouse} from './fingers';
import {expect, test} from './test';

// Of 390 points 24 stay free before a slot and 40 after it, where the next one peeks in.
test.use({viewport: {width: 390, height: 844}});

test.beforeEach(async ({page}) => {
  await page.goto('/gallery');
  await page.getByRole('button', {name: 'Carousel'}).click();
});

const carousel = (page: Page, index = 0) => page.getByRole('group', {name: 'Carrousel'}).nth(index);
const expectAt = (slot: Locator, x: number) => expect.poll(async () => (await slot.boundingBox())?.x).toBe(x);

type Move = (page: Page, y: number, way: number) => Promise<void>;

const pull =
  (pullWith: typeof pullWithFinger): Move =>
  (page, y, way) =>
    pullWith(page, {x: 195 - way / 2, y}, {x: way});

const pressArrow: Move = async (page, _, way) => {
  await carousel(page).locator('[tabindex="0"]').first().focus();
  await page.keyboard.press(way < 0 ? 'ArrowRight' : 'ArrowLeft');
};

for (const [name, move] of Object.entries({
  'A finger': pull(pullWithFinger),
  'A mouse': pull(pullWithMouse),
  'An arrow key': pressArrow,
})) {
  test(`${name} moves the carousel by a slot and presses none`, async ({page}) => {
    const first = carousel(page).getByRole('button', {name: 'Cap sur les îles grecques'});
    const second = carousel(page).getByRole('button', {name: 'Un long week-end ailleurs'});
    await first.scrollIntoViewIfNeeded();
    await expectAt(first, 24);
    const y = ((await first.boundingBox())?.y ?? 0) + 20;
    // Well past the middle: a finger that rests there leaves it to the browser which slot is nearer.
    await move(page, y, -250);
    await expectAt(second, 24);
    await expect(carousel(page)).toHaveAccessibleDescription(/^2 sur 4\. Un long week-end ailleurs\. /);
    // A finger's way back is the browser's own work, and begins with a rest that only people take.
    if (name !== 'A finger') {
      await move(page, y, 250);
      await expectAt(first, 24);
    }
    await expect(page.getByText('Pressed:', {exact: true})).toBeVisible();
  });
}

test('the last slot leaves room for the one before it, also when it has just become the last', async ({
  page,
}) => {
  const searches = carousel(page, 1);
  const last = searches.getByRole('button').last();
  await last.focus();
  await expectAt(last, 40);
  // Pressed, it is gone.
  await page.keyboard.press('Enter');
  await expect(searches.getByRole('button')).toHaveCount(2);
  await expectAt(last, 40);
  await expect(searches).toHaveAccessibleDescription(/^2 sur 2/);
});
