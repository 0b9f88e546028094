import {expect, test} from './test';

test('a fresh start asks nothing twice and ends on a screen', async ({page}) => {
  const errors: string[] = [];
  const asked: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  page.on('request', request => {
    if (['fetch', 'xhr'].includes(request.resourceType())) asked.push(`${request.method()} ${request.url()}`);
  });
  await page.goto('/');
  await expect(page.locator('#root')).toContainText(/\w/);
  await expect(page.locator('#splash')).toBeHidden();
  const repeated = asked.filter((call, index) => asked.indexOf(call) !== index);
  // These texts are wanted before the language is known, and again once it is.
  expect(repeated.filter(call => !call.includes('mobile_token_errors'))).toEqual([]);
  expect(asked.join()).toContain('/services/remote-config');
  expect(errors).toEqual([]);
});

test('the first page has its words in sight on a small phone', async ({page}) => {
  await page.setViewportSize({width: 320, height: 568});
  await page.goto('/');
  await expect(page.getByText('everything for your trip')).toBeInViewport({ratio: 1});
});
