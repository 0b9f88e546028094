import {expect, test} from './test';

test('a fresh start asks each service once and ends on a screen', async ({page, sandbox}) => {
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  await page.goto('/');
  await expect(page.locator('#root')).toContainText(/\w/);
  await expect(page.locator('#splash')).toBeHidden();
  const asked = sandbox.world.requests.map(({method, path}) => `${method} ${path}`);
  expect(asked.filter((call, index) => asked.indexOf(call) !== index)).toEqual([]);
  expect(asked).toContain('GET /services/remote-config');
  expect(errors).toEqual([]);
});
