import {findBarriers} from './accessibility';
import {expect, test} from './test';

// In the light scheme alone: the dark one differs in contrast only, keeps surfaces white under texts that turn
// light, and nothing in the app chooses it.
test('everything in the gallery can be read, heard and reached, and keeps to the screen', async ({page}) => {
  test.slow();
  await page.goto('/gallery');
  const sections = page.getByRole('group', {name: 'Sections'}).getByRole('button');
  await expect(sections.first()).toBeVisible();
  const faults: string[] = [];
  for (const name of await sections.allTextContents()) {
    await sections.filter({hasText: name}).click();
    // Contrast is only looked at where it can be seen.
    const height = await page.getByRole('main').evaluate(({scrollHeight}) => scrollHeight);
    await page.setViewportSize({width: 390, height});
    faults.push(...(await findBarriers(page)).map(barrier => `${name}: ${barrier}`));
    // On the narrowest phone nothing runs out of its box.
    await page.setViewportSize({width: 320, height: 568});
    const spare = await page.getByRole('main').evaluate(main => main.clientWidth - main.scrollWidth);
    if (spare < 0) faults.push(`${name}: ${-spare} points too wide`);
    await page.setViewportSize({width: 390, height: 844});
  }
  expect(faults).toEqual([]);
});
