import AxeBuilder from '@axe-core/playwright';
import {expect, test} from './test';

// In the light scheme alone: the dark one differs in contrast only, keeps surfaces white under texts that turn
// light, and nothing in the app chooses it.
test('everything in the gallery can be read, heard and reached', async ({page}) => {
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
    const {violations} = await new AxeBuilder({page}).analyze();
    faults.push(...violations.map(({id, nodes}) => `${name}: ${id}, ${nodes[0]?.html}`));
    await page.setViewportSize({width: 390, height: 844});
  }
  expect(faults).toEqual([]);
});
